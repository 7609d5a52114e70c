/*
 * Reads the customer, flags and address id out of the engine's state, so that callers needn't know
 * the path to a slice or handle a missing record themselves.
 */
import { getStore, type IStoreState } from 'kad-engine';
import { MODULE_ID } from '../constants';
import type { FeatureFlagKey } from '../constants/flags';

/**
 * The first `data` holds the package's slices, the second is the slice's own record.
 */
const userOf = (state: IStoreState) => state[MODULE_ID].data.userStoreState.data.user;

/** For views; a flag is on when its value is truthy. */
export const selectUserFeatureFlag = (key: FeatureFlagKey) => (state?: IStoreState) =>
  state?.auth.userProfile?.featureFlags?.[key];

/** For code outside views. */
export function isUserFeatureFlagEnabled(key: FeatureFlagKey): boolean {
  // Without a store, a profile or the flag, the chain gives undefined, which becomes false here.
  return !!selectUserFeatureFlag(key)(getStore()?.getState());
}

/**
 * Gives null, not an object of empty fields, while no customer is loaded.
 */
export function selectUserContactDetails(state: IStoreState) {
  const customer = userOf(state);
  return (
    customer && {
      firstName: customer.firstName,
      lastName: customer.lastName,
      phoneNumber: customer.mobile,
      whatsAppOptIn: customer.communicationPreferences?.whatsAppOptIn?.optIn,
      whatsAppNumber: customer.whatsAppMobile,
    }
  );
}

/**
 * Missing gives null here, but an empty string in the selectors below.
 */
export const selectUserIdentifier = (state: IStoreState) => userOf(state)?.identifier ?? null;
export const selectUserExternalMemberId = (state: IStoreState) => userOf(state)?.externalMemberId || '';
export const selectUserUuid = (state: IStoreState) => userOf(state)?.uuid || '';

export const selectDeliveryAddressId = (state: IStoreState) =>
  state[MODULE_ID].data.deliveryAddressStoreState.data.deliveryAddress?.identifier ?? '';
