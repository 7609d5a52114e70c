import type { PaymentCard, PaymentMethod } from 'kad-contracts/payments';
import { lazyScreen, optionalText, type RoutesOf, type ScreenRows, screenHeader } from 'kad-engine';
import type { MODULE_ID } from '../../constants';
import type { PurchasedCarts } from '../../customer/cart/checkoutEvents';
import type { CreditGroupTypes, PaymentType } from '../../customer/payments/constants';
import { loadPaymentOwners, type PaidThing, type PaymentChallengeParams } from '../../customer/payments/owners';

export interface SecureScreenParams extends PurchasedCarts {
  /** What the payments service pays: an order's id or, for a retry, its group's. */
  orderId: string;
  /** Taken out once the authorisation is sent. */
  cvv?: string;
  isAmendOrder?: boolean;
  /** Only with `isAmendOrder`. */
  orderGroupId?: string;
}

/** Without any, the customer manages their cards. */
export interface BankCardsParams {
  previousPageName?: string;
  paymentType?: PaymentType;
  /** A card is chosen for a payment. */
  cardSelectionModeIsActive?: boolean;
  /** The payment is for a placed order and needs the CVV. */
  retryPayment?: boolean;
  /** The order's card: no other is offered. */
  cardToken?: string;
  /** What "Make Payment" does. */
  pay?(card: PaymentCard, cvv: string): Promise<unknown>;
}

interface PaymentRoutes {
  /** With a list the screen shows that one and loads none. */
  OrderSummaryPaymentMethods:
    | { paymentMethods?: PaymentMethod[]; enabledPaymentMethods?: { type: string }[] }
    | undefined;
  RetryPaymentMethods: PaidThing & { previousPageName?: string };
  SecureScreen: SecureScreenParams;
  PaymentChallengeScreen: PaymentChallengeParams;
  BankCards: BankCardsParams | undefined;
  /** Both name the kind of transactions to show opened; `node` comes from links and push messages, and wins. */
  WalletBalance: { node?: string; expandedWallet?: string } | undefined;
  /** `refundAmount` is for reading: the service pays out the whole group. */
  WalletRefundPaymentMethods: { refundAmount: string; selectedCreditType: CreditGroupTypes };
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, PaymentRoutes> {}
}

export const screens: ScreenRows<PaymentRoutes> = {
  OrderSummaryPaymentMethods: {
    component: lazyScreen(
      async () => (await import('./chooser/OrderSummaryPaymentMethodsScreen')).OrderSummaryPaymentMethodsScreen,
    ),
    fromOutside: false,
    options: { title: 'Payment Methods' },
    testID: 'modulePaymentMethods',
    isForm: true,
  },
  RetryPaymentMethods: {
    component: lazyScreen(async () => {
      await loadPaymentOwners();
      return (await import('./chooser/RetryPaymentMethods')).RetryPaymentMethods;
    }),
    fromOutside: false,
    options: { title: 'Payment Methods' },
    testID: 'modulePaymentMethods',
    isForm: true,
  },
  SecureScreen: {
    component: lazyScreen(async () => (await import('./bank/SecureScreen')).SecureScreen),
    fromOutside: false,
    blocksInterruptions: true,
  },
  PaymentChallengeScreen: {
    component: lazyScreen(async () => {
      await loadPaymentOwners();
      return (await import('./bank/PaymentChallengeScreen')).PaymentChallengeScreen;
    }),
    fromOutside: false,
    options: { title: 'Payment Challenge' },
    blocksInterruptions: true,
  },
  BankCards: {
    component: lazyScreen(async () => (await import('./cards/BankCardsScreen')).BankCardsScreen),
    fromOutside: true,
    options: { title: 'Bank Cards' },
    isForm: true,
  },
  WalletBalance: {
    component: lazyScreen(async () => (await import('./wallet/WalletBalance')).WalletBalance),
    fromOutside: { node: optionalText },
    options: { title: 'Wallet Balance', header: screenHeader() },
  },
  WalletRefundPaymentMethods: {
    component: lazyScreen(async () => (await import('./wallet/WalletRefundPaymentMethods')).WalletRefundPaymentMethods),
    fromOutside: false,
    isForm: true,
  },
};
