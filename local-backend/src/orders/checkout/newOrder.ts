/*
 * Turns carts into order records and wraps them in an order group, without storing either.
 * draftOrders builds one order per delivery, prices it and then spreads the promo code's value
 * over the orders; newGroup takes that draft over with its id and the same order objects. Storing,
 * slot booking and payment are left to the callers, so a draft can also serve just to quote a
 * price.
 */
import { termsOf } from '../../capacity/terms';
import type { Cart } from '../../carts/cart';
import { FREE_DELIVERY_FROM } from '../../carts/pricing';
import { newObjectId } from '../../core/objectId';
import type { Shop } from '../../core/shop';
import type { Customer, SavedAddress } from '../../customer/customer';
import { isMember } from '../../loyalty/membership';
import type { StoredOrder, StoredOrderGroup } from '../orderGroups';
import { itemsOfCart, setItems } from '../orderItems';
import { costsOf } from '../totals';

export interface Delivery {
  cart: Cart;
  /** Whole cents. */
  tip?: number;
  note?: string;
}

/** The carts as unpaid orders without a slot, kept nowhere yet. The pre-order and the order are priced here alike. */
export function draftOrders(shop: Shop, customer: Customer, deliveries: Delivery[], promoCodeValue = 0) {
  // Drawn first, since each order carries the id that newGroup later gives the group.
  const orderGroupId = newObjectId();
  const orders = deliveries
    .map((delivery) => draftOrder(shop, customer, orderGroupId, delivery))
    .toSorted((one, other) => Number(isOneDay(one)) - Number(isOneDay(other)));
  // The value is used up in list order, one-day deliveries last. With 5000 and orders owing 3000
  // and 4000, the first gets 3000 and the second the remaining 2000.
  let left = promoCodeValue;
  for (const order of orders) {
    order.promoCodeValue = Math.min(left, costsOf(order).totalOwing);
    left -= order.promoCodeValue;
  }
  return { orderGroupId, orders };
}

const isOneDay = ({ serviceOptionId }: StoredOrder) => serviceOptionId === 'one-day-delivery';

function draftOrder(shop: Shop, customer: Customer, orderGroupId: string, { cart, tip = 0, note }: Delivery) {
  const now = new Date(shop.now()).toISOString();
  const order: StoredOrder = {
    id: newObjectId(),
    orderGroupId,
    cartId: cart.id,
    serviceOptionId: cart.serviceOptionId,
    orderDate: now,
    deliveryTime: now,
    customerPromiseTime: now,
    slot: {},
    status: { code: 'payment-pending' },
    actions: [],
    orderItems: [],
    stores: [],
    orderDelivery: {
      DeliveryFee: termsOf(shop, cart.serviceOptionId).deliveryFee,
      DeliveryFeeRefunded: false,
      deliveryInstructions: note ? [{ orderDeliveryMessage: note }] : [],
    },
    driverTip: { amount: tip, refundedAmount: 0 },
    refunds: {},
    hasFreeDelivery: false,
    promoCodeValue: 0,
  };
  setItems(order, itemsOfCart(shop, customer, cart, order.id));
  // Needs the items set above, as the order starts with none. A member whose products cost exactly
  // the threshold has free delivery too.
  order.hasFreeDelivery = isMember(shop, customer) && costsOf(order).productCosts >= FREE_DELIVERY_FROM;
  return order;
}

export const newGroup = (
  shop: Shop,
  customer: Customer,
  { orderGroupId, orders }: ReturnType<typeof draftOrders>,
  { address, reference }: { address: SavedAddress; reference: string },
): StoredOrderGroup => ({
  id: orderGroupId,
  userId: customer.identifier,
  reference,
  createdOn: new Date(shop.now()).toISOString(),
  address: { ...address },
  contactDetails: { firstName: customer.firstName, lastName: customer.lastName, phoneNumber: customer.mobile },
  orders,
  isPaid: false,
  paidByCard: 0,
  paidByWallet: 0,
});

/**
 * References go up by 7 per group: no groups give 48210301, two give 48210315. As the count
 * decides, a group must not leave the list, or a number would be given out twice.
 */
const FIRST_REFERENCE = 48210301;

/** The order number that follows those of these groups. */
export const nextReference = (groups: StoredOrderGroup[]) => String(FIRST_REFERENCE + groups.length * 7);
