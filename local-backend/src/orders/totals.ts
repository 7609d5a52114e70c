import type { OrderTotals } from 'kad-contracts/orders';
import { sumOf } from '../core/sumOf';
import type { StoredOrder, StoredOrderGroup, StoredOrderItem } from './orderGroups';
import { standingOrdersOf } from './statuses';

// All money here is in whole cents.

/** Until picking has ended an order costs what was ordered; from then on what is in the bags. */
export function unitsOf({ isCLPEUpdateDone }: Pick<StoredOrder, 'isCLPEUpdateDone'>, item: StoredOrderItem) {
  if (isCLPEUpdateDone) return item.resolved;
  return item.replacementInfo ? 0 : item.quantity;
}

export function costsOf(order: StoredOrder) {
  const cartTotal = sumOf(order.orderItems, (item) => item.orderItemPrice * unitsOf(order, item));
  const discounts = order.orderItems.flatMap(
    (item) => (order.isCLPEUpdateDone ? item.discountsAtPicked : item.discountsAtPlaced) ?? [],
  );
  const discountTotal = sumOf(discounts, ({ discountAmount }) => discountAmount);
  const productCosts = cartTotal - discountTotal;
  const deliveryFee = order.orderDelivery.DeliveryFee;
  const deliveryDiscountTotal = order.hasFreeDelivery ? deliveryFee : 0;
  const beforeCode = productCosts + deliveryFee - deliveryDiscountTotal;
  const appliedDiscountCodesTotal = Math.min(order.promoCodeValue, beforeCode);
  return {
    cartTotal,
    discountTotal,
    productCosts,
    deliveryFee,
    deliveryDiscountTotal,
    appliedDiscountCodesTotal,
    /** Before wallet credit and without the tip. */
    totalOwing: beforeCode - appliedDiscountCodesTotal,
  };
}

export const owingOf = (orders: StoredOrder[]) => sumOf(orders, (order) => costsOf(order).totalOwing);

export const tipsOf = (orders: StoredOrder[]) => sumOf(orders, ({ driverTip }) => driverTip.amount);

/** Wallet credit never pays the tip. */
const payableOf = (orders: StoredOrder[], creditApplied: number) => owingOf(orders) - creditApplied + tipsOf(orders);

/** What an unpaid group asks of the card. */
export const amountDue = (group: StoredOrderGroup) => payableOf(standingOrdersOf(group), group.paidByWallet);

/**
 * The app takes `discountTotal` and `qualifyingSpendPromotion` off the products and then lists the second as a saving
 * once more, so all deals go into the first: that way the rows add up to the payment.
 */
export function totalsOf(orders: StoredOrder[], creditApplied: number): OrderTotals {
  const sum = (field: keyof ReturnType<typeof costsOf>) => sumOf(orders, (order) => costsOf(order)[field]);
  return {
    priceFactor: 100,
    cartTotal: sum('cartTotal'),
    discountTotal: sum('discountTotal'),
    discountTotalExDeliveryDiscount: sum('discountTotal') + sum('appliedDiscountCodesTotal'),
    qualifyingSpendPromotion: 0,
    productCosts: sum('productCosts'),
    deliveryDiscountTotal: sum('deliveryDiscountTotal'),
    appliedDiscountCodesTotal: sum('appliedDiscountCodesTotal'),
    medicalAidCover: 0,
    totalOwing: sum('totalOwing'),
    creditApplied,
    totalPayable: Math.max(0, payableOf(orders, creditApplied)),
  };
}
