import type { Customer } from '../records/customer';

/** Nobody has taken out the paid plan yet. */
export const loyaltyProfileOf = ({ firstName, lastName, email, mobile }: Customer) => ({
  firstName,
  lastName,
  email,
  mobileNumber: mobile,
  kudoSavingsPlus: { subscriptions: [], savings: { discountRedeemed: false } },
});

export const entitlements = [
  { entitlementName: 'free-delivery', enable: false },
  { entitlementName: 'in-store-discount', enable: false },
];
