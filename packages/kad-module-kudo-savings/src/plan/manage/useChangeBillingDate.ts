/*
 * Runs the billing date change as a plan operation and hands out its response, loading flag and
 * errors.
 */
import { currentSession } from '../../profile';
import { BillingDateApi } from '../api';
import { usePlanOperation } from '../usePlanOperation';

/** The caller reloads the plan. */
export function useChangeBillingDate() {
  const { run, state } = usePlanOperation();
  // The customer id is read when the operation runs, not when the component renders.
  const changeBillingDate = (day: number) =>
    run('Unable to change billing date', () => BillingDateApi.changeBillingDate(currentSession().customerId, day));
  return { data: state.response, loading: state.isLoading, error: state.errors, changeBillingDate };
}
