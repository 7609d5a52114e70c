import type { AppliedCoupon } from 'kad-contracts/plan';
import {
  buildPromoCodeLabel,
  chargeAmountForPlan,
  couponIdsForUpdate,
  formatPromoExpiryLabel,
  getPromoDiscountInfo,
  isValidCoupon,
  mergeAppliedCoupons,
  resolveNextPaymentAmount,
} from './coupons';
import { PROMO_CODE_ERRORS, resolvePromoCodeErrorContent } from './errors';

type More = Partial<AppliedCoupon>;

const percent = (discountPercentage: string, more?: More) => ({
  id: 'P',
  discountType: 'PERCENTAGE',
  discountPercentage,
  ...more,
});
const fixed = (discountAmount: string, more?: More) => ({
  id: 'F',
  discountType: 'FIXED_AMOUNT',
  discountAmount,
  ...more,
});

test.each([
  ['99', null, 9900],
  ['99', percent('50', { discountAmount: '20' }), 4950],
  ['99', percent('150'), 0],
  ['99', percent('half', { discountAmount: '20' }), undefined],
  ['99', percent(' ', { discountAmount: '20' }), 7900],
  ['99', fixed('100'), 0],
  ['99', fixed('-5'), undefined],
  ['-1', null, undefined],
  ['free', fixed('5'), undefined],
])('a plan of %s with %j is charged %s cents', (amount, coupon, cents) => {
  expect(chargeAmountForPlan(amount, coupon)?.minorUnits).toBe(cents);
});

test.each([
  ['149', [fixed('50'), fixed('abc'), fixed('-5'), percent('50')], 9900],
  ['149', [fixed('100'), fixed('100')], 0],
  [' ', [fixed('50')], undefined],
])('the next payment of %s with %j is %s cents', (amount, coupons, cents) => {
  expect(resolveNextPaymentAmount(coupons, amount)?.minorUnits).toBe(cents);
});

test.each([
  [percent('50', { durationMonths: '3' }), 'Save 50% for 3 months', 'P'],
  [percent('50', { durationMonths: '1', discountAmount: '49.5' }), 'Save 50% for 1 month', 'SAVE R49.50'],
  [fixed('1000'), 'Save R1 000.00', 'SAVE R1 000.00'],
  [fixed('-5', { durationMonths: '2' }), undefined, 'F'],
])('%j reads "%s" and is labelled "%s"', (coupon, info, label) => {
  expect([getPromoDiscountInfo(coupon), buildPromoCodeLabel(coupon)]).toEqual([info, label]);
});

test.each([
  [percent('50'), true],
  [fixed('20'), true],
  [percent(' ', { discountAmount: '20' }), false],
  [fixed('20', { id: ' ' }), false],
  [fixed('20', { discountType: 'GIFT' }), false],
])('%j is valid: %s', (coupon, isValid) => {
  expect(isValidCoupon(coupon)).toBe(isValid);
});

test('coupons keep their first place, also with ids that are numbers, and the applied one lies on top', () => {
  const items = [
    { couponId: 'B', couponDetails: { discountAmount: '1' } },
    { couponId: '7', applyTill: '2030-01-01' },
    { couponDetails: { id: 'B', discountAmount: '2' } },
    {},
  ];
  expect(mergeAppliedCoupons(items, { id: '7', discountAmount: '3' })).toEqual([
    { id: 'B', discountAmount: '2' },
    { id: '7', discountAmount: '3', expiryDate: '2030-01-01' },
  ]);
});

test('coupon ids are sent trimmed and once each', () => {
  expect(couponIdsForUpdate(['A', ' A ', ''], 'B ')).toEqual(['A', 'B']);
});

test.each([
  ['2022-12-31 06:03:27.035498 +0000', 'Valid until 31 December 2022'],
  ['soon', ''],
  [undefined, ''],
])('an expiry of %s reads "%s"', (date, label) => {
  expect(formatPromoExpiryLabel(date)).toBe(label);
});

test.each([
  [{ code: 7, title: ' Expired ', message: ' ' }, { title: 'Expired' }],
  [{ title: 'No code', exception: 'x ERR_COUPON_ID_DUPLICATE x' }, PROMO_CODE_ERRORS.redeemed],
  [{ code: 7, title: ' ' }, PROMO_CODE_ERRORS.generic],
  [undefined, PROMO_CODE_ERRORS.generic],
])('the refusal %j shows %j', (body, content) => {
  expect(resolvePromoCodeErrorContent(body)).toEqual(content);
});
