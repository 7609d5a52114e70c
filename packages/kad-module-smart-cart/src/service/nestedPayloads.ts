/*
 * Finds bonus buys and products in payloads that may be wrapped in one another, by calling itself
 * on the wrapping fields until something turns up.
 */
import type { BonusBuys } from '../delivery/products';
import { getObject, isPayload, type Payload, valuesAt } from './payload';

/** An object that has the field ends the search, also when the field is null. */
export function extractBonusBuys(value: unknown): BonusBuys | undefined {
  const payload = getObject(value);
  if (!payload) return undefined;
  if ('bonusBuys' in payload) {
    return typeof payload.bonusBuys === 'object' ? ((payload.bonusBuys as BonusBuys | null) ?? undefined) : undefined;
  }
  return valuesAt(payload, ['finalProductOutput', 'final_output', 'payload']).map(extractBonusBuys).find(Boolean);
}

export function extractProductsFromPayload(value: unknown): Payload[] {
  if (Array.isArray(value)) return value.filter(isPayload);
  if (!isPayload(value)) return [];
  // Products at this level win over nested ones. If there are none, only the first wrapper that is
  // not null is followed, whereas the bonus buys search goes through all three.
  const own = extractProductsFromPayload(value.products);
  return own.length > 0
    ? own
    : extractProductsFromPayload(value.final_output ?? value.finalProductOutput ?? value.payload);
}
