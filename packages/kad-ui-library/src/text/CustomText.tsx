import type { ComponentProps } from 'react';
import type { Text, TextStyle } from 'react-native';
import { DEFAULT_FONT_FAMILY } from '../fonts';
import { toLength, toPixels } from '../length';
import { PlatformText } from './PlatformText';

export interface CustomTextProps extends ComponentProps<typeof Text> {
  value?: string | number;
  fontFamily?: string;
  fontColor?: string;
  fontSize?: string;
  lineHeight?: string;
  letterSpacing?: string;
  width?: string;
  textAlign?: TextStyle['textAlign'];
  textTransform?: TextStyle['textTransform'];
  textDecorationLine?: TextStyle['textDecorationLine'];
}

export function CustomText({
  value,
  accessibilityRole = 'text',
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
    fontSize: toPixels(fontSize),
    lineHeight: toPixels(lineHeight),
    letterSpacing: toPixels(letterSpacing),
    width: toLength(width),
    textAlign,
    textTransform,
    textDecorationLine,
  };
  return (
    <PlatformText
      allowFontScaling={false}
      accessibilityRole={accessibilityRole}
      // No line with a single word at the end of a text.
      lineBreakStrategyIOS="push-out"
      {...textProps}
      style={[look, style]}
    >
      {value}
    </PlatformText>
  );
}
