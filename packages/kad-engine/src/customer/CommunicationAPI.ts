import type { Consent, ConsentsResponse, ContactPreference, ContactPreferencesResponse } from 'kad-contracts/gateway';
import { getAppKeyWhenReady, getAuthApiKeyWhenReady } from '../calls/config/loadAppConfig';
import { CONSENTS, CONTACT_PREFERENCES } from '../calls/endpoints';
import { bearer } from '../calls/headers';
import { makeApiCall } from '../calls/makeApiCall';
import { getCiamAccessToken } from '../calls/tokens/clientToken';
import { AppKeys, ENGINE_MODULE_ID } from '../constants';
import { defineWrite, lookIn } from '../writes/defineWrite';
import { writeCall } from '../writes/writeCall';

/** Each programme keeps its own answers at the same address: the key tells which one is meant. */
interface Programme {
  uid: string;
  key: AppKeys;
}

const callTo = (url: string, { uid, key }: Programme, clientToken = getCiamAccessToken()) => ({
  url: `${url}?uid=${encodeURIComponent(uid)}`,
  moduleId: ENGINE_MODULE_ID,
  headers: {
    Authorization: bearer(clientToken),
    'x-api-key': key === AppKeys.TEST_KEY ? getAuthApiKeyWhenReady() : getAppKeyWhenReady(key),
  },
});

/** Reads that go out together may share a client token. */
const getConsents = (programme: Programme, clientToken?: Promise<string | undefined>) =>
  makeApiCall<ConsentsResponse>(callTo(CONSENTS, programme, clientToken));

const getContactPreferences = (programme: Programme, clientToken?: Promise<string | undefined>) =>
  makeApiCall<ContactPreferencesResponse>(callTo(CONTACT_PREFERENCES, programme, clientToken));

/** What the customer has agreed to, and how the two programmes may contact them. */
export const CommunicationAPI = {
  getConsents,
  getContactPreferences,

  /** Other consents of the programme stay as they are. */
  saveConsents: defineWrite({
    subject: ({ key }: Programme & { consents: Consent[] }) => key,
    send: ({ consents, ...programme }) =>
      writeCall<ConsentsResponse>({ ...callTo(CONSENTS, programme), method: 'POST', data: consents }),
    look: ({ consents, ...programme }) =>
      lookIn(getConsents(programme), (reply) => {
        const isHeld = ({ consentTemplateId, granted }: Consent) =>
          reply.response?.consents?.some(
            (held) => held.consentTemplateId === consentTemplateId && held.granted === granted,
          );
        return consents.every(isHeld) && reply;
      }),
  }),

  saveContactPreferences: defineWrite({
    subject: ({ key }: Programme & { contactPreferences: ContactPreference[] }) => key,
    send: ({ contactPreferences, ...programme }) =>
      writeCall<ContactPreferencesResponse>({
        ...callTo(CONTACT_PREFERENCES, programme),
        method: 'POST',
        data: contactPreferences,
      }),
    isComplete: ({ status }) => status === 200,
    look: ({ contactPreferences, ...programme }) =>
      lookIn(getContactPreferences(programme), (reply) => {
        const isHeld = ({ code, active }: ContactPreference) =>
          reply.response?.contactPreferences?.some((held) => held.code === code && held.active === active);
        return contactPreferences.every(isHeld) && { status: 200 };
      }),
  }),
};
