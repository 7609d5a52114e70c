/** Kudo Savings Plus. Dates read "2026-03-31 06:03:27.035498 +0000", with a blank after the day. */
export interface PaidTier {
  /** Only the first counts. It is `{}` for a customer who never had the plan. */
  subscriptions?: KsPlusSubscription[];
  /** The customer's identifier, "/" and the card's token. */
  paymentMethod?: { token?: string };
  savings?: KsPlusSavings;
}

export interface KsPlusSubscription {
  subscriptionId?: string;
  /** "active", "non_renewing" or "cancelled" */
  subscriptionStatus?: string;
  createdAt?: string;
  currentTermStart?: string;
  currentTermEnd?: string;
  nextBillingAt?: string;
  overdueDate?: string;
  /** `amount` is the monthly price after the launch offer, in rands: "99.00". */
  subscriptionItems?: { itemPriceId?: string; unitPrice?: string; amount?: string }[];
  couponItems?: CouponItem[];
}

/** Amounts are rands. Figures come as numbers or as decimal texts. */
export interface KsPlusSavings {
  totalSavingsAmount?: number | string;
  totalFreeDeliverySavings?: number | string;
  totalFreeDeliveryCount?: number | string;
  totalDiscountSavings?: number | string;
  totalKudoSavings?: number | string;
  monthlySavingsAmount?: number | string;
  monthlyFreeDeliverySavings?: number | string;
  monthlyFreeDeliveryCount?: number | string;
  monthlyDiscountSavings?: number | string;
  monthlyKudoSavings?: number | string;
  /** This term's in-store discount has been used. */
  discountRedeemed?: boolean;
  /** YYYYMM */
  billingPeriod?: string;
}

/** Amounts (rands), percentages and counts are decimal texts. */
export interface AppliedCoupon {
  id: string;
  name?: string;
  /** "PERCENTAGE" or "FIXED_AMOUNT" */
  discountType?: string;
  discountPercentage?: string;
  discountAmount?: string;
  durationMonths?: string;
  expiryDate?: string;
  basePrice?: string;
  discountedPrice?: string;
}

export interface CouponItem {
  couponId?: string;
  applyTill?: string;
  couponDetails?: Partial<AppliedCoupon>;
}

/** The gateway's older validation answers the coupon alone. */
export interface PromoCodeResponse {
  response?: AppliedCoupon;
  title?: string;
  message?: string;
}

export interface PromoCodeServerError {
  code?: string | number;
  title?: string;
  message?: string;
  exception?: string;
}

export interface SavedCard {
  token: string;
  /** The first eight digits are readable. */
  maskedCardNumber?: string;
  expiryMonth?: string | number;
  /** Four digits. */
  expiryYear?: string;
  cardHasBeenUsed?: boolean;
}

export interface PaymentCardsResponse {
  /** `userId` is the customer's identifier at the customer service. */
  response?: { cards?: SavedCard[]; userId?: string };
}
