/*
 * Builds the sentence spoken for a basket line. Being out of stock or unavailable for delivery
 * ends it early, without quantity or price. Otherwise name, quantity and price are joined, and a
 * reached limit is told before a delay is even looked up, so a line with both speaks just of the
 * limit.
 */
import type { LineItem } from 'kad-contracts/orders';
import { formatAccessiblePrice } from 'kad-engine/text';
import { getCartLineItemDisplayName } from '../../../customer/cart/lineItems';
import { isProductLimitExceeded } from '../../../customer/cart/rules/limits';
import { calculateWeightedPrice } from '../../../shop/catalogue/prices';
import type { Product } from '../../../shop/catalogue/product';

/** What a screen reader says of a line of the basket. */
export function getAccessibilityOrderSummaryItemColumnLabel(
  lineItem: Pick<LineItem, 'id' | 'isStockAvailable' | 'selectedWeightRange'>,
  delayedDeliveries: { lineItemId?: string; message: string }[] | null | undefined,
  product: Product | null | undefined,
  quantity: number,
  isUnavailableForDelivery = false,
): string {
  const range = lineItem.selectedWeightRange;
  const name = getCartLineItemDisplayName(product, range);
  // Only an explicit false counts; an undefined stock flag goes on to the price.
  if (lineItem.isStockAvailable === false) return `${name} This item is out of stock.`;
  if (isUnavailableForDelivery) return `${name} This item is not available for delivery.`;

  // The price of one piece, multiplied by the quantity below. Without a product it counts as 0.
  const price = product && (range ? calculateWeightedPrice(product, range) : product.price);
  const line = `${name}, Quantity: ${quantity}, Price: ${formatAccessiblePrice((price ?? 0) * quantity)}`;
  // Asks about one more than the line holds: at a quantity of 5 it tests 6.
  if (isProductLimitExceeded(product?.productServiceOptions, quantity + 1)) return `Max quantity reached, ${line}.`;
  const delay = delayedDeliveries?.find(({ lineItemId }) => lineItemId === lineItem.id);
  return delay ? `${line}, ${spokenDelay(delay.message)}.` : `${line}.`;
}

/** A message without a time of day is spoken as it is. */
function spokenDelay(message: string) {
  // Without a match the list is empty and `half` stays undefined. "Tomorrow from 09:30 am" becomes
  // "Delivery available tomorrow at 9:30 AM", and "from 10:00 pm" becomes "Available for delivery
  // from 10 PM".
  const [, hour, minutes, half] = /(\d{1,2}):(\d{2})\s*([ap]m)/i.exec(message) ?? [];
  if (!half) return message;
  const time = `${Number(hour)}${minutes === '00' ? '' : `:${minutes}`} ${half.toUpperCase()}`;
  return /tomorrow/i.test(message) ? `Delivery available tomorrow at ${time}` : `Available for delivery from ${time}`;
}
