import type { BirthDateCheckResponse } from 'kad-contracts/bff';
import { makeApiCall } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { bff, clientToken, gateway } from '../services';

export function addDigitalCard(accessToken: string) {
  return makeApiCall({
    url: `${gateway.base}/users/card/digital`,
    method: 'POST',
    moduleId: 'addNewKudoSavingsCardToUserProfile',
    headers: { ...gateway.headers('KudoSavings'), access_token: accessToken },
    data: { digitalCard: true },
  });
}

/** Only the back end for the front end can check a date of birth, given as YYYY-MM-DD. */
export function validateDOB(birthDate: string, accessToken: string) {
  return makeApiCall<BirthDateCheckResponse>({
    url: `${bff.base}/users/validate/birthdate?birthdate=${encodeURIComponent(birthDate)}`,
    moduleId: MODULE_ID,
    headers: { ...clientToken(), access_token: accessToken },
  });
}
