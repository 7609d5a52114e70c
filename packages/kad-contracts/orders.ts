import type { CartDeliverySlot, DeliverySlot, DeliverySlotTime } from './capacity';
import type { MinimalProduct, ProductResponseItem, StoreContext, WeightRange } from './catalogue';
import type { Coordinates, ServiceOption, Success } from './common';
import type { DeliveryAddress } from './customer';
import type { PaymentMethodTypeName } from './payments';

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
  productMinInfo?: MinimalProduct;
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
  contactDetails?: ContactDetails;
}

export interface OrderItemDiscount {
  /** For `quantity` units together. */
  discountAmount: number;
  quantity: number;
}

/** One product of an order. */
export interface OrderItem {
  id: string;
  productId?: string;
  subOrderId?: string;
  /** Not sent: the app stamps it on the items of a credit request. */
  orderId?: string;
  quantity?: number;
  /** Supplied in the end. */
  resolved?: number;
  missing?: number;
  replaced?: number;
  refunded?: number;
  packingPacked?: number;
  discountsAtPlaced?: OrderItemDiscount[];
  discountsAtPicked?: OrderItemDiscount[];
  isCLPEUpdateDone?: boolean;
  price?: number;
  /** Of one item. */
  orderItemPrice?: number;
  /** Of one item at the weight that was picked. */
  weightedPrice?: number;
  priceFactor?: number;
  selectedWeightRange?: WeightRange;
  /** In grams. */
  weight?: number;
  /** Once the item was credited. `refundDate` is in milliseconds since the epoch. */
  refundInfo?: { refundAmount?: number; refundAmountFactor?: number; refundDate?: number; quantity?: number };
  requestCreditProductInfo?: {
    id?: string;
    displayName?: string;
    imageId?: string;
    serviceOptionId?: ServiceOption;
    eligibleForCredit?: boolean;
    itemDamaged?: boolean;
  };
  /** On a backup. */
  replacementInfo?: { replacedOrderItemId?: string } | null;
  /** While the picker waits for the customer to choose a backup. */
  pendingReplacementInfo?: { askedOn?: number } | null;
  /** The store chose this backup, not the customer. */
  isAnAutoInjectedReplacement?: boolean;
  productMinInfo?: MinimalProduct;
  pharmacyInfo?: { scriptItemReference?: string; claimable?: boolean };
}

export interface Driver {
  name?: string;
  imageURL?: string;
  registrationNumber?: string;
  currentLocation?: Coordinates;
}

export interface OrderDelivery {
  driver?: Driver;
  /** Milliseconds since the epoch. */
  timeDelivered?: number;
  DeliveryFee?: number;
  DeliveryFeeRefunded?: boolean;
  /** The last one holds. */
  DeliveryEstimates?: { EstimatedDeliveryTime: string }[];
  /** The last one holds. */
  deliveryInstructions?: { orderDeliveryMessage: string }[];
}

/** Of one delivery. */
export interface OrderTotal {
  cartTotal?: number;
  orderItemsTotal?: number;
  productCosts?: number;
  deliveryFee?: number;
  deliveryDiscountTotal?: number;
  totalOwing?: number;
  priceFactor?: number;
}

/** Of a pre-order, an order group or a digital purchase. */
export interface OrderTotals {
  priceFactor?: number;
  /** The products before any discount. */
  cartTotal?: number;
  discountTotal?: number;
  discountTotalExDeliveryDiscount?: number;
  /** Saved by reaching a minimum spend. */
  qualifyingSpendPromotion?: number;
  deliveryDiscountTotal?: number;
  appliedDiscountCodesTotal?: number;
  medicalAidCover?: number;
  productCosts?: number;
  /** Before wallet credit and without the tip. */
  totalOwing?: number;
  creditApplied?: number;
  /** What the card pays, with the tip. */
  totalPayable?: number;
  /** By how much picking made the order dearer, and whether that has been paid. */
  totalIncreaseAmount?: number;
  increaseProcessed?: boolean;
  accountCreditApplied?: number;
  requiresCardPayment?: boolean;
  amountToAuthorize?: number;
}

