import { Fonts, theme } from 'kad-ui-library';
import { StyleSheet } from 'react-native';

const { colors } = theme;

/** For the blocks of a form or a details page, which stand between two dividers. */
export const sectionStyles = StyleSheet.create({
  section: { gap: 12, padding: theme.margin, backgroundColor: colors.white },
  title: { fontFamily: Fonts.OpenSansBold700, fontSize: 16, color: colors.charcoalbase },
  heading: { fontFamily: Fonts.OpenSansSemiBold600, fontSize: 14, color: colors.charcoalbase },
  note: { fontFamily: Fonts.OpenSansRegular400, fontSize: 12, color: colors.greyLighter },
  /** The grey box around picked files. */
  panel: { gap: 12, padding: 12, borderRadius: theme.borderRadius, backgroundColor: colors.skyLighter },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  referenceLabel: { fontFamily: Fonts.OpenSansRegular400, fontSize: 14, color: colors.greyLighter },
  reference: { fontFamily: Fonts.OpenSansBold700, fontSize: 16, color: colors.charcoalbase },
});
