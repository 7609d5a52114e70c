/*
 * Gives a basket line its handlers for presses and for screen reader actions. Every change of
 * quantity goes through `change`, which sends a signed difference to changeQuantity with the
 * line's weight range and the analytics values. The names in buildAccessibilityActions must match
 * those compared in `onAccessibilityAction`, where an unknown name does nothing.
 */
import type { LineItem } from 'kad-contracts/orders';
import { announceMessage } from 'kad-engine';
import type { AccessibilityActionEvent } from 'react-native';
import { AddToBasketJourney, AddToBasketType, UNKNOWN_COMPONENT_TYPE } from '../../../analytics/constants';
import { changeQuantity } from '../../../customer/cart/changeQuantity';
import { openPDP } from '../../../shop/catalogue/openPDP';
import type { Product } from '../../../shop/catalogue/product';

/**
 * Increasing is offered only with stock, and an undefined flag counts as none.
 */
export const buildAccessibilityActions = (isStockAvailable?: boolean) => [
  { name: 'remove', label: 'Remove Item' },
  { name: 'decrement', label: 'Decrease Item Quantity' },
  ...(isStockAvailable ? [{ name: 'increment', label: 'Increase Item Quantity' }] : []),
];

export function useLineActions({ selectedWeightRange }: LineItem, product: Product) {
  const change = (by: number) =>
    changeQuantity(product, by, {
      selectedWeightRange,
      addToBasketType: AddToBasketType.QuickAdd,
      addToBasketJourney: AddToBasketJourney.BasketSummary,
      isBasket: true,
    });
  const increase = () => change(1);
  const decrease = () => change(-1);
  // A difference, not a target: minus infinity outweighs any quantity, so the line's present one
  // need not be known here.
  const remove = () => change(-Infinity);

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
      // A text returned by `increase` is spoken in place of the success message; null or undefined
      // falls back to it.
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
