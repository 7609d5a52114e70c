import { safeNavigate } from 'kad-engine';
import { CuravoLogoAlt, CustomText, Fonts, theme } from 'kad-ui-library';
import { Pharmacist } from 'kad-ui-library/artwork';
import { StyleSheet, View } from 'react-native';
import { askInPharmacy } from '../../ui/askInPharmacy';

const { charcoalbase, curavoTeal } = theme.colors;

export const createPharmacyProfilePromptModal = () =>
  askInPharmacy({
    title: <ProfilePromptTitle />,
    message: <ProfilePromptMessage />,
    primary: ['Create Curavo Profile', () => safeNavigate('module-curavo-My Curavo Profiles')],
    secondary: ['Skip For Now'],
  });

export function ProfilePromptTitle() {
  return (
    <View style={styles.column}>
      <CuravoLogoAlt width={100} />
      <CustomText value="Want to use your medical aid cover?" accessibilityRole="header" style={styles.title} />
    </View>
  );
}

export function ProfilePromptMessage() {
  return (
    <View style={styles.column}>
      <CustomText
        value="A Curavo profile will allow you to claim for medicine using your medical aid."
        style={styles.message}
      />
      <Pharmacist pose="wave" ground={curavoTeal} />
    </View>
  );
}

const text = { textAlign: 'center', color: charcoalbase } as const;

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: theme.margin },
  title: { ...text, fontFamily: Fonts.OpenSansExtraBold800, fontSize: 24, lineHeight: 28 },
  message: { ...text, fontFamily: Fonts.OpenSansRegular400, fontSize: 14, lineHeight: 18 },
});
