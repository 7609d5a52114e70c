import { makeApiCall } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { bff, clientToken, gateway, programmeKey } from './services';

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

export async function register(form: RegistrationForm) {
  const { firstName, lastName, mobileNumber, emailAddress, id, idType, dateOfBirth } = form;
  return makeApiCall<{ response?: { uuid?: string } }>({
    url: `${gateway.base}/users/partialuser`,
    method: 'POST',
    moduleId: MODULE_ID,
    headers: await gateway.headers('KudoSavings'),
    data: {
      userDetails: { firstName, lastName, birthDate: dateOfBirth, type: 'web' },
      contactDetails: [
        { type: 'Mobile', value: mobileNumber, description: 'Mobile contact type', id: '02' },
        { type: 'Email', value: emailAddress, description: 'Email contact type', id: '03' },
      ],
      identity: [{ type: idType, value: id }],
      foxCard: { digitalCard: true },
    },
  });
}

/** A `uid` in the answer: the number belongs to that account. The exception "Customer not found": it is free. */
export async function validateIfIDOrPassportNumberInCiam(identifierNumber: string, uid: string) {
  return makeApiCall<{ response?: { uid?: string } }>({
    url: `${gateway.base}/users/validate?uid=${encodeURIComponent(uid)}`,
    moduleId: 'validateIfIDOrPassportNumberInCiam',
    headers: { ...(await gateway.headers('KudoSavings')), identifierNumber },
  });
}

/** Fields that are null stay as they are. */
interface CustomerDetails {
  mobileNumber?: string;
  passportNumber?: string | null;
  saIdNumber?: string | null;
  birthDate?: string;
}

export function updateCustomerDetails(accessToken: string, details: CustomerDetails) {
  return makeApiCall({
    url: `${gateway.base}/users`,
    method: 'PATCH',
    moduleId: MODULE_ID,
    headers: { access_token: accessToken, ...programmeKey('Rushko') },
    data: details,
  });
}

export async function addDigitalCard(accessToken: string) {
  return makeApiCall({
    url: `${gateway.base}/users/card/digital`,
    method: 'POST',
    moduleId: 'addNewKudoSavingsCardToUserProfile',
    headers: { ...(await gateway.headers('KudoSavings')), access_token: accessToken },
    data: { digitalCard: true },
  });
}

/** Only the back end for the front end can check a date of birth, given as YYYY-MM-DD. */
export async function validateDOB(birthDate: string, accessToken: string) {
  return makeApiCall<{ response?: { isMatchingBirthdate?: boolean | string; isMigrationProfile?: boolean | string } }>({
    url: `${bff.base}/users/validate/birthdate?birthdate=${encodeURIComponent(birthDate)}`,
    moduleId: MODULE_ID,
    headers: { ...(await clientToken()), access_token: accessToken },
  });
}
