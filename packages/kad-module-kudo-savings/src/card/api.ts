import type { UserResponse } from 'kad-contracts/gateway';
import { defineWrite, lookIn, makeApiCall, writeCall } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { currentSession } from '../profile';
import { GET_USER_PROFILE, loyaltyKey, STOP_KUDO_SAVINGS_CARD } from '../services';

const asUser = () => ({
  moduleId: MODULE_ID,
  headers: { access_token: currentSession().accessToken },
  customHeaders: loyaltyKey,
});

export const loadUserProfile = () => makeApiCall<UserResponse>({ method: 'GET', url: GET_USER_PROFILE, ...asUser() });

export const stopLoyaltyCard = defineWrite({
  subject: (cardNumber: string) => cardNumber,
  send: (cardNumber) => writeCall({ method: 'POST', url: STOP_KUDO_SAVINGS_CARD, data: { cardNumber }, ...asUser() }),
  look: (cardNumber) =>
    lookIn(loadUserProfile(), ({ response }) =>
      response?.user?.loyaltyCards?.cards.some((card) => card.cardNumber === cardNumber && card.active === false),
    ),
});
