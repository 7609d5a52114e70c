import { DAY_MS } from '../core/durations';
import { seededCustomer } from '../customer/customer';
import { BRAND } from '../gateway/paths';
import { orderingServices } from '../orderingServices';
import { shopper } from '../orders/testing';
import { testBackend } from '../testing';
import { addMonths } from './calendar';
import { LAUNCH_COUPON, PLAN_ITEM } from './coupons';

const backend = testBackend(...orderingServices);

function member(number: number, via: 'bff' | 'gateway' = 'bff') {
  const { account, card, mobile, wait } = shopper(backend, number);
  const { customerId: uid, email, identifier } = seededCustomer(backend.shop, number);
  const token = via === 'bff' ? backend.asCustomer(number) : backend.asAppOf(number);
  const headers = { ...token, ...backend.withKey('API_KEY_KUDO_SAVINGS') };
  const base = via === 'bff' ? '/bff/api/v1/ksplus' : `${BRAND}/ksplus`;
  const send = async (method: 'POST' | 'PATCH', path: string, body?: object) =>
    (await backend.call(method, `${base}/${path}`, { headers, body })).status;
  const billing = (digits: string) => ({
    email,
    mobileNumber: mobile,
    paymentCardToken: `${identifier}/${card(digits)}`,
  });
  const plan = async () => (await account()).membership.subscriptions[0];
  return {
    uid,
    send,
    billing,
    plan,
    account,
    waitDays: (days: number) => wait(days * DAY_MS),
    charges: async () => (await account()).charges.map(({ amount }: { amount: number }) => amount),
    join: (digits: string, couponIds = [LAUNCH_COUPON]) =>
      send('POST', 'register', { uid, ...billing(digits), subscriptionItemId: PLAN_ITEM, couponIds }),
    stop: async () => send('PATCH', `cancel?uid=${uid}&subscriptionId=${(await plan()).subscriptionId}`),
    moveTo: (time: number) =>
      send('PATCH', `billingInformation?uid=${uid}`, { termEndDate: new Date(time).toISOString().slice(0, 10) }),
  };
}

test('a coupon lowers as many payments as it names, and then goes', async () => {
  const naledi = member(1);
  expect(await naledi.join('0002')).toBe(400);
  expect(await naledi.plan()).toEqual({});

  await naledi.join('6789', [LAUNCH_COUPON, 'HALFPRICE', 'halfprice']);
  expect(await naledi.plan()).toMatchObject({
    nextBillingAt: expect.stringMatching(/^\d{4}-\d\d-\d\d \d\d:/),
    subscriptionItems: [{ amount: '99.00' }],
    couponItems: [{ couponId: 'HALFPRICE', couponDetails: { discountAmount: '49.50' } }],
  });
  await naledi.waitDays(100);
  expect(await naledi.charges()).toEqual([4950, 4950, 4950, 9900]);
  expect((await naledi.plan()).couponItems).toEqual([]);
});

test('joining charges each time, at the full price without the launch coupon', async () => {
  const naledi = member(1);
  await naledi.join('6789');
  await naledi.join('6789', []);
  expect(await naledi.charges()).toEqual([9900, 14900]);
});

test('a stop in the first month refunds what was paid, once', async () => {
  const naledi = member(1);
  await naledi.join('6789', [LAUNCH_COUPON, 'SAVE20']);
  expect([await naledi.stop(), await naledi.stop()]).toEqual([200, 409]);
  await naledi.waitDays(40);
  expect((await naledi.account()).wallet.BalanceAmountKudoSavingsPlus).toBe(7900);
  expect(await naledi.charges()).toEqual([7900]);
});

test('a later stop lets the term run out without another charge', async () => {
  const thandi = member(7);
  await thandi.stop();
  await thandi.waitDays(18);
  expect((await thandi.plan()).subscriptionStatus).toBe('non_renewing');
  await thandi.waitDays(3);
  expect((await thandi.plan()).subscriptionStatus).toBe('cancelled');
  expect(await thandi.charges()).toEqual([]);
});

test('a renewal that is declined ends the plan', async () => {
  const thandi = member(7);
  await thandi.send('PATCH', `billingInformation?uid=${thandi.uid}`, thandi.billing('0002'));
  await thandi.waitDays(21);
  expect(await thandi.plan()).toMatchObject({ subscriptionStatus: 'cancelled', overdueDate: expect.any(String) });
});

test('an expired card cannot take over the billing', async () => {
  const thandi = member(7);
  const before = (await thandi.account()).membership.paymentMethod;
  await thandi.waitDays(12 * 365);
  expect(await thandi.send('PATCH', `billingInformation?uid=${thandi.uid}`, thandi.billing('3220'))).toBe(400);
  expect((await thandi.account()).membership.paymentMethod).toEqual(before);
});

test('the billing date moves after the first month, once in 90 days, for a fee', async () => {
  const [naledi, thandi] = [member(1), member(7)];
  const later = Date.parse((await thandi.plan()).nextBillingAt.slice(0, 10)) + 10 * DAY_MS;
  await naledi.join('6789');
  expect([await naledi.moveTo(later), await thandi.moveTo(later), await thandi.moveTo(later)]).toEqual([411, 200, 412]);
  await thandi.waitDays(25);
  expect(await thandi.charges()).toEqual([3300]);
  await thandi.waitDays(6);
  expect(await thandi.charges()).toEqual([3300, 8900]);
});

test('the client token serves only the customer who is signed in on that phone', async () => {
  const [naledi, thandi] = [member(1, 'gateway'), member(7, 'gateway')];
  const { subscriptionId } = await thandi.plan();
  const own = thandi.billing('3220');
  const changeCard = (other: object) =>
    thandi.send('PATCH', `billingInformation?uid=${thandi.uid}`, { ...own, ...other });
  await backend.steer('membership', { mobile: '+27820000001', status: 'active' });
  const refused = [
    await naledi.send('PATCH', `cancel?uid=${thandi.uid}&subscriptionId=${subscriptionId}`),
    await naledi.send('PATCH', `cancel?uid=${naledi.uid}&subscriptionId=${subscriptionId}`),
    await naledi.send('PATCH', `billingInformation?uid=${thandi.uid}`, own),
    await naledi.send('PATCH', `billingInformation?uid=${thandi.uid}`, naledi.billing('6789')),
    await changeCard({ email: 'liam.naidoo@example.com' }),
    await changeCard({ mobileNumber: '+27820000008' }),
    await changeCard({ paymentCardToken: naledi.billing('6789').paymentCardToken }),
  ];
  expect(refused).toEqual([403, 403, 403, 403, 403, 403, 403]);
  expect(await changeCard({})).toBe(200);
  expect((await thandi.account()).membership.paymentMethod.token).toBe(own.paymentCardToken);
});

test('the 31st comes back after a short month', () => {
  const february = addMonths(Date.UTC(2027, 0, 31), 1);
  expect([february, addMonths(february, 1, 31)]).toEqual([Date.UTC(2027, 1, 28), Date.UTC(2027, 2, 31)]);
});
