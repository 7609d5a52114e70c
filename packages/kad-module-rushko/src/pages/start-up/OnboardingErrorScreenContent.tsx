import { useStoreState } from 'kad-engine';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { ERROR_GENERATING_TICKET } from './raiseMislinkTicket';

const { colors } = theme;

interface OnboardingErrorScreenContentProps {
  ticketReference: string;
  onGotItPressed?: () => void;
}

export function OnboardingErrorScreenContent({ ticketReference, onGotItPressed }: OnboardingErrorScreenContentProps) {
  const { height } = useWindowDimensions();
  // On a small phone the disc gives way, so that the button stays in sight.
  const { top, size } = height < 700 ? { top: 12, size: 72 } : { top: 40, size: 150 };
  return (
    <View style={styles.page}>
      <ScrollView
        style={[styles.card, { marginTop: top + size / 2 }]}
        contentContainerStyle={{ paddingTop: size * 0.7 }}
      >
        {ticketReference !== ERROR_GENERATING_TICKET && <Explanation ticketReference={ticketReference} />}
        <View style={styles.button}>
          <Button
            title="Got It"
            width="100%"
            borderRadius={15}
            buttonColor={colors.brindleTeal}
            titleColor={colors.white}
            fontFamily={Fonts.OpenSansExtraBold800}
            fontSize={14}
            onPress={onGotItPressed}
          />
        </View>
      </ScrollView>
      <Initials top={top} size={size} />
    </View>
  );
}

function Explanation({ ticketReference }: { ticketReference: string }) {
  return (
    <>
      <CustomText
        value="Help is on the way!"
        accessibilityRole="header"
        headingLevel={1}
        fontFamily={Fonts.OpenSansExtraBold800}
        fontSize={24}
        lineHeight={28}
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

function Initials({ top, size }: { top: number; size: number }) {
  const initials = useStoreState(
    ({ auth: { userProfile } }) => (userProfile.firstName?.[0] ?? '') + (userProfile.lastName?.[0] ?? ''),
  );
  return (
    <View
      style={[styles.disc, { top, width: size, height: size, borderRadius: size / 2 }]}
      aria-hidden
      importantForAccessibility="no-hide-descendants"
    >
      <CustomText
        value={initials}
        fontFamily={Fonts.OpenSansExtraBold800}
        fontSize={size * 0.32}
        fontColor={colors.white}
        textTransform="uppercase"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.charcoalbase },
  disc: {
    position: 'absolute',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.brindleTeal,
  },
  card: {
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: colors.white,
  },
  paragraph: {
    marginTop: 32,
    marginHorizontal: 32,
    fontFamily: Fonts.OpenSansRegular400,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: colors.charcoalDark,
  },
  reference: { fontFamily: Fonts.OpenSansBold700 },
  button: { marginTop: 16, padding: 30 },
});
