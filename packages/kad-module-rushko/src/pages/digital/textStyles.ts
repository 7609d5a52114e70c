/*
 * Text styles to combine in an array, where later entries win: put a face first and a modifier
 * after it, as in `[text.regular, text.small]`, which gives size 12 instead of 14.
 */
import { Fonts, theme } from 'kad-ui-library';
import { StyleSheet } from 'react-native';

const { charcoalDark: color, greyLighter } = theme.colors;

/** The faces of this feature's texts, in the usual size of 14. */
export const text = StyleSheet.create({
  regular: { fontFamily: Fonts.OpenSansRegular400, fontSize: 14, color },
  semiBold: { fontFamily: Fonts.OpenSansSemiBold600, fontSize: 14, color },
  bold: { fontFamily: Fonts.OpenSansBold700, fontSize: 14, color },
  extraBold: { fontFamily: Fonts.OpenSansExtraBold800, fontSize: 14, color },
  small: { fontSize: 12 },
  large: { fontSize: 16 },
  quiet: { color: greyLighter },
  centred: { textAlign: 'center' },
});
