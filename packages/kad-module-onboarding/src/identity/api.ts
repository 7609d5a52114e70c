import type { IdentityHolderResponse, UserChanges } from 'kad-contracts/gateway';
import { makeApiCall } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { gateway, programmeKey } from '../services';

/** A `uid` in the response: the number belongs to that account. The exception "Customer not found": it is free. */
export function validateIfIDOrPassportNumberInCiam(identifierNumber: string, uid: string) {
  return makeApiCall<IdentityHolderResponse>({
    url: `${gateway.base}/users/validate?uid=${encodeURIComponent(uid)}`,
    moduleId: 'validateIfIDOrPassportNumberInCiam',
    headers: { ...gateway.headers('KudoSavings'), identifierNumber },
  });
}

export function updateCustomerDetails(accessToken: string, details: UserChanges) {
  return makeApiCall({
    url: `${gateway.base}/users`,
    method: 'PATCH',
    moduleId: MODULE_ID,
    headers: { access_token: accessToken, ...programmeKey('Rushko') },
    data: details,
  });
}
