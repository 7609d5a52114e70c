import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';
import { type ButtonLookProps, buttonLook } from './buttonLook';
import { toLength, toPixels } from './length';
import { addPrefix } from './testIds';
import { CustomText, type CustomTextProps } from './text/CustomText';

export interface ButtonProps
  extends Omit<TouchableOpacityProps, 'disabled' | 'children'>,
    ButtonLookProps,
    Pick<CustomTextProps, 'textAlign' | 'textTransform' | 'lineHeight'> {
  title?: string;
  marginTop?: string;
  paddingVertical?: string;
  paddingHorizontal?: string;
  LeadingIcon?: ReactNode;
  Icon?: ReactNode;
  buttonTitleTestID?: string;
}

export function Button({
  title,
  variant,
  outlined,
  negative,
  disabled,
  width,
  height,
  buttonColor,
  titleColor,
  fontSize,
  fontFamily,
  borderColor,
  borderWidth,
  borderRadius,
  marginTop,
  paddingVertical,
  paddingHorizontal,
  textAlign,
  textTransform,
  lineHeight,
  LeadingIcon,
  Icon,
  buttonTitleTestID,
  testID,
  style,
  ...touchable
}: ButtonProps) {
  const look = buttonLook({
    variant,
    outlined,
    negative,
    disabled,
    width,
    height,
    buttonColor,
    titleColor,
    fontSize,
    fontFamily,
    borderColor,
    borderWidth,
    borderRadius,
  });
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={title}
      hitSlop={variant === 'link' ? LINK_SLOP : BUTTON_SLOP}
      {...touchable}
      disabled={disabled}
      testID={testID}
      style={[
        styles.button,
        {
          backgroundColor: look.backgroundColor,
          width: toLength(look.width),
          height: toLength(look.height),
          borderColor: look.borderColor,
          borderWidth: toPixels(look.borderWidth),
          borderRadius: toPixels(look.borderRadius),
          marginTop: toLength(marginTop),
          paddingVertical: toLength(paddingVertical),
          paddingHorizontal: toLength(paddingHorizontal),
        },
        style,
      ]}
    >
      {LeadingIcon ? <View style={styles.leadingIcon}>{LeadingIcon}</View> : null}
      <CustomText
        value={title}
        testID={buttonTitleTestID || addPrefix('button-text', testID)}
        fontColor={look.titleColor}
        fontSize={look.fontSize}
        fontFamily={look.fontFamily}
        textAlign={textAlign}
        textTransform={textTransform}
        lineHeight={lineHeight}
        style={styles.title}
      />
      {Icon ? <View style={styles.icon}>{Icon}</View> : null}
    </TouchableOpacity>
  );
}

// Low buttons can still be hit with a thumb.
const BUTTON_SLOP = { top: 2, bottom: 2 };
const LINK_SLOP = { top: 12, bottom: 12 };

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1 },
  leadingIcon: { marginRight: 8 },
  icon: { marginLeft: 8 },
});
