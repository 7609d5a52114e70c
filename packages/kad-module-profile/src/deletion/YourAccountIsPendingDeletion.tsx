import { type ScreenProps, safeNavigate } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { LineIcon } from '../icons/account';
import { FooterButton, FooterPage } from '../ui/FooterPage';
import { useDeletionRequest } from './useDeletionRequest';

const { colors } = theme;

const STEPS = [
  'We will contact you within the next few days.',
  'We will send you a POPI form to complete.',
  'You will need to send the completed form to us.',
  'We will contact you to validate your information.',
  'The deletion process will then commence.',
  'You will be informed once deletion has completed.',
];

export function YourAccountIsPendingDeletion({ onLogout }: ScreenProps<'module-profile-YourAccountIsPendingDeletion'>) {
  const requestDeletion = useDeletionRequest(onLogout);
  return (
    <FooterPage
      title="Your Account Is Pending Deletion"
      buttons={
        <>
          <FooterButton
            title="I Changed My Mind"
            testID="I-changed-my-Mind"
            buttonColor={colors.brindleTeal}
            onPress={() => safeNavigate('module-profile-Home')}
          />
          <FooterButton
            title="Delete & Log Me Out"
            testID="Delete-and-Log-Me-Out"
            buttonColor={colors.errorBase}
            onPress={() => requestDeletion()}
          />
        </>
      }
    >
      <CustomText
        value="What happens next?"
        accessibilityRole="header"
        fontSize={24}
        fontFamily={Fonts.OpenSansBold700}
        fontColor={colors.charcoalDark}
        textAlign="center"
        style={styles.heading}
      />
      {STEPS.map((step, index) => (
        <AccountDeletionPoints
          key={step}
          listNumber={index + 1}
          listContent={step}
          isLast={index === STEPS.length - 1}
        />
      ))}
    </FooterPage>
  );
}

interface AccountDeletionPointsProps {
  listNumber: number;
  listContent: string;
  isLast: boolean;
}

function AccountDeletionPoints({ listNumber, listContent, isLast }: AccountDeletionPointsProps) {
  return (
    <View accessible style={styles.step}>
      <View style={styles.marks}>
        <View style={styles.circle}>
          <CustomText
            value={listNumber}
            fontSize={14}
            lineHeight={18}
            fontFamily={Fonts.OpenSansBold700}
            fontColor={colors.white}
          />
        </View>
        {!isLast && <LineIcon />}
      </View>
      <CustomText value={listContent} fontSize={14} lineHeight={18} fontColor={colors.greyLight} style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { margin: 24 },
  step: { flexDirection: 'row', gap: 20, paddingHorizontal: 28 },
  marks: { alignItems: 'center', width: 19 },
  circle: { width: 18, height: 18, alignItems: 'center', borderRadius: 9, backgroundColor: colors.brindleTeal },
  text: { flex: 1, paddingBottom: 12 },
});
