import type { Consent } from 'kad-contracts/gateway';
import { findConsent, TermsTemplates } from 'kad-engine';
import { ConsentStatus } from '../constants';
import type { ConsentSubmission, UserConsent } from './api';

/** What a customer can agree to, by the ids of the identity back end. */
export const ConsentTemplates = {
  ...TermsTemplates,
  RushkoMarketing: 'rushko-za-marketing-consent',
  KudoSavingsMarketing: 'brindle-za-marketing-consent',
} as const;
export type ConsentTemplates = (typeof ConsentTemplates)[keyof typeof ConsentTemplates];

type Consents = Omit<ConsentSubmission, 'uuid'>;

const consent = (consentTemplateId: ConsentTemplates, granted: boolean, version = '1'): Consent => ({
  consentTemplateId,
  consentTemplateVersion: version,
  granted,
});

export const termsConsents: Consents = {
  consentPayloadRushko: [consent(ConsentTemplates.RushkoTcs, true)],
  consentPayloadKudoSavings: [consent(ConsentTemplates.KudoSavingsRewards, true)],
};

/** Keeps the template versions that the customer has answered before. */
export const marketingConsents = (granted: boolean, answered?: UserConsent): Consents => ({
  consentPayloadRushko: [
    consent(ConsentTemplates.RushkoMarketing, granted, rushkoMarketing(answered)?.consentTemplateVersion),
  ],
  consentPayloadKudoSavings: [
    consent(ConsentTemplates.KudoSavingsMarketing, granted, kudoSavingsMarketing(answered)?.consentTemplateVersion),
  ],
});

/** Marketing consent to one programme counts for both; a customer who has never answered has consented to neither. */
export function marketingConsentStatus(answered: UserConsent): ConsentStatus {
  const rushko = rushkoMarketing(answered)?.granted;
  const kudoSavings = kudoSavingsMarketing(answered)?.granted;
  if (isUnreadable(rushko) || isUnreadable(kudoSavings)) return ConsentStatus.SET_BOTH_FALSE;
  if (typeof rushko === 'boolean' && rushko === kudoSavings) return ConsentStatus.DO_NOTHING;
  return rushko || kudoSavings ? ConsentStatus.SET_BOTH_TRUE : ConsentStatus.SET_BOTH_FALSE;
}

/** A value that is no boolean never counts as consent. */
const isUnreadable = (granted: unknown) => granted !== undefined && granted !== null && typeof granted !== 'boolean';

const rushkoMarketing = (answered?: UserConsent) => findConsent(ConsentTemplates.RushkoMarketing, answered?.rushko);

const kudoSavingsMarketing = (answered?: UserConsent) =>
  findConsent(ConsentTemplates.KudoSavingsMarketing, answered?.kudoSavings);
