import type { Success } from './common';

// All money here is in cents, unless a field says otherwise.

export interface CreditTransaction {
  createdDate: string;
  amount: number;
  amountFactor: number;
  transactionType: 'CREDIT' | 'DEBIT';
  description: string;
  reference: string;
  creditType: string;
  expired: boolean;
  code: string;
}

/** The mixed spelling is the payments service's own. */
export interface WalletAccount {
  balanceAmount: number;
  balanceAmountServiceGuarantee: number;
  balanceAmountVoucher: number;
  lostDealBalanceAmount: number;
  BalanceAmountKudoSavingsPlus: number;
  balanceAmountPurselet: number;
  transactions: CreditTransaction[];
  transactionsServiceGuarantee: CreditTransaction[];
  transactionsVoucher: CreditTransaction[];
  transactionsLostDeal: CreditTransaction[];
  transactionsKudoSavingsPlus: CreditTransaction[];
  transactionsPurselet: CreditTransaction[];
}

export interface WalletResponse {
  account?: WalletAccount;
}

export interface PaymentCard {
  token: string;
  maskedCardNumber?: string;
  cardholderName?: string;
  /** "3" or "03" */
  expiryMonth?: string;
  /** "2027" */
  expiryYear?: string;
  isDefault?: boolean;
  mostRecentlyUsed?: boolean;
  cardHasBeenUsed?: boolean;
}

export interface PaymentCardsResponse extends Success {
  cards?: PaymentCard[];
}

export type PaymentMethodTypeName = 'ecentric-card' | 'stitch-capitec-pay';

/** A card has the fields of `PaymentCard` and `cvvRequired`; Capitec Pay has its account, once it has paid. */
export interface PaymentMethodOptions extends Partial<PaymentCard> {
  cvvRequired?: boolean;
  maskedAccountNumber?: string;
  /** Of a refund method that is a card: its token. */
  optionIdentifier?: string;
  /** Refund methods only. */
  displayIdentifier?: string;
}

export interface PaymentMethod {
  type: PaymentMethodTypeName;
  previouslyUsed?: boolean;
  selected?: boolean;
  options?: PaymentMethodOptions;
}

export interface PaymentMethodsResponse {
  /** The saved ones. */
  paymentOptions?: PaymentMethod[];
  enabledPaymentMethods?: { type: PaymentMethodTypeName }[];
}

export interface ClientDetails {
  ipAddress: string;
}

export interface CardDetails {
  cardToken: string;
  cardSecurityCode: string;
}

/** What pays in the second payment flow. */
export type V2RetryPaymentPayload =
  { ecentricCardPayment: { token: string; cvv?: string } } | { stitchCapitecPay: Record<string, never> };

export interface InitiatePaymentRequest extends CardDetails {
  /** Goes into the path. */
  orderGroupId: string;
  amount: number;
  clientDetails: ClientDetails;
}

export interface InitiatePaymentResponse extends Success {
  bypass3DSecure?: boolean;
}

export interface PaymentStatusResponse {
  item?: { secure3d?: 'incomplete' | 'complete' };
}

export interface AuthorizePaymentResponse extends Success {
  /** The bank declined it, not the shop. */
  isExternal?: boolean;
}

export interface CvvRequiredResponse {
  isCVVRequired?: boolean;
}

export interface DriverTipAmounts {
  amountFactor: number;
  driverTipAmounts: number[];
  currencySymbol?: string;
}

export interface RefundMethodsResponse extends Success {
  data?: { AvailableRefundMethods?: PaymentMethod[] };
}

export interface V2RefundPayload {
  userID: string;
  /** Exactly one: "previous-orders-credit" or "kudo-savings-plus". */
  source: { creditGroups: string[] };
  destination: { type: PaymentMethodTypeName; identifier: string };
}

export interface RefundRequest extends CardDetails {
  /** "account-refund" or "kudo-savings-plus" */
  creditType: string;
}

export interface PurseletBalanceResponse {
  /** In rands. */
  response?: { swipeBalance?: number };
}

export interface BillingInformation {
  email: string;
  mobileNumber: string;
  /** The customer's identifier, "/" and the card's token. */
  paymentCardToken: string;
}
