import {
  captureException,
  getLiveAccessToken,
  getStore,
  KudoSavingsPlusAPI,
  mayHaveBeenCarriedOut,
  rememberCustomer,
  showToast,
  ToastyType,
} from 'kad-engine';
import { reportFailure } from '../../../api/reportFailure';
import { MODULE_ID } from '../../../constants';
import { changePaymentMethod } from '../../../customer/payments/api';
import { isKsPlusPaymentMethodCard } from '../../../customer/payments/rules/cards';
import { KudoSavingsPlusBadgeImage } from '../../../icons/KudoSavingsPlusBadgeImage';
import { FeatureFlagKey } from '../../../session/flags';
import { isUserFeatureFlagEnabled, selectUserIdentifier } from '../../../session/selectors';
import { deliveryState } from '../../../store';

/** Moves the membership's billing to a saved card, and tells how it went. */
export async function linkCard(token: string) {
  const { uid, email, mobileNumber } = getStore()?.getState().auth.userProfile ?? {};
  const customerId = selectUserIdentifier(deliveryState());
  if (!uid || !customerId) return;
  const isSameCustomer = rememberCustomer();
  const useBFF = isUserFeatureFlagEnabled(FeatureFlagKey.EnablePromoCodes);

  const billing = { email: email ?? '', mobileNumber: mobileNumber ?? '', paymentCardToken: `${customerId}/${token}` };
  const response = await changePaymentMethod(uid, billing, useBFF);
  reportFailure(response, 'Unable to link payment card');
  const plan = response.ok || mayHaveBeenCarriedOut(response) ? await reloadPlan(useBFF) : undefined;
  if (!isSameCustomer()) return;

  if (plan && (response.ok || isKsPlusPaymentMethodCard({ token }, plan.paymentMethod?.token))) {
    const customIcon = <KudoSavingsPlusBadgeImage size={24} />;
    showToast({ type: ToastyType.None, message: 'New bank card successfully linked', customIcon });
  } else showToast({ type: ToastyType.None, message: 'Something went wrong' });
}

async function reloadPlan(useBFF: boolean) {
  const { result } = await KudoSavingsPlusAPI.getUserProfile(MODULE_ID, (await getLiveAccessToken()) ?? '', useBFF);
  const plan = result?.response?.kudoSavingsPlus;
  if (plan) getStore()?.getActions().auth.setUserKudoSavingsPlus(plan);
  else captureException(new Error('Unable to refresh KS+ user profile'));
  return plan;
}
