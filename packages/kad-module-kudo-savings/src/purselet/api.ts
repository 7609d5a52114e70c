import type { PurseletBalanceResponse } from 'kad-contracts/payments';
import type { PerhapsWrapped, PurseletOverview } from 'kad-contracts/till';
import { makeQueryCall } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { GET_PURSELET_OVERVIEW, PURSELET_BALANCE, walletHeaders } from '../services';

interface Caller {
  uid: string;
  userId: string;
  accessToken: string;
}

const ask = <Reply>(url: string, { uid, userId, accessToken }: Caller) =>
  makeQueryCall<Reply>({
    url,
    moduleId: MODULE_ID,
    headers: walletHeaders(accessToken, userId),
    data: { uid },
  });

export const PurseletApi = {
  getOverview: (caller: Caller) => ask<PerhapsWrapped<PurseletOverview>>(GET_PURSELET_OVERVIEW, caller),
  fetchPurseletBalance: (caller: Caller) => ask<PurseletBalanceResponse>(PURSELET_BALANCE, caller),
};
