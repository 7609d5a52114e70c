import type { PaidTier } from 'kad-contracts/gateway';
import type { Shop } from '../core/shop';
import type { Customer } from '../customer/customer';

/** The paid plan; without one its `subscriptions` are empty. */
export const membershipOf = ({ state }: Shop, { uid }: Customer): PaidTier =>
  state.loyalty.memberships[uid] ?? { subscriptions: [], savings: { discountRedeemed: false } };

/** A plan that will not be renewed still runs to the end of its term. */
export const isMember = (shop: Shop, customer: Customer) =>
  ['active', 'non_renewing'].includes(membershipOf(shop, customer).subscriptions?.[0]?.subscriptionStatus ?? '');
