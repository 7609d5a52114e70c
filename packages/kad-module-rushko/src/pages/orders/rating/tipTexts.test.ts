import { determineHeaderText, formatDriverTipText, readWholeRands, tipDifferenceNotice } from './tipTexts';

const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();

test.each([
  [true, 0, 119, 'Rate & tip your driver'],
  [true, 2000, 121, 'Change driver tip'],
  [false, 0, 30, 'Add Driver Tip'],
])('delivered %s with a tip of %i, %i minutes ago: %s', (isDelivered, tip, minutes, text) => {
  expect(determineHeaderText(isDelivered, tip, minutesAgo(minutes))).toBe(text);
});

test.each([
  ['delivered', 0, 0, 'No tip'],
  ['delivered', 2000, 0, 'Tip Cancelled'],
  ['return-complete', 2000, 2000, 'Tip Cancelled'],
  ['delivered', 3000, 2000, 'R20'],
])('%s, tipped %i of which %i stand: %s', (status, tipped, standing, text) => {
  expect(formatDriverTipText(status, tipped, standing)).toBe(text);
});

test.each([
  ['R 012', 1200],
  ['R 12.75', 1200],
  ['R -5', -500],
  ['R ', 0],
])('"%s" is %i cents', (text, cents) => {
  expect(readWholeRands(text)).toBe(cents);
});

test.each([
  [2000, 3000, 'Thank you! An additional payment of R10.00 will be charged.'],
  [2000, 0, 'We will credit R20.00 to your Rushko wallet.'],
  [0, 3000, undefined],
])('from %i to %i cents: %s', (charged, pending, text) => {
  expect(tipDifferenceNotice(charged, pending)).toBe(text);
});
