/*
 * Checks the wording for late, incomplete and doubly failed orders under both wordings, and how
 * the two texts print the same fee.
 */
import { creditedFeeText, guaranteeTexts } from './guaranteeTexts';

/**
 * Holds just the fields that `guaranteeTexts` reads. The times are in UTC while the tests expect
 * 12:25Z to read 2:25 PM, so they rely on `getTime` showing a zone two hours ahead.
 */
const orderThatWas = (isLateDeliveryTriggeredBeyond: boolean, isPickFailTriggered: boolean) => ({
  serviceGuaranteeInfo: {
    isLateDeliveryTriggeredBeyond,
    isPickFailTriggered,
    failRateActual: 64.1,
    failRatePromise: 5,
  },
  total: { deliveryFee: 3550, priceFactor: 100 },
  deliveryTime: '2025-03-05T12:25:00Z',
  customerPromiseTime: '2025-03-05T12:00:00Z',
});

test.each([
  [true, false, false, /^We're sorry/, ['Delivered 2:25 PM']],
  [true, false, true, /^Your delivery was late\.$/, ['Delivered 2:25 PM']],
  [false, true, false, /^We're sorry/, ['Products delivered 35.9%']],
  [true, true, true, /late and many/, ['Delivered 2:25 PM', '1st choice products delivered 35.9%']],
])('late %s, incomplete %s, older wording %s', (isLate, isIncomplete, hasOlderWording, heading, outcomes) => {
  const texts = guaranteeTexts(orderThatWas(isLate, isIncomplete), hasOlderWording);
  expect(texts.heading).toMatch(heading);
  expect(texts.brokenPromises.map(({ outcome }) => outcome)).toEqual(outcomes);
});

// 3550 at a factor of 100 is 35.5: the button text rounds it to R36, the message keeps R35.5.
test('the button rounds the fee, and the sheet does not', () => {
  expect(creditedFeeText(3550)).toBe('R36 credited to your wallet');
  expect(guaranteeTexts(orderThatWas(true, false), true).message).toContain('Your R35.5 delivery fee');
});
