import type { Order, OrderDelivery, OrderGroup, OrderItem, OrderRefunds } from 'kad-contracts/orders';
import { refuse } from '../core/reply';
import type { Shop } from '../core/shop';
import type { Stored } from '../core/stored';
import type { Customer } from '../customer/customer';
import { findByIdentifier } from '../customer/customer';
import type { Payer } from '../payments/methods';

// What follows from these records (totals, status texts, what may be changed) is added in answers.ts.

export interface StoredOrderItem
  extends Stored<OrderItem, 'productId' | 'quantity' | 'orderItemPrice' | 'resolved' | 'missing' | 'replaced'> {
  storeId?: string;
  replacementPreferenceId?: string;
}

type Identity = Pick<Order, 'id' | 'orderGroupId' | 'cartId' | 'serviceOptionId' | 'orderDate'>;
type Schedule = Pick<Order, 'deliveryTime' | 'customerPromiseTime' | 'slot' | 'stores' | 'actions'>;
type Outcome = Pick<
  Order,
  | 'deliverySlot'
  | 'actualDeliveryDate'
  | 'isCLPEUpdateDone'
  | 'parcelCount'
  | 'driverRating'
  | 'latestCardPayment'
  | 'serviceGuaranteeInfo'
  | 'deliveryNotReceived'
>;

export interface StoredOrder extends Required<Identity & Schedule>, Outcome {
  status: { code: string };
  orderItems: StoredOrderItem[];
  orderDelivery: Stored<OrderDelivery, 'DeliveryFee' | 'deliveryInstructions'>;
  driverTip: { amount: number; refundedAmount: number; paymentFailureMessage?: string };
  refunds: Omit<OrderRefunds, 'priceFactor'>;
  hasFreeDelivery: boolean;
  /** This delivery's share of the promo code. */
  promoCodeValue: number;
  /** How many of the positions along the road the driver has passed. */
  positionsPassed?: number;
  /** The app has announced the delivery. */
  isViewed?: boolean;
}

/** While the customer changes the products, the group's orders are on hold. */
export interface HeldOrder {
  orderId: string;
  /** The copy that the customer edits. */
  cartId: string;
  formerStatus: string;
  /** What the copy held when it was checked out. */
  items?: StoredOrderItem[];
}

type GroupFields = Pick<OrderGroup, 'id' | 'userId' | 'reference' | 'createdOn' | 'address' | 'contactDetails'>;

export interface StoredOrderGroup extends Required<GroupFields> {
  /** The 60-minute delivery first. */
  orders: StoredOrder[];
  payer?: Payer;
  failureMessage?: string;
  isPaid: boolean;
  /** Cents, tips and later changes included. */
  paidByCard: number;
  paidByWallet: number;
  /** By how much picking made the order dearer. */
  increase?: { amount: number; isPaid: boolean };
  heldOrders?: HeldOrder[];
  /** Seeded orders do not play by themselves. */
  standsStill?: boolean;
}

/** A group with all that working on it needs. */
export interface GroupContext {
  shop: Shop;
  customer: Customer;
  group: StoredOrderGroup;
}

export interface OrderContext extends GroupContext {
  order: StoredOrder;
}

/** Newest first. */
export const orderGroupsOf = ({ state }: Shop, { identifier }: Customer) =>
  state.orders.groups.filter(({ userId }) => userId === identifier);

/** For jobs, which have an id and no caller. */
export function findGroup(shop: Shop, id: string): GroupContext | undefined {
  const group = shop.state.orders.groups.find((each) => each.id === id || each.orders.some((order) => order.id === id));
  const customer = findByIdentifier(shop, group?.userId);
  return group && customer && { shop, customer, group };
}

export function findOrder(shop: Shop, id: string): OrderContext | undefined {
  const context = findGroup(shop, id);
  const order = context?.group.orders.find((each) => each.id === id);
  return context && order && { ...context, order };
}

interface Call {
  shop: Shop;
  customer: Customer;
  params: { id: string };
}

/** The caller's group that the path names. */
export const calledGroup = ({ shop, customer, params }: Call) =>
  owned(customer, findGroup(shop, params.id) ?? refuse(404, 'Order group not found'));

/** The caller's order that the path names. */
export const calledOrder = ({ shop, customer, params }: Call) =>
  owned(customer, findOrder(shop, params.id) ?? refuse(404, 'Order not found'));

const owned = <Context extends GroupContext>({ uid }: Customer, context: Context) =>
  context.customer.uid === uid ? context : refuse(403, 'This is another customer’s order');
