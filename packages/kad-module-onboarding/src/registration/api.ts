import type { RegistrationResponse, UserExistsResponse } from 'kad-contracts/gateway';
import { defineWrite, lookIn, makeApiCall, writeCall } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { verifyCell } from '../mobile-number/api';
import { gateway, signInService } from '../services';

export interface RegistrationForm {
  firstName: string;
  lastName: string;
  /** International form. */
  mobileNumber: string;
  emailAddress: string;
  /** ID or passport number. */
  id: string;
  /** DD/MM/YYYY; empty beside an SA ID number, which holds the date itself. */
  dateOfBirth: string;
  idType: 'SAID' | 'PASSPORT';
}

export const register = defineWrite({
  subject: ({ mobileNumber }: RegistrationForm) => mobileNumber,
  send: ({ firstName, lastName, mobileNumber, emailAddress, id, idType, dateOfBirth }) =>
    writeCall<RegistrationResponse>({
      url: `${gateway.base}/users/partialuser`,
      method: 'POST',
      moduleId: MODULE_ID,
      headers: gateway.headers('KudoSavings'),
      data: {
        userDetails: { firstName, lastName, birthDate: dateOfBirth, type: 'web' },
        contactDetails: [
          { type: 'Mobile', value: mobileNumber, description: 'Mobile contact type', id: '02' },
          { type: 'Email', value: emailAddress, description: 'Email contact type', id: '03' },
        ],
        identity: [{ type: idType, value: id }],
        foxCard: { digitalCard: true },
      },
    }),
  isComplete: ({ response }) => response?.uuid,
  rememberedAs: 'register',
  find: findOpenedAccount,
});

/** The new account holds both the mobile number and the ID or passport number, which were free a moment ago. */
async function findOpenedAccount({ mobileNumber, id }: RegistrationForm) {
  const byId = await verifyIfUserExistsInCiam(mobileNumber, id, '');
  if (!byId.ok) return byId;
  return lookIn(verifyCell(mobileNumber), ({ response: { uid } = {} }) =>
    uid && uid === byId.result.response?.uid ? { response: { uuid: uid } } : null,
  );
}

/** Looks an account up by ID or passport number, or by e-mail address; the other one is empty. */
export function verifyIfUserExistsInCiam(mobileNumber: string, idNumber: string, email: string) {
  const service = signInService();
  return makeApiCall<UserExistsResponse>({
    url: `${service.base}/users/verify`,
    moduleId: MODULE_ID,
    headers: { ...service.headers('KudoSavings'), mobileNumber, idNumber, email },
  });
}
