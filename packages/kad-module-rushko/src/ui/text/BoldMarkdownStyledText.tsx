import { Fonts, theme } from 'kad-ui-library';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { splitAtBoldMarkers } from '../../text/boldMarkers';

interface BoldMarkdownStyledTextProps {
  text: string;
  size?: number;
  fontColor?: string;
  textAlign?: TextStyle['textAlign'];
  lineHeight?: number;
  /** Of the plain pieces. */
  fontFamily?: string;
  style?: StyleProp<TextStyle>;
}

/** One paragraph, in which what stands between asterisks is bold. */
export function BoldMarkdownStyledText({
  text,
  size: fontSize = 14,
  fontColor: color = theme.colors.black,
  textAlign = 'center',
  lineHeight,
  fontFamily = Fonts.OpenSansRegular400,
  style,
}: BoldMarkdownStyledTextProps) {
  return (
    <Text allowFontScaling={false} style={[{ fontSize, color, textAlign, lineHeight, fontFamily }, style]}>
      {splitAtBoldMarkers(text).map((piece, position) => (
        <Text key={position} style={piece.isBold && styles.bold}>
          {piece.text}
        </Text>
      ))}
    </Text>
  );
}

const styles = StyleSheet.create({
  bold: { fontFamily: Fonts.OpenSansBold700 },
});