export interface OrderRefunds {
  priceFactor?: number;
  deliveryTotalRefund?: number;
  driverTipRefund?: number;
  orderAmendmentRefund?: number;
  deliveryCancelledRefund?: number;
  deliveryFailureRefund?: number;
}

/** 0 shows, 1 shows and edits, 2 hides. */
export type DisplayOption = 0 | 1 | 2;

export interface OrderDisplayOptions {
  viewAndEditProducts?: DisplayOption;
  reorder?: DisplayOption;
  rateDriver?: DisplayOption;
  tipDriver?: DisplayOption;
  submitAnIssue?: DisplayOption;
  timeSlot?: DisplayOption;
  deliveryContact?: DisplayOption;
  deliveryCount?: DisplayOption;
  dustbinIcon?: DisplayOption;
  deliveryAddress?: DisplayOption;
  addressDeliveryInstructions?: DisplayOption;
  deliveryInstructions?: DisplayOption;
}

export interface OrderStatus {
  /** One of `OrderStatusCodes`, or one that the app doesn't know yet. */
  code: string;
  orderStatus?: string;
  orderStatusSubtext?: string;
  failureReasonCode?: string;
}

export interface OrderStore {
  id: string;
  name?: string;
  coords?: Coordinates;
}

/** One delivery of an order group. */
export interface Order {
  id: string;
  orderGroupId?: string;
  cartId?: string;
  serviceOptionId?: ServiceOption;
  createdOn?: string;
  orderDate?: string;
  /** The present estimate. */
  deliveryTime?: string;
  customerPromiseTime?: string;
  actualDeliveryDate?: string;
  status?: OrderStatus;
  statuses?: OrderTracking;
  orderItems?: OrderItem[];
  /** The statuses so far. */
  actions?: { code: string; timeStamp: number }[];
  address?: DeliveryAddress;
  orderDelivery?: OrderDelivery;
  /** Times are milliseconds since the epoch. */
  deliveryNotReceived?: { createdOn?: number; dnrOrderTimerMinutes?: number; resolvedTime?: number };
  driverTip?: { amount?: number; refundedAmount?: number; paymentFailureMessage?: string };
  /** 0 is thumbs down, 1 thumbs up. */
  driverRating?: { rating?: number };
  displayOptions?: OrderDisplayOptions;
  permissions?: { canRetryPayment?: boolean; canRequestInvoice?: boolean; canRequestCreditNote?: boolean };
  stores?: OrderStore[];
  parcelCount?: number;
  /** The prices after picking are final. */
  isCLPEUpdateDone?: boolean;
  slot?: DeliverySlotTime;
  /** The older form of `slot`. */
  deliverySlot?: DeliverySlot;
  total?: OrderTotal;
  financialSummary?: { refunds?: OrderRefunds };
  serviceGuaranteeInfo?: {
    isLateDeliveryTriggeredBeyond?: boolean;
    isPickFailTriggered?: boolean;
    /** In percent. */
    failRateActual?: number;
    failRatePromise?: number;
  };
  paymentCardToken?: string;
  latestCardPayment?: { paymentMessage?: string };
}

export interface ContactDetails {
  firstName?: string;
  lastName?: string;
  phoneNumber?: string;
  whatsAppOptIn?: boolean;
  whatsAppNumber?: string;
}

export interface FinancialSummaryPayments {
  tipAmount?: number;
  walletPaymentsTotal?: number;
  nonCreditPaymentsTotal?: number;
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
  contactDetails?: ContactDetails;
  totals?: OrderTotals;
  financialSummaryPayments?: FinancialSummaryPayments;
  latestPaymentMethod?: {
    /** `identifier` is the card's token, `displayIdentifier` its masked number. */
    method?: { type?: PaymentMethodTypeName; identifier?: string; displayIdentifier?: string; failureMessage?: string };
    /** While the bank waits for the customer's approval. */
    challenge?: { url?: string };
  };
  paymentCardToken?: string;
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
