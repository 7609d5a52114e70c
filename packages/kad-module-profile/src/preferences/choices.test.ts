/*
 * Checks how the records of two programmes merge into one set of choices, and what the marketing
 * switch does to that set. Each test starts from empty records and fills in just the part it is
 * about.
 */
import { choicesOf, type PreferenceRecords, withMarketing } from './choices';
import { MARKETING_CONSENT, type Programme } from './constants';

const nothing = { rushko: [], kudoSavings: [] };
/**
 * held is spread last and replaces whole fields, so a test that passes consents must give the
 * lists of both programmes.
 */
const choicesWith = (held: Partial<PreferenceRecords>) =>
  choicesOf({ customer: {}, consents: nothing, channels: nothing, ...held });
/**
 * An undefined answer gives no record at all, which is a different case from a record with granted
 * set to false.
 */
const consent = (programme: Programme, granted?: boolean) =>
  granted === undefined
    ? []
    : [{ consentTemplateId: MARKETING_CONSENT[programme], consentTemplateVersion: '1', granted }];

test.each([
  [true, true, true, ['kudoSavings', 'rushko']],
  [true, false, false, ['kudoSavings', 'rushko']],
  [true, undefined, true, ['rushko']],
  [undefined, undefined, true, []],
])('consents %s and %s read as %s, and may be written to %j', (delivery, loyalty, isOn, programmes) => {
  // In the third row rushko holds true and kudoSavings nothing: the answers are [true], so the
  // switch reads on, but only rushko may be written to.
  const consents = { rushko: consent('rushko', delivery), kudoSavings: consent('kudoSavings', loyalty) };
  expect(choicesWith({ consents })).toMatchObject({
    communicationConsentPreference: isOn,
    consentProgrammes: programmes,
  });
});

test('a channel is on only when no programme has it off; a missing one is off, an unknown one is dropped', () => {
  const on = (code: string) => ({ code, active: true });
  const channels = {
    rushko: [on('WHATSAPP'), on('EMAIL'), on('FAX')],
    kudoSavings: [{ code: 'EMAIL', active: false }],
  };
  // EMAIL is on in one programme and off in the other, so it drops out; FAX is not among the known
  // codes.
  expect(choicesWith({ channels }).contactPreferences.filter(({ active }) => active)).toEqual([on('WHATSAPP')]);
});

test('the switch answers for both programmes, and every channel follows it', () => {
  const { consentProgrammes, contactPreferences } = withMarketing(choicesWith({}), true);
  expect(consentProgrammes).toEqual(['kudoSavings', 'rushko']);
  // Four entries come out of empty records because choicesOf lists each known code, whether or not
  // a programme holds it.
  expect(contactPreferences.map(({ active }) => active)).toEqual([true, true, true, true]);
});
