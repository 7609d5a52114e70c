import {
  captureException,
  endsAtSignOut,
  getStore,
  loadPaidTier,
  showToast,
  ToastyType,
  writeFailureText,
} from 'kad-engine';
import { reportFailedWrite } from '../../../api/reportFailure';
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
  const { ok } = await step(loadPaidTier());
  if (!ok) captureException(new Error('Unable to refresh KS+ user profile'));
  const customIcon = <KudoSavingsPlusBadgeImage size={24} />;
  showToast({ type: ToastyType.None, message: 'New bank card successfully linked', customIcon });
});
