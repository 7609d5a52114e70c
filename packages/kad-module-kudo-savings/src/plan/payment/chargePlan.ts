import type { BillingInformation } from 'kad-contracts/payments';
import type { WriteOutcome } from 'kad-engine';
import { currentSession } from '../../profile';
import { billCard, type PlanOrder, reactivatePlan, startPlan } from '../api';
import { lookUpPlan } from '../lookUpPlan';

export async function paySubscription(billing: BillingInformation, order: PlanOrder) {
  return settle(await startPlan({ uid: currentSession().customerId, billing, order }));
}

/** Unless the chosen card is known to be on file, the former one would be charged. */
export async function reactivateSubscription(billing: BillingInformation, order: PlanOrder) {
  const uid = currentSession().customerId;
  const cardChange = await billCard({ uid, billing });
  const isOnFile = cardChange !== 'signed out' && cardChange.state === 'done';
  return isOnFile ? settle(await reactivatePlan({ uid, order })) : cardChange;
}

/** Stores the plan that was paid for. */
async function settle(payment: WriteOutcome) {
  const isPaid = payment !== 'signed out' && payment.state === 'done';
  // A failed look-up is tried once more: with the former plan in the store, the banners would still offer it.
  if (isPaid && !(await lookUpPlan())) await lookUpPlan();
  return payment;
}
