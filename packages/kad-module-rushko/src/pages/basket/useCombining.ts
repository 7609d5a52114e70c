import { useSendOnce, withLoader } from 'kad-engine';
import { useEffect, useState } from 'react';
import { handleMergeCarts } from '../../customer/cart/changeManyLines';
import { showErrorToast } from '../../customer/cart/messages/toasts';
import { getCartIds, getNumberOfDeliveries } from '../../customer/cart/rules/carts';
import { doDeliveryTimesMatch } from '../../customer/cart/rules/deliveryChoice';
import { getIsAuthenticated } from '../../session/signedIn';
import { deliveryActions, deliveryState, useDelivery } from '../../store';
import type { Basket } from './basket';

/** Two deliveries that would come at the same time become one unasked; otherwise the customer is offered it. */
export function useCombining(basket: Basket, isInFront: boolean) {
  const isAllowed = useDelivery(({ cart }) => cart.cartsCanBeMerged) && getNumberOfDeliveries(basket) === 2;
  const isCartUpdating = useDelivery(({ cart }) => cart.isCartUpdating);
  // The reload after a failure allows the merge anew, so it would otherwise be tried without end.
  const [hasFailed, setHasFailed] = useState(false);

  const { send: combine } = useSendOnce(async () => {
    const isMerged = await withLoader(() => handleMergeCarts(getCartIds(deliveryState().cart)));
    setHasFailed(!isMerged);
    if (!isMerged && getIsAuthenticated()) showErrorToast('There was an error merging your baskets');
  });

  const isUnasked =
    isAllowed &&
    !hasFailed &&
    doDeliveryTimesMatch(
      basket.sixtyMinDelay.cartFirstDeliverySlot?.firstAvailableSlotSixtyMin,
      basket.oneDayDelay.cartFirstDeliverySlot?.firstAvailableSlotOneDay,
    );
  const isDue = isUnasked && isInFront && !isCartUpdating;
  useEffect(() => {
    if (!isDue) return;
    deliveryActions().cart.updateCartsCanBeMerged(false);
    combine();
  }, [isDue, combine]);

  return { canMerge: isAllowed && !isUnasked, combine };
}
