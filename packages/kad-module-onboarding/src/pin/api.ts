import type { PinReference, TokensResponse, Wrapped } from 'kad-contracts/gateway';
import { defineWrite, writeCall } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { gateway, signInService } from '../services';

export interface PinRoad {
  /** A known customer signs in; for a new one it only proves that the number is theirs. */
  purpose: 'signIn' | 'emailSignIn' | 'newNumber';
  /** The mobile number or the e-mail address that the PIN goes to. */
  identifier: string;
}

interface TypedPin extends PinRoad {
  otp: string;
  /** Of the request that the PIN answers. */
  reference: string;
}

type PinSent = PinReference & Wrapped<PinReference>;

/** It stands at the top for a new number, and under `response` for a known customer. */
export const referenceOf = ({ reference, response }: PinSent) => response?.reference ?? reference ?? '';

export const requestPin = defineWrite({
  subject: ({ identifier }: PinRoad) => identifier,
  send: (road) => writeCall<PinSent>({ moduleId: MODULE_ID, ...requestFor(road) }),
  isComplete: referenceOf,
  noLook: "A PIN's reference stands in the answer only. The next press sends another PIN.",
});

function requestFor({ purpose, identifier }: PinRoad) {
  const service = signInService();
  if (purpose === 'emailSignIn') {
    return {
      method: 'GET',
      url: `${service.base}/users/login?query=${encodeURIComponent(identifier)}`,
      headers: { ...service.headers('KudoSavings'), ...(service === gateway && { query: identifier }) },
    };
  }
  const headers = service.headers('Rushko');
  // The services expect the plus sign unencoded.
  const number = identifier.replace(/(?!^\+)\D/g, '');
  if (purpose === 'signIn') {
    return { method: 'GET', url: `${service.base}/users/loginbymobile?mobileNumber=${number}`, headers };
  }
  return {
    url: `${service.base}/otp/generate`,
    method: 'POST',
    headers,
    data: { target: { type: 'SMS', identifier, targetIsVerified: false }, action: 'verify' },
  };
}

export const checkPin = defineWrite({
  subject: ({ reference }: TypedPin) => reference,
  send({ purpose, identifier, reference, otp }) {
    const service = signInService();
    const type = purpose === 'emailSignIn' ? 'EMAIL' : 'SMS';
    return writeCall<TokensResponse>({
      url: `${service.base}/otp/${purpose === 'newNumber' ? 'verify' : 'loginbymobile/verify'}`,
      method: 'POST',
      moduleId: MODULE_ID,
      headers: service.headers('Rushko'),
      data: { target: { type, identifier, reference }, otp },
    });
  },
  isComplete: ({ response }, { purpose }) => purpose === 'newNumber' || response?.accessToken,
  noLook: 'The tokens stand in the answer only, and a right PIN is refused when it is sent again.',
});
