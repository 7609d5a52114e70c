import type { BillingInformation } from 'kad-contracts/payments';
import { handleApiSuccess, mayHaveBeenCarriedOut } from 'kad-engine';
import { currentSession } from '../../profile';
import { ManageKudoSavingsPlusApi } from '../api';
import { lookUpPlan } from '../lookUpPlan';
import { usePlanOperation } from '../usePlanOperation';

/** Moves the plan's billing to another card. */
export function useManagePayment() {
  const { run, state, resetState } = usePlanOperation();
  const changePaymentMethod = (paymentInfo: BillingInformation) =>
    run('Unable to update payment method', () => changeCard(paymentInfo));
  return { ...state, changePaymentMethod, resetState };
}

async function changeCard(paymentInfo: BillingInformation) {
  const response = await ManageKudoSavingsPlusApi.changePaymentMethodApiCall(currentSession().uid, paymentInfo);
  const plan = mayHaveBeenCarriedOut(response) ? await lookUpPlan() : undefined;
  return plan?.paymentMethod?.token === paymentInfo.paymentCardToken ? handleApiSuccess({}) : response;
}
