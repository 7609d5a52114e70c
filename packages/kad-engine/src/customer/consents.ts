import type { ConsentsResponse } from 'kad-contracts/gateway';
import type { APIResponse } from '../calls/types';

/** The terms without which a customer cannot shop, by the ids of the identity back end. */
export const TermsTemplates = {
  RushkoTcs: 'rushko-za-termsandconditions',
  KudoSavingsRewards: 'brindle-za-rewards-consent',
} as const;

type Consents = APIResponse<ConsentsResponse>;

export const findConsent = (template: string, consents?: Consents) =>
  consents?.result?.response?.consents?.find(({ consentTemplateId }) => consentTemplateId === template);

export const userHasAcceptedTermsAndConditions = (consents: { rushko?: Consents; kudoSavings?: Consents }) =>
  findConsent(TermsTemplates.RushkoTcs, consents.rushko)?.granted === true &&
  findConsent(TermsTemplates.KudoSavingsRewards, consents.kudoSavings)?.granted === true;
