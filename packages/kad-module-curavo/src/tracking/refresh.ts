import { getStore, latestOnly } from 'kad-engine';
import { ProfileStateType } from '../constants';
import { silently } from '../handleApiCall';
import { PharmacyProfileApi } from '../patients/api';
import { PharmacyScriptApi } from '../scripts/api';
import { pharmacyActions } from '../store';
import { selectIsPharmacyEnabled } from './isEnabled';

// A failed load writes nothing: what was known before is better than "none".

const loadTrackingScripts = latestOnly((signal) => silently(() => PharmacyScriptApi.getTrackingScripts({ signal })));
const loadProfileState = latestOnly((signal) => silently(() => PharmacyProfileApi.getProfileState({ signal })));

export async function fetchTrackingScripts() {
  const { result } = await loadTrackingScripts();
  const state = getStore()?.getState();
  if (result && state && selectIsPharmacyEnabled(state)) {
    pharmacyActions().scriptTracking.setScripts(Object.values(result));
  }
}

export async function refreshProfileState() {
  const { result } = await loadProfileState();
  if (!result) return;
  getStore()
    ?.getActions()
    .auth.setUserPharmacyInfo({
      isBlockedFromMedicinePurchase: result.blocked ?? false,
      hasPharmacyProfile: result.state === ProfileStateType.EXISTS,
    });
}

/** The failure, if there is one. The list has been loaded again by then. */
export async function dismissTrackingScript(scriptId: string) {
  const outcome = await PharmacyScriptApi.dismissTrackingScript(scriptId);
  if (outcome === 'signed out') return undefined;
  if (outcome.state !== 'done') return outcome;
  await fetchTrackingScripts();
  return undefined;
}
