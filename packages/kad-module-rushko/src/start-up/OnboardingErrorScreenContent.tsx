import { useStoreState } from 'kad-engine';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { ERROR_GENERATING_TICKET } from './raiseMislinkTicket';

const { colors } = theme;

interface OnboardingErrorScreenContentProps {
  ticketReference: string;
  onGotItPressed?: () => void;
}

export function OnboardingErrorScreenContent({ ticketReference, onGotItPressed }: OnboardingErrorScreenContentProps) {
  return (
    <View style={styles.page}>
      <ScrollView style={styles.card} contentContainerStyle={styles.content}>
        {ticketReference !== ERROR_GENERATING_TICKET && <Explanation ticketReference={ticketReference} />}
        <View style={styles.button}>
          <Button
            title="Got It"
            width="100%"
            borderRadius="15px"
            buttonColor={colors.brindleTeal}
            titleColor={colors.coreWhite}
            fontFamily={Fonts.OpenSansExtraBold800}
            fontSize="14px"
            onPress={onGotItPressed}
          />
        </View>
      </ScrollView>
      <Initials />
    </View>
  );
}

function Explanation({ ticketReference }: { ticketReference: string }) {
  return (
    <>
      <CustomText
        value="Help is on the way!"
        accessibilityRole="header"
        fontFamily={Fonts.OpenSansExtraBold800}
        fontSize="24px"
        lineHeight="28px"
        fontColor={colors.charcoalDark}
        textAlign="center"
        textTransform="uppercase"
      />
      <Paragraph value="There's a problem logging you into your account, but please don't worry." />
      <Paragraph value=" This issue has been assigned to a dedicated Rushko consultant who will resolve it within 24 hours. We'll notify you via email when you're ready to shop." />
      <Text allowFontScaling={false} style={styles.paragraph}>
        Your reference # is <Text style={styles.reference}>{ticketReference}</Text>
      </Text>
    </>
  );
}

const Paragraph = ({ value }: { value: string }) => (
  <Text allowFontScaling={false} style={styles.paragraph}>
    {value}
  </Text>
);

function Initials() {
  const initials = useStoreState(
    ({ auth: { userProfile } }) => (userProfile.firstName?.[0] ?? '') + (userProfile.lastName?.[0] ?? ''),
  );
  return (
    <View style={styles.disc} aria-hidden importantForAccessibility="no-hide-descendants">
      <CustomText
        value={initials}
        fontFamily={Fonts.OpenSansExtraBold800}
        fontSize="48px"
        fontColor={colors.coreWhite}
        textTransform="uppercase"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.raDerizuMidnight },
  disc: {
    position: 'absolute',
    top: 40,
    alignSelf: 'center',
    width: 150,
    height: 150,
    borderRadius: 75,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.brindleTeal,
  },
  card: {
    marginTop: 115,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: colors.coreWhite,
  },
  content: { paddingTop: 105 },
  paragraph: {
    marginTop: 32,
    marginHorizontal: 32,
    fontFamily: Fonts.OpenSansRegular400,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: colors.charcoalBaseBlack,
  },
  reference: { fontFamily: Fonts.OpenSansBold700 },
  button: { marginTop: 16, padding: 30 },
});
