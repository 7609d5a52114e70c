import type { DeliveryAddress } from '../addresses/deliveryAddress';
import type { WeightRange } from '../catalogue/product';
import type { serviceOptionId } from '../constants/delivery';
import type { DisplayOptions } from '../constants/orders';
import type { DeliverySlotTime } from '../slots/records';

// Orders come from the orders service and go on whole: screens may find more in them than is named here.

/** One product of an order. Money is in cents. */
export interface OrderItem {
  id: string;
  productId?: string;
  subOrderId?: string;
  quantity?: number;
  /** Supplied in the end. */
  resolved?: number;
  orderItemPrice?: number;
  priceFactor?: number;
  selectedWeightRange?: WeightRange;
  productMinInfo?: { id?: string; name?: string; displayName?: string; imageId?: string; isStockAvailable?: boolean };
}

/** One delivery of an order group. */
export interface Order {
  id: string;
  orderGroupId?: string;
  cartId?: string;
  serviceOptionId?: serviceOptionId;
  orderDate?: string;
  deliveryTime?: string;
  customerPromiseTime?: string;
  actualDeliveryDate?: string;
  /** `code` is one of `OrderStatusCodes`, or one that the app doesn't know yet. */
  status?: { code: string; orderStatus?: string; orderStatusSubtext?: string; failureReasonCode?: string };
  orderItems?: OrderItem[];
  displayOptions?: Record<string, DisplayOptions>;
  slot?: DeliverySlotTime;
  total?: { cartTotal?: number; totalOwing?: number; priceFactor?: number };
}

/** One placed checkout. */
export interface OrderGroup {
  id: string;
  orders?: Order[];
  /** The order number that the customer reads. */
  reference?: string;
  createdOn?: string;
  address?: DeliveryAddress;
}
