/*
 * Checks how the answers of two programmes are turned into one marketing decision, into the
 * consents to send and into acceptance of the terms. The helpers build responses in the shape that
 * the API gives, so the real lookups run on them.
 */
import { userHasAcceptedTermsAndConditions } from 'kad-engine';
import type { UserConsent } from './api';
import { ConsentTemplates, marketingConsentStatus, marketingConsents } from './consents';

type Granted = boolean | undefined;

/**
 * Each consent gets version "3", which can be told from the default "1". The cast lets a missing
 * or malformed answer through.
 */
function answered(templates: Record<string, Granted>): UserConsent['rushko'] {
  const consents = Object.entries(templates).map(([id, granted]) => ({
    consentTemplateId: id as ConsentTemplates,
    consentTemplateVersion: '3',
    granted: granted as boolean,
  }));
  return { ok: true, result: { response: { consents } }, error: null, warning: null };
}

/**
 * The two kinds of missing answer differ: for the first programme the entry is there with an
 * undefined `granted`, for the second there is no entry.
 */
const marketing = (rushko: Granted, kudoSavings: Granted): UserConsent => ({
  rushko: answered({ [ConsentTemplates.RushkoMarketing]: rushko }),
  kudoSavings: answered(kudoSavings === undefined ? {} : { [ConsentTemplates.KudoSavingsMarketing]: kudoSavings }),
});

// The last row shows why unreadable values are checked first: "yes" is truthy and would otherwise
// give SET_BOTH_TRUE.
test.each<[Granted, Granted, string]>([
  [true, true, 'DO_NOTHING'],
  [false, false, 'DO_NOTHING'],
  [true, false, 'SET_BOTH_TRUE'],
  [false, true, 'SET_BOTH_TRUE'],
  [true, undefined, 'SET_BOTH_TRUE'],
  [false, undefined, 'SET_BOTH_FALSE'],
  [undefined, undefined, 'SET_BOTH_FALSE'],
  ['yes' as unknown as boolean, true, 'SET_BOTH_FALSE'],
])('marketing of the delivery service %s, of the loyalty programme %s: %s', (rushko, kudoSavings, status) => {
  expect(marketingConsentStatus(marketing(rushko, kudoSavings))).toBe(status);
});

// The second programme has no entry, so its version is undefined and the default "1" applies.
test('an answer is given to the version that was asked about', () => {
  const { consentPayloadRushko, consentPayloadKudoSavings } = marketingConsents(true, marketing(false, undefined));
  expect(consentPayloadRushko[0]?.consentTemplateVersion).toBe('3');
  expect(consentPayloadKudoSavings[0]?.consentTemplateVersion).toBe('1');
});

// A failed request counts as not accepted, just like an empty list of consents.
test('the terms of both programmes have to be accepted', () => {
  const rushko = answered({ [ConsentTemplates.RushkoTcs]: true });
  const kudoSavings = answered({ [ConsentTemplates.KudoSavingsRewards]: true });
  const failed: UserConsent['rushko'] = { ok: false, result: null, error: null };
  expect(userHasAcceptedTermsAndConditions({ rushko, kudoSavings })).toBe(true);
  expect(userHasAcceptedTermsAndConditions({ rushko, kudoSavings: failed })).toBe(false);
  expect(userHasAcceptedTermsAndConditions({ rushko, kudoSavings: answered({}) })).toBe(false);
});
