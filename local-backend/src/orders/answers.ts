/*
 * Turns stored orders and order groups into the answers that the app receives. groupAnswer calls
 * orderAnswer for each order with the same context, and adds totals, payments and the address.
 * What a customer may do is worked out from statuses and payment in displayOptionsOf, which also
 * backs canEdit. Nothing is stored here: statuses, costs and permissions are derived anew for each
 * answer, some of them from the shop's clock.
 */
import type { DisplayOption, Order, OrderDisplayOptions, OrderGroup, OrderItem } from 'kad-contracts/orders';
import { minimalProduct } from '../catalogue/productItem';
import { productWithId } from '../catalogue/products';
import { HOUR_MS } from '../core/durations';
import { sumOf } from '../core/sumOf';
import { challengeUrlOf, openPaymentFor } from '../payments/payments';
import type { GroupContext, OrderContext, StoredOrder, StoredOrderGroup, StoredOrderItem } from './orderGroups';
import {
  canMove,
  hasStatus,
  isActive,
  isCalledOff,
  isChangeable,
  isDelivered,
  isOnItsWay,
  isWaiting,
  standingOrdersOf,
  statusOf,
  trackingOf,
} from './statuses';
import { amountDue, costsOf, tipsOf, totalsOf } from './totals';

/**
 * How long after delivery the tip and the driver's rating stay open; the last millisecond still
 * counts.
 */
const RATING_WINDOW_MS = 2 * HOUR_MS;

/**
 * These three numbers go out as they are in displayOptions, so their values are part of the
 * contract with the app.
 */
const SHOW = 0;
const EDIT = 1;
const HIDE = 2;

interface AnswerOptions {
  /** This server as the caller reaches it. */
  origin?: string;
  /**
   * Left out, the items go as they are stored, without a lookup in the catalogue.
   */
  withProducts?: boolean;
}

/**
 * Required makes the compiler demand a decision here for each option that the contract gains.
 */
function displayOptionsOf({ shop, group, order }: OrderContext): Required<OrderDisplayOptions> {
  // The second argument is what remains when editing is not possible: SHOW keeps the row readable,
  // HIDE removes it.
  const editableIf = (condition: boolean, otherwise: DisplayOption = SHOW) => (condition ? EDIT : otherwise);
  const isUnderWay = group.isPaid && isOnItsWay(order);
  const isOnHold = hasStatus(order, 'amend');
  // A missing delivery time counts as 0, which places the delivery far outside the window.
  const isFresh = isDelivered(order) && shop.now() - (order.orderDelivery.timeDelivered ?? 0) <= RATING_WINDOW_MS;
  const hasNote = order.orderDelivery.deliveryInstructions.length > 0;
  return {
    viewAndEditProducts: editableIf(isOnHold || (isWaiting(order) && isChangeable(group))),
    timeSlot: editableIf(isWaiting(order)),
    deliveryAddress: editableIf(canMove(group)),
    dustbinIcon: editableIf(isWaiting(order) || (!group.isPaid && isActive(order)), HIDE),
    deliveryContact: editableIf(group.isPaid && group.orders.some(isActive)),
    deliveryInstructions: editableIf(isUnderWay, hasNote ? SHOW : HIDE),
    addressDeliveryInstructions: editableIf(isUnderWay),
    deliveryCount: group.orders.length > 1 ? SHOW : HIDE,
    tipDriver: editableIf(isUnderWay || isFresh, isCalledOff(order) ? HIDE : SHOW),
    rateDriver: editableIf(isFresh, order.driverRating ? SHOW : HIDE),
    submitAnIssue: editableIf(isDelivered(order), HIDE),
    reorder: editableIf(!isActive(order), HIDE),
  };
}

/** The routes allow exactly what the app is told to offer. */
export const canEdit = (context: OrderContext, what: keyof OrderDisplayOptions) =>
  displayOptionsOf(context)[what] === EDIT;

/**
 * No open payment at all also allows a retry; only one whose flow is 'event' blocks it. One active
 * order in the group is enough here, while orderAnswer also asks that the order itself be active.
 */
export const canRetryPayment = ({ shop, group }: GroupContext) =>
  !group.isPaid && group.orders.some(isActive) && openPaymentFor(shop, 'order', group.id)?.flow !== 'event';

