import type { BillingInformation } from 'kad-contracts/payments';
import { type APIResponse, handleApiSuccess, mayHaveBeenCarriedOut } from 'kad-engine';
import { currentSession } from '../../profile';
import { KSPlusSubscriptionAPI, type PlanOrder } from '../api';
import { lookUpPlan } from '../lookUpPlan';
import { statusOf } from '../useSubscriptionStatus';

// Both functions charge the card each time, also for a plan that is running.

export async function paySubscription(billing: BillingInformation, order: PlanOrder) {
  return settle(await KSPlusSubscriptionAPI.makePaymentSubscription(currentSession().customerId, billing, order));
}

/** Unless the chosen card is known to be on file, the former one would be charged. */
export async function reactivateSubscription(billing: BillingInformation, order: PlanOrder) {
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
