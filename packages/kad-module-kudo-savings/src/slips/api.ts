/*
 * Makes the calls for slips, their pictures and the stores, all with the loyalty key. Slips and
 * pictures also carry a client token; the stores are requested without one.
 */
import type { StoresResponse } from 'kad-contracts/stores';
import type { SlipImageResponse, TillSlip, TillSlipsRequest, TillSlipsResponse } from 'kad-contracts/till';
import { makeApiCall, makeQueryCall, saveFileToDevice } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { clientTokenHeaders, GET_STORES, GET_USER_SLIP_IMAGE, GET_USERS_TILL_SLIPS, loyaltyKey } from '../services';

const withKey = { moduleId: MODULE_ID, customHeaders: loyaltyKey };

/**
 * The headers are built inside the call: kept in `withKey`, one token would serve for good.
 */
const ask = <Reply>(url: string, data: object) =>
  makeQueryCall<Reply>({ ...withKey, url, headers: clientTokenHeaders(), data });

export const SlipsAndSavingsApi = {
  getSlips: (request: TillSlipsRequest) => ask<TillSlipsResponse>(GET_USERS_TILL_SLIPS, request),
  getStores: () => makeApiCall<StoresResponse>({ ...withKey, method: 'GET', url: GET_STORES }),
  getUserSlipImage: (slip: TillSlip) => ask<SlipImageResponse>(GET_USER_SLIP_IMAGE, slip),
  downloadSlipToDevice: saveFileToDevice,
};
