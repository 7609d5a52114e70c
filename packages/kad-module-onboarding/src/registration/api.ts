import type { RegistrationResponse, UserExistsResponse } from 'kad-contracts/gateway';
import { makeApiCall } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { gateway, type Service } from '../services';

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

export function register(form: RegistrationForm) {
  const { firstName, lastName, mobileNumber, emailAddress, id, idType, dateOfBirth } = form;
  return makeApiCall<RegistrationResponse>({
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
  });
}

/** Looks an account up by ID or passport number, or by e-mail address; the other one is empty. */
export function verifyIfUserExistsInCiam(service: Service, mobileNumber: string, idNumber: string, email: string) {
  return makeApiCall<UserExistsResponse>({
    url: `${service.base}/users/verify`,
    moduleId: MODULE_ID,
    headers: { ...service.headers('KudoSavings'), mobileNumber, idNumber, email },
  });
}
