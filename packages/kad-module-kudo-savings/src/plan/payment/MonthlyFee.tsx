/*
 * Shows the plan's monthly fee in a row, with the old price struck through when a promo code
 * lowers it. `MonthlyFee` picks the display and turns amounts into text, so the discounted part
 * receives finished strings.
 */
import { generateTestId } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { formatRandAmount, type ZarAmount } from '../../format/money';
import { Wallet } from '../../icons/benefits';
import { RowNote, RowTitle } from '../../ui/rowTexts';

const { colors } = theme;

/**
 * Asks for cents but drops them when they are zero, so a whole amount stays short.
 */
const inRands = (amount: ZarAmount) => formatRandAmount(amount, { withDecimals: true, trimZeroCents: true });

interface FeeProps {
  price: ZarAmount;
  /**
   * An amount is an object, so a price of zero still counts as present.
   */
  discountedPrice?: ZarAmount;
  isDiscounted?: boolean;
}

export function MonthlyFee({ price, discountedPrice, isDiscounted }: FeeProps) {
  // Both conditions are needed: a promo code can be applied without changing the charge, and then
  // there is no second price to show. The single price stays in that case.
  return (
    <View style={styles.row}>
      <Wallet width={48} height={48} />
      <View style={styles.texts}>
        <RowTitle value="Monthly Fee" testID={generateTestId('per-monthly-fee-txt')} />
        <RowNote value="Stop your plan anytime" testID={generateTestId('stop-my-plan-txt')} />
      </View>
      {isDiscounted && discountedPrice ? (
        <DiscountedFeeDisplay originalPrice={inRands(price)} discountedPrice={inRands(discountedPrice)} />
      ) : (
        <RowTitle value={`${inRands(price)} pm`} testID={generateTestId('price-txt')} />
      )}
    </View>
  );
}

function DiscountedFeeDisplay({ originalPrice, discountedPrice }: { originalPrice: string; discountedPrice: string }) {
  // The line lies inside the box of the old price and so crosses that one alone. A screen reader
  // can't convey it, which is why the label says "Was".
  return (
    <View style={styles.prices} testID={generateTestId('discounted-fee-display')}>
      <View style={styles.struck}>
        <RowTitle
          value={`${originalPrice} pm`}
          accessibilityLabel={`Was ${originalPrice} pm`}
          fontSize={12}
          lineHeight={16}
          fontColor={colors.greyLighter}
        />
        <View style={styles.strike} />
      </View>
      <RowTitle value={`${discountedPrice} pm`} lineHeight={20} />
    </View>
  );
}

/**
 * `texts` takes the free width and keeps the prices at the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 4, paddingRight: 8 },
  texts: { flex: 1 },
  prices: { alignItems: 'flex-end' },
  struck: { justifyContent: 'center' },
  strike: { position: 'absolute', width: '100%', height: 1, backgroundColor: colors.specialRed },
});
