import type { PaidTier } from 'kad-contracts/plan';
import * as v from 'valibot';
import { post } from '../core/route';
import { integer, mobile } from '../core/schemas';
import { defineService } from '../core/service';
import type { Shop } from '../core/shop';
import type { ByUid } from '../core/stored';
import { type Customer, customerWithMobile, seededCustomer } from '../customer/customer';
import { defaultCardOf } from '../payments/cards';
import { awaitTermEnd, endTerm } from './billing';
import { addMonths, billingTime, dayOfMonth } from './calendar';
import { cardRoutes } from './cardRoutes';
import { LAUNCH_PRICE, newCoupon } from './coupons';
import { membershipOf } from './membership';
import { newPlan, type Plan } from './plan';
import { billingRoutes, promoCodeRoutes } from './routes';

declare module '../core/shop' {
  interface State {
    loyalty: {
      plans: ByUid<Plan>;
      /** The tokens of the cards that were added on the plan's own page. */
      addedCards: string[];
    };
  }
}

const steering = post('/local/membership', {
  body: v.object({
    mobile,
    status: v.picklist(['active', 'non_renewing', 'cancelled', 'none']),
    daysOld: v.optional(integer(0, 36_500), 0),
    discountRedeemed: v.optional(v.boolean(), false),
  }),
}).answers<PaidTier>(({ shop, body: { mobile, status, daysOld, discountRedeemed } }) => {
  const customer = customerWithMobile(shop, mobile);
  if (status === 'none') {
    delete shop.state.loyalty.plans[customer.uid];
  } else {
    const plan = newPlan(shop, customer, defaultCardOf(shop, customer)?.token, daysOld);
    const termEnd = status === 'cancelled' ? shop.now() : plan.termEnd;
    shop.state.loyalty.plans[customer.uid] = { ...plan, status, termEnd, discountRedeemed, paid: LAUNCH_PRICE };
    awaitTermEnd(shop, customer, plan);
  }
  return membershipOf(shop, customer);
});

/** Kudo Savings Plus: billing, promo codes and the plan's view of the bank cards. */
export const loyaltyService = defineService({
  name: 'loyalty',
  routes: [...billingRoutes, ...promoCodeRoutes, ...cardRoutes, steering],
  jobs: [endTerm],
  seed(shop) {
    const regular = seededCustomer(shop, 7);
    const plan = regularsPlan(shop, regular);
    awaitTermEnd(shop, regular, plan);
    return { plans: { [regular.uid]: plan }, addedCards: [] };
  },
  account: (shop, customer) => ({ membership: membershipOf(shop, customer) }),
});

function regularsPlan(shop: Shop, regular: Customer): Plan {
  const termEnd = billingTime(shop, 20);
  return {
    ...newPlan(shop, regular, defaultCardOf(shop, regular)?.token),
    startedAt: addMonths(termEnd, -15),
    termStart: addMonths(termEnd, -1),
    termEnd,
    billingDay: dayOfMonth(termEnd),
    coupons: [newCoupon('LOYAL10')],
    savedEarlier: { deliveries: 58, deliveryFees: 58 * 3500, inStore: 164280, deals: 211650 },
    savedThisTerm: { deliveries: 3, deliveryFees: 3 * 3500, inStore: 0, deals: 8640 },
  };
}
