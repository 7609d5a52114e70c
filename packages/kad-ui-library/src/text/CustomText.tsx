import type { ComponentProps } from 'react';
import type { DimensionValue, Text, TextStyle } from 'react-native';
import { DEFAULT_FONT_FAMILY } from '../fonts';
import { PlatformText } from './PlatformText';

export interface CustomTextProps extends Omit<ComponentProps<typeof Text>, 'children'> {
  value?: string | number;
  /** For the role "header": 1 is the page's title, 2 (the default) a section's. */
  headingLevel?: number;
  fontFamily?: string;
  fontColor?: string;
  fontSize?: number;
  lineHeight?: number;
  letterSpacing?: number;
  width?: DimensionValue;
  textAlign?: TextStyle['textAlign'];
  textTransform?: TextStyle['textTransform'];
  textDecorationLine?: TextStyle['textDecorationLine'];
}

export function CustomText({
  value,
  accessibilityRole = 'text',
  headingLevel = 2,
  fontFamily = DEFAULT_FONT_FAMILY,
  fontColor,
  fontSize,
  lineHeight,
  letterSpacing,
  width,
  textAlign,
  textTransform,
  textDecorationLine,
  style,
  ...textProps
}: CustomTextProps) {
  const look: TextStyle = {
    fontFamily,
    color: fontColor || 'black',
    fontSize,
    lineHeight,
    letterSpacing,
    width,
    textAlign,
    textTransform,
    textDecorationLine,
  };
  return (
    <PlatformText
      allowFontScaling={false}
      accessibilityRole={accessibilityRole}
      {...(accessibilityRole === 'header' && { 'aria-level': headingLevel })}
      // No line with a single word at the end of a text.
      lineBreakStrategyIOS="push-out"
      {...textProps}
      style={[look, style]}
    >
      {value}
    </PlatformText>
  );
}
