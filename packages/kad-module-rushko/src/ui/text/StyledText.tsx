import { Fonts, getOpenSansFontFamilyForWeight, theme } from 'kad-ui-library';
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';

type Look = 'fontWeight' | 'fontSize' | 'marginTop' | 'marginLeft' | 'marginRight' | 'textAlign' | 'textTransform';

interface StyledTextProps extends TextProps, Pick<TextStyle, Look> {
  fontColor?: string;
}

/** White and semi-bold unless told otherwise. */
export function StyledText({
  fontWeight,
  fontColor,
  fontSize,
  marginTop,
  marginLeft,
  marginRight,
  textAlign,
  textTransform,
  style,
  ...text
}: StyledTextProps) {
  const face = {
    fontFamily: getOpenSansFontFamilyForWeight(fontWeight, Fonts.OpenSansSemiBold600),
    color: fontColor || theme.colors.white,
    fontSize: fontSize || 14,
  };
  return <Text {...text} style={[face, { marginTop, marginLeft, marginRight, textAlign, textTransform }, style]} />;
}

/** Inside another text, whose size and colour it keeps. */
export const BoldText = ({ style, ...text }: TextProps) => <Text {...text} style={[styles.bold, style]} />;

const styles = StyleSheet.create({
  bold: { fontFamily: Fonts.OpenSansBold700 },
});
