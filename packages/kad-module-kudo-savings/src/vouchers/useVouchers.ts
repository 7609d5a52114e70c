import { handleApiSuccess, useStoreState } from 'kad-engine';
import { currentSession } from '../profile';
import { useLoadWithRetry } from '../ui/useLoadWithRetry';
import { VouchersApi } from './api';
import {
  getActiveKudoSavingsCardNumber,
  mapVouchersResponse,
  unwrapVouchersResponse,
  withKudoSavingsCardNumber,
} from './voucher';

export function useVouchers() {
  const { data: vouchers = [], failure, reload } = useLoadWithRetry('vouchers', loadVouchers);
  const cardNumber = useStoreState(({ auth }) => getActiveKudoSavingsCardNumber(auth.userProfile));
  return {
    vouchers: withKudoSavingsCardNumber(vouchers, cardNumber),
    hasFailed: failure !== undefined,
    getVouchers: reload,
  };
}

async function loadVouchers() {
  const { uid, accessToken, userId } = currentSession();
  const response = await VouchersApi.getVouchers(uid, accessToken, userId);
  return response.ok ? handleApiSuccess(mapVouchersResponse(unwrapVouchersResponse(response.result))) : response;
}
