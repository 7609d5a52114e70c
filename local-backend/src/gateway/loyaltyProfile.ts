/*
 * Builds the paid-tier profile that a gateway route answers with: four fields are copied from the
 * customer, and the membership is worked out by membershipOf for this shop.
 */
import type { PaidTierProfile } from 'kad-contracts/gateway';
import type { Shop } from '../core/shop';
import type { Customer } from '../customer/customer';
import { membershipOf } from '../loyalty/membership';

export const loyaltyProfileOf = (shop: Shop, customer: Customer): PaidTierProfile => ({
  firstName: customer.firstName,
  lastName: customer.lastName,
  email: customer.email,
  mobileNumber: customer.mobile,
  kudoSavingsPlus: membershipOf(shop, customer),
});
