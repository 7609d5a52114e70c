/*
 * Shows the plan's offer from texts fixed in the code, on a green panel with a striped dark top.
 * One constant holds the wording and prices, and `OfferCard` lays them out and handles both
 * buttons. The component takes no props and loads nothing, so a change of price or benefit is made
 * in that constant.
 */
import { theme } from 'kad-ui-library';
import { Drawing } from 'kad-ui-library/artwork';
import { StyleSheet, View } from 'react-native';
import { Path } from 'react-native-svg';
import { Bike, Calendar, Cart, Tag } from '../../icons/benefits';
import { KSPlusFullLogo } from '../../icons/logos';
import { type Offer, OfferCard } from './OfferCard';

const { colors } = theme;

/**
 * `strikeWidth` of 100% makes the bar as wide as the old price, because the box around that price
 * shrinks to its text. The benefits have no `testIdStem`, so their texts carry no test ID.
 */
const offer: Offer = {
  launchOffer: { value: 'LAUNCH OFFER ONLY', testID: 'launch-offer-txt' },
  wasPrice: { value: 'R149', testID: 'R149-txt' },
  strikeWidth: '100%',
  price: { value: 'R99', testID: 'R99-txt' },
  perMonth: { value: 'Per Month', testID: 'per-month-txt' },
  benefits: [
    { Icon: Bike, title: 'UNLIMITED FREE DELIVERIES', subtitle: 'R350 minimum spend per delivery' },
    { Icon: Cart, title: 'SAVE 10% KUDO In-STORE', subtitle: 'Max R200 savings once per month' },
    { Icon: Tag, title: '2X PERSONALISED OFFERS', subtitle: 'Available in-app and in-store' },
    {
      Icon: Calendar,
      title: '100% MONEY-BACK guarantee',
      subtitle: 'Full refund if you cancel within the first 30 days',
    },
  ],
  saving: [{ value: 'SAVE UP TO' }, { value: ' R450 ' }, { value: 'PER MONTH' }],
};

/** The offer in the older home. */
export function KudoSavingsPlusNoneMember() {
  // The stripes are drawn first and out of the layout, which leaves the logo and the card on top
  // of them. The logo is a picture, so its name is given as a label.
  return (
    <View style={styles.panel}>
      <StripedTop />
      <View style={styles.logo} role="img" aria-label="Kudo Savings Plus">
        <KSPlusFullLogo width={150} height={56} />
      </View>
      <OfferCard {...offer} />
    </View>
  );
}

/** A dark top with the stripes of the plan's card. */
function StripedTop() {
  // The drawing is 320 high in both the view box and the layout, so heights stay true while widths
  // stretch from 390 to the panel's width. Its lower edge slants from 320 at the left to 250 at
  // the right.
  return (
    <Drawing viewBox="0 0 390 320" width="100%" height={320} preserveAspectRatio="none" style={styles.background}>
      <Path d="M0 0h390v250L0 320z" fill={colors.charcoalDark} />
      <Path d="M40 0h14L0 124V92zM360 0h30v40l-95 227-41 7z" fill={colors.brindleKudosavingsPlus} fillOpacity={0.3} />
      <Path d="M62 0h6L0 156v-14zM344 0h7L245 276l-7 1z" fill={colors.brindleKudosavingsPlus} />
    </Drawing>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexGrow: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: colors.brindleKudosavingsPlus,
  },
  background: { position: 'absolute', top: 0 },
  logo: { alignItems: 'center', marginVertical: 24 },
});
