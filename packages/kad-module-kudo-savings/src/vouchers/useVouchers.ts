import { handleApiSuccess, loadIdentityProfile, useStoreState } from 'kad-engine';
import { currentSession } from '../profile';
import { useLoadUnderLoader } from '../ui/useLoadUnderLoader';
import { VouchersApi } from './api';
import {
  getActiveKudoSavingsCardNumber,
  mapVouchersResponse,
  unwrapVouchersResponse,
  withKudoSavingsCardNumber,
} from './voucher';

export function useVouchers() {
  const load = useLoadUnderLoader('vouchers', loadVouchers);
  const cardNumber = useStoreState(({ auth }) => getActiveKudoSavingsCardNumber(auth.userProfile));
  return { ...load, vouchers: withKudoSavingsCardNumber(load.data ?? [], cardNumber) };
}

async function loadVouchers() {
  // It names the customer, and the card that the vouchers belong to.
  await loadIdentityProfile.ifMissing();
  const { uid, accessToken, userId } = currentSession();
  const response = await VouchersApi.getVouchers(uid, accessToken, userId);
  return response.ok ? handleApiSuccess(mapVouchersResponse(unwrapVouchersResponse(response.result))) : response;
}
