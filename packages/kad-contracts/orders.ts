import type { CartDeliverySlot, DeliverySlotTime } from './capacity';
import type { MinimalProduct, ProductResponseItem, StoreContext, WeightRange } from './catalogue';
import type { Coordinates, ServiceOption, Success } from './common';
import type { DeliveryAddress } from './customer';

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
  serviceOptionId?: ServiceOption;
  instruction?: string;
  specialInstruction?: string;
  replacementPreferenceId?: string;
  missionName?: string;
  missionType?: string;
  addToBasketType?: string;
  addToBasketJourney?: string;
  requiresOver18?: boolean;
  hasAlcohol?: boolean;
  isSponsoredProduct?: boolean;
  triggeredDiscounts?: TriggeredDiscount[] | null;
  missedDiscounts?: { id: string }[];
  isUnavailableForDelivery?: boolean;
  availableForDelivery?: boolean;
  warning?: string;
  deliveryDelayed?: boolean;
  customerBrand?: string;
  productMinInfo?: { isStockAvailable?: boolean };
  /** Only on the server's lines of medicine. */
  pharmacyInfo?: { claimable?: boolean };
  product?: null;
}

export interface ReplacementOption {
  id: string;
  code: 'alternative-replace' | 'alternative-dont-replace' | 'alternative-not-selected';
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
  type?: 'rushko' | 'curavo';
  title?: string;
  message?: string;
}

/** The lines of a cart that one of the retailer's brands supplies. */
export interface CustomerBrandGroup {
  customerBrandId: string;
  customerBrandName: string;
  imageId?: string;
  itemCount: number;
  subtotalFormatted: string;
  totalSavings?: number;
  totalSavingsFormatted?: string;
  borderColor?: string;
  lineItemIds: string[];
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
  lineItems: LineItem[] | null;
  userId?: string;
  serviceOptionId: ServiceOption;
  /** What the customer chose. */
  deliverySlot?: CartDeliverySlot | null;
  /** What the server holds for the cart. */
  slot?: DeliverySlotTime & { minimumOrderValue?: number; deliveryFee?: number };
  replacementOptions?: ReplacementOption[];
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
  customerBrandGroups?: CustomerBrandGroup[];
  /** By the `customerBrand` of the lines. */
  brandsSummary?: Record<string, { imageID?: string; itemCount: number; productTotal: number }>;
  tvLicenceRequired?: boolean;
  tvLicenceVerified?: boolean;
  canBeMerged?: boolean;
  deliveryAddress?: DeliveryAddress;
  deliveryAddressId?: string;
  deliveryInstructions?: string;
}

/** One product of an order. */
export interface OrderItem {
  id: string;
  productId?: string;
  subOrderId?: string;
  quantity?: number;
  /** Supplied in the end. */
  resolved?: number;
  missing?: number;
  replaced?: number;
  refunded?: number;
  packingPacked?: number;
  discountsAtPlaced?: { discountAmount: number; quantity: number }[];
  discountsAtPicked?: { discountAmount: number; quantity: number }[];
  price?: number;
  /** Of one item. */
  orderItemPrice?: number;
  priceFactor?: number;
  selectedWeightRange?: WeightRange;
  productMinInfo?: MinimalProduct;
}

export interface OrderDelivery {
  driver?: { name: string; imageURL?: string; currentLocation?: Coordinates };
  timeDelivered?: number;
  DeliveryFee?: number;
  DeliveryFeeRefunded?: boolean;
  DeliveryEstimates?: { EstimatedDeliveryTime: string }[];
  deliveryInstructions?: { orderDeliveryMessage: string }[];
}

export interface OrderTotal {
  cartTotal?: number;
  orderItemsTotal?: number;
  productCosts?: number;
  deliveryFee?: number;
  deliveryDiscountTotal?: number;
  totalOwing?: number;
  priceFactor?: number;
}

/** One delivery of an order group. */
export interface Order {
  id: string;
  orderGroupId?: string;
  cartId?: string;
  serviceOptionId?: ServiceOption;
  orderDate?: string;
  deliveryTime?: string;
  customerPromiseTime?: string;
  actualDeliveryDate?: string;
  /** `code` is one of `OrderStatusCodes`, or one that the app doesn't know yet. */
  status?: { code: string; orderStatus?: string; orderStatusSubtext?: string; failureReasonCode?: string };
  orderItems?: OrderItem[];
  actions?: { code: string; timeStamp: number }[];
  orderDelivery?: OrderDelivery;
  driverTip?: { amount: number };
  /** 0 shows, 1 shows and edits, 2 hides. */
  displayOptions?: Record<string, 0 | 1 | 2>;
  permissions?: { canRetryPayment?: boolean; canRequestInvoice?: boolean; canRequestCreditNote?: boolean };
  stores?: { storeId: string; name: string; coords: Coordinates }[];
  parcelCount?: number;
  isCLPEUpdateDone?: boolean;
  slot?: DeliverySlotTime;
  total?: OrderTotal;
}

/** One placed checkout. */
export interface OrderGroup {
  id: string;
  orders?: Order[];
  /** The order number that the customer reads. */
  reference?: string;
  createdOn?: string;
  userId?: string;
  address?: DeliveryAddress;
  contactDetails?: { phoneNumber: string };
  totals?: OrderTotal & { creditApplied?: number };
  latestPaymentMethod?: { method: { type: string; identifier: string; displayIdentifier: string } };
}

export interface CartResponse {
  item: DeliveryCart;
  replacementOptions?: ReplacementOption[];
  canBeMerged?: boolean;
  failureCode?: string | null;
  /** Of a placed order's cart: what its changes cost or, below 0, give back. */
  rollingDifference?: number;
}

export interface CartsResponse extends CheckoutStatus {
  carts?: CartResponse[];
  /** The customer chose another address elsewhere; the change was not applied. */
  requiresAddressChangeFlow?: boolean;
  wineInclusiveSlots?: { id: string; start: string; end: string; outside_wine_dep_trading_hours?: boolean }[];
  groceryIds?: string[];
  rollingDifference?: number;
}

export interface CartUpdatePayload {
  /** The changed lines only, each with its new quantity. An empty `id` means the open cart of that delivery. */
  carts: { id: string; serviceOptionId: ServiceOption; lineItems: LineItem[] }[];
  deliveryAddressId: string;
  storeContexts: StoreContext[];
}

export interface ReviewBackupsResponse {
  productsWithBackup?: { product: ProductResponseItem; backup?: ProductResponseItem | null; doNotReplace?: boolean }[];
  productsWithoutBackup?: { product: ProductResponseItem }[];
}

/** From which cart total the paid loyalty tier delivers free. */
export interface KudoSavingsPlusBanner {
  serviceOptionId: ServiceOption;
  /** In rands. */
  amount?: number | string;
  achievedOfferText?: string;
  missedOfferText?: string;
}

export interface OrderGroupsResponse extends Success {
  hasPlacedAnOrder?: boolean;
  orderGroups?: OrderGroup[];
}

export interface OrderResponse {
  item?: Order;
}

interface TrackingState {
  code: string;
  customerFacingStatusMessage?: string;
}

export interface OrderTracking {
  orderStatuses?: (TrackingState & { orderStatus?: string; isComplete?: boolean; isCurrent?: boolean })[];
  currentState?: TrackingState;
  failureReason?: string;
  ETA?: string;
  serviceOptionId?: ServiceOption;
}

export interface OrderTrackingResponse {
  orderTrackingItem?: OrderTracking;
}
