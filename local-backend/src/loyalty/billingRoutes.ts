import type { Success } from 'kad-contracts/common';
import type { BillingInformation } from 'kad-contracts/payments';
import * as v from 'valibot';
import { refuse } from '../core/reply';
import { patch } from '../core/route';
import { mobile, text } from '../core/schemas';
import type { Shop } from '../core/shop';
import { type Customer, findByUid } from '../customer/customer';
import { requireOwnId } from '../gateway/credentials';
import { BRAND } from '../gateway/routes';
import { cardWithToken } from '../payments/cards';

const request = {
  key: 'API_KEY_KUDO_SAVINGS',
  query: v.object({ uid: text }),
  body: v.object({ email: text, mobileNumber: mobile, paymentCardToken: text }),
} as const;

export const billingRoutes = [
  patch('/bff/api/v1/ksplus/billingInformation', request).answers<Success>(({ shop, customer, query, body }) => {
    requireOwnId(customer, query.uid);
    return changeBillingCard(shop, customer, body);
  }),

  patch(`${BRAND}/ksplus/billingInformation`, { ...request, access: 'app' }).answers<Success>(({ shop, query, body }) =>
    changeBillingCard(shop, findByUid(shop, query.uid) ?? refuse(404, 'User not found'), body),
  ),
];

/** The gateway's form carries no customer's token, so all that the call says must fit one customer. */
function changeBillingCard(
  shop: Shop,
  customer: Customer,
  { email, mobileNumber, paymentCardToken }: BillingInformation,
) {
  const [owner, token = ''] = paymentCardToken.split('/');
  const isOwnEmail = email.toLowerCase() === customer.email.toLowerCase();
  if (!isOwnEmail || mobileNumber !== customer.mobile || owner !== customer.identifier) {
    refuse(403, 'These details belong to another customer');
  }
  const card = cardWithToken(shop, customer, token);
  const membership = shop.state.loyalty.memberships[customer.uid] ?? refuse(404, 'The customer has no plan');
  membership.paymentMethod = { token: `${owner}/${card.token}` };
  return { success: true };
}
