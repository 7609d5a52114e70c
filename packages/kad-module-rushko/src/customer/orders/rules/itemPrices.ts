import type { Order, OrderItem, OrderTotals } from 'kad-contracts/orders';
import { getFormattedAmount } from 'kad-engine/text';
import { toRands } from '../../../text/money';
import { isPreShopOrderStatus, type StatusCode } from '../status';

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

const discountsOf = (item: OrderItem, isPicked?: boolean) =>
  (isPicked ? item.discountsAtPicked : item.discountsAtPlaced) ?? [];

const unitCents = (item: OrderItem, status: StatusCode) =>
  (item.selectedWeightRange && !isPreShopOrderStatus(status) ? item.weightedPrice : item.orderItemPrice) ?? 0;

function discountCents(item: OrderItem, units: number, isPicked?: boolean) {
  const shares = discountsOf(item, isPicked ?? item.isCLPEUpdateDone).map(({ discountAmount, quantity }) =>
    quantity ? (discountAmount / quantity) * Math.min(units, quantity) : 0,
  );
  return sum(shares);
}

/** Of one unit, in rands. A weighed item costs what it weighs once shopping has begun. */
export const getOrderItemActualPrice = (item: OrderItem, status: StatusCode) =>
  toRands(unitCents(item, status), item.priceFactor);

/** The share of the item's discounts that falls on so many units, in rands. Nothing uses it yet. */
export const getOrderItemTotalDiscount = (item: OrderItem, units = 1, isPicked?: boolean) =>
  toRands(discountCents(item, units, isPicked), item.priceFactor);

/** In rands. */
export const getOrderItemPaidAmount = (item: OrderItem, units: number, status: StatusCode, isPicked?: boolean) =>
  toRands(unitCents(item, status) * units - discountCents(item, units, isPicked), item.priceFactor);

/** Of what was supplied, in rands. */
export const getOrderPaidAmount = ({ orderItems, status, isCLPEUpdateDone }: Order) =>
  sum(
    (orderItems ?? []).map((item) => getOrderItemPaidAmount(item, item.resolved ?? 0, status?.code, isCLPEUpdateDone)),
  );

/** In rands. */
export const calculateCreditRequestItemsTotal = (
  items: { orderItem: OrderItem; creditQuantity: number }[] | undefined,
  status: StatusCode,
) =>
  sum((items ?? []).map(({ orderItem, creditQuantity }) => getOrderItemPaidAmount(orderItem, creditQuantity, status)));

/** The whole line as the customer reads it: "R25.98". */
export function getItemPrice(item: OrderItem, isPicked?: boolean): string {
  const units = (item.resolved || item.missing || item.replaced ? item.resolved : item.quantity) ?? 0;
  const discount = sum(discountsOf(item, isPicked).map(({ discountAmount }) => discountAmount));
  // A missing item keeps the discount of its line.
  const cents = Math.max(0, (item.orderItemPrice ?? 0) * units - discount);
  return getFormattedAmount(toRands(cents, item.priceFactor)).replace('R', item.productMinInfo?.currencySymbol || 'R');
}

/** In cents. */
export const getCartSubTotal = (totals?: OrderTotals | null) =>
  totals?.cartTotal ? totals.cartTotal - (totals.discountTotal ?? 0) - (totals.qualifyingSpendPromotion ?? 0) : 0;
