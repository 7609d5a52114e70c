/*
 * Holds the text styles that the return components share, so that size, weight and colour match
 * between them. Changing an entry changes each component that uses it.
 */
import { Fonts, theme } from 'kad-ui-library';
import { StyleSheet } from 'react-native';

const { charcoalbase, greyLighter } = theme.colors;

/**
 * Sizes are 14 apart from small at 12, and heading and alone at 16. The alone style sets no font
 * family.
 */
export const text = StyleSheet.create({
  regular: { fontFamily: Fonts.OpenSansRegular400, fontSize: 14, color: charcoalbase },
  quiet: { fontFamily: Fonts.OpenSansRegular400, fontSize: 14, color: greyLighter },
  small: { fontFamily: Fonts.OpenSansRegular400, fontSize: 12, color: theme.colors.greyLight },
  semiBold: { fontFamily: Fonts.OpenSansSemiBold600, fontSize: 14, color: charcoalbase },
  bold: { fontFamily: Fonts.OpenSansBold700, fontSize: 14, color: charcoalbase },
  heading: { fontFamily: Fonts.OpenSansBold700, fontSize: 16, color: charcoalbase },
  /** In the middle of a page that has nothing else. */
  alone: { margin: 'auto', padding: 32, fontSize: 16, color: theme.colors.greyLight, textAlign: 'center' },
});
