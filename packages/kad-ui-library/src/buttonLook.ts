import type { DimensionValue } from 'react-native';
import { DEFAULT_FONT_FAMILY, Fonts } from './fonts';
import { theme } from './theme';

const { colors } = theme;

export type ButtonVariant = 'primary' | 'secondary' | 'ecommerce' | 'ecommerceSecondary' | 'link';

export interface ButtonLookProps {
  variant?: ButtonVariant;
  outlined?: boolean;
  negative?: boolean;
  disabled?: boolean;
  width?: DimensionValue;
  height?: DimensionValue;
  buttonColor?: string;
  titleColor?: string;
  fontSize?: number;
  fontFamily?: string;
  borderColor?: string;
  borderWidth?: number;
  borderRadius?: number;
}

interface ButtonLook {
  backgroundColor: string;
  width: DimensionValue;
  height?: DimensionValue;
  borderColor?: string;
  borderWidth?: number;
  borderRadius?: number;
  titleColor?: string;
  fontSize: number;
  fontFamily: string;
}

/** A button with a variant follows the design language; one without takes its caller's sizes and colours. */
export function buttonLook(props: ButtonLookProps): ButtonLook {
  return props.variant ? variantLook(props.variant, props) : plainLook(props);
}

function plainLook({ disabled, ...props }: ButtonLookProps): ButtonLook {
  return {
    backgroundColor: disabled ? colors.skyLight : props.buttonColor || colors.brindleTeal,
    width: props.width || 100,
    height: props.height || 48,
    borderColor: props.borderColor,
    borderWidth: props.borderWidth,
    borderRadius: props.borderRadius,
    titleColor: disabled ? colors.greyLightest : props.titleColor,
    fontSize: props.fontSize || 16,
    fontFamily: props.fontFamily || DEFAULT_FONT_FAMILY,
  };
}

function variantLook(variant: ButtonVariant, { width, outlined, negative, disabled }: ButtonLookProps): ButtonLook {
  const hasBorder = outlined && !disabled;
  return {
    backgroundColor: background(variant, { outlined, negative, disabled }),
    width: width || '100%',
    height: height(variant),
    borderColor: hasBorder ? colors.skyDark : undefined,
    borderWidth: hasBorder ? 1 : undefined,
    borderRadius: 15,
    titleColor: title(variant, { outlined, negative, disabled }),
    fontSize: 16,
    fontFamily: negative || variant === 'secondary' ? Fonts.OpenSansBold700 : Fonts.OpenSansExtraBold800,
  };
}

type Flags = Pick<ButtonLookProps, 'outlined' | 'negative' | 'disabled'>;

function background(variant: ButtonVariant, { outlined, negative, disabled }: Flags) {
  if (disabled && variant !== 'link') return negative ? 'transparent' : colors.skyBase;
  if (outlined || negative || variant === 'link') return 'transparent';
  return variant.startsWith('ecommerce') ? colors.raDerizuFauxSalmon : colors.brindleTeal;
}

function title(variant: ButtonVariant, { outlined, negative, disabled }: Flags) {
  if (disabled) return variant === 'link' ? colors.skyDark : colors.greyLightest;
  if (negative) return colors.charcoalbase;
  if (outlined && variant === 'primary') return colors.raDerizuBlackPearl;
  if (outlined && variant === 'secondary') return colors.greyLighter;
  return variant === 'link' ? colors.brindleTeal : colors.white;
}

function height(variant: ButtonVariant) {
  if (variant === 'link') return undefined;
  return variant.toLowerCase().includes('secondary') ? 40 : 56;
}
