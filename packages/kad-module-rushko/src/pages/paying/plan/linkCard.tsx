import {
  captureException,
  endsAtSignOut,
  getLiveAccessToken,
  getStore,
  KudoSavingsPlusAPI,
  showToast,
  ToastyType,
  writeFailureText,
} from 'kad-engine';
import { reportFailedWrite } from '../../../api/reportFailure';
import { MODULE_ID } from '../../../constants';
import { changePaymentMethod } from '../../../customer/payments/api';
import { KudoSavingsPlusBadgeImage } from '../../../icons/KudoSavingsPlusBadgeImage';
import { FeatureFlagKey } from '../../../session/flags';
import { isUserFeatureFlagEnabled, selectUserIdentifier } from '../../../session/selectors';
import { deliveryState } from '../../../store';

/** Moves the membership's billing to a saved card, and tells how it went. */
export const linkCard = endsAtSignOut(async (step, token: string) => {
  const { uid, email, mobileNumber } = getStore()?.getState().auth.userProfile ?? {};
  const customerId = selectUserIdentifier(deliveryState());
  if (!uid || !customerId) return;
  const useBFF = isUserFeatureFlagEnabled(FeatureFlagKey.EnablePromoCodes);

  const billing = { email: email ?? '', mobileNumber: mobileNumber ?? '', paymentCardToken: `${customerId}/${token}` };
  const outcome = await changePaymentMethod({ uid, billing, useBFF });
  if (outcome === 'signed out') return;
  if (outcome.state !== 'done') {
    reportFailedWrite(outcome, 'Unable to link payment card');
    return showToast({ type: ToastyType.None, message: writeFailureText(outcome, 'Something went wrong') });
  }
  await step(reloadPlan(useBFF));
  const customIcon = <KudoSavingsPlusBadgeImage size={24} />;
  showToast({ type: ToastyType.None, message: 'New bank card successfully linked', customIcon });
});

async function reloadPlan(useBFF: boolean) {
  const { result } = await KudoSavingsPlusAPI.getUserProfile(MODULE_ID, (await getLiveAccessToken()) ?? '', useBFF);
  const plan = result?.response?.kudoSavingsPlus;
  if (plan) getStore()?.getActions().auth.setUserKudoSavingsPlus(plan);
  else captureException(new Error('Unable to refresh KS+ user profile'));
  return plan;
}
