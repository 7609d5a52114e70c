import type { PerhapsWrapped, Vouchers } from 'kad-contracts/till';
import { makeApiCall } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { VOUCHERS, walletHeaders } from '../services';

export const VouchersApi = {
  getVouchers: (uid: string, accessToken: string, userId: string) =>
    makeApiCall<PerhapsWrapped<Vouchers>>({
      method: 'GET',
      url: `${VOUCHERS}?uid=${encodeURIComponent(uid)}`,
      moduleId: MODULE_ID,
      headers: walletHeaders(accessToken, userId),
    }),
};