export function orderAnswer(context: OrderContext, { origin = '', withProducts = false }: AnswerOptions = {}): Order {
  // The named fields are taken out so that the spread below does not send them at the top level.
  // Refunds return under financialSummary.
  const { refunds, hasFreeDelivery, promoCodeValue, positionsPassed, isViewed, ...order } = context.order;
  const { driver } = order.orderDelivery;
  // Costs are worked out from the stored order, since the copy above has lost its refunds and
  // other fields.
  const costs = costsOf(context.order);
  return {
    ...order,
    createdOn: context.group.createdOn,
    status: statusOf(context.order),
    statuses: trackingOf(context.order),
    address: addressOf(context),
    orderItems: withProducts ? order.orderItems.map(withProduct) : order.orderItems,
    orderDelivery: {
      ...order.orderDelivery,
      driver: driver && { ...driver, imageURL: `${origin}${driver.imageURL}` },
      DeliveryEstimates: [{ EstimatedDeliveryTime: order.deliveryTime }],
    },
    total: { ...costs, orderItemsTotal: costs.productCosts, priceFactor: 100 },
    financialSummary: { refunds: { ...refunds, priceFactor: 100 } },
    displayOptions: displayOptionsOf(context),
    permissions: {
      canRetryPayment: isActive(context.order) && canRetryPayment(context),
      canRequestInvoice: isDelivered(context.order),
      canRequestCreditNote: order.orderItems.some(({ refundInfo }) => refundInfo),
    },
    paymentCardToken: cardTokenOf(context),
  };
}

export function groupAnswer(context: GroupContext, options?: AnswerOptions): OrderGroup {
  const { shop, group } = context;
  const { id, userId, reference, createdOn, contactDetails, payer, failureMessage } = group;
  // The payment for the order comes before those for tips, so its challenge is the one given when
  // several are open.
  const payments = [
    openPaymentFor(shop, 'order', id),
    ...group.orders.map((order) => openPaymentFor(shop, 'tip', order.id)),
  ];
  // A url alone is enough to send latestPaymentMethod, even when the group has no payer.
  const url = payments.map(challengeUrlOf).find(Boolean);
  return {
    id,
    userId,
    reference,
    createdOn,
    contactDetails,
    address: addressOf(context),
    orders: group.orders.map((order) => orderAnswer({ ...context, order }, options)),
    totals: groupTotalsOf(context),
    financialSummaryPayments: {
      tipAmount: tipsOf(group.orders),
      walletPaymentsTotal: group.paidByWallet,
      nonCreditPaymentsTotal: isOpenBill(group) ? amountDue(group) : group.paidByCard,
    },
    latestPaymentMethod:
      payer || url ? { method: { ...payer, failureMessage }, challenge: url ? { url } : undefined } : undefined,
    paymentCardToken: cardTokenOf(context),
  };
}

/**
 * An unpaid group whose orders have all ended is no open bill, so it shows what was paid by card
 * instead of an amount due.
 */
const isOpenBill = ({ isPaid, orders }: StoredOrderGroup) => !isPaid && orders.some(isActive);

/**
 * A receipt keeps a delivery that was paid and then cancelled, and products that were credited to the wallet, so that
 * its rows add up to the payment. A bill that is still open does not keep what was cancelled.
 */
export function groupTotalsOf({ group }: GroupContext) {
  // The totals and productCosts below must both be taken from this same selection, or the rows
  // would not agree.
  const orders = isOpenBill(group) ? standingOrdersOf(group) : group.orders;
  return {
    ...totalsOf(orders, group.paidByWallet),
    productCosts: sumOf(orders, paidForProducts),
    totalIncreaseAmount: group.increase?.amount ?? 0,
    increaseProcessed: group.increase?.isPaid ?? false,
  };
}

/**
 * Adds back what was refunded: product costs of 8000 with an amendment refund of 2000 and no total
 * refund give 10000. A refund that is missing counts as 0.
 */
export function paidForProducts(order: StoredOrder) {
  const { deliveryTotalRefund = 0, orderAmendmentRefund = 0 } = order.refunds;
  return costsOf(order).productCosts + deliveryTotalRefund + orderAmendmentRefund;
}

export function withProduct(item: StoredOrderItem): OrderItem {
  const product = productWithId(item.productId);
  // An item whose product has left the catalogue still appears, just without productMinInfo.
  if (!product) return item;
  // The app names a weighed item after the heaviest of these, so only the weight that was ordered is given.
  const variableWeightOptions = item.selectedWeightRange ? [item.selectedWeightRange] : [];
  // The weights come after the spread, so that they replace the product's full list.
  return { ...item, productMinInfo: { ...minimalProduct(product), variableWeightOptions } };
}

/**
 * Other kinds of payer, and a group without one, give an empty token.
 */
const cardTokenOf = ({ group: { payer } }: GroupContext) => (payer?.type === 'ecentric-card' ? payer.identifier : '');

/** The place stays as it was ordered; the instruction follows the saved address. */
function addressOf({ customer, group: { address } }: GroupContext) {
  // If the customer has since removed the address, the instruction kept with the order still
  // stands.
  const saved = customer.addresses.find(({ identifier }) => identifier === address.identifier);
  return { ...address, addressInstruction: (saved ?? address).addressInstruction };
}
