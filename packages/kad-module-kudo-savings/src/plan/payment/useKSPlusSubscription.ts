import type { BillingInformation } from 'kad-contracts/payments';
import { type APIResponse, handleApiSuccess, mayHaveBeenCarriedOut } from 'kad-engine';
import { currentSession } from '../../profile';
import { KSPlusSubscriptionAPI, type PlanOrder } from '../api';
import { lookUpPlan } from '../lookUpPlan';
import { usePlanOperation } from '../usePlanOperation';
import { statusOf } from '../useSubscriptionStatus';

/** Both operations charge the card each time, also for a plan that is running. */
export function useKSPlusSubscription() {
  const { run, state } = usePlanOperation();
  return {
    ...state,
    paySubscription: (billing: BillingInformation, order: PlanOrder) =>
      run('Unable to register subscription', () => register(billing, order)),
    reactivateSubscription: (billing: BillingInformation, order: PlanOrder) =>
      run('Unable to reactivate subscription', () => reactivate(billing, order)),
  };
}

async function register(billing: BillingInformation, order: PlanOrder) {
  return settle(await KSPlusSubscriptionAPI.makePaymentSubscription(currentSession().customerId, billing, order));
}

/** Unless the chosen card is known to be on file, the former one would be charged. */
async function reactivate(billing: BillingInformation, order: PlanOrder) {
  const { customerId } = currentSession();
  const cardChange = await KSPlusSubscriptionAPI.updateBillingInfo(customerId, billing);
  return cardChange.ok ? settle(await KSPlusSubscriptionAPI.reactivateSubscription(customerId, order)) : cardChange;
}

/** Stores the plan that was paid for. Where the answer was lost, the plan tells whether the payment went through. */
async function settle(payment: APIResponse): Promise<APIResponse> {
  // A failed look-up is tried once more: with the former plan in the store, the banners would still offer it.
  if (payment.ok && !(await lookUpPlan())) await lookUpPlan();
  return mayHaveBeenCarriedOut(payment) && statusOf(await lookUpPlan()).isActive ? handleApiSuccess({}) : payment;
}
