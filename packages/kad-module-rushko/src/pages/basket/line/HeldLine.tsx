/*
 * Draws a basket line from the cart's line item alone: picture, name, price, and a skeleton block
 * where the quantity buttons would stand. Without a name the whole line becomes a skeleton
 * instead. The layout pieces come from lineParts and the price text from linePrice, and the
 * component holds no state of its own.
 */
import type { LineItem } from 'kad-contracts/orders';
import { Skeleton, SkeletonBlock, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { getCartLineItemDisplayName } from '../../../customer/cart/lineItems';
import { getPriceColor } from '../../../customer/cart/rules/priceColor';
import { lineItemHasTriggeredDiscounts } from '../../../customer/cart/totals';
import { BasketItemNamePrice, BasketItemQuantitySetter, LinePicture, WaitingLine } from './lineParts';
import { getItemPrice, hasBundledDiscountTriggered } from './linePrice';

/** What the cart itself knows of a line. The catalogue's record says how many more the customer may take. */
export function HeldLine({ lineItem }: { lineItem: LineItem }) {
  const { name, imageId } = lineItem.productMinInfo ?? {};
  // A missing `productMinInfo` was turned into an empty object above, so it ends here too, as does
  // an empty name.
  if (!name) return <WaitingLine />;
  return (
    <View testID="basket-line" style={styles.line}>
      <LinePicture imageId={imageId} />
      <View style={styles.details}>
        <BasketItemNamePrice
          displayName={getCartLineItemDisplayName({ name }, lineItem.selectedWeightRange)}
          priceText={hasBundledDiscountTriggered(lineItem) ? undefined : getItemPrice(lineItem)}
          priceColor={getPriceColor(false, lineItemHasTriggeredDiscounts(lineItem))}
        />
        <BasketItemQuantitySetter>
          <Skeleton>
            <SkeletonBlock height={42} radius={theme.borderRadius} />
          </Skeleton>
        </BasketItemQuantitySetter>
      </View>
    </View>
  );
}

/**
 * These values equal `line` and `details` in lineParts, so this line is spaced like one built with
 * BasketSummaryProductItemLayout.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 12, paddingVertical: 12 },
  details: { flex: 1, gap: 8 },
});
