import type { UserResponse } from 'kad-contracts/gateway';
import { makeApiCall } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { GET_USER_PROFILE, loyaltyKey, STOP_KUDO_SAVINGS_CARD } from '../services';

const asUser = (accessToken: string) => ({
  moduleId: MODULE_ID,
  headers: { access_token: accessToken },
  customHeaders: loyaltyKey,
});

export const StopMyCardApi = {
  getUserProfile: (accessToken: string) =>
    makeApiCall<UserResponse>({ method: 'GET', url: GET_USER_PROFILE, ...asUser(accessToken) }),

  /** Answers with the profile as it is after the stop. */
  async stopMyCardApiCall(cardNumber: string, accessToken: string) {
    const stop = await makeApiCall({
      method: 'POST',
      url: STOP_KUDO_SAVINGS_CARD,
      data: { cardNumber },
      ...asUser(accessToken),
    });
    return stop.ok ? StopMyCardApi.getUserProfile(accessToken) : stop;
  },
};
