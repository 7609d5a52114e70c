import { type APIResponse, handleApiError, handleApiSuccess, mayHaveBeenCarriedOut, useProfile } from 'kad-engine';
import { useRef } from 'react';
import { MODULE_ID } from '../../constants';
import { currentSession } from '../../profile';
import { ManageKudoSavingsPlusApi } from '../api';
import { lookUpPlan, storedPlan } from '../lookUpPlan';
import { statusOf, subscriptionOf } from '../useSubscriptionStatus';

export function useStopMyPlan() {
  const { getUserKudoSavingsProfile } = useProfile();
  // When an earlier attempt went through unseen, the services refuse the next one, and that is no failure.
  const isUndecided = useRef(false);

  /** After a success the store holds the new status, unless the reload has failed. */
  async function stopMyPlan(): Promise<APIResponse> {
    const { customerId, accessToken } = currentSession();
    const subscriptionId = subscriptionOf(storedPlan())?.subscriptionId ?? '';
    const response = await ManageKudoSavingsPlusApi.stopMyPlanApiCall(customerId, subscriptionId);
    if (response.ok) {
      isUndecided.current = false;
      await getUserKudoSavingsProfile(MODULE_ID, accessToken);
    } else if (mayHaveBeenCarriedOut(response) || isUndecided.current) {
      const plan = await lookUpPlan();
      isUndecided.current = !plan;
      if (plan && !statusOf(plan).isActive) return handleApiSuccess({});
    }
    return response.ok || response.error ? response : handleApiError({ message: 'Unable to stop subscription' });
  }

  return stopMyPlan;
}
