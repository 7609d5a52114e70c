import type { CustomerProfile } from 'kad-contracts/customer';
import type { Consent, ContactPreference } from 'kad-contracts/gateway';
import {
  type ContactPreferenceCode,
  ContactPreferenceCodes,
  MARKETING_CONSENT,
  PROGRAMMES,
  type Programme,
} from './constants';

/** What the services hold. */
export interface PreferenceRecords {
  customer: CustomerProfile;
  consents: Record<Programme, Consent[]>;
  channels: Record<Programme, ContactPreference[]>;
}

/** What the screen shows and saves: one set of choices for both programmes. */
export interface Choices {
  whatsAppCommunicationOPT: boolean;
  communicationConsentPreference: boolean;
  contactPreferences: { code: ContactPreferenceCode; active: boolean }[];
  /** Where a save may write the marketing consent. A missing record reads as "on", but nobody has given it. */
  consentProgrammes: readonly Programme[];
}

export const NO_CHOICES: Choices = {
  whatsAppCommunicationOPT: false,
  communicationConsentPreference: false,
  contactPreferences: [],
  consentProgrammes: [],
};

/** Where the programmes disagree, "off" wins. */
export function choicesOf({ customer, consents, channels }: PreferenceRecords): Choices {
  const answersIn = (programme: Programme) =>
    consents[programme]
      .filter(({ consentTemplateId }) => consentTemplateId === MARKETING_CONSENT[programme])
      .flatMap(({ granted }) => granted ?? []);
  const entries = [...channels.rushko, ...channels.kudoSavings];
  const isActive = (code: string) => {
    const ofCode = entries.filter((entry) => entry.code === code);
    return ofCode.length > 0 && ofCode.every(({ active }) => active);
  };
  return {
    whatsAppCommunicationOPT: customer.communicationPreferences?.whatsAppOptIn?.optIn ?? false,
    communicationConsentPreference: PROGRAMMES.flatMap(answersIn).every(Boolean),
    contactPreferences: Object.values(ContactPreferenceCodes).map((code) => ({ active: isActive(code), code })),
    consentProgrammes: PROGRAMMES.filter((programme) => answersIn(programme).length > 0),
  };
}

/** The switch is an answer for both programmes, and all channels follow it. */
export const withMarketing = (choices: Choices, active: boolean): Choices => ({
  ...choices,
  communicationConsentPreference: active,
  contactPreferences: choices.contactPreferences.map(({ code }) => ({ active, code })),
  consentProgrammes: PROGRAMMES,
});

export const withChannel = (choices: Choices, code: ContactPreferenceCode, active: boolean): Choices => ({
  ...choices,
  contactPreferences: choices.contactPreferences.map((entry) => (entry.code === code ? { active, code } : entry)),
});

const TITLES = { MOBILEAPP: 'Push Notification', EMAIL: 'Email', SMS: 'SMS', WHATSAPP: 'WhatsApp' };

export const getContactTitleByCode = (code: ContactPreferenceCode) => TITLES[code];
