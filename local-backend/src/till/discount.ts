import type { Success } from 'kad-contracts/common';
import type { LoyaltyEntitlement, Wrapped } from 'kad-contracts/gateway';
import * as v from 'valibot';
import { refuse } from '../core/reply';
import { get, post } from '../core/route';
import { text } from '../core/schemas';
import type { Shop } from '../core/shop';
import type { Customer } from '../customer/customer';
import { BRAND } from '../gateway/paths';
import { isMember, membershipOf } from '../loyalty/membership';
import { requireOwnUid } from '../loyalty/ownUid';

const DISCOUNT = 'Discount10';

export const hasUnusedDiscount = (shop: Shop, customer: Customer) =>
  isMember(shop, customer) && !membershipOf(shop, customer).savings?.discountRedeemed;

export const entitlementsOf = (shop: Shop, customer: Customer): LoyaltyEntitlement[] => [
  {
    entitlementName: DISCOUNT,
    enable: hasUnusedDiscount(shop, customer) && shop.state.till.isDiscountOn[customer.uid] === true,
  },
];

const key = 'API_KEY_KUDO_SAVINGS';
const query = v.object({ uid: text });
const body = v.object({ uid: text, entitlementName: v.literal(DISCOUNT), enable: v.boolean() });

const BFF = '/bff/api/v1/ksplus/entitlements';
const GATEWAY = `${BRAND}/entitlements`;

function list({ shop, customer, query }: { shop: Shop; customer: Customer; query: { uid: string } }) {
  requireOwnUid(customer, query.uid);
  return { response: entitlementsOf(shop, customer) };
}

function change({ shop, customer, body }: { shop: Shop; customer: Customer; body: { uid: string; enable: boolean } }) {
  requireOwnUid(customer, body.uid);
  if (!hasUnusedDiscount(shop, customer)) refuse(409, 'The customer has no discount to use this month');
  shop.state.till.isDiscountOn[customer.uid] = body.enable;
  return { success: true };
}

export const discountRoutes = [
  get(BFF, { key, query }).answers<Wrapped<LoyaltyEntitlement[]>>(list),
  get(GATEWAY, { access: 'app+device', key, query }).answers<Wrapped<LoyaltyEntitlement[]>>(list),
  post(BFF, { key, body }).answers<Success>(change),
  post(GATEWAY, { access: 'app+device', key, body }).answers<Success>(change),
];
