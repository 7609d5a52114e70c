/*
 * Assembles the payments service from its routes, its one job, its starting state and its share of
 * the customer's account. The state declared here is what the routes and the job read and change
 * through `shop.state.payments`, and `seed` must return that same shape.
 */
import type { WalletAccount } from 'kad-contracts/payments';
import { defineService } from '../core/service';
import type { ByUid } from '../core/stored';
import { seededCustomer } from '../customer/customer';
import { addCardRoutes, type CardTicket } from './addCardRoutes';
import { cardRoutes } from './cardRoutes';
import { type BankCard, cardsOf } from './cards';
import { type Charge, chargesOf } from './charges';
import { fontRoute } from './pages/page';
import { paymentRoutes } from './paymentRoutes';
import { type Payment, processPayment } from './payments';
import { seedCards, seedWallet } from './seed';
import { purseletOf, walletOf } from './wallet';
import { walletRoutes } from './walletRoutes';

/**
 * Merges the payments slice into the shared `State` type, so other modules can use it without a
 * cast.
 */
declare module '../core/shop' {
  interface State {
    payments: {
      cards: ByUid<BankCard[]>;
      cardTickets: CardTicket[];
      hasUsedCapitecPay: ByUid<boolean>;
      /** Newest first. */
      payments: Payment[];
      charges: ByUid<Charge[]>;
      wallets: ByUid<WalletAccount>;
      purselets: ByUid<number>;
    };
  }
}

export const paymentsService = defineService({
  name: 'payments',
  routes: [...cardRoutes, ...addCardRoutes, ...paymentRoutes, ...walletRoutes, fontRoute],
  jobs: [processPayment],
  seed(shop) {
    const regular = seededCustomer(shop, 7);
    // Only one customer gets a wallet and a Purselet; for the others `walletOf` and `purseletOf`
    // fall back to an empty wallet and 0.
    return {
      cards: seedCards(shop),
      cardTickets: [],
      hasUsedCapitecPay: {},
      payments: [],
      charges: {},
      wallets: { [regular.uid]: seedWallet(shop) },
      purselets: { [regular.uid]: 6240 },
    };
  },
  account: (shop, customer) => ({
    cards: cardsOf(shop, customer),
    charges: chargesOf(shop, customer),
    wallet: walletOf(shop, customer),
    purselet: purseletOf(shop, customer),
  }),
});
