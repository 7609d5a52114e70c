import { DEFAULT_FONT_FAMILY, Fonts } from './fonts';
import { theme } from './theme';

const { colors } = theme;

export type ButtonVariant = 'primary' | 'secondary' | 'ecommerce' | 'ecommerceSecondary' | 'link';

export interface ButtonLookProps {
  variant?: ButtonVariant;
  outlined?: boolean;
  negative?: boolean;
  disabled?: boolean;
  width?: string;
  height?: string;
  buttonColor?: string;
  titleColor?: string;
  fontSize?: string;
  fontFamily?: string;
  borderColor?: string;
  borderWidth?: string;
  borderRadius?: string;
}

interface ButtonLook {
  backgroundColor: string;
  width: string;
  height?: string;
  borderColor?: string;
  borderWidth?: string;
  borderRadius?: string;
  titleColor?: string;
  fontSize: string;
  fontFamily: string;
}

/** A button with a variant follows the design language; one without is as its caller wants it. */
export function buttonLook(props: ButtonLookProps): ButtonLook {
  return props.variant ? variantLook(props.variant, props) : plainLook(props);
}

function plainLook({ disabled, ...props }: ButtonLookProps): ButtonLook {
  return {
    backgroundColor: disabled ? colors.skyLightGray : props.buttonColor || colors.main,
    width: props.width || '100px',
    height: props.height || '48px',
    borderColor: props.borderColor,
    borderWidth: props.borderWidth,
    borderRadius: props.borderRadius,
    titleColor: disabled ? colors.greyLightest : props.titleColor,
    fontSize: props.fontSize || '16px',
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
    borderWidth: hasBorder ? '1px' : undefined,
    borderRadius: '15px',
    titleColor: title(variant, { outlined, negative, disabled }),
    fontSize: '16px',
    fontFamily: negative || variant === 'secondary' ? Fonts.OpenSansBold700 : Fonts.OpenSansExtraBold800,
  };
}

type Flags = Pick<ButtonLookProps, 'outlined' | 'negative' | 'disabled'>;

function background(variant: ButtonVariant, { outlined, negative, disabled }: Flags) {
  if (disabled && variant !== 'link') return negative ? 'transparent' : colors.skyBaseGrey;
  if (outlined || negative || variant === 'link') return 'transparent';
  return variant.startsWith('ecommerce') ? colors.raDerizuFauxSalmon : colors.main;
}

function title(variant: ButtonVariant, { outlined, negative, disabled }: Flags) {
  if (disabled) return variant === 'link' ? colors.skyDark : colors.greyLightest;
  if (negative) return colors.raDerizuMidnight;
  if (outlined && variant === 'primary') return colors.raDerizuBlackPearl;
  if (outlined && variant === 'secondary') return colors.greyLighter;
  return variant === 'link' ? colors.brindleTeal : colors.coreWhite;
}

function height(variant: ButtonVariant) {
  if (variant === 'link') return undefined;
  return variant.toLowerCase().includes('secondary') ? '40px' : '56px';
}
