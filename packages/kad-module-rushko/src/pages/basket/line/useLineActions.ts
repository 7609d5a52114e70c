import type { LineItem } from 'kad-contracts/orders';
import { announceMessage } from 'kad-engine';
import type { AccessibilityActionEvent } from 'react-native';
import { AddToBasketJourney, AddToBasketType, UNKNOWN_COMPONENT_TYPE } from '../../../analytics/constants';
import { getItemLimitText, getProductLimitText, showProductLimitToast } from '../../../customer/cart/messages/toasts';
import { getFullCartOf, isProductLimitExceeded } from '../../../customer/cart/rules/limits';
import { selectLineItem } from '../../../customer/cart/selectors';
import { useCart } from '../../../customer/cart/useCart';
import type { Product } from '../../../shop/catalogue/product';
import { deliveryState } from '../../../store';

export const buildAccessibilityActions = (isStockAvailable?: boolean) => [
  { name: 'remove', label: 'Remove Item' },
  { name: 'decrement', label: 'Decrease Item Quantity' },
  ...(isStockAvailable ? [{ name: 'increment', label: 'Increase Item Quantity' }] : []),
];

export function useLineActions({ productId, selectedWeightRange }: LineItem, product: Product) {
  const { upsertLineItem, openPDP, hasServiceOptionLimitExceeded } = useCart();

  // Read at the press: a quick second tap comes before the line has rendered the first.
  const getQuantity = () => selectLineItem(deliveryState(), productId, selectedWeightRange)?.quantity ?? 0;

  const setQuantity = (quantity: number) => {
    const before = getQuantity();
    if (!before) return;
    upsertLineItem({
      product,
      quantity,
      selectedWeightRange,
      isIncrease: quantity > before,
      existingLineItem: selectLineItem(deliveryState(), productId, selectedWeightRange),
      addToBasketType: AddToBasketType.QuickAdd,
      addToBasketJourney: AddToBasketJourney.BasketSummary,
      isBasket: true,
    });
  };

  /** Gives the text of the limit that stopped it, which a toast shows too. */
  const increase = (): string | undefined => {
    const quantity = getQuantity() + 1;
    if (isProductLimitExceeded(product.productServiceOptions, quantity)) {
      showProductLimitToast(product, quantity);
      return getProductLimitText(product, quantity);
    }
    if (hasServiceOptionLimitExceeded(product, quantity)) {
      return getItemLimitText(getFullCartOf(product, quantity, deliveryState().cart));
    }
    setQuantity(quantity);
    return undefined;
  };
  const decrease = () => setQuantity(getQuantity() - 1);
  const remove = () => setQuantity(0);

  return {
    increase,
    decrease,
    remove,
    openProduct: () =>
      openPDP({
        product,
        selectedWeightRange,
        componentTypeId: UNKNOWN_COMPONENT_TYPE,
        componentDisplayName: 'Basket Summary',
        previousJourney: AddToBasketJourney.BasketSummary,
      }),
    onAccessibilityAction({ nativeEvent: { actionName } }: AccessibilityActionEvent) {
      if (actionName === 'increment') announceMessage(increase() ?? 'Item quantity increased');
      if (actionName === 'decrement') {
        decrease();
        announceMessage('Item quantity decreased');
      }
      if (actionName === 'remove') {
        remove();
        announceMessage('Item removed');
      }
    },
  };
}
