/*
 * Remembers a single yes or no about split baskets. The package's `clearStore` listener passes
 * over this slice on purpose, so the answer stays as it is through a sign-out.
 */
import type { Action } from 'easy-peasy';
import { settersOf } from './setters';

export interface MultiCartStoreState {
  isPersisted: boolean;
  /** The customer knows that the basket may come in two deliveries. */
  data: { hasCreatedMultipleCartsBefore: boolean };
  updateHasCreatedMultipleCartsBefore: Action<MultiCartStoreState, boolean>;
}

export const MULTI_CART_STORE_INITIAL_STATE = { hasCreatedMultipleCartsBefore: false };

export const multiCartStoreState: MultiCartStoreState = {
  isPersisted: false,
  data: MULTI_CART_STORE_INITIAL_STATE,
  updateHasCreatedMultipleCartsBefore: settersOf<MultiCartStoreState>()('hasCreatedMultipleCartsBefore'),
};
