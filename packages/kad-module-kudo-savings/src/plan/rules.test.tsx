import { settings } from 'kad-platform/settings';
import { cardPageOf, isSuccessAddress } from './cards/cardPage';
import { dayAtOffset } from './manage/ChangeBillingDateList';
import { planPrices } from './payment/planPrices';
import { isOutOfDate } from './useCurrentPlan';
import { subscriptionFlags } from './useSubscriptionStatus';

afterEach(() => jest.useRealTimers());

test.each([
  [undefined, false, false, false],
  [{}, false, false, true],
  [{ subscriptionStatus: 'active' }, true, false, false],
  [{ subscriptionStatus: 'non_renewing' }, true, true, true],
  [{ subscriptionStatus: 'cancelled' }, false, true, true],
  [{ subscriptionStatus: 'paused' }, false, false, false],
])(
  '%j: member %s, may reactivate %s, banner %s',
  (subscription, isKsPlusSubscriber, canReactivate, showUpgradeBanner) => {
    expect(subscriptionFlags(subscription)).toMatchObject({ isKsPlusSubscriber, canReactivate, showUpgradeBanner });
  },
);

test.each([
  [{}, false],
  [{ subscriptionStatus: 'active', nextBillingAt: '2026-04-01 06:00:00 +0000' }, false],
  [{ subscriptionStatus: 'active', nextBillingAt: '2026-03-31 23:00:00 +0000' }, true],
  [{ subscriptionStatus: 'non_renewing', currentTermEnd: '2026-03-31 06:00:00 +0000' }, true],
  [{ subscriptionStatus: 'cancelled', currentTermEnd: '2026-03-31 06:00:00 +0000' }, false],
  [undefined, true],
])('on 1 April, %j is loaded again: %s', (subscription, expected) => {
  jest.useFakeTimers({ now: new Date(2026, 3, 1, 23) });
  expect(isOutOfDate(subscription && { subscriptions: [subscription] })).toBe(expected);
});

test.each([
  [undefined, null, [9900, 9900, undefined]],
  ['free', null, [9900, 9900, undefined]],
  ['149.00', '50', [14900, 7450, 7450]],
  ['99', '0', [9900, 9900, undefined]],
  ['99', 'half', [9900, 9900, undefined]],
])('a plan of %s less %s per cent: price, billed and discounted are %j', (amount, discountPercentage, cents) => {
  const promo = discountPercentage ? { id: 'P', discountType: 'PERCENTAGE', discountPercentage } : null;
  const { price, billingAmount, discountedPrice } = planPrices(amount, promo);
  expect([price, billingAmount, discountedPrice].map((each) => each?.minorUnits)).toEqual(cents);
});

test.each([
  ['50', '3', 4],
  ['50', '1', 2],
  ['50', undefined, undefined],
  ['0', '3', undefined],
])(
  'with %s per cent off %s payments, the usual price begins with payment %s',
  (discountPercentage, durationMonths, first) => {
    const promo = { id: 'P', discountType: 'PERCENTAGE', discountPercentage, durationMonths };
    expect(planPrices('99', promo).laterPrice?.fromPayment).toBe(first);
  },
);

test.each([
  [-30, 1],
  [24, 1],
  [24.5, 2],
  [170, 4],
  [175, 5],
  [5000, 30],
])('the list of days at %d has chosen day %i', (offset, day) => {
  expect(dayAtOffset(offset)).toBe(day);
});

const { customer } = settings.services;

test.each([
  [`${customer}/cards/Success?id=1`, true],
  [`${customer}/cards/success`, false],
  [`${customer}/check?return=/Success`, false],
  [`${customer}/check#Success`, false],
  ['https://bank.example/Success', false],
])('%s says that the card was added: %s', (url, expected) => {
  expect(isSuccessAddress(url)).toBe(expected);
});

test('a user id cannot lead the card page, and the token with it, to another path', () => {
  expect(cardPageOf('../x?y')).toBe(`${customer}/customers/..%2Fx%3Fy/cards/add`);
});
