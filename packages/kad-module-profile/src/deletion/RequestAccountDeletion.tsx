import { safeNavigate } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { AlertBaseIcon } from '../icons/account';
import { FooterButton, FooterPage } from '../ui/FooterPage';

const { colors } = theme;

const WARNINGS = [
  'This process cannot be undone once your account has been deleted.',
  'You will no longer enjoy instant Kudo Savings and personalised offers when you shop in-store. ',
  'You will no longer qualify for Kudo Savings deals on the Brindle Rushko app. No more deals delivered!',
  'You will need a new Kudo Savings card and account to take advantage of all the associated benefits.',
  'As an alternative, why not uninstall the app? This means you can always sign back into your account to shop at your convenience.',
];

export function RequestAccountDeletion() {
  return (
    <FooterPage
      title="Request account deletion"
      buttons={
        <>
          <FooterButton
            title="Keep My Account Active"
            testID="Keep-My-Account-Active"
            buttonColor={colors.brindleTeal}
            onPress={() => safeNavigate('module-profile-Home')}
          />
          <FooterButton
            title="Delete My Accounts"
            testID="Delete-My-Account"
            buttonColor={colors.errorBase}
            onPress={() => safeNavigate('module-profile-YourAccountIsPendingDeletion')}
          />
        </>
      }
    >
      <View style={styles.heading}>
        <View style={styles.sign}>
          <AlertBaseIcon color={colors.errorBase} />
        </View>
        <CustomText
          value="Are you sure about this?"
          accessibilityRole="header"
          fontSize={24}
          fontFamily={Fonts.OpenSansBold700}
          fontColor={colors.errorBase}
          textAlign="center"
        />
      </View>
      {WARNINGS.map((warning) => (
        <View key={warning} style={styles.warning}>
          <View style={styles.dot} />
          <CustomText value={warning} fontSize={14} lineHeight={20} fontColor={colors.greyLight} style={styles.text} />
        </View>
      ))}
    </FooterPage>
  );
}

const styles = StyleSheet.create({
  heading: { alignItems: 'center', gap: 8, paddingTop: 24, paddingBottom: 16, paddingHorizontal: 16 },
  sign: { margin: 8, transform: [{ scale: 1.75 }] },
  warning: { flexDirection: 'row', gap: 12, paddingBottom: 12, paddingHorizontal: 28 },
  dot: { width: 5, height: 5, marginTop: 8, borderRadius: 3, backgroundColor: colors.greyLight },
  text: { flex: 1 },
});
