import type { WeightRange } from 'kad-contracts/catalogue';
import type { LineItem } from 'kad-contracts/orders';
import { AddToBasketJourney } from '../../analytics/constants';
import { serviceOptionId } from '../../serviceOptions';
import { openPDP } from '../../shop/catalogue/openPDP';
import { isDispensed, type Product } from '../../shop/catalogue/product';
import { hasMultipleWeightOptions } from '../../shop/catalogue/weights';
import { deliveryActions, deliveryState } from '../../store';
import type { ChangeOrigin } from './basketEvents';
import { getShownCarts } from './confirmedCarts';
import { confirmMove } from './messages/movement';
import { getItemLimitText, getProductLimitText, showItemLimitToast, showProductLimitToast } from './messages/toasts';
import { type OpenChange, withChange } from './openChanges';
import { findLineElsewhere } from './rules/carts';
import { isCartLimitExceeded, isProductLimitExceeded } from './rules/limits';
import { getOrCreateLineItem, type LineChange } from './rules/newLineItem';
import { selectLineItem, selectLineItemServiceOption } from './selectors';
import { scheduleUpdate } from './sendChanges';
import { trackLineItemChange } from './trackLineItemChange';

export interface QuantityChange extends ChangeOrigin {
  selectedWeightRange?: WeightRange | null;
  /** In the Basket a move to the other delivery is a question; elsewhere it is only announced. */
  isBasket?: boolean;
}

/**
 * Puts so many more of a product into the basket, or takes them out. It shows at once; the server hears of it when the
 * customer pauses. Gives the text of the limit that stopped it, which a toast shows too.
 */
export function changeQuantity(product: Product, by: number, change: QuantityChange = {}): string | undefined {
  const { selectedWeightRange, isBasket } = change;
  const held = selectLineItem(deliveryState(), product.id, selectedWeightRange)?.quantity ?? 0;
  const quantity = Math.max(0, held + by);
  if (quantity === held) return undefined;
  trackLineItemChange(product, quantity, quantity - held, change);

  const mayOverfill = change.addToBasketJourney === AddToBasketJourney.BackupSearch;
  const limit = quantity > held ? tellLimit(product, quantity, { selectedWeightRange, mayOverfill }) : undefined;
  if (limit) return limit;
  if (!selectedWeightRange && hasMultipleWeightOptions(product)) {
    const { componentTypeId, componentDisplayName, screenId, componentId } = change;
    openPDP({ product, componentTypeId, componentDisplayName, screenId, componentId });
    return undefined;
  }

  const line = lineWith(product, quantity, change);
  const wanted = { line, mayOverfill, isDispensed: isDispensed(product) };
  const mayMove = approveMove(line, product, isBasket);
  // Only a question is awaited: any other change is in the store before the press handler returns.
  if (mayMove === true) addChange(wanted);
  else Promise.resolve(mayMove).then((isConfirmed) => isConfirmed && addChange(wanted));
  return undefined;
}

interface Wanted {
  selectedWeightRange?: WeightRange | null;
  mayOverfill?: boolean;
}

/** Says why the basket takes no more of a product. Undefined, and no word, while it does. */
export function tellLimit(product: Product, quantity: number, wanted: Wanted = {}): string | undefined {
  if (isProductLimitExceeded(product.productServiceOptions, quantity)) {
    showProductLimitToast(product, quantity);
    return getProductLimitText(product, quantity);
  }
  const line = lineWith(product, quantity, wanted);
  const cart = getShownCarts().find(({ serviceOptionId }) => serviceOptionId === line.serviceOptionId);
  if (wanted.mayOverfill || !cart || !isCartLimitExceeded(cart, line, quantity, product)) return undefined;
  showItemLimitToast(cart);
  return getItemLimitText(cart);
}

export type LineOrigin = Wanted & Pick<LineChange, 'addToBasketType' | 'addToBasketJourney'>;

/** The product's line as it shall be, in the delivery that this quantity belongs to. */
export function lineWith(product: Product, quantity: number, origin: LineOrigin): LineItem {
  const held = selectLineItem(deliveryState(), product.id, origin.selectedWeightRange);
  const serviceOptionId = selectLineItemServiceOption(deliveryState(), product, quantity);
  return getOrCreateLineItem({
    ...origin,
    existingLineItem: held,
    product,
    quantity,
    // The cart that holds the line hears of its removal, wherever so small a quantity would belong.
    lineItemServiceOptionId: quantity === 0 ? held?.serviceOptionId : serviceOptionId,
  });
}

/** A promise when the customer is asked. */
export function approveMove(line: LineItem, product: Product, isBasket?: boolean): boolean | Promise<boolean> {
  const previousLineItem = findLineElsewhere(getShownCarts(), line);
  if (!previousLineItem || line.quantity === 0) return true;
  const lineIn = (option: serviceOptionId) => (line.serviceOptionId === option ? line : undefined);
  return confirmMove({
    previousLineItem,
    newSixtyMinCartLineItem: lineIn(serviceOptionId.SixtyMinute),
    newOneDayCartLineItem: lineIn(serviceOptionId.OneDay),
    isBasket,
    product,
  });
}

/** Shows the change, and has it sent. */
export function addChange(change: Omit<OpenChange, 'isAddition'>): OpenChange {
  const { haveCartsLoaded, openChanges } = deliveryState().cart;
  const added = { ...change, isAddition: !haveCartsLoaded };
  deliveryActions().cart.batchUpdateCart({ openChanges: withChange(openChanges, added) });
  scheduleUpdate();
  return added;
}
