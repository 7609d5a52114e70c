/*
 * Presents the KS+ offer as a scrolling page with a backdrop, the logo and an offer card. The
 * card's content is a constant built from the shared copy and the monthly price, so the components
 * deal with layout alone. The outer one sets up the colours behind the scroll view, and the inner
 * one fits the panel to the window and the safe area.
 */
import { ScreenWrapper, theme } from 'kad-ui-library';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KS_PLUS_MONTHLY_PRICE } from '../../constants';
import { Bike, Calendar, Cart, Tag } from '../../icons/benefits';
import { KSPlusBackdrop, KSPlusFullLogo } from '../../icons/logos';
import { KS_PLUS_SIGNUP_COPY as COPY } from '../copy';
import { type Offer, OfferCard } from './OfferCard';

const { colors } = theme;

/**
 * Built once at module load, as nothing in it depends on props or state. "Per month" appears
 * twice, under the price and under the savings, and the separate test ids tell the two apart.
 */
const offer: Offer = {
  launchOffer: { value: COPY.launchOffer, testID: 'launch-offer-txt' },
  wasPrice: { value: COPY.wasPrice, testID: 'was-price-txt' },
  strikeWidth: 54,
  price: { value: KS_PLUS_MONTHLY_PRICE, testID: 'now-price-txt' },
  perMonth: { value: COPY.perMonth, testID: 'per-month-txt' },
  benefits: [
    {
      Icon: Bike,
      title: COPY.freeDeliveriesTitle,
      subtitle: COPY.freeDeliveriesSubtitle,
      testIdStem: 'unlimited-free-deliveries',
    },
    {
      Icon: Cart,
      title: COPY.inStoreDiscountTitle,
      subtitle: COPY.inStoreDiscountSubtitle,
      testIdStem: 'save-10-percent-in-store',
    },
    {
      Icon: Tag,
      title: COPY.personalisedOffersTitle,
      subtitle: COPY.personalisedOffersSubtitle,
      testIdStem: 'personalised-offers',
    },
    {
      Icon: Calendar,
      title: COPY.moneyBackTitle,
      subtitle: COPY.moneyBackSubtitle,
      testIdStem: 'money-back-guarantee',
    },
  ],
  saving: [
    { value: COPY.saveUpTo, testID: 'save-up-to-txt' },
    { value: COPY.monthlySavings, testID: 'monthly-savings-txt' },
    { value: COPY.perMonth, testID: 'savings-per-month-txt' },
  ],
};

/**
 * The overscroll view comes before the scroll view and so lies behind it. It colours the lower
 * half like the panel, while the upper half keeps the wrapper's charcoal; pulling the page past
 * either end therefore shows a matching colour.
 */
export function KsPlusSignupInfo() {
  return (
    <ScreenWrapper backgroundColor={colors.charcoalbase} ignoreInsets>
      <View style={styles.overscroll} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <KsPlusSignup />
      </ScrollView>
    </ScreenWrapper>
  );
}

function KsPlusSignup() {
  const { width } = useWindowDimensions();
  // The wrapper ignores the insets, so the panel adds the bottom one as padding. Its colour then
  // reaches the edge of the screen while the card stays clear of the system area.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.panel, { paddingBottom: bottom }]}>
      <View style={styles.backdrop}>
        <KSPlusBackdrop width={width} fillColor={colors.charcoalbase} />
      </View>
      <View style={styles.logo} role="img" aria-label="Kudo Savings Plus">
        <KSPlusFullLogo width={193} height={72} />
      </View>
      <OfferCard {...offer} />
    </View>
  );
}

/**
 * Both the content and the panel grow, so that on a tall window a short page still fills the
 * height with the panel's colour.
 */
const styles = StyleSheet.create({
  overscroll: {
    position: 'absolute',
    top: '50%',
    bottom: 0,
    width: '100%',
    backgroundColor: colors.brindleKudosavingsPlus,
  },
  content: { flexGrow: 1 },
  // The screen's wrapper rounds the corners.
  panel: { flexGrow: 1, backgroundColor: colors.brindleKudosavingsPlus },
  backdrop: { position: 'absolute', top: -1 },
  logo: { alignItems: 'center', marginTop: 16, marginBottom: 24 },
});
