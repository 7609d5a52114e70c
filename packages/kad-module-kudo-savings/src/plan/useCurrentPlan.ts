import { parseISO } from 'date-fns/parseISO';
import type { PaidTier } from 'kad-contracts/plan';
import {
  EntitlementsAPI,
  hasPromoCodes,
  hasUnusedDiscount,
  isBeforeToday,
  useProfile,
  useStoreActions,
  useStoreState,
} from 'kad-engine';
import { useEffect, useEffectEvent, useState } from 'react';
import { MODULE_ID } from '../constants';
import { formatStringToDate } from '../format/dates';
import { currentSession } from '../profile';
import { statusOf } from './useSubscriptionStatus';

/** When the screen opens, loads a plan that did not come at the app's start, or whose term has passed since. */
export function useCurrentPlan() {
  const { getUserKudoSavingsProfile } = useProfile();
  const setEntitlements = useStoreActions(({ auth }) => auth.setKudoSavingsEntitlements);

  const plan = useStoreState(({ auth }) => auth.userProfile.kudoSavingsPlus);
  const [planAtOpening] = useState(plan);

  const reload = useEffectEvent(() => getUserKudoSavingsProfile(MODULE_ID, currentSession().accessToken));
  useEffect(() => {
    if (isOutOfDate(planAtOpening)) reload();
  }, [planAtOpening]);

  // The entitlements follow the plan, which may come only with a later "Retry".
  const needsEntitlements = isOutOfDate(planAtOpening) && plan !== planAtOpening && hasUnusedDiscount(plan);
  useEffect(() => {
    if (!needsEntitlements) return;
    const { customerId, accessToken } = currentSession();
    EntitlementsAPI.getUserEntitlement(customerId, MODULE_ID, accessToken, hasPromoCodes()).then(({ result }) => {
      if (result?.response) setEntitlements(result.response);
    });
  }, [needsEntitlements, setEntitlements]);
}

export function isOutOfDate(plan: PaidTier | undefined) {
  if (!plan) return true;
  const { isActive, subscription, scheduledCancellationDate } = statusOf(plan);
  const day = formatStringToDate(isActive ? subscription?.nextBillingAt : scheduledCancellationDate);
  return isBeforeToday(parseISO(day));
}
