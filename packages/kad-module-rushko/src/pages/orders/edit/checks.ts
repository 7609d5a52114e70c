import type { DeliveryCart } from 'kad-contracts/orders';
import { getBasketSize } from '../../../customer/cart/lineItems';
import { findCartsByServiceOption } from '../../../customer/cart/rules/carts';
import { isMaxBasketSizeExceeded } from '../../../customer/cart/rules/limits';
import { calculateTotalFromLineItems } from '../../../customer/cart/totals';
import type { Shortfall } from '../../basket/pop-ups/minimumValueText';

export type Obstacle = { shortfall: Shortfall } | { overfullCart: DeliveryCart };

/** By service option, in rands. */
type Terms = Partial<Record<string, { minimumOrderValue?: number } | null>>;

/** The first thing that keeps the changed carts from being ordered. An emptied delivery is below any minimum. */
export function evaluateAmendedCarts(carts: DeliveryCart[], terms?: Terms | null): Obstacle | undefined {
  const missedMinimum = (cart?: DeliveryCart) => {
    if (!cart) return undefined;
    // With the second slot display the terms may never have been loaded: there, each cart's slot brings its own.
    const minimum = (terms?.[cart.serviceOptionId] ?? cart.slot)?.minimumOrderValue ?? 0;
    return !getBasketSize(cart) || calculateTotalFromLineItems(cart.lineItems) < minimum ? minimum : undefined;
  };
  const { sixtyMinCart, oneDayCart } = findCartsByServiceOption(carts);
  const sixtyMinMinimum = missedMinimum(sixtyMinCart);
  if (sixtyMinMinimum !== undefined) return { shortfall: { sixtyMinMinimum } };
  const oneDayMinimum = missedMinimum(oneDayCart);
  if (oneDayMinimum !== undefined) return { shortfall: { oneDayMinimum } };
  const overfullCart = [sixtyMinCart, oneDayCart].find((cart) => isMaxBasketSizeExceeded(0, cart));
  return overfullCart && { overfullCart };
}
