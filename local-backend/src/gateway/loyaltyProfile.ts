import type { LoyaltyEntitlement, PaidTierProfile } from 'kad-contracts/gateway';
import type { Customer } from '../customer/customer';

/** Nobody has taken out the paid plan yet. */
export const loyaltyProfileOf = ({ firstName, lastName, email, mobile }: Customer): PaidTierProfile => ({
  firstName,
  lastName,
  email,
  mobileNumber: mobile,
  kudoSavingsPlus: { subscriptions: [], savings: { discountRedeemed: false } },
});

export const entitlements: LoyaltyEntitlement[] = [
  { entitlementName: 'free-delivery', enable: false },
  { entitlementName: 'in-store-discount', enable: false },
];
