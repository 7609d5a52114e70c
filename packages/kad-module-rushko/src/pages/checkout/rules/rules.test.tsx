import type { DeliveryCart, LineItem } from 'kad-contracts/orders';
import type { PaymentMethod } from 'kad-contracts/payments';
import { emptyCart } from '../../../customer/cart/emptyCart';
import { chooseTip, readTip } from '../../../customer/orders/rules/tips';
import { serviceOptionId } from '../../../serviceOptions';
import { getClaimableMedicineSummary } from './claimableMedicine';
import { determineValidPaymentMethod } from './paymentChoice';
import { type CheckoutProgress, getOrderSummaryScreenState } from './screenState';

const { SixtyMinute, OneDay, AllDeliveries } = serviceOptionId;

const line = (productId: string, more?: object) => ({ productId, quantity: 1, ...more }) as LineItem;
const cart = (option: serviceOptionId, more?: Partial<DeliveryCart>) => ({
  ...emptyCart(option),
  id: option,
  lineItems: [line('bread')],
  ...more,
});
const card = (token: string, more?: object): PaymentMethod => ({
  type: 'ecentric-card',
  options: { token, maskedCardNumber: '4123', ...more },
});

const NOW = { deliverySlot: { immediateDeliverySelected: true } };
const COVERED = { totals: { creditApplied: 5000, totalOwing: 5000 }, selectedPaymentMethod: null };
const TIP = { amount: 1000, custom: 0 };
const NEEDS_CVV = { selectedPaymentMethod: card('a', { cvvRequired: true }) };
const READY: CheckoutProgress = {
  deliveryAddressConfirmed: true,
  checkoutServiceOption: SixtyMinute,
  sixtyMinCart: cart(SixtyMinute, NOW),
  oneDayCart: cart(OneDay, NOW),
  selectedPaymentMethod: card('a'),
  tips: {},
  cvv: '',
};

test.each<[string, Partial<CheckoutProgress>, string]>([
  ['the other cart lacks a slot', {}, 'MakePayment'],
  [
    'the address is not confirmed',
    { deliveryAddressConfirmed: false, sixtyMinCart: cart(SixtyMinute) },
    'ConfirmDeliveryAddress',
  ],
  [
    'both lack a slot',
    { checkoutServiceOption: AllDeliveries, sixtyMinCart: cart(SixtyMinute) },
    'ChooseATimeSlotSixtyMin',
  ],
  ['the one-day cart is set to "now"', { checkoutServiceOption: AllDeliveries }, 'ChooseATimeSlotOneDay'],
  ['credit pays all', COVERED, 'MakePayment'],
  ['credit pays all but the tip', { ...COVERED, tips: { [SixtyMinute]: TIP } }, 'AddPaymentMethod'],
  ['the tip is of a delivery that stays behind', { ...COVERED, tips: { [OneDay]: TIP } }, 'MakePayment'],
  ['nothing is owed', { ...COVERED, totals: { creditApplied: 0, totalOwing: 0 } }, 'AddPaymentMethod'],
  ['the CVV is short', { ...NEEDS_CVV, cvv: '12' }, 'EnterCVV'],
  ['the CVV is whole', { ...NEEDS_CVV, cvv: '123' }, 'MakePayment'],
])('the next step when %s', (_case, changes, step) => {
  expect(getOrderSummaryScreenState({ ...READY, ...changes })).toBe(step);
});

test.each([
  ['the chosen card', [card('a', { isDefault: true }), card('b')], 'b'],
  ['the default for a deleted card', [card('c'), card('a', { isDefault: true })], 'a'],
  ['the first without a default', [card('c'), card('a')], 'c'],
  ['nothing without cards', [], undefined],
])('pays with %s', (_case, offered, token) => {
  expect(determineValidPaymentMethod(offered, card('b'))?.options?.token).toBe(token);
});

test.each([
  [{ amount: 2000, custom: 2500 }, 2000, { amount: 0, custom: 2500 }],
  [{ amount: 2500, custom: 2500 }, 2000, { amount: 2000, custom: 2500 }],
  [{ amount: 2000, custom: 0 }, 2500, { amount: 2500, custom: 2500 }],
  [{ amount: 2500, custom: 2500 }, 0, { amount: 0, custom: 0 }],
])('tip %o, then %i', (tip, amount, expected) => {
  expect(chooseTip(tip, amount, [1000, 2000])).toEqual(expected);
});

test.each([
  ['R 15', 1500],
  ['R 15.556', 1556],
  ['R Infinity', 0],
  ['R 1e+30', 0],
])('the tip "%s" is %i cents', (text, cents) => {
  expect(readTip(text, 'R', 100)).toBe(cents);
});

test('claimable medicine is counted with or without its picture', () => {
  const claimable = { quantity: 2, pharmacyInfo: { claimable: true } };
  const lineItems = [
    line('pills', claimable),
    line('drops', claimable),
    line('plasters', { pharmacyInfo: { claimable: 'true' } }),
  ];
  expect(getClaimableMedicineSummary(cart(OneDay, { lineItems }), [{ id: 'pills', imageId: 'box' }])).toEqual({
    claimableMedicineItemCount: 4,
    claimableProductIds: new Set(['pills', 'drops']),
    imageUris: [expect.stringMatching(/\/files\/box$/)],
  });
});
