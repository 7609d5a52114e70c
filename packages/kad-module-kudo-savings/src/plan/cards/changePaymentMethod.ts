import type { BillingInformation } from 'kad-contracts/payments';
import { mayHaveBeenCarriedOut } from 'kad-engine';
import { currentSession } from '../../profile';
import { ManageKudoSavingsPlusApi } from '../api';
import { lookUpPlan } from '../lookUpPlan';

/** Moves the plan's billing to another card. Resolves to whether that card is now billed. */
export async function changePaymentMethod(paymentInfo: BillingInformation): Promise<boolean> {
  const response = await ManageKudoSavingsPlusApi.changePaymentMethodApiCall(currentSession().uid, paymentInfo);
  if (!mayHaveBeenCarriedOut(response)) return response.ok;
  const plan = await lookUpPlan();
  return plan?.paymentMethod?.token === paymentInfo.paymentCardToken;
}
