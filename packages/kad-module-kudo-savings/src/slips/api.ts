import type { StoresResponse } from 'kad-contracts/stores';
import type { SlipImageResponse, TillSlip, TillSlipsRequest, TillSlipsResponse } from 'kad-contracts/till';
import { makeApiCall, saveFileToDevice } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { clientTokenHeaders, GET_STORES, GET_USER_SLIP_IMAGE, GET_USERS_TILL_SLIPS, loyaltyKey } from '../services';

const withKey = { moduleId: MODULE_ID, customHeaders: loyaltyKey };

const post = <Reply>(url: string, data: object) =>
  makeApiCall<Reply>({ ...withKey, method: 'POST', url, headers: clientTokenHeaders(), data });

export const SlipsAndSavingsApi = {
  getSlips: (request: TillSlipsRequest) => post<TillSlipsResponse>(GET_USERS_TILL_SLIPS, request),
  getStores: () => makeApiCall<StoresResponse>({ ...withKey, method: 'GET', url: GET_STORES }),
  getUserSlipImage: (slip: TillSlip) => post<SlipImageResponse>(GET_USER_SLIP_IMAGE, slip),
  downloadSlipToDevice: saveFileToDevice,
};
