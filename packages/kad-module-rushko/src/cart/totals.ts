/*
 * Works out the money of a cart on the device and merges the server's findings into the customer's
 * lines. Both work on plain lines and change none of them in place.
 */
import { isSameLine } from './lineItems';
import type { LineItem, LineItemTotals } from './records';

/**
 * A line whose `isStockAvailable` is undefined doesn't count either: it must be exactly true.
 */
const isCounted = ({ isStockAvailable, status }: LineItem) =>
  isStockAvailable === true && status !== 'not-ranged' && status !== 'out-of-stock';

/** In cents, over the lines that can be supplied. */
export function getLineItemTotals(lines: LineItem[] = []): LineItemTotals {
  const counted = lines.filter(isCounted);
  // Two items at 1999 and one at 500 make 4498. The fallback turns a NaN, from a line without a
  // price, into 0.
  const total = counted.reduce((sum, { price, quantity }) => sum + price * quantity, 0) || 0;
  const discountTotal = counted
    .flatMap(({ triggeredDiscounts = [] }) => triggeredDiscounts)
    .reduce((sum, { discountAmount }) => sum + discountAmount, 0);
  // `discountTotal` isn't capped: a total of 500 with discounts of 700 gives 0 after discounts but
  // still reports 700.
  return {
    productTotal: Math.max(total, 0),
    discountTotal,
    cartTotalAfterDiscounts: Math.max(total - discountTotal, 0),
  };
}

/** What the server works out for a line, laid over the customer's own line; its quantity and price stay. */
export function mapLineItemWithDiscounts(line: LineItem, serverLines: LineItem[]): LineItem {
  const server = serverLines.find((candidate) => isSameLine(candidate, line));
  if (!server) return line;
  // The server's fields win even when undefined, so a discount that it no longer grants disappears
  // from the line.
  return {
    ...line,
    missedDiscounts: server.missedDiscounts,
    triggeredDiscounts: server.triggeredDiscounts,
    serviceOptionId: server.serviceOptionId,
    hasAlcohol: server.hasAlcohol,
    requiresOver18: server.requiresOver18,
    isUnavailableForDelivery: server.isUnavailableForDelivery,
    availableForDelivery: server.availableForDelivery,
    warning: server.warning,
    customerBrand: server.customerBrand,
    deliveryDelayed: server.deliveryDelayed,
  };
}
