import type { Consent } from 'kad-contracts/gateway';
import { AppKeys, CommunicationAPI } from 'kad-engine';

// The programmes: here the identity key stands for the delivery service.
const RUSHKO = AppKeys.TEST_KEY;
const KUDO_SAVINGS = AppKeys.API_KEY_KUDO_SAVINGS;

export type UserConsent = Awaited<ReturnType<typeof getUserConsent>>;

/** What the customer has agreed to, by programme. */
export const getUserConsent = async (uid: string) => ({
  rushko: await CommunicationAPI.getConsents({ uid, key: RUSHKO }),
  kudoSavings: await CommunicationAPI.getConsents({ uid, key: KUDO_SAVINGS }),
});

export interface ConsentSubmission {
  uuid: string;
  consentPayloadRushko: Consent[];
  consentPayloadKudoSavings: Consent[];
}

/** Saves for both programmes, even when the first fails. Gives the first failure, else the last success. */
export async function submitUserConsent({ uuid, ...consents }: ConsentSubmission) {
  const { saveConsents } = CommunicationAPI;
  const rushko = await saveConsents({ uid: uuid, key: RUSHKO, consents: consents.consentPayloadRushko });
  if (rushko === 'signed out') return rushko;
  const kudoSavings = await saveConsents({
    uid: uuid,
    key: KUDO_SAVINGS,
    consents: consents.consentPayloadKudoSavings,
  });
  return rushko.state === 'done' ? kudoSavings : rushko;
}

/** Opens or closes all channels of both programmes. Gives the outcome of each. */
export function setCommunicationPreferences(uid: string, active: boolean) {
  const contactPreferences = ['WHATSAPP', 'SMS', 'EMAIL', 'MOBILEAPP'].map((code) => ({ active, code }));
  return Promise.all(
    [KUDO_SAVINGS, RUSHKO].map((key) => CommunicationAPI.saveContactPreferences({ uid, key, contactPreferences })),
  );
}
