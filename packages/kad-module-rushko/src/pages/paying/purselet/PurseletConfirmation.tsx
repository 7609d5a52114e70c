import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { FullPurseletIcon } from './icons';

export function PurseletConfirmation() {
  return (
    <View style={styles.body}>
      <FullPurseletIcon width={304} height={42} />
      <CustomText value="Pay with Purselet?" accessibilityRole="header" style={styles.title} />
      <CustomText
        value="Your available balance will be applied to this order. Any remaining balance will be credited toward your next order automatically. This action cannot be undone."
        style={styles.text}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: 12, paddingHorizontal: 24 },
  title: { fontFamily: Fonts.OpenSansBold700, fontSize: 16, color: theme.colors.charcoalbase },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: theme.colors.greyLight },
});
