/*
 * Declares the payment pages: the parameters each route takes, and a row with its component, its
 * options and whether it can be opened from outside the app. The route types feed both the table
 * and the engine's own list of routes, so a change to a parameter shows up wherever those types
 * are used.
 */
import { lazyScreen, optionalText, type RoutesOf, type ScreenRows, screenHeader, unbuilt } from 'kad-engine';
import type { MODULE_ID } from '../constants';

interface PaymentRoutes {
  OrderSummaryPaymentMethods: object | undefined;
  /**
   * Every field is optional, but the object itself isn't: unlike `BankCards`, this route has no
   * undefined in its type.
   */
  RetryPaymentMethods: { orderGroupId?: string; digitalOrderId?: string; previousPageName?: string };
  SecureScreen: object;
  PaymentChallengeScreen: { challengeCompletionUrl: string; orderGroupId?: string; digitalOrderId?: string };
  BankCards: object | undefined;
  /** Both name the kind of transactions to show opened; `node` comes from links and push messages, and wins. */
  WalletBalance: { node?: string; expandedWallet?: string } | undefined;
  WalletRefundPaymentMethods: object;
}

/**
 * Merges these routes into the engine's `Routes` interface. It exists for the type checker alone
 * and leaves nothing at run time.
 */
declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, PaymentRoutes> {}
}

/**
 * Only `BankCards` and `WalletBalance` open from outside, and the latter takes just `node` from
 * there; `expandedWallet` is for calls within the app. The secure and challenge pages also block
 * interruptions.
 */
export const screens: ScreenRows<PaymentRoutes> = {
  OrderSummaryPaymentMethods: {
    component: lazyScreen(() => unbuilt('payments/OrderSummaryPaymentMethodsScreen')),
    fromOutside: false,
    options: { title: 'Payment Methods' },
    testID: 'modulePaymentMethods',
  },
  RetryPaymentMethods: {
    component: lazyScreen(() => unbuilt('payments/RetryPaymentMethods')),
    fromOutside: false,
    options: { title: 'Payment Methods' },
    testID: 'modulePaymentMethods',
  },
  SecureScreen: {
    component: lazyScreen(() => unbuilt('payments/SecureScreen')),
    fromOutside: false,
    blocksInterruptions: true,
  },
  PaymentChallengeScreen: {
    component: lazyScreen(() => unbuilt('payments/PaymentChallengeScreen')),
    fromOutside: false,
    options: { title: 'Payment Challenge' },
    blocksInterruptions: true,
  },
  BankCards: {
    component: lazyScreen(() => unbuilt('payments/BankCards')),
    fromOutside: true,
    options: { title: 'Bank Cards' },
  },
  WalletBalance: {
    component: lazyScreen(() => unbuilt('payments/WalletBalance')),
    fromOutside: { node: optionalText },
    options: { title: 'Wallet Balance', header: screenHeader() },
  },
  WalletRefundPaymentMethods: {
    component: lazyScreen(() => unbuilt('payments/WalletRefundPaymentMethods')),
    fromOutside: false,
  },
};
