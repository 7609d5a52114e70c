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
  textAlign = 'center',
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
      hitSlop={thumbRoom(look.height)}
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

/** Low buttons, and those as high as their text, can still be hit with a thumb. */
function thumbRoom(height?: string) {
  const missing = Math.max(0, (44 - (toPixels(height) || 20)) / 2);
  return { top: missing, bottom: missing };
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1 },
  leadingIcon: { marginRight: 8 },
  icon: { marginLeft: 8 },
});
