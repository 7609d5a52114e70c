import { isPromptDue } from './basket/promptRule';
import { buildMedicationImageUrl, getMedicationPill, getMedicationTag, toRands } from './cards/medication';
import { formatDateShort, formatReadyByEta } from './dates';
import { getCurrentMedicationAndNotesDisplay, getSecondaryCtaConfig, getUploadedScriptType } from './details/rules';

test.each([
  ['2024-03-05T14:07:00', 'Ready to order by 2:07 PM'],
  ['1709640420', 'Ready to order by 2:07 PM'],
  [1709640420000, 'Ready to order by 2:07 PM'],
  ['  ', ''],
  ['tomorrow', ''],
  [null, ''],
])('ready by %p reads "%s"', (readyBy, text) => {
  expect(formatReadyByEta(readyBy)).toBe(text);
});

test.each([
  ['2025-03-05T12:07:00Z', '5 Mar 2025 2:07 PM'],
  ['5 March', ''],
  [undefined, ''],
])('the date %p reads "%s"', (date, text) => {
  expect(formatDateShort(date)).toBe(text);
});

test.each([
  [{ repeatInfo: { nextRepeatDate: '2025-01-09' }, isCollectInStore: true }, { title: 'Refill 9 Jan 2025' }],
  [{ repeatInfo: { nextRepeatDate: '09/01/2025' }, isCollectInStore: true }, { title: 'Collect in store' }],
  [{ serviceOptionId: 'one-day-delivery' }, { title: '1 Day', leftIcon: 'oneDay' }],
  [{}, { title: '60 Min', leftIcon: 'rushko' }],
])('the pill of %j', (line, pill) => {
  expect(getMedicationPill(line)).toEqual(pill);
});

test.each([
  [{ state: 'In progress', repeatInfo: { thisRepeatNumber: 2, numberOfRepeats: 5 } }, 'In progress'],
  [{ state: '', repeatInfo: { thisRepeatNumber: 0, numberOfRepeats: 5 } }, 'Repeat 0 of 5'],
  [{ repeatInfo: { thisRepeatNumber: 2, numberOfRepeats: null } }, undefined],
])('the tag of %j is %s', (line, title) => {
  expect(getMedicationTag(line)?.title).toBe(title);
});

test('a price without a usable factor is in rands already', () => {
  expect([100, 0, -1, null].map((factor) => toRands(12999, factor))).toEqual([129.99, 12999, 12999, 12999]);
});

test('a size joins the query that a picture’s address has', () => {
  expect(buildMedicationImageUrl('a.png?v=2', { width: 1, height: 2 })).toBe('a.png?v=2&width=1&height=2');
});

test.each([
  [[{ id: '1' }], 'ES1', 'e-script'],
  [[{ id: '1' }], '', 'document-upload'],
  [[], null, 'in-store'],
])('attachments %j and the reference %p: %s', (attachments, reference, type) => {
  expect(getUploadedScriptType(attachments, reference)).toBe(type);
});

test.each([
  [' Aspirin ', true, 'Aspirin'],
  ['  ', true, 'No other medication or notes to declare.'],
  ['  ', false, undefined],
])('the notes %p, "none" being %s, show as %p', (notes, noNotes, shown) => {
  expect(getCurrentMedicationAndNotesDisplay(notes, noNotes)?.value).toBe(shown);
});

test('cancelling wins over moving to the history', () => {
  expect(getSecondaryCtaConfig(true, true)?.ctaTitle).toBe('Cancel Script');
});

describe('the invitation to create a profile', () => {
  const NOW = Date.parse('2026-03-02T10:00:00Z');
  const hoursAgo = (hours: number | null) => (hours === null ? null : NOW - hours * 3_600_000);
  beforeEach(() => jest.useFakeTimers({ now: NOW }));
  afterEach(() => jest.useRealTimers());

  test.each([
    [null, null, true],
    [20, null, false],
    [20, 12, false],
    [20, 12.001, true],
    [14, 20, false],
  ])('shown %p hours ago, the app left %p hours ago: due is %s', (shown, left, isDue) => {
    expect(isPromptDue({ actioned: shown !== null, lastActionedAt: hoursAgo(shown) }, hoursAgo(left))).toBe(isDue);
  });
});
