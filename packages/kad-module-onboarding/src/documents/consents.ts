import type { ConsentPayload, ConsentSubmission, UserConsent } from '../api/consents';
import { ConsentStatus, ConsentTemplates } from '../constants';

type Consents = Omit<ConsentSubmission, 'uuid'>;

const consent = (consentTemplateId: ConsentTemplates, granted: boolean, version = '1'): ConsentPayload => ({
  consentTemplateId,
  consentTemplateVersion: version,
  granted,
});

export const termsConsents: Consents = {
  consentPayloadRushko: [consent(ConsentTemplates.RushkoTcs, true)],
  consentPayloadKudoSavings: [consent(ConsentTemplates.KudoSavingsRewards, true)],
};

/** In the versions that the customer has answered before. */
export const marketingConsents = (granted: boolean, answered?: UserConsent): Consents => ({
  consentPayloadRushko: [
    consent(ConsentTemplates.RushkoMarketing, granted, rushkoMarketing(answered)?.consentTemplateVersion),
  ],
  consentPayloadKudoSavings: [
    consent(ConsentTemplates.KudoSavingsMarketing, granted, kudoSavingsMarketing(answered)?.consentTemplateVersion),
  ],
});

export const userHasAcceptedTermsAndConditions = ({ rushko, kudoSavings }: UserConsent) =>
  answerTo(ConsentTemplates.RushkoTcs, rushko)?.granted === true &&
  answerTo(ConsentTemplates.KudoSavingsRewards, kudoSavings)?.granted === true;

/** Who agrees to hear from one programme hears from both; who has never answered hears from none. */
export function marketingConsentStatus(answered: UserConsent): ConsentStatus {
  const rushko = rushkoMarketing(answered)?.granted;
  const kudoSavings = kudoSavingsMarketing(answered)?.granted;
  if (isUnreadable(rushko) || isUnreadable(kudoSavings)) return ConsentStatus.SET_BOTH_FALSE;
  if (typeof rushko === 'boolean' && rushko === kudoSavings) return ConsentStatus.DO_NOTHING;
  return rushko || kudoSavings ? ConsentStatus.SET_BOTH_TRUE : ConsentStatus.SET_BOTH_FALSE;
}

/** Nobody has agreed to what we cannot read. */
const isUnreadable = (granted: unknown) => granted !== undefined && granted !== null && typeof granted !== 'boolean';

const rushkoMarketing = (answered?: UserConsent) => answerTo(ConsentTemplates.RushkoMarketing, answered?.rushko);

const kudoSavingsMarketing = (answered?: UserConsent) =>
  answerTo(ConsentTemplates.KudoSavingsMarketing, answered?.kudoSavings);

const answerTo = (template: ConsentTemplates, answer?: UserConsent['rushko']) =>
  answer?.result?.response?.consents?.find(({ consentTemplateId }) => consentTemplateId === template);
