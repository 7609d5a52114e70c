/*
 * Builds the order groups that a customer starts with: one still to come, two delivered and one
 * cancelled. seedOrders holds the plan, and groupOf, orderOf and itemOf turn it into a group, its
 * orders and their items, each passing its id down to the next. Money is added up on the way back,
 * from items to order and from orders to group.
 */
import { slotBetween, storeTime } from '../capacity/slots';
import { products } from '../catalogue/products';
import { storeContextsAt, stores } from '../catalogue/stores';
import { newObjectId } from '../objectId';
import { deliveryFee, itemPrice } from '../orders/prices';
import { isActive, statusOf } from '../orders/statuses';
import type { DeliveryAddress } from '../records/address';
import type { Customer } from '../records/customer';
import type { Order, OrderGroup, OrderItem } from '../records/order';
import type { ServiceOption } from '../records/store';

interface Placed {
  option: ServiceOption;
  status: string;
  /** Days from today: negative ones are past. */
  day: number;
  /** Names of pictures, each of one product. */
  basket: string[];
}

/**
 * The groups run from newest to oldest and the references count down with them: starting at 500
 * they are 500, 499, 498 and 497.
 */
export function seedOrders(customer: Customer, address: DeliveryAddress, reference: number): OrderGroup[] {
  const groups: Placed[][] = [
    [
      { option: 'sixty-min-delivery', status: 'placed', day: 1, basket: ['glass-of-milk', 'bread', 'banana', 'egg'] },
      { option: 'one-day-delivery', status: 'accepted', day: 2, basket: ['light-bulb', 'bucket'] },
    ],
    [{ option: 'sixty-min-delivery', status: 'delivered', day: -3, basket: ['avocado', 'poultry-leg', 'cooked-rice'] }],
    [{ option: 'one-day-delivery', status: 'delivered', day: -12, basket: ['cooking', 'dog-face'] }],
    [{ option: 'sixty-min-delivery', status: 'cancelled', day: -20, basket: ['pizza', 'cup-with-straw'] }],
  ];
  return groups.map((orders, index) => groupOf(customer, address, orders, String(reference - index)));
}

/**
 * Makes the id before the orders, because each order has to carry it. The totals are sums over
 * those orders, so they can't drift from them.
 */
function groupOf(customer: Customer, address: DeliveryAddress, placed: Placed[], reference: string): OrderGroup {
  const id = newObjectId();
  const orders = placed.map((each) => orderOf(id, address, each));
  // Adds up one amount over the orders of the group, and gives 0 for none.
  const sum = (amount: (order: Order) => number) => orders.reduce((total, order) => total + amount(order), 0);
  const productCosts = sum(({ total }) => total.productCosts);
  return {
    id,
    userId: customer.identifier,
    reference,
    createdOn: orders[0]?.orderDate ?? '',
    orders,
    address,
    contactDetails: { phoneNumber: customer.mobile },
    totals: {
      priceFactor: 100,
      totalOwing: sum(({ total }) => total.totalOwing),
      productCosts,
      cartTotal: productCosts,
      creditApplied: 0,
    },
    latestPaymentMethod: {
      method: { type: 'ecentric-card', identifier: 'card-1', displayIdentifier: '412345******6789' },
    },
  };
}

/**
 * Prices, store, times and permissions follow from the option, status, day and basket. Only
 * 'delivered' sets a delivery time, a driver and the right to an invoice.
 */
function orderOf(orderGroupId: string, address: DeliveryAddress, { option, status, day, basket }: Placed): Order {
  const id = newObjectId();
  const start = storeTime(day, 10);
  // A sixty-minute delivery has a slot from 10 to 11, any other option one from 10 to 13.
  const end = storeTime(day, option === 'sixty-min-delivery' ? 11 : 13);
  // Ordered the day before delivery, but no later than today: day -3 gives -4, while days 1 and 2
  // both give 0.
  const orderDate = storeTime(Math.min(day - 1, 0), 7).toISOString();
  const isDelivered = status === 'delivered';
  // A picture that no product has yields undefined, and the empty list drops it, so the basket
  // just gets shorter.
  const orderItems = basket.flatMap((picture) => itemOf(id, picture, isDelivered) ?? []);
  const productCosts = orderItems.reduce((total, { orderItemPrice, quantity }) => total + orderItemPrice * quantity, 0);
  const fee = deliveryFee(option);
  // Takes the first store near the address that offers the option. If there is none, storeId is
  // undefined and the stores of the order stay empty.
  const storeId = storeContextsAt(address.coordinates).find(({ serviceOptionIds }) =>
    serviceOptionIds.includes(option),
  )?.storeId;
  const order: Order = {
    id,
    orderGroupId,
    cartId: newObjectId(),
    serviceOptionId: option,
    orderDate,
    deliveryTime: end.toISOString(),
    customerPromiseTime: end.toISOString(),
    actualDeliveryDate: isDelivered ? end.toISOString() : undefined,
    status: statusOf(status),
    actions: [{ code: 'placed', timeStamp: Date.parse(orderDate) }],
    orderItems,
    orderDelivery: {
      driver: isDelivered ? { name: 'Themba' } : undefined,
      timeDelivered: isDelivered ? end.getTime() : undefined,
      DeliveryFee: fee,
      DeliveryFeeRefunded: false,
      DeliveryEstimates: [{ EstimatedDeliveryTime: end.toISOString() }],
      deliveryInstructions: [],
    },
    driverTip: { amount: 0 },
    displayOptions: {},
    permissions: { canRetryPayment: false, canRequestInvoice: isDelivered, canRequestCreditNote: false },
    total: {
      cartTotal: productCosts,
      orderItemsTotal: productCosts,
      productCosts,
      deliveryFee: fee,
      deliveryDiscountTotal: 0,
      totalOwing: productCosts + fee,
      priceFactor: 100,
    },
    slot: slotBetween(start, end),
    stores: stores
      .filter((store) => store.storeId === storeId)
      .map(({ name, coords }) => ({ storeId: storeId ?? '', name, coords })),
    parcelCount: 1,
    isCLPEUpdateDone: isDelivered,
  };
  // isActive needs a whole order, so the order is built with empty displayOptions first and then
  // copied with the right set.
  return { ...order, displayOptions: isActive(order) ? whileActive : whenOver };
}

/**
 * Without as const the numbers would widen to number and lose their literal types.
 */
const whileActive = {
  viewAndEditProducts: 1,
  reorder: 2,
  rateDriver: 2,
  tipDriver: 1,
  timeSlot: 1,
  deliveryContact: 1,
} as const;
const whenOver = {
  viewAndEditProducts: 0,
  reorder: 1,
  rateDriver: 1,
  tipDriver: 0,
  timeSlot: 0,
  deliveryContact: 0,
} as const;

/**
 * One unit of the product with this picture, or undefined if the catalogue has none. quantity is 1
 * whatever the status, so the costs of an undelivered order are complete, while resolved and
 * packingPacked turn 1 only on delivery.
 */
function itemOf(subOrderId: string, picture: string, isDelivered: boolean): OrderItem | undefined {
  const product = products.find(({ imageId }) => imageId === picture);
  if (!product) return undefined;
  const price = itemPrice(product, undefined);
  return {
    id: newObjectId(),
    productId: product.id,
    subOrderId,
    quantity: 1,
    resolved: isDelivered ? 1 : 0,
    missing: 0,
    replaced: 0,
    refunded: 0,
    packingPacked: isDelivered ? 1 : 0,
    orderItemPrice: price,
    price,
    priceFactor: 100,
    discountsAtPlaced: [],
    discountsAtPicked: [],
  };
}
