/*
 * Draws a pressable row of an optional leading icon, a title and an optional trailing icon. The
 * look props go through buttonLook, whose result colours and sizes both the box and the text,
 * while spacing and text layout bypass it. Props that Button doesn't name reach TouchableOpacity
 * untouched. The children are built first, because the way they are labelled for screen readers
 * depends on the label and the title together.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';
import { spokenAs } from './accessibility/spokenAs';
import { MIN_TOUCH_SIZE, TouchRoom } from './accessibility/TouchRoom';
import { type ButtonLookProps, buttonLook } from './buttonLook';
import { addPrefix } from './testIds';
import { CustomText, type CustomTextProps } from './text/CustomText';

/**
 * `children` is left out because Button builds its own, and `disabled` because it comes from
 * ButtonLookProps, as it changes the look too.
 */
export interface ButtonProps
  extends Omit<TouchableOpacityProps, 'disabled' | 'children'>,
    ButtonLookProps,
    Pick<CustomTextProps, 'textAlign' | 'textTransform' | 'lineHeight'> {
  title?: string;
  marginTop?: number;
  paddingVertical?: number;
  paddingHorizontal?: number;
  LeadingIcon?: ReactNode;
  Icon?: ReactNode;
  /**
   * When this is missing or empty, the text's ID is made by addPrefix from 'button-text' and
   * testID.
   */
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
  accessibilityLabel,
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
  // A height that isn't a number, such as a percentage or none at all, can't be compared with 44,
  // so it counts as small. A height of 40 gets the extra room, 44 doesn't.
  const isSmall = typeof look.height !== 'number' || look.height < MIN_TOUCH_SIZE;
  const label = accessibilityLabel ?? title;
  const children = (
    <>
      {isSmall && <TouchRoom />}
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
    </>
  );
  // A label that contains the title, such as "Pay now" over "Pay", goes on the control itself. One
  // that differs, such as "Close" over "X", goes through spokenAs, which needs the children as
  // well. Without a title, `includes('')` is true and the label is set directly. The caller's
  // style comes last and so wins over the look.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...touchable}
      {...(label?.includes(title ?? '') ? { accessibilityLabel: label, children } : spokenAs(label, children))}
      disabled={disabled}
      testID={testID}
      style={[
        styles.button,
        {
          backgroundColor: look.backgroundColor,
          width: look.width,
          height: look.height,
          borderColor: look.borderColor,
          borderWidth: look.borderWidth,
          borderRadius: look.borderRadius,
          marginTop,
          paddingVertical,
          paddingHorizontal,
        },
        style,
      ]}
    />
  );
}

/**
 * Only the title may shrink in the row, so a long one gives way and the icons keep their width.
 */
const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1 },
  leadingIcon: { marginRight: 8 },
  icon: { marginLeft: 8 },
});
