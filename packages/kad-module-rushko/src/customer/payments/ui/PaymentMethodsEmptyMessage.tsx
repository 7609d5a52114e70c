import { Emblem } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';

const bankCardLine = 'M4 5h16a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2M2 10h20M6 15h4';

export function PaymentMethodsEmptyMessage({ title, body }: { title: string; body: string }) {
  return (
    <View style={styles.message}>
      <View style={styles.emblem}>
        <Emblem drawing={bankCardLine} />
      </View>
      <CustomText value={title} accessibilityRole="header" style={styles.title} />
      <CustomText value={body} style={styles.body} />
    </View>
  );
}

const styles = StyleSheet.create({
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24 },
  emblem: { marginBottom: 16 },
  title: { fontFamily: Fonts.OpenSansBold700, fontSize: 16, textAlign: 'center', color: theme.colors.charcoalbase },
  body: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: theme.colors.greyLighter },
});
