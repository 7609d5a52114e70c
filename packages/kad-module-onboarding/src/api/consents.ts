import { makeApiCall } from 'kad-engine';
import type { ConsentTemplates } from '../constants';
import { gateway, type Programme } from './services';

export interface ConsentPayload {
  consentTemplateId: ConsentTemplates;
  consentTemplateVersion: string;
  granted: boolean;
}

export type UserConsent = Awaited<ReturnType<typeof getUserConsent>>;

/** What the customer has agreed to, by programme. */
export async function getUserConsent(uid: string) {
  const read = async (programme: Programme) =>
    makeApiCall<{ response?: { consents?: ConsentPayload[] } }>({
      url: `${gateway.base}/consent?uid=${encodeURIComponent(uid)}`,
      moduleId: `getConsent${programme}`,
      headers: await gateway.headers(programme),
    });
  return { rushko: await read('Rushko'), kudoSavings: await read('KudoSavings') };
}

export interface ConsentSubmission {
  uuid: string;
  consentPayloadRushko: ConsentPayload[];
  consentPayloadKudoSavings: ConsentPayload[];
}

/** Both programmes are told, also when the first could not be; the answer is the first failure, else the last success. */
export async function submitUserConsent(submission: ConsentSubmission) {
  const submit = async (programme: Programme, consents: ConsentPayload[]) =>
    makeApiCall({
      url: `${gateway.base}/consent?uid=${encodeURIComponent(submission.uuid)}`,
      method: 'POST',
      moduleId: `setConsent${programme}`,
      headers: await gateway.headers(programme),
      data: consents,
    });
  const rushko = await submit('Rushko', submission.consentPayloadRushko);
  const kudoSavings = await submit('KudoSavings', submission.consentPayloadKudoSavings);
  return rushko.ok ? kudoSavings : rushko;
}

/** Opens or closes all channels of one programme. `status` 200 in the answer's body means done. */
export async function setCommunicationPreferences(programme: Programme, uid: string, active: boolean) {
  return makeApiCall<{ status?: number }>({
    url: `${gateway.base}/contactPreferences?uid=${encodeURIComponent(uid)}`,
    method: 'POST',
    moduleId: `setCommunicationPreferences${programme}`,
    headers: await gateway.headers(programme),
    data: ['WHATSAPP', 'SMS', 'EMAIL', 'MOBILEAPP'].map((code) => ({ active, code })),
  });
}
