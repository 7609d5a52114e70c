/*
 * Answers the app's requests about store cards, till slips, vouchers and Purselet, and seeds the
 * state that they read. Slips are worked out from a number of visits, and the Purselet history
 * joins stored entries with wallet transactions, so little is kept here. Stopping a card is the
 * one change made by the handlers written out below; the discount's routes are brought in from
 * their own module. Amounts are cents inside and rands in the replies.
 */
import type { Success } from 'kad-contracts/common';
import type { Wrapped } from 'kad-contracts/gateway';
import type {
  PurseletEntry,
  PurseletOverview,
  SlipImageResponse,
  TillSlipsResponse,
  Vouchers,
} from 'kad-contracts/till';
import * as v from 'valibot';
import { refuse } from '../core/reply';
import { get, post } from '../core/route';
import { queryInteger, text } from '../core/schemas';
import { defineService } from '../core/service';
import type { ByUid } from '../core/stored';
import { storeDateTime, storeTime } from '../core/storeTime';
import { seededCustomer } from '../customer/customer';
import { BRAND } from '../gateway/paths';
import { requireOwnUid } from '../loyalty/ownUid';
import { purseletOf } from '../payments/wallet';
import { discountRoutes, entitlementsOf, hasUnusedDiscount } from './discount';
import { purseletHistoryOf, seedPurseletEntries } from './purselet';
import { slipPicture } from './slipPicture';
import { purchasesOf, totalOf } from './slips';

/**
 * Adds this service's part to the shared `State` type, so that `shop.state.till` is typed wherever
 * it is read. `seed` must return the same shape.
 */
declare module '../core/shop' {
  interface State {
    till: {
      /** The customers' visits to the stores lie before it. */
      firstMidnight: number;
      /**
       * Just a count for each customer, from which `purchasesOf` derives the slips. A missing uid
       * means no visits.
       */
      visits: ByUid<number>;
      /**
       * Holds the till's entries alone; what was used online is added when the history is read.
       */
      purseletEntries: ByUid<PurseletEntry[]>;
      isDiscountOn: ByUid<boolean>;
    };
  }
}

const key = 'API_KEY_KUDO_SAVINGS';
/**
 * The slips' dates are compared as text, which works because this form runs from year to day with
 * fixed widths.
 */
const day = v.pipe(v.string(), v.isoDate());

/** The loyalty programme in the stores: cards, slips, vouchers, Purselet and the plan's monthly discount. */
export const tillService = defineService({
  name: 'till',
  // Customer 7 gets the long history. Their entries are fitted to the wallet's balance, so the
  // wallet must be readable by the time this runs.
  seed(shop) {
    const uidOf = (number: number) => seededCustomer(shop, number).uid;
    return {
      firstMidnight: storeTime(shop, 0, 0).getTime(),
      visits: { [uidOf(1)]: 3, [uidOf(2)]: 3, [uidOf(7)]: 100 },
      purseletEntries: { [uidOf(7)]: seedPurseletEntries(shop, seededCustomer(shop, 7)) },
      isDiscountOn: {},
    };
  },
  account: (shop, customer) => ({ loyaltyCards: customer.cards, entitlements: entitlementsOf(shop, customer) }),
  routes: [
    ...discountRoutes,

    post(`${BRAND}/users/card/stop`, {
      access: 'identity',
      key,
      body: v.object({ cardNumber: text }),
    }).answers<Success>(({ customer, body }) => {
      // Searches the caller's own cards, so a number that belongs to somebody else gets the same
      // 403 as one that does not exist.
      const card = customer.cards.find(({ cardNumber }) => cardNumber === body.cardNumber);
      if (!card) refuse(403, 'This card is not linked to your account');
      if (!card.active) refuse(409, 'This card has been stopped already');
      // Changes the customer's own card object, which `account` hands out too. A second request
      // for the same card then ends in the 409 above.
      card.active = false;
      return { success: true };
    }),

    post(`${BRAND}/transactions`, {
      access: 'app+device',
      key,
      body: v.object({ uid: text, startDate: day, endDate: day, maxRows: queryInteger(1) }),
    }).answers<TillSlipsResponse>(({ shop, customer, body: { uid, startDate, endDate, maxRows } }) => {
      requireOwnUid(customer, uid);
      // Both dates are included. A full date-time sorts after its bare day, so the start can be
      // compared directly, but the end needs the first ten characters, or the whole last day would
      // drop out.
      const slips = purchasesOf(shop, customer)
        .map((purchase) => ({
          tranId: purchase.tranId,
          storeId: purchase.store.identifier,
          startDateTime: storeDateTime(purchase.time),
          totalAmount: totalOf(purchase) / 100,
        }))
        .filter(({ startDateTime }) => startDateTime >= startDate && startDateTime.slice(0, 10) <= endDate);
      // Cut after the filter, so `maxRows` counts slips within the dates and keeps the newest.
      return { response: slips.slice(0, maxRows) };
    }),

    post(`${BRAND}/tillslip`, {
      access: 'app+device',
      key,
      body: v.object({ tranId: text }),
    }).answers<SlipImageResponse>(({ shop, customer, body }) => {
      // The body carries no uid, so ownership is settled by looking among the caller's purchases
      // alone.
      const purchase = purchasesOf(shop, customer).find(({ tranId }) => tranId === body.tranId);
      if (!purchase) refuse(403, 'This is not one of the customer’s slips');
      return { response: slipPicture(purchase, customer.cards[0]?.cardNumber).toString('base64') };
    }),

    get('/bff/api/v1/vouchers', { query: v.object({ uid: text }) }).answers<Wrapped<Vouchers>>(
      ({ shop, customer, query }) => {
        requireOwnUid(customer, query.uid);
        // A mobile number that ends in 0001 gives "7001 2345 6789 0001" for Purselet; the
        // supermarket voucher differs in its prefix.
        const code = (prefix: string) => `${prefix} 2345 6789 ${customer.mobile.slice(-4)}`;
        return {
          response: {
            purselet: { purseletBarcode: code('7001'), purseletTotal: purseletOf(shop, customer) / 100 },
            segments: hasUnusedDiscount(shop, customer) ? [{ brand: 'brindle', barcode: code('7002') }] : [],
          },
        };
      },
    ),

    post('/bff/api/v1/purselet/overview', { body: v.object({ uid: text }) }).answers<Wrapped<PurseletOverview>>(
      ({ shop, customer, body }) => {
        requireOwnUid(customer, body.uid);
        const balance = { swipeBalance: purseletOf(shop, customer) / 100 };
        return { response: { balance, transactions: purseletHistoryOf(shop, customer) } };
      },
    ),
  ],
});
