import { callPharmacy, captureException, getStore } from 'kad-engine';
import { Relationship } from '../../constants';
import { pharmacyActions, pharmacyState } from '../../store';
import { isPromptDue } from './promptRule';

// The registry holds this file from the start, so its dialogs load late.

/** Refuses medicine for a blocked patient. The invitation to create a profile never holds an addition up. */
export function addDispensaryProductToBasketPrechecks(
  isBlocked: boolean,
  isDispensaryProduct: boolean,
  relationship: Relationship = Relationship.Self,
) {
  if (!isDispensaryProduct) return { canAddToBasket: true };
  if (isBlocked) {
    import('../../ui/modals').then((modals) => modals.showBlockedPatientModal(callPharmacy), captureException);
    return { canAddToBasket: false };
  }
  if (relationship === Relationship.Self) inviteToCreateProfile();
  return { canAddToBasket: true };
}

async function inviteToCreateProfile() {
  const hasProfile = () => getStore()?.getState().auth.userProfile.pharmacy?.hasPharmacyProfile;
  if (hasProfile() === undefined) await askForProfile();
  const state = getStore()?.getState();
  if (!state || hasProfile() !== false) return;
  const { renderCreateProfilePrompt } = pharmacyState().appSessionTasks;
  if (!isPromptDue(renderCreateProfilePrompt, state.appInfo.timestamps.wentInactiveAt)) return;
  import('./profilePrompt').then((prompt) => prompt.createPharmacyProfilePromptModal(), captureException);
  pharmacyActions().appSessionTasks.updateAppTasksState({
    renderCreateProfilePrompt: { actioned: true, lastActionedAt: Date.now() },
  });
}

const askForProfile = () =>
  import('../../tracking/refresh').then(({ refreshProfileState }) => refreshProfileState(), captureException);
