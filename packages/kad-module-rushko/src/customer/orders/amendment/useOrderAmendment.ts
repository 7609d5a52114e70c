import type { WeightRange } from 'kad-contracts/catalogue';
import type { serviceOptionId } from '../../../serviceOptions';
import { type OpenPDPParams, openPDP } from '../../../shop/catalogue/openPDP';
import type { Product } from '../../../shop/catalogue/product';
import { hasMultipleWeightOptions } from '../../../shop/catalogue/weights';
import { deliveryActions, deliveryState } from '../../../store';
import { findExistingLineItem } from '../../cart/lineItems';
import { showProductLimitToast } from '../../cart/messages/toasts';
import { exceedsOptionLimit } from '../../cart/rules/limits';
import { getOrCreateLineItem } from '../../cart/rules/newLineItem';
import { logOrderCartEvent } from '../orderEvents';
import { selectOrderCartByServiceOptionId } from './selectors';
import { scheduleUpdate, tellUpdateFailed } from './sync';

interface AmendedLine {
  product: Product;
  selectedWeightRange?: WeightRange | null;
  /** The line's new total; 0 removes it. */
  quantity: number;
  serviceOption?: serviceOptionId;
  eventTracking?: { journey: string; type: string };
}

/** What a product's card, line or page does to a placed order that is being changed. It subscribes to nothing. */
export function useOrderAmendment(orderGroupId: string) {
  return {
    upsertLineItem: (line: AmendedLine) => upsertLineItem(orderGroupId, line),
    navigateToPDP: (page: OpenPDPParams) => openPDP({ ...page, orderGroupId }),
  };
}

function upsertLineItem(orderGroupId: string, line: AmendedLine) {
  const { product, selectedWeightRange, quantity, serviceOption, eventTracking } = line;
  const options = product.productServiceOptions;
  const cart = selectOrderCartByServiceOptionId(serviceOption)(deliveryState());
  if (!cart || !options?.some((option) => option.serviceOptionId === serviceOption)) return tellUpdateFailed();

  const existingLineItem = findExistingLineItem(cart.lineItems, product.id, selectedWeightRange);
  const change = quantity - (existingLineItem?.quantity ?? 0);
  const isIncrease = change > 0;
  logOrderCartEvent({ product, quantity, isIncrease, delta: Math.abs(change), eventTracking });

  if (isIncrease && exceedsOptionLimit(options, cart.serviceOptionId, quantity)) {
    return showProductLimitToast(product, quantity);
  }
  if (hasMultipleWeightOptions(product) && !selectedWeightRange) return openPDP({ product, orderGroupId });

  const lineItem = getOrCreateLineItem({
    existingLineItem,
    product,
    quantity,
    selectedWeightRange,
    lineItemServiceOptionId: cart.serviceOptionId,
    addToBasketJourney: eventTracking?.journey,
    addToBasketType: eventTracking?.type,
  });
  deliveryActions().orderCart.updateCartLineItem({ cartServiceOption: cart.serviceOptionId, lineItem });
  scheduleUpdate();
}
