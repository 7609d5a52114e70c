import type { IdentityHolderResponse, User, UserChanges } from 'kad-contracts/gateway';
import { AuthAPI, defineWrite, lookIn, makeApiCall, writeCall } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { gateway, programmeKey } from '../services';
import { isSameDay } from './dateOfBirth';

/** A `uid` in the response: the number belongs to that account. The exception "Customer not found": it is free. */
export function validateIfIDOrPassportNumberInCiam(identifierNumber: string, uid: string) {
  return makeApiCall<IdentityHolderResponse>({
    url: `${gateway.base}/users/validate?uid=${encodeURIComponent(uid)}`,
    moduleId: 'validateIfIDOrPassportNumberInCiam',
    headers: { ...gateway.headers('KudoSavings'), identifierNumber },
  });
}

export const updateCustomerDetails = defineWrite({
  subject: (_update: { accessToken: string; details: UserChanges }) => 'the own details',
  send: ({ accessToken, details }) =>
    writeCall({
      url: `${gateway.base}/users`,
      method: 'PATCH',
      moduleId: MODULE_ID,
      headers: { access_token: accessToken, ...programmeKey('Rushko') },
      data: details,
    }),
  look: ({ accessToken, details }) =>
    lookIn(AuthAPI.getUserProfile(accessToken, MODULE_ID), ({ response }) => holdsChanges(response?.user, details)),
});

/** What is null or missing among the changes stays as it is. */
function holdsChanges(user: User = {}, { birthDate, ...changes }: UserChanges) {
  const names = Object.keys(changes) as (keyof typeof changes)[];
  const isSame = names.every((name) => changes[name] == null || changes[name] === user[name]);
  return isSame && (birthDate == null || isSameDay(birthDate, user.birthDate));
}
