import {
  captureException,
  getStore,
  isRequestCanceled,
  showToast,
  ToastyType,
  useStoreState,
  withLoader,
  writeFailureText,
} from 'kad-engine';
import { getCustomerPreferences, type Preference, updateCustomerPreference } from './api';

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

/** `page` is aborted when the customer has left: then a failure is not told any more. */
async function fetchNimbiPreferences(page: AbortSignal) {
  const response = await getCustomerPreferences();
  if (response.ok) return keep(response.result || {});
  if (page.aborted || isRequestCanceled(response.error)) return;
  captureException(response.error ?? response.warning);
  showToast({ message: 'Error loading preferences', type: ToastyType.Error });
}

async function updatePreference(preference: Preference, enabled: boolean) {
  const outcome = await withLoader(() => updateCustomerPreference({ preference, enabled }));
  if (outcome === 'signed out') return;
  if (outcome.state !== 'done') {
    const message = writeFailureText(outcome, `Failed to ${enabled ? 'enable' : 'disable'} ${labels[preference]}`);
    return showToast({ message, type: ToastyType.Error });
  }
  keep({ [preference]: enabled });
  showToast({ message: `${enabled ? 'Enabled' : 'Disabled'} ${labels[preference]}`, type: ToastyType.Success });
}

const keep = (generalPreferences: Record<string, boolean>) =>
  getStore()?.getActions().auth.updateUserProfile({ generalPreferences });
