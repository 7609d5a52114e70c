import type { Consent, ConsentsResponse, ContactPreferencesResponse } from 'kad-contracts/gateway';
import { makeApiCall } from 'kad-engine';
import { gateway, type Programme } from '../services';

export type UserConsent = Awaited<ReturnType<typeof getUserConsent>>;

/** What the customer has agreed to, by programme. */
export async function getUserConsent(uid: string) {
  const read = (programme: Programme) =>
    makeApiCall<ConsentsResponse>({
      url: `${gateway.base}/consent?uid=${encodeURIComponent(uid)}`,
      moduleId: `getConsent${programme}`,
      headers: gateway.headers(programme),
    });
  return { rushko: await read('Rushko'), kudoSavings: await read('KudoSavings') };
}

export interface ConsentSubmission {
  uuid: string;
  consentPayloadRushko: Consent[];
  consentPayloadKudoSavings: Consent[];
}

/** Posts to both programmes, even when the first fails. Returns the first failure, else the last success. */
export async function submitUserConsent(submission: ConsentSubmission) {
  const submit = (programme: Programme, consents: Consent[]) =>
    makeApiCall({
      url: `${gateway.base}/consent?uid=${encodeURIComponent(submission.uuid)}`,
      method: 'POST',
      moduleId: `setConsent${programme}`,
      headers: gateway.headers(programme),
      data: consents,
    });
  const rushko = await submit('Rushko', submission.consentPayloadRushko);
  const kudoSavings = await submit('KudoSavings', submission.consentPayloadKudoSavings);
  return rushko.ok ? kudoSavings : rushko;
}

/** Opens or closes all channels of one programme. `status` 200 in the body means done. */
export function setCommunicationPreferences(programme: Programme, uid: string, active: boolean) {
  return makeApiCall<ContactPreferencesResponse>({
    url: `${gateway.base}/contactPreferences?uid=${encodeURIComponent(uid)}`,
    method: 'POST',
    moduleId: `setCommunicationPreferences${programme}`,
    headers: gateway.headers(programme),
    data: ['WHATSAPP', 'SMS', 'EMAIL', 'MOBILEAPP'].map((code) => ({ active, code })),
  });
}
