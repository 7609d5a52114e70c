import type { PaymentMethod, PaymentMethodOptions } from 'kad-contracts/payments';
import { stopClockAt } from 'kad-engine/testing';
import { envConfig } from '../../../api/environment';
import { createDeliveryStore } from '../../../testing';
import { formatCardExpirationDate, isKsPlusPaymentMethodCard } from './cards';
import { getCardType, getPaymentImagesForAvailableMethods } from './cardType';
import { isValidPaymentChallengePayload } from './challenge';
import { canRetryPayment, determineCartIds } from './methods';
import { buildV2RefundPayload } from './refunds';

const card = (options: PaymentMethodOptions): PaymentMethod => ({ type: 'ecentric-card', options });
const capitecPay: PaymentMethod = { type: 'stitch-capitec-pay', options: { optionIdentifier: 'account' } };
const acceptAmex = (isOn: boolean) =>
  createDeliveryStore().getActions().auth.setFeatureFlags({ 'enable-amex-app': isOn });

test.each([
  ['54123456****3220', false, 'Mastercard'],
  ['22210000****0009', false, 'Unknown'],
  ['37120000***1234', true, 'AmericanExpress'],
  ['37120000***1234', false, 'Unknown'],
  ['60901900****0001', false, 'RCS'],
  ['97100841****0001', false, 'TallybankCard'],
  ['97100831****0001', false, 'StaffCard'],
])('%s, with American Express %p, is %s', (number, isAmexOn, type) => {
  acceptAmex(isAmexOn);
  expect(getCardType(number)).toBe(type);
});

test('the accepted cards show in their order, without American Express unless it is accepted', () => {
  acceptAmex(false);
  const images = getPaymentImagesForAvailableMethods(['stitch-capitec-pay', 'ecentric-card']);
  expect(images.map(({ source }) => source)).toEqual(['Mastercard', 'VISA', 'RCS', 'TallybankCard', 'CapitecPay']);
});

test.each([
  ['02', '2026', 'Expired'],
  ['03', '2026', 'Expires 03/26'],
  ['12', '2025', 'Expired'],
  ['1', '2027', 'Expires 1/27'],
  ['01', 'soon', 'Expires 01/on'],
])('in March 2026, %s/%s reads %s', (expiryMonth, expiryYear, text) => {
  stopClockAt('2026-03-02T10:00:00+02:00');
  expect(formatCardExpirationDate({ expiryMonth, expiryYear })).toBe(text);
});

test.each([
  [undefined, '123', false],
  [capitecPay, '', true],
  [card({ maskedCardNumber: '4111' }), '', true],
  [card({ maskedCardNumber: '4111', cvvRequired: true }), '', false],
  [card({ maskedCardNumber: '4111', cvvRequired: true }), '12a', false],
  [card({ maskedCardNumber: '3712', cvvRequired: true }), '123', false],
  [card({ maskedCardNumber: '3712', cvvRequired: true }), '1234', true],
])('%j with CVV %p can pay: %p', (method, cvv, canPay) => {
  acceptAmex(true);
  expect(canRetryPayment(method, cvv)).toBe(canPay);
});

test.each([
  ['all-deliveries', { id: 'b' }, ['a', 'b']],
  ['sixty-min-delivery', { id: 'b' }, ['a']],
  ['one-day-delivery', { id: 'b' }, ['b']],
  ['one-day-delivery', null, ['a']],
] as const)('%s with the one-day cart %j pays for %j', (option, oneDayCart, ids) => {
  expect(determineCartIds(option, { id: 'a' }, oneDayCart)).toEqual(ids);
});

test.each([
  [card({ token: 'visa' }), 'visa'],
  [capitecPay, 'account'],
  [{ type: 'stitch-capitec-pay' } as const, undefined],
  [null, undefined],
])('a refund to %j goes to %p', (method, identifier) => {
  expect(buildV2RefundPayload('customer', 'credit', method)?.destination.identifier).toBe(identifier);
});

test('the paid plan names its card by the end of a path', () => {
  const isLinked = (token: string) => isKsPlusPaymentMethodCard({ token }, 'customer/visa/');
  expect([isLinked('visa'), isLinked('customer')]).toEqual([true, false]);
});

test.each([
  ['group', 'https://bank.example/approve', true],
  ['group', `${envConfig.PAYMENTS_BASE_URL}/bank/1`, true],
  ['group', 'http://bank.example/approve', false],
  ['group', 'javascript:alert(1)', false],
  ['', 'https://bank.example/approve', false],
])('a challenge for %p at %s may open: %p', (orderGroupId, url, mayOpen) => {
  expect(isValidPaymentChallengePayload(orderGroupId, undefined, url)).toBe(mayOpen);
});
