import type { LineItem } from 'kad-contracts/orders';
import { showToast, ToastyType } from 'kad-engine';
import { StyleSheet, View } from 'react-native';
import { getCartLineItemDisplayName } from '../../../customer/cart/lineItems';
import { getItemLimitText } from '../../../customer/cart/messages/toasts';
import { isMaxBasketSizeExceeded } from '../../../customer/cart/rules/limits';
import { getPriceColor } from '../../../customer/cart/rules/priceColor';
import { getExactQuantities } from '../../../customer/cart/rules/quantities';
import { lineItemHasTriggeredDiscounts } from '../../../customer/cart/totals';
import { changeOrderQuantity } from '../../../customer/orders/amendment/changeOrderQuantity';
import { selectOrderCartByServiceOptionId } from '../../../customer/orders/amendment/selectors';
import { validateServiceOptionLimits } from '../../../shop/catalogue/limits';
import { openPDP } from '../../../shop/catalogue/openPDP';
import type { Product } from '../../../shop/catalogue/product';
import { deliveryState } from '../../../store';
import {
  BasketItemNamePrice,
  BasketItemQuantitySetter,
  BasketSummaryProductItemLayout,
} from '../../basket/line/lineParts';
import { getItemPrice, hasBundledDiscountTriggered } from '../../basket/line/linePrice';
import { OutOfStockPill } from '../../product-cards/card/badges';
import { QuantitySetter } from '../../product-cards/card/QuantitySetter';

interface EditProductsLineItemProps {
  lineItem: LineItem;
  product: Product;
  orderGroupId: string;
}

export function EditProductsLineItem({ lineItem, product, orderGroupId }: EditProductsLineItemProps) {
  const { serviceOptionId: serviceOption } = lineItem;
  const selectedWeightRange = lineItem.selectedWeightRange ?? undefined;
  const name = getCartLineItemDisplayName(product);

  function step(change: 1 | -1) {
    // Read at the press: a quick second tap comes before the line has rendered the first.
    const cart = selectOrderCartByServiceOptionId(serviceOption)(deliveryState());
    const quantity = getExactQuantities(cart?.lineItems, product, selectedWeightRange) + change;
    if (quantity < 0) return;
    if (change > 0 && isMaxBasketSizeExceeded(change, cart) && !validateServiceOptionLimits(product, quantity)) {
      showToast({ type: ToastyType.Error, message: getItemLimitText(cart), hasDismissButton: true, toastyTimer: 5000 });
      return;
    }
    changeOrderQuantity(product, change, selectedWeightRange);
  }

  return (
    <BasketSummaryProductItemLayout
      product={product}
      // On a phone an accessible row would hide its plus and minus from the screen reader.
      accessible={false}
      accessibilityLabel={name}
      onPress={() => openPDP({ product, selectedWeightRange, orderGroupId })}
    >
      <BasketItemNamePrice
        displayName={name}
        priceText={hasBundledDiscountTriggered(lineItem) ? undefined : getItemPrice(lineItem, product)}
        priceColor={getPriceColor(product.isOnPromotion, lineItemHasTriggeredDiscounts(lineItem))}
      />
      {product.isStockAvailable ? (
        <BasketItemQuantitySetter>
          <QuantitySetter
            isActive
            quantity={lineItem.quantity}
            productId={product.id}
            productName={name}
            onIncreasePress={() => step(1)}
            onDecreasePress={() => step(-1)}
          />
        </BasketItemQuantitySetter>
      ) : (
        <View style={styles.outOfStock}>
          <OutOfStockPill text="Out of Stock" />
        </View>
      )}
    </BasketSummaryProductItemLayout>
  );
}

const styles = StyleSheet.create({
  outOfStock: { alignSelf: 'flex-end' },
});
