import type { DeliveryAddress } from '../addresses/deliveryAddress';
import type { WeightRange } from '../catalogue/product';
import type { AddToBasketType } from '../constants/analytics';
import type { CartWarningType, ReplacementOptionCodes } from '../constants/basket';
import type { serviceOptionId } from '../constants/delivery';
import type { CartDeliverySlot, DeliverySlotTime } from '../slots/records';

// All money here is in cents.

export interface TriggeredDiscount {
  id: string;
  /** For the whole line. */
  discountAmount: number;
  /** A discount on the basket, not on the product. */
  basketSpend?: boolean;
  categorySpend?: boolean;
  qualifyingSpend?: boolean;
  discountType?: string;
  promotionNumber?: string;
  nonFinancialPromotion?: boolean;
}

export interface LineItem {
  id: string;
  productId: string;
  /** 0 is a removal that the server hasn't confirmed yet. */
  quantity: number;
  selectedWeightRange?: WeightRange | null;
  /** Of one item. */
  price: number;
  /** Turns the price into rands. */
  priceFactor: number;
  previousPrice?: number;
  /** "available", "not-ranged" or "out-of-stock". */
  status?: string;
  ranged?: boolean;
  isStockAvailable?: boolean;
  storeId?: string;
  serviceOptionId?: serviceOptionId;
  instruction?: string;
  specialInstruction?: string;
  replacementPreferenceId?: string;
  missionName?: string;
  missionType?: string;
  addToBasketType?: AddToBasketType;
  addToBasketJourney?: string;
  requiresOver18?: boolean;
  hasAlcohol?: boolean;
  isSponsoredProduct?: boolean;
  triggeredDiscounts?: TriggeredDiscount[];
  missedDiscounts?: { id: string }[];
  isUnavailableForDelivery?: boolean;
  availableForDelivery?: boolean;
  warning?: string;
  deliveryDelayed?: boolean;
  customerBrand?: string;
  productMinInfo?: { isStockAvailable?: boolean };
  product?: null;
}

export interface LineItemTotals {
  productTotal: number;
  discountTotal: number;
  cartTotalAfterDiscounts: number;
}

export interface CartSavings {
  productSavings: number;
  discountCodesSavings: number;
  totalSavings: number;
}

export interface CartWarning {
  type?: CartWarningType;
  title?: string;
  message?: string;
}

/** What the server says of the checkout of both carts. */
export interface CheckoutStatus {
  allowCheckout?: boolean;
  deliveryDelayed?: boolean;
  warning?: CartWarning | null;
}

/** The cart of one way of delivery. The server owns it; the app changes lines first and then sends them. */
export interface DeliveryCart extends CheckoutStatus {
  /** Empty while the server doesn't know the cart. */
  id: string;
  cartVersion?: number;
  /** Milliseconds since the epoch. */
  updatedOn?: number;
  lineItems: LineItem[];
  userId?: string;
  serviceOptionId: serviceOptionId;
  /** What the customer chose. */
  deliverySlot?: CartDeliverySlot | null;
  /** What the server holds for the cart. */
  slot?: DeliverySlotTime & { minimumOrderValue?: number; deliveryFee?: number };
  replacementOptions?: { id: string; code: ReplacementOptionCodes }[];
  replacementPreferenceId?: string;
  minimumOrderValue?: number;
  paymentCard?: unknown;
  stores?: unknown[];
  lineItemTotals?: LineItemTotals;
  cartSavings?: CartSavings;
  /** Items that one delivery may hold; 0 is no limit. */
  maximumCartSize?: number;
  wineInclusiveSlots?: { id: string; start: string; end: string; outsideWineDepTradingHours: boolean }[];
  groceryIds?: string[];
  customerBrandGroups?: unknown[];
  brandsSummary?: Record<string, unknown>;
  tvLicenceRequired?: boolean;
  tvLicenceVerified?: boolean;
  canBeMerged?: boolean;
  deliveryAddress?: DeliveryAddress;
  deliveryAddressId?: string;
  deliveryInstructions?: string;
}
