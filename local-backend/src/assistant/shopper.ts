import type { IncomingHttpHeaders } from 'node:http';
import * as v from 'valibot';
import type { Shopper } from '../catalogue/productItem';
import { storesWithIds } from '../catalogue/stores';
import { text } from '../core/schemas';
import type { Shop } from '../core/shop';
import type { Customer } from '../customer/customer';
import { requireOwnId } from '../gateway/credentials';

/** Of a request's body: who asks, and at which stores. */
export const shopperFields = {
  userId: text,
  location: v.optional(v.partial(v.object({ latitude: v.number(), longitude: v.number() }))),
  storeContext: v.array(v.object({ storeID: text })),
};

export const promotionalParameters = v.object({
  isKudoSavingsMember: v.boolean(),
  particularMemberBonusBuyIds: v.array(v.string()),
});

interface AssistantCall {
  shop: Shop;
  customer: Customer;
  headers: IncomingHttpHeaders;
  body?: { userId?: string; storeContext?: { storeID: string }[] };
}

/** The token's customer at the stores of the call. Refuses a call that claims to be another customer's. */
export function shopperOf({ shop, customer, headers, body }: AssistantCall): Shopper {
  requireOwnId(customer, body?.userId);
  requireOwnId(customer, headers.userid?.toString());
  return { shop, customer, contexts: storesWithIds(body?.storeContext?.map(({ storeID }) => storeID) ?? []) };
}
