import type { WeightRange } from 'kad-contracts/catalogue';
import { AddToBasketJourney, AddToBasketType } from '../../../analytics/constants';
import { openPDP } from '../../../shop/catalogue/openPDP';
import type { Product } from '../../../shop/catalogue/product';
import { hasMultipleWeightOptions } from '../../../shop/catalogue/weights';
import { deliveryActions, deliveryState } from '../../../store';
import { findExistingLineItem } from '../../cart/lineItems';
import { getProductLimitText, showProductLimitToast } from '../../cart/messages/toasts';
import { exceedsOptionLimit } from '../../cart/rules/limits';
import { getOrCreateLineItem } from '../../cart/rules/newLineItem';
import { logOrderCartEvent } from '../orderEvents';
import { selectOrderCartByServiceOptionId, selectOrderLineItems } from './selectors';
import { scheduleUpdate, tellUpdateFailed } from './sync';

const ORIGIN = { journey: AddToBasketJourney.AmendOrderEditProducts, type: AddToBasketType.QuickAdd };

/** As `changeQuantity` does for the basket, in the placed order that is being changed. */
export function changeOrderQuantity(product: Product, by: number, range?: WeightRange | null): string | undefined {
  const delivery = deliveryState();
  const held = findExistingLineItem(selectOrderLineItems(delivery), product.id, range);
  const option = held?.serviceOptionId ?? product.serviceOptionId;
  const cart = selectOrderCartByServiceOptionId(option)(delivery);
  const options = product.productServiceOptions;
  if (!cart || !options?.some(({ serviceOptionId }) => serviceOptionId === option)) {
    tellUpdateFailed();
    return undefined;
  }

  const quantity = Math.max(0, (held?.quantity ?? 0) + by);
  logOrderCartEvent({ product, quantity, isIncrease: by > 0, delta: Math.abs(by), eventTracking: ORIGIN });
  if (by > 0 && exceedsOptionLimit(options, cart.serviceOptionId, quantity)) {
    showProductLimitToast(product, quantity);
    return getProductLimitText(product, quantity);
  }
  if (hasMultipleWeightOptions(product) && !range) {
    openPDP({ product, orderGroupId: delivery.orderCart.orderGroupId ?? undefined });
    return undefined;
  }

  const lineItem = getOrCreateLineItem({
    existingLineItem: held,
    product,
    quantity,
    selectedWeightRange: range,
    lineItemServiceOptionId: cart.serviceOptionId,
    addToBasketJourney: ORIGIN.journey,
    addToBasketType: ORIGIN.type,
  });
  deliveryActions().orderCart.updateCartLineItem({ cartServiceOption: cart.serviceOptionId, lineItem });
  scheduleUpdate();
  return undefined;
}
