/*
 * Reads and writes communication preferences, which are spread over the customer record and, for
 * each programme, a list of consents and a list of channels. Reading gathers them into one
 * PreferenceRecords; writing goes out separately for consents, channels and the WhatsApp opt-in.
 * The app key sent with a gateway call decides which programme it concerns. The WhatsApp write
 * pairs its request with a look at the customer record that tells whether the choice is in place.
 */
import type { CustomerProfile, WhatsAppOptIn, WhatsAppOptInResponse } from 'kad-contracts/customer';
import type { ContactPreference } from 'kad-contracts/gateway';
import {
  type APIResponse,
  AppKeys,
  bearer,
  CommunicationAPI,
  defineWrite,
  getCiamAccessToken,
  handleApiSuccess,
  lookIn,
  makeApiCall,
  writeCall,
} from 'kad-engine';
import { MODULE_ID } from '../constants';
import { customerUrl } from '../services';
import type { PreferenceRecords } from './choices';
import { MARKETING_CONSENT, PROGRAMMES, type Programme } from './constants';

/**
 * Typed as a full Record, so a programme added to PROGRAMMES does not compile until it has a key
 * here.
 */
const KEYS: Record<Programme, AppKeys> = {
  kudoSavings: AppKeys.API_KEY_KUDO_SAVINGS,
  rushko: AppKeys.X_API_KEY_RUSHKO,
};

/**
 * The changing t parameter gives each request a new URL, so a reply cached under an earlier one
 * does not match. The look of the WhatsApp write relies on this too, as it must see the current
 * record.
 */
const getCustomer = (userId: string, accessToken: string) =>
  makeApiCall<CustomerProfile>({
    url: customerUrl(userId, `?t=${Date.now()}`),
    moduleId: MODULE_ID,
    headers: { Authorization: bearer(accessToken) },
  });

interface WhatsAppChoice {
  userId: string;
  accessToken: string;
  choice: WhatsAppOptIn;
}

export const CommunicationApi = {
  getCustomer,

  /** All five records, or the first failure: a part of them must never be saved over the rest. */
  async getCommunicationPreference(
    uid: string,
    userId: string,
    accessToken: string,
  ): Promise<APIResponse<PreferenceRecords>> {
    // Read once, so that the four gateway calls carry the same token. The customer call uses the
    // caller's access token instead.
    const clientToken = getCiamAccessToken();
    const consentsOf = (key: AppKeys) => CommunicationAPI.getConsents({ uid, key }, clientToken);
    const channelsOf = (key: AppKeys) => CommunicationAPI.getContactPreferences({ uid, key }, clientToken);
    // The requests run side by side and their results are told apart by position alone. Swapping
    // the two consent calls here, but not in the destructuring below, would still compile and
    // would give each programme the other's records.
    const responses = await Promise.all([
      getCustomer(userId, accessToken),
      consentsOf(KEYS.kudoSavings),
      consentsOf(KEYS.rushko),
      channelsOf(KEYS.kudoSavings),
      channelsOf(KEYS.rushko),
    ]);
    // Picks the first failure in the order of the list above, not the one that happened first.
    for (const response of responses) if (!response.ok) return response;
    const [customer, loyaltyConsents, deliveryConsents, loyaltyChannels, deliveryChannels] = responses;
    // A successful reply without a body becomes an empty record or list, so choicesOf needs no
    // checks for missing parts.
    return handleApiSuccess({
      customer: customer.result ?? {},
      consents: {
        kudoSavings: loyaltyConsents.result?.response?.consents ?? [],
        rushko: deliveryConsents.result?.response?.consents ?? [],
      },
      channels: {
        kudoSavings: loyaltyChannels.result?.response?.contactPreferences ?? [],
        rushko: deliveryChannels.result?.response?.contactPreferences ?? [],
      },
    });
  },

  // Writes only to the programmes passed in and gives one result for each, in the same order. An
  // empty list sends nothing and resolves to an empty array.
  setCommunicationPreferencesConsent: (uid: string, programmes: readonly Programme[], granted: boolean) =>
    Promise.all(
      programmes.map((programme) =>
        CommunicationAPI.saveConsents({
          uid,
          key: KEYS[programme],
          consents: [{ consentTemplateId: MARKETING_CONSENT[programme], consentTemplateVersion: '1', granted }],
        }),
      ),
    ),

  // Unlike the consents, the same channel list goes to both programmes, so they agree once both
  // writes succeed.
  setContactPreferences: (uid: string, contactPreferences: ContactPreference[]) =>
    Promise.all(
      PROGRAMMES.map((programme) =>
        CommunicationAPI.saveContactPreferences({ uid, key: KEYS[programme], contactPreferences }),
      ),
    ),

  updateWhatsAppCommunicationPreference: defineWrite({
    subject: ({ userId }: WhatsAppChoice) => userId,
    send: ({ userId, accessToken, choice }) =>
      writeCall<WhatsAppOptInResponse>({
        method: 'PUT',
        url: customerUrl(userId, '/communication/whatsapp-v2'),
        moduleId: MODULE_ID,
        headers: { Authorization: bearer(accessToken) },
        data: choice,
      }),
    // Both the opt-in and the number must match. A match hands on the customer as the item, from
    // which useCommsPreference refreshes the stored profile; a mismatch gives false.
    look: ({ userId, accessToken, choice }) =>
      lookIn(getCustomer(userId, accessToken), (customer) => {
        // A missing opt-in reads as false, so a choice of false matches a record that has none,
        // provided the number agrees.
        const { optIn = false } = customer.communicationPreferences?.whatsAppOptIn ?? {};
        return optIn === choice.optIn && customer.whatsAppMobile === choice.whatsAppMobile && { item: customer };
      }),
  }),
};
