import type { WeightRange } from './product';
import type { SlotTime } from './slot';
import type { ServiceOption } from './store';

/** A line as the app made it, with what the service adds. */
export interface LineItem {
  id: string;
  productId: string;
  quantity: number;
  selectedWeightRange?: WeightRange;
  /** Whole cents for one item. */
  price: number;
  priceFactor: number;
  status: 'available' | 'not-ranged' | 'out-of-stock';
  ranged: boolean;
  isStockAvailable: boolean;
  storeId: string;
  serviceOptionId: ServiceOption;
  replacementPreferenceId: string;
  [field: string]: unknown;
}

export interface Cart {
  id: string;
  userId: string;
  cartVersion: number;
  updatedOn: number;
  serviceOptionId: ServiceOption;
  lineItems: LineItem[];
}

/** What the app gets: the kept cart, priced, with the slot of this moment. */
export interface DeliveryCart extends Cart {
  slot: SlotTime & { minimumOrderValue: number; deliveryFee: number };
  minimumOrderValue: number;
  replacementPreferenceId: string;
  paymentCard: null;
  stores: [];
  lineItemTotals: { productTotal: number; discountTotal: number; cartTotalAfterDiscounts: number };
  cartSavings: { productSavings: number; discountCodesSavings: number; totalSavings: number };
  maximumCartSize: number;
  allowCheckout: boolean;
  deliveryDelayed: boolean;
}
