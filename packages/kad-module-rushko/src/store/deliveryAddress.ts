/*
 * Holds the one delivery address in use, marked as personal data. An update replaces the whole
 * address, and null means that none is chosen; a sign-out also brings it back to null.
 */
import type { Action } from 'easy-peasy';
import type { DeliveryAddress } from '../addresses/deliveryAddress';
import { settersOf } from './setters';

export interface DeliveryAddressStoreState {
  isPersisted: boolean;
  isPII: boolean;
  /** Where the customer shops for: it decides the stores, slots and carts. */
  data: { deliveryAddress: DeliveryAddress | null };
  updateDeliveryAddress: Action<DeliveryAddressStoreState, DeliveryAddress | null>;
}

export const DELIVERY_ADDRESS_STORE_INITIAL_STATE = { deliveryAddress: null };

export const deliveryAddressStoreState: DeliveryAddressStoreState = {
  isPersisted: false,
  isPII: true,
  data: DELIVERY_ADDRESS_STORE_INITIAL_STATE,
  updateDeliveryAddress: settersOf<DeliveryAddressStoreState>()('deliveryAddress'),
};
