/*
 * Holds the two calls that this step of the sign-in makes itself: adding a digital loyalty card
 * through the gateway, and checking a date of birth through the bff. Both carry the customer's
 * access token in a header.
 */
import type { BirthDateCheckResponse } from 'kad-contracts/bff';
import { AuthAPI, defineWrite, lookIn, makeApiCall, userHasInactiveOrNoLoyaltyCards, writeCall } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { bff, clientToken, gateway } from '../services';

/** Every call adds another card. */
export const addDigitalCard = defineWrite({
  subject: (_accessToken: string) => 'the digital card',
  send: (accessToken) =>
    writeCall({
      url: `${gateway.base}/users/card/digital`,
      method: 'POST',
      moduleId: MODULE_ID,
      headers: { ...gateway.headers('KudoSavings'), access_token: accessToken },
      data: { digitalCard: true },
    }),
  rememberedAs: 'addDigitalCard',
  // Reads the profile afresh and answers true when it shows a usable card, which tells a
  // carried-out POST from one that still has to be made.
  look: (accessToken) =>
    lookIn(
      AuthAPI.getUserProfile(accessToken, MODULE_ID),
      ({ response }) => !userHasInactiveOrNoLoyaltyCards(response?.user ?? {}),
    ),
});

/** Only the back end for the front end can check a date of birth, given as YYYY-MM-DD. */
export function validateDOB(birthDate: string, accessToken: string) {
  return makeApiCall<BirthDateCheckResponse>({
    url: `${bff.base}/users/validate/birthdate?birthdate=${encodeURIComponent(birthDate)}`,
    moduleId: MODULE_ID,
    headers: { ...clientToken(), access_token: accessToken },
  });
}
