import { getStore, type UserProfile, useStoreState } from 'kad-engine';
import { packageStore } from 'kad-engine/slices';
import { FeatureFlags, RUSHKO_MODULE_ID } from '../constants';

/** The delivery package's slices, which the assistant reads and never writes. */
export const { useState: useDelivery, getState: deliveryState } = packageStore(RUSHKO_MODULE_ID);

/** The assistant service knows the customer by the profile's `uuid`, and wants the record's id in a header besides. */
const nimbiStateOf = ({ uuid, customerId, userId, featureFlags }: UserProfile = {}) => ({
  userId: uuid,
  customerId,
  mongoId: userId,
  nimbiEnabled: !!featureFlags?.[FeatureFlags.NIMBI_SMART_SUGGESTIONS],
});

export const getNimbiState = () => nimbiStateOf(getStore()?.getState().auth.userProfile);

export function useNimbiState<Selected>(select: (state: ReturnType<typeof getNimbiState>) => Selected) {
  return useStoreState(({ auth }) => select(nimbiStateOf(auth.userProfile)));
}
