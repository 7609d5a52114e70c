/*
 * Adds up what a group of lines has saved and draws it as one row. getProductSavings decides
 * whether there is a row at all, so a group whose discounts all come from spending a certain
 * amount shows nothing. A bundle also gets its joint price at the end of the row. The personal
 * offers come from the store and decide the icon; the amounts come from the lines.
 */
import { getFormattedAmount } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { DealIcon, PersonalDealIcon } from '../../../icons/basketIcons';
import { getPersonalOfferIds } from '../../../shop/catalogue/promotionProducts';
import { useDelivery } from '../../../store';
import { InfoButton } from '../InfoButton';
import type { LineGroup } from './groupByDeals';
import { getProductSavings, isBundleDiscount } from './linePrice';

const { colors } = theme;

interface TriggeredDiscountSectionProps {
  items: LineGroup;
  handleInfoIconPress?: () => void;
}

/** What the lines below have saved and, for a bundle, what they cost together. */
export function TriggeredDiscountSection({ items, handleInfoIconPress }: TriggeredDiscountSectionProps) {
  const offers = useDelivery(({ catalogue }) => catalogue.offersForYou);
  const discounts = items.flatMap(({ triggeredDiscounts }) => triggeredDiscounts ?? []);
  const saved = getProductSavings(discounts);
  // The store hook has to stay above this return, since React needs the same hooks in every
  // render.
  if (!saved) return null;

  // The full price before savings. Lines of 1 x 5000 and 2 x 1500 give 8000; with 1500 saved and a
  // price factor of 100, a bundle shows the amount for 65.
  const total = items.reduce((sum, { price, quantity }) => sum + price * quantity, 0);
  // The first line's factor divides the sums of the whole group, so its lines need to share one.
  const formatted = (cents: number) => getFormattedAmount(cents / items[0].priceFactor);
  const offerIds = getPersonalOfferIds(offers);
  return (
    <View style={styles.row}>
      {discounts.some(({ id }) => offerIds.includes(id)) ? <PersonalDealIcon /> : <DealIcon />}
      <CustomText value={`You've saved ${formatted(saved)}`} style={[styles.text, styles.saved]} />
      {discounts.some(({ categorySpend }) => categorySpend) && (
        <InfoButton label="About this saving" size={20} color={colors.kudoSavings} onPress={handleInfoIconPress} />
      )}
      {discounts.some(isBundleDiscount) && (
        <CustomText value={formatted(total - saved)} style={[styles.text, styles.total]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingTop: 12, flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { fontSize: 14, fontFamily: Fonts.OpenSansBold700, color: colors.kudoSavings },
  saved: { flexShrink: 1 },
  total: { marginLeft: 'auto' },
});
