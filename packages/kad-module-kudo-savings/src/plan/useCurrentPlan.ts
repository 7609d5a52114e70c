import { parseISO } from 'date-fns/parseISO';
import type { PaidTier } from 'kad-contracts/plan';
import { isBeforeToday } from 'kad-engine';
import { useState } from 'react';
import { formatStringToDate } from '../format/dates';
import { useLoadUnderLoader } from '../ui/useLoadUnderLoader';
import { loadPlan, storedPlan } from './lookUpPlan';
import { statusOf } from './useSubscriptionStatus';

/** When the screen opens, loads a plan that did not come at the app's start, or whose term has passed since. */
export function useCurrentPlan() {
  const [wasOutOfDate] = useState(() => isOutOfDate(storedPlan()));
  return useLoadUnderLoader('plan', loadPlan, wasOutOfDate);
}

export function isOutOfDate(plan: PaidTier | undefined) {
  if (!plan) return true;
  const { isActive, subscription, scheduledCancellationDate } = statusOf(plan);
  const day = formatStringToDate(isActive ? subscription?.nextBillingAt : scheduledCancellationDate);
  return isBeforeToday(parseISO(day));
}
