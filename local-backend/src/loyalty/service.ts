import type { PaidTier } from 'kad-contracts/gateway';
import { storeTime } from '../capacity/slots';
import { defineService } from '../core/service';
import type { ByUid } from '../core/stored';
import { seededCustomer } from '../customer/customer';
import { defaultCardOf } from '../payments/cards';
import { billingRoutes } from './billingRoutes';
import { membershipOf } from './membership';

declare module '../core/shop' {
  interface State {
    loyalty: { memberships: ByUid<PaidTier> };
  }
}

export const loyaltyService = defineService({
  name: 'loyalty',
  routes: billingRoutes,
  seed(shop) {
    const regular = seededCustomer(shop, 7);
    const nextBillingAt = storeTime(shop, 12, 12).toISOString().slice(0, 10);
    const membership = {
      subscriptions: [{ subscriptionStatus: 'active', nextBillingAt }],
      savings: { discountRedeemed: false },
      paymentMethod: { token: `${regular.identifier}/${defaultCardOf(shop, regular)?.token}` },
    };
    return { memberships: { [regular.uid]: membership } };
  },
  account: (shop, customer) => ({ membership: membershipOf(shop, customer) }),
});
