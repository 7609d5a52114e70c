import {
  type APIResponse,
  AuthAPI,
  captureException,
  getStore,
  isRequestCanceled,
  showToast,
  ToastyType,
  useStoreState,
  withLoader,
} from 'kad-engine';
import { MODULE_ID } from '../constants';
import { type Preference, updateCustomerPreference } from './api';

const labels: Record<Preference, string> = {
  nimbiSmartCart: 'Nimbi Smart Cart',
  nimbiAutoLaunch: 'auto-launch Smart Basket',
  nimbiHaptics: 'Nimbi sounds',
};

/** Undefined while the profile says nothing of it. */
const usePreference = (preference: Preference) =>
  useStoreState(({ auth }) => auth.userProfile?.generalPreferences?.[preference] as boolean | undefined);

/** For the smart basket, whose sounds play unless the profile says no. */
export function usePreferenceState() {
  return { nimbiPreference: usePreference('nimbiSmartCart'), nimbiFeedbackEnabled: usePreference('nimbiHaptics') };
}

/** The assistant's three switches. Each moves only when the customer service has taken the change. */
export function useCustomerPreferences() {
  return {
    nimbiSmartCartEnabled: !!usePreference('nimbiSmartCart'),
    nimbiAutoLaunch: !!usePreference('nimbiAutoLaunch'),
    nimbiHaptics: !!usePreference('nimbiHaptics'),
    fetchNimbiPreferences,
    updateNimbiSmartCart: (enabled: boolean) => updatePreference('nimbiSmartCart', enabled),
    updateNimbiAutoLaunch: (enabled: boolean) => updatePreference('nimbiAutoLaunch', enabled),
    updateNimbiHaptics: (enabled: boolean) => updatePreference('nimbiHaptics', enabled),
  };
}

async function fetchNimbiPreferences() {
  const { uid, accessToken } = session();
  const response = await withLoader(() => AuthAPI.getUserProfileV2(uid, accessToken, MODULE_ID));
  if (response.ok) keep(response.result.userProfile?.generalPreferences ?? {});
  else tellFailure(response, 'Error loading preferences');
}

async function updatePreference(preference: Preference, enabled: boolean) {
  const { userId, accessToken } = session();
  const response = await withLoader(() => updateCustomerPreference(userId, accessToken, preference, enabled));
  if (!response.ok) return tellFailure(response, `Failed to ${enabled ? 'enable' : 'disable'} ${labels[preference]}`);
  keep({ [preference]: enabled });
  showToast({ message: `${enabled ? 'Enabled' : 'Disabled'} ${labels[preference]}`, type: ToastyType.Success });
}

function session() {
  const { auth, tokens } = getStore()?.getState() ?? {};
  return { uid: auth?.uid ?? '', userId: auth?.userProfile?.userId ?? '', accessToken: tokens?.accessToken ?? '' };
}

const keep = (generalPreferences: Record<string, boolean>) =>
  getStore()?.getActions().auth.updateUserProfile({ generalPreferences });

function tellFailure({ error, warning }: APIResponse, message: string) {
  if (isRequestCanceled(error)) return;
  captureException(error ?? warning);
  showToast({ message, type: ToastyType.Error });
}
