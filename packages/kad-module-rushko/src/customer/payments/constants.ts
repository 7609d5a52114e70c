/*
 * Holds the fixed values that payment code compares and sends, most of them as a constant with a
 * type of the same name. `as const` keeps the literals, so each such type is the union of its
 * table's values and grows with it. The icon map is built from the other tables: its order runs on
 * from 0 to 5 across both methods, and its entry is a list for cards but a single object for
 * Capitec Pay, so a reader has to handle both forms.
 */
import type { PaymentMethodTypeName } from 'kad-contracts/payments';

/** Vocabulary of payments, bank cards and the wallet. */

export const PaymentMethodType = {
  EcentricCard: 'ecentric-card',
  StitchCapitecPay: 'stitch-capitec-pay',
} as const satisfies Record<string, PaymentMethodTypeName>;

/** What the page of a payment challenge posts to the app. */
export const PaymentsWebviewMessageTypes = { PaymentChallengeCompleted: 'challenge-completed' } as const;

/** What a card is chosen or confirmed for. */
export const PaymentType = {
  CheckoutOrder: 'checkout',
  RetryOrder: 'retry',
  AmendOrder: 'amend',
  AddressChange: 'addressChange',
  KSPlusSubscription: 'ksPlusSubscription',
} as const;
export type PaymentType = (typeof PaymentType)[keyof typeof PaymentType];

export const PaymentStatus = {
  InProgress: 'in-progress',
  Challenged: 'challenged',
  Completed: 'completed',
  Failed: 'failed',
} as const;
export type PaymentStatus = (typeof PaymentStatus)[keyof typeof PaymentStatus];

/**
 * The spelling counts, as these values are also the keys of `CardIcons`: 'VISA' finds a drawing,
 * 'Visa' doesn't.
 */
export const PaymentCardType = {
  MasterCard: 'Mastercard',
  Visa: 'VISA',
  StaffCard: 'StaffCard',
  RCS: 'RCS',
  CapitecPay: 'CapitecPay',
  TallybankCard: 'TallybankCard',
  AmericanExpress: 'AmericanExpress',
  Unknown: 'Unknown',
} as const;
export type PaymentCardType = (typeof PaymentCardType)[keyof typeof PaymentCardType];

/** The card types that have a drawing. */
export const CardIcons = {
  Mastercard: PaymentCardType.MasterCard,
  VISA: PaymentCardType.Visa,
  RCS: PaymentCardType.RCS,
  StaffCard: PaymentCardType.StaffCard,
  CapitecPay: PaymentCardType.CapitecPay,
  TallybankCard: PaymentCardType.TallybankCard,
  AmericanExpress: PaymentCardType.AmericanExpress,
} as const;
/**
 * The keys equal the values, so a card's type can serve directly as the key. `Unknown` has no
 * entry, and a lookup with it gives undefined.
 */
export type CardIcons = (typeof CardIcons)[keyof typeof CardIcons];

/** Icons that show what each payment method accepts, and their place in the row. */
export const PAYMENT_METHODS_ASSET_MAP = {
  [PaymentMethodType.EcentricCard]: [
    { source: CardIcons.Mastercard, sortIndex: 0 },
    { source: CardIcons.VISA, sortIndex: 1 },
    { source: CardIcons.AmericanExpress, sortIndex: 2 },
    { source: CardIcons.RCS, sortIndex: 3 },
    { source: CardIcons.TallybankCard, sortIndex: 4 },
  ],
  [PaymentMethodType.StitchCapitecPay]: { source: CardIcons.CapitecPay, sortIndex: 5 },
} as const;

/** Issuer names as the customer reads them. */
export const PaymentCardIssuers = {
  Visa: 'Visa',
  MasterCard: 'Mastercard',
  Discover: 'Discover',
  AmericanExpress: 'American Express',
} as const;
/**
 * These are texts for display and differ from `PaymentCardType`, for example 'American Express'
 * against 'AmericanExpress', so the two can't be compared with each other.
 */
export type PaymentCardIssuers = (typeof PaymentCardIssuers)[keyof typeof PaymentCardIssuers];

export const SelectPaymentCardByFilter = {
  IsDefault: 'default',
  IsMostRecent: 'most recent',
  IsFirst: 'first',
} as const;
export type SelectPaymentCardByFilter = (typeof SelectPaymentCardByFilter)[keyof typeof SelectPaymentCardByFilter];

export const RefundType = { Wallet: 'wallet', OriginalMethod: 'original-method' } as const;
export type RefundType = (typeof RefundType)[keyof typeof RefundType];

/** The customer's wallet credits: each value names a list of the account record. */
export const TransactionType = {
  SERVICE_GUARANTEE_TRANSACTIONS: 'transactionsServiceGuarantee',
  VOUCHER_TRANSACTIONS: 'transactionsVoucher',
  LOST_DEAL_TRANSACTIONS: 'transactionsLostDeal',
  TRANSACTIONS: 'transactions',
  KUDO_SAVINGS_PLUS: 'transactionsKudoSavingsPlus',
  PURSELET_CREDIT: 'transactionsPurselet',
} as const;
export type TransactionType = (typeof TransactionType)[keyof typeof TransactionType];

/**
 * `isPaidOut` tells `KudoSavingsPlus` from the rest: that group has a balance of its own in the
 * account, while the others are read from the general balance.
 */
export const CreditGroupTypes = {
  AccountRefund: 'account-refund',
  KudoSavingsPlus: 'kudo-savings-plus',
  PreviousOrdersCredit: 'previous-orders-credit',
} as const;
export type CreditGroupTypes = (typeof CreditGroupTypes)[keyof typeof CreditGroupTypes];

export const CreditTypeCode = { BONUS_BUY_REFUND: 'bonus-buy-refund', ALL: 'all' } as const;
export type CreditTypeCode = (typeof CreditTypeCode)[keyof typeof CreditTypeCode];
