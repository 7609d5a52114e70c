import { Fonts, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

/** A centred paragraph of a dialog, which may hold words in bold. */
export const Paragraph = ({ children }: { children: ReactNode }) => (
  <Text allowFontScaling={false} style={styles.paragraph}>
    {children}
  </Text>
);

export const Bold = ({ children }: { children: ReactNode }) => <Text style={styles.bold}>{children}</Text>;

const styles = StyleSheet.create({
  paragraph: {
    fontFamily: Fonts.OpenSansRegular400,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
    color: theme.colors.charcoalDark,
  },
  bold: { fontFamily: Fonts.OpenSansBold700 },
});
