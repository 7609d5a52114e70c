import type { PaidTier } from 'kad-contracts/plan';
import { subscriptionOf } from '../plan/useSubscriptionStatus';
import { testLoyaltyWrites } from '../testing';
import * as api from './api';

testLoyaltyWrites(api, {
  applyPromoCode: {
    args: () => 'save20',
    held: ({ membership }: { membership: PaidTier }) =>
      subscriptionOf(membership)?.couponItems?.map(({ couponId }) => couponId),
    becomes: ['LOYAL10', 'SAVE20'],
  },
});
