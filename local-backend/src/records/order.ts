/*
 * These shapes describe a checkout and what came of it. An order group carries what the whole
 * checkout shares, such as the address, the contact number and the payment method, and holds its
 * orders, which in turn hold their items. The ids lead back up: an item names its `subOrderId`, an
 * order its `orderGroupId` and a group its `userId`. No logic lives here.
 */
import type { DeliveryAddress, Point } from './address';
import type { ServiceOption } from './store';

export interface OrderItem {
  id: string;
  productId: string;
  subOrderId: string;
  quantity: number;
  resolved: number;
  missing: number;
  replaced: number;
  refunded: number;
  packingPacked: number;
  /** Whole cents for one item. */
  orderItemPrice: number;
  price: number;
  priceFactor: number;
  discountsAtPlaced: { discountAmount: number; quantity: number }[];
  discountsAtPicked: { discountAmount: number; quantity: number }[];
}

/** One delivery of an order group. */
export interface Order {
  id: string;
  orderGroupId: string;
  cartId: string;
  /**
   * An order has a single service option, so one checkout that mixes options needs several orders
   * in its group.
   */
  serviceOptionId: ServiceOption;
  orderDate: string;
  deliveryTime: string;
  customerPromiseTime: string;
  /**
   * Optional, like `driver` and `timeDelivered` below, so readers must cope with its absence.
   */
  actualDeliveryDate?: string;
  status: { code: string; orderStatus: string; orderStatusSubtext: string; failureReasonCode?: string };
  actions: { code: string; timeStamp: number }[];
  orderItems: OrderItem[];
  orderDelivery: {
    driver?: { name: string; imageURL?: string; currentLocation?: Point };
    timeDelivered?: number;
    DeliveryFee: number;
    DeliveryFeeRefunded: boolean;
    DeliveryEstimates: { EstimatedDeliveryTime: string }[];
    deliveryInstructions: { orderDeliveryMessage: string }[];
  };
  driverTip: { amount: number };
  /** 0 shows, 1 shows and edits, 2 hides. */
  displayOptions: Record<string, 0 | 1 | 2>;
  permissions: { canRetryPayment: boolean; canRequestInvoice: boolean; canRequestCreditNote: boolean };
  total: {
    cartTotal: number;
    orderItemsTotal: number;
    productCosts: number;
    deliveryFee: number;
    deliveryDiscountTotal: number;
    totalOwing: number;
    priceFactor: number;
  };
  slot: { displayName: string; startTime: string; endTime: string };
  stores: { storeId: string; name: string; coords: Point }[];
  parcelCount: number;
  isCLPEUpdateDone: boolean;
}

/** One checkout: an order for each delivery. */
export interface OrderGroup {
  id: string;
  userId: string;
  reference: string;
  createdOn: string;
  orders: Order[];
  address: DeliveryAddress;
  contactDetails: { phoneNumber: string };
  /**
   * These totals belong to the whole group; each order also has its own `total`.
   */
  totals: { priceFactor: number; totalOwing: number; productCosts: number; cartTotal: number; creditApplied: number };
  latestPaymentMethod: { method: { type: string; identifier: string; displayIdentifier: string } };
}
