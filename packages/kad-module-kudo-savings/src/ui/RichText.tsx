import { Fonts, theme } from 'kad-ui-library';
import { StyleSheet, Text, type TextProps } from 'react-native';

/** A text that can hold `Bold` and `ExtraBold` runs. */
export const RichText = ({ style, ...text }: TextProps) => (
  <Text allowFontScaling={false} {...text} style={[styles.text, style]} />
);

/** A paragraph of a dialog's body. */
export const DialogText = ({ style, ...text }: TextProps) => <RichText {...text} style={[styles.dialog, style]} />;

export const Bold = (text: Omit<TextProps, 'style'>) => <Text {...text} style={styles.bold} />;

export const ExtraBold = (text: Omit<TextProps, 'style'>) => <Text {...text} style={styles.extraBold} />;

const styles = StyleSheet.create({
  text: { fontFamily: Fonts.OpenSansRegular400, fontSize: 14, lineHeight: 20, color: theme.colors.charcoalbase },
  dialog: { marginHorizontal: 16, textAlign: 'center' },
  bold: { fontFamily: Fonts.OpenSansBold700 },
  extraBold: { fontFamily: Fonts.OpenSansExtraBold800 },
});
