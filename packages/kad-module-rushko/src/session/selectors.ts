import { getStore, type IStoreState } from 'kad-engine';
import { type DeliveryState, useDelivery } from '../store';
import type { FeatureFlagKey } from './flags';
import { getStoreIds } from './storeContexts';

/** For views; a flag is on when its value is truthy. */
export const selectUserFeatureFlag = (key: FeatureFlagKey) => (state?: IStoreState) =>
  state?.auth.userProfile?.featureFlags?.[key];

/** For code outside views. */
export function isUserFeatureFlagEnabled(key: FeatureFlagKey): boolean {
  return !!selectUserFeatureFlag(key)(getStore()?.getState());
}

export function selectUserContactDetails({ user: { user: customer } }: DeliveryState) {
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

export const selectUserIdentifier = ({ user }: DeliveryState) => user.user?.identifier ?? null;
/** Nothing uses it yet. */
export const selectUserExternalMemberId = ({ user }: DeliveryState) => user.user?.externalMemberId || '';
export const selectUserUuid = ({ user }: DeliveryState) => user.user?.uuid || '';

export const selectDeliveryAddressId = ({ deliveryAddress }: DeliveryState) =>
  deliveryAddress.deliveryAddress?.identifier ?? '';

export const useUser = () => useDelivery(({ user }) => user.user);

/** The stores that serve the address, as one text that changes only when they do. */
export const useStoresKey = () => useDelivery(({ catalogue }) => getStoreIds(catalogue.storeContexts).join());
