/*
 * Compares carts with what they replace: one basket with another, or carts with orders already
 * placed. The first two comparisons flatten the carts to lines, total both sides and judge change
 * by totals and stock alone. The last two match product, quantity and weight range line by line
 * and leave prices out.
 */
import type { StoreContext } from 'kad-contracts/catalogue';
import type { DeliveryCart, LineItem, Order, OrderGroup, OrderItem } from 'kad-contracts/orders';
import { serviceOptionId } from '../../../serviceOptions';
import { getOrderByServiceOptionId } from '../../orders/rules/groups';
import { getOrderItemPaidAmount } from '../../orders/rules/itemPrices';
import { getKeyFromWeightRange } from '../lineItems';
import { calculateTotalFromLineItems } from '../totals';
import { type CartPair, cartsToArray } from './carts';

/** What a new delivery address does to the basket. Totals are in rands, before discounts. */
export interface CartChangeSummary {
  combinedCartTotal: number;
  previousCombinedCartTotal: number;
  hasOutOfStockItems: boolean;
  cartsHaveChanged: boolean;
  /** The one-day delivery doesn't reach the new address. */
  noHyperDelivery: boolean;
}

interface CartsAtStores extends CartPair {
  storeContext?: StoreContext[] | null;
}

const linesOf = (carts: DeliveryCart[]) => carts.flatMap(({ lineItems }) => lineItems ?? []);
/**
 * A line without stock information counts as out of stock too.
 */
const isOutOfStock = (line: LineItem) => !line.isStockAvailable;
const isOneDay = (delivery: DeliveryCart | Order) => delivery.serviceOptionId === serviceOptionId.OneDay;
/**
 * Sums of fractions drift: 0.1 + 0.2 gives 0.30000000000000004, which a strict comparison with 0.3
 * would report as a change. Rounded to cents, both are 0.3.
 */
const roundToCents = (rands: number) => Math.round(rands * 100) / 100;

/**
 * A missing list of stores, or a store without options, counts as not offering the delivery.
 */
export const checkIfStoreContextHasServiceOption = (contexts: CartsAtStores['storeContext'], option: serviceOptionId) =>
  !!contexts?.some(({ serviceOptionIds }) => serviceOptionIds?.includes(option));

export function compareBaskets({
  proposedBasket,
  inPlaceBasket,
}: Record<'proposedBasket' | 'inPlaceBasket', CartsAtStores>): CartChangeSummary {
  // Both deliveries are pooled before totalling, so a line that merely moves from one cart to the
  // other at the same price and quantity doesn't change the total.
  const proposedLines = linesOf(cartsToArray(proposedBasket.sixtyMinCart, proposedBasket.oneDayCart));
  const presentLines = linesOf(cartsToArray(inPlaceBasket.sixtyMinCart, inPlaceBasket.oneDayCart));
  const combinedCartTotal = calculateTotalFromLineItems(proposedLines);
  const previousCombinedCartTotal = calculateTotalFromLineItems(presentLines);
  // Only the proposed lines are checked: an item out of stock in the present basket alone doesn't
  // count as a change.
  const hasOutOfStockItems = proposedLines.some(isOutOfStock);
  return {
    combinedCartTotal,
    previousCombinedCartTotal,
    hasOutOfStockItems,
    cartsHaveChanged: combinedCartTotal !== previousCombinedCartTotal || hasOutOfStockItems,
    noHyperDelivery:
      checkIfStoreContextHasServiceOption(inPlaceBasket.storeContext, serviceOptionId.OneDay) &&
      !checkIfStoreContextHasServiceOption(proposedBasket.storeContext, serviceOptionId.OneDay),
  };
}

/** What placed orders cost, against the carts that they would become at a new address. In rands, after discounts. */
export function compareOrderGroupToBasket({ carts, orders }: { carts: DeliveryCart[]; orders: Order[] }) {
  // Both totals are rounded before they are compared, as they are summed along different paths,
  // one from cart lines and one from paid amounts per order item.
  const basketTotal = roundToCents(carts.reduce((sum, cart) => sum + randsToPay(cart), 0));
  const ordersTotal = roundToCents(orders.reduce((sum, order) => sum + randsPaid(order), 0));
  const hasOutOfStockItems = linesOf(carts).some(isOutOfStock);
  return {
    basketTotal,
    ordersTotal,
    hasOutOfStockItems,
    cartsHaveChanged: basketTotal !== ordersTotal || hasOutOfStockItems,
    noHyperDelivery: orders.some(isOneDay) && !carts.some(isOneDay),
  };
}

function randsToPay({ lineItems, lineItemTotals }: DeliveryCart): number {
  const total = calculateTotalFromLineItems(lineItems);
  // The line total is in rands and the discount in cents, hence the division: 250 with a
  // discountTotal of 1500 leaves 235. A total of 0 is returned as it is, so a leftover discount
  // can't push it below zero.
  return total && total - (lineItemTotals?.discountTotal ?? 0) / 100;
}

const randsPaid = ({ orderItems, status }: Order) =>
  (orderItems ?? []).reduce((sum, item) => sum + getOrderItemPaidAmount(item, item.quantity ?? 0, status?.code), 0);

/** Whether the carts hold exactly the order's items. A line set to 0 is a difference. */
export function isOrderCartSameAsAmendOrder(carts: DeliveryCart[], order: Order): boolean {
  // Each line becomes a string and the strings are sorted, so the same items in another order
  // still match. Two lines of one product don't match a single line with their summed quantity.
  const contents = (items: (LineItem | OrderItem)[]) =>
    items
      .map(({ productId, quantity, selectedWeightRange: range }) =>
        [productId, quantity, range && getKeyFromWeightRange(range)].join(),
      )
      .sort()
      .join(';');
  return contents(linesOf(carts)) === contents(order.orderItems ?? []);
}

/** The same for a group of deliveries, each of which has a cart of its own. */
export const areOrderCartsSameAsGroup = (carts: DeliveryCart[], group?: OrderGroup) =>
  carts.every((cart) => {
    // A cart whose delivery has no order in the group makes the answer false, while an empty list
    // of carts gives true.
    const order = getOrderByServiceOptionId(group, cart.serviceOptionId);
    return !!order && isOrderCartSameAsAmendOrder([cart], order);
  });
