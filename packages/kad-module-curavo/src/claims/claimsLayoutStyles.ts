import { Fonts, theme } from 'kad-ui-library';
import { StyleSheet } from 'react-native';

const { colors } = theme;

export const claimsLayoutStyles = StyleSheet.create({
  spread: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  texts: { flex: 1, gap: 2 },
  picture: { width: 48, height: 48 },
  strong: { flexShrink: 1, fontFamily: Fonts.OpenSansBold700, fontSize: 14, color: colors.charcoalbase },
  amount: { fontFamily: Fonts.OpenSansBold700, fontSize: 14, textAlign: 'right', color: colors.charcoalbase },
  quiet: { fontSize: 12, color: colors.greyLighter },
  quietStrong: { fontFamily: Fonts.OpenSansBold700, fontSize: 12, color: colors.greyLight },
});
