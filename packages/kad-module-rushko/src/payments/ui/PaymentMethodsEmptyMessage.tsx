/*
 * Shows a title and a text in the middle of the space where payment methods would stand.
 */
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';

export function PaymentMethodsEmptyMessage({ title, body }: { title: string; body: string }) {
  return (
    <View style={styles.message}>
      <CustomText value={title} accessibilityRole="header" style={styles.title} />
      <CustomText value={body} style={styles.body} />
    </View>
  );
}

/**
 * `flex: 1` claims the height that the parent has left, and the centring works within it, so the
 * parent needs a height of its own.
 */
const styles = StyleSheet.create({
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24 },
  title: { fontFamily: Fonts.OpenSansBold700, fontSize: 16, textAlign: 'center', color: theme.colors.charcoalbase },
  body: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: theme.colors.greyLighter },
});
