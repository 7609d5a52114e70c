import type { ServiceOption } from 'kad-contracts/common';
import { slotBetween, storeTime } from '../capacity/slots';
import { products } from '../catalogue/products';
import { storeContextsAt, stores } from '../catalogue/stores';
import { newObjectId } from '../core/objectId';
import type { Shop } from '../core/shop';
import { addressInUse, type Customer, type SavedAddress, seededCustomer } from '../customer/customer';
import type { StoredOrder, StoredOrderGroup, StoredOrderItem } from './orderGroups';
import { deliveryFee, itemPrice } from './prices';
import { isActive, statusOf } from './statuses';

interface Placed {
  option: ServiceOption;
  status: string;
  /** Days from today: negative ones are past. */
  day: number;
  /** Names of pictures, each of one product. */
  basket: string[];
}

const upcoming: Placed[] = [
  { option: 'sixty-min-delivery', status: 'placed', day: 1, basket: ['glass-of-milk', 'bread', 'banana', 'egg'] },
  { option: 'one-day-delivery', status: 'accepted', day: 2, basket: ['light-bulb', 'bucket'] },
];

const past: Placed[][] = [
  [{ option: 'sixty-min-delivery', status: 'delivered', day: -3, basket: ['avocado', 'poultry-leg', 'cooked-rice'] }],
  [{ option: 'one-day-delivery', status: 'delivered', day: -12, basket: ['cooking', 'dog-face'] }],
  [{ option: 'sixty-min-delivery', status: 'cancelled', day: -20, basket: ['pizza', 'cup-with-straw'] }],
];

export const seedOrderGroups = (shop: Shop) => [
  ...groupsFor(shop, 1, past),
  ...groupsFor(shop, 2, past),
  ...groupsFor(shop, 7, [upcoming, ...past]),
];

function groupsFor(shop: Shop, number: number, groups: Placed[][]): StoredOrderGroup[] {
  const customer = seededCustomer(shop, number);
  return groups.map((orders, index) => groupOf(shop, customer, orders, String(48210290 + number * 100 - index)));
}

function groupOf(shop: Shop, customer: Customer, placed: Placed[], reference: string): StoredOrderGroup {
  const address = addressInUse(customer);
  if (!address) throw new Error(`${customer.mobile} has no address to deliver to`);
  const id = newObjectId();
  const orders = placed.map((each) => orderOf(shop, id, address, each));
  const sum = (amount: (order: StoredOrder) => number) => orders.reduce((total, order) => total + amount(order), 0);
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

function orderOf(
  shop: Shop,
  orderGroupId: string,
  address: SavedAddress,
  { option, status, day, basket }: Placed,
): StoredOrder {
  const id = newObjectId();
  const start = storeTime(shop, day, 10);
  const end = storeTime(shop, day, option === 'sixty-min-delivery' ? 11 : 13);
  const orderDate = storeTime(shop, Math.min(day - 1, 0), 7).toISOString();
  const isDelivered = status === 'delivered';
  const orderItems = basket.flatMap((picture) => itemOf(id, picture, isDelivered) ?? []);
  const productCosts = orderItems.reduce((total, { orderItemPrice, quantity }) => total + orderItemPrice * quantity, 0);
  const fee = deliveryFee(option);
  const storeId = storeContextsAt(address.coordinates).find(({ serviceOptionIds }) =>
    serviceOptionIds?.includes(option),
  )?.storeId;
  const order: StoredOrder = {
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
  return { ...order, displayOptions: isActive(order) ? whileActive : whenOver };
}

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

function itemOf(subOrderId: string, picture: string, isDelivered: boolean): StoredOrderItem | undefined {
  const product = products.find(({ imageId }) => imageId === picture);
  if (!product) return undefined;
  const price = itemPrice(product);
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
