/*
 * Calls the till's routes on a test backend that also runs payments and loyalty, as the balance,
 * the plan and the tokens reach beyond the till. The helpers send requests as a numbered seeded
 * customer, and the tests compare replies with each other or with the seeded amounts. Changing the
 * seed of customer 7, with 100 visits and a balance of 62.4, therefore changes what is expected
 * here.
 */
import type { PurseletEntry, TillSlip } from 'kad-contracts/till';
import { seededCustomer } from '../customer/customer';
import { BRAND } from '../gateway/paths';
import { loyaltyService } from '../loyalty/service';
import { paymentsService } from '../payments/service';
import { testBackend } from '../testing';
import { tillService } from './service';

const backend = testBackend(paymentsService, loyaltyService, tillService);
const uidOf = (number: number) => seededCustomer(backend.shop, number).uid;

/**
 * Sends both the customer's app headers and the key that the gateway routes ask for.
 */
const viaGateway = (number: number, path: string, body: object) =>
  backend.call('POST', BRAND + path, {
    body,
    headers: { ...backend.asAppOf(number), ...backend.withKey('API_KEY_KUDO_SAVINGS') },
  });

/**
 * The dates are wide enough to take in the whole history, and 100 rows match the seeded visits.
 * Tests override single fields.
 */
const slipsRequest = (number: number) => ({
  uid: uidOf(number),
  startDate: '2000-01-01',
  endDate: '2999-01-01',
  maxRows: '100',
});

test('slips come newest first, within the dates and the number asked for', async () => {
  const timesOf = async (changes: object): Promise<string[]> => {
    const { body } = await viaGateway(7, '/transactions', { ...slipsRequest(7), ...changes });
    return body.response.map(({ startDateTime }: TillSlip) => startDateTime);
  };
  const all = await timesOf({});
  expect(all).toHaveLength(100);
  // Sorting works on the text, as these date-times run from year to minute. The copy keeps `all`
  // in the order of the reply.
  expect(all).toEqual([...all].sort().reverse());
  expect(await timesOf({ maxRows: '2' })).toEqual(all.slice(0, 2));
  // A day from the middle of the history, with several slips on it. Using it as start and end
  // proves that both dates are included.
  const day = all[50]?.slice(0, 10) ?? '';
  expect(await timesOf({ startDate: day, endDate: day })).toEqual(all.filter((time) => time.startsWith(day)));
});

test('a client token opens nothing of another customer', async () => {
  // The whole slip serves as the body for `/tillslip`, which needs just its `tranId`.
  const [slip] = (await viaGateway(7, '/transactions', slipsRequest(7))).body.response;
  const discount = { uid: uidOf(7), entitlementName: 'Discount10', enable: true };
  for (const [path, body] of [
    ['/transactions', slipsRequest(7)],
    ['/tillslip', slip],
    ['/entitlements', discount],
  ]) {
    // The same body is sent by customer 1 and then by its owner, so the 403 must come from who
    // asks and not from a malformed request. The path is compared too, which makes a failure name
    // its route.
    expect([path, (await viaGateway(1, path, body)).status]).toEqual([path, 403]);
    expect([path, (await viaGateway(7, path, body)).status]).toEqual([path, 200]);
  }
});

test('the Purselet history adds up to the balance, also after the checkout has used it', async () => {
  const headers = backend.asCustomer(7);
  const balanceAndSum = async () => {
    const { body } = await backend.call('POST', '/bff/api/v1/purselet/overview', { headers, body: { uid: uidOf(7) } });
    // Turns each entry into signed whole cents, because adding rands as fractions could miss the
    // balance by a rounding error.
    const moves: number[] = body.response.transactions.map(({ earnValue, redeemValue }: PurseletEntry) =>
      Math.round(Number(earnValue ?? -Number(redeemValue)) * 100),
    );
    return [body.response.balance.swipeBalance, moves.reduce((sum, cents) => sum + cents) / 100];
  };
  expect(await balanceAndSum()).toEqual([62.4, 62.4]);
  await backend.call('POST', '/payments/api/v1/purselet/redeem', { headers, body: { userId: uidOf(7) } });
  // The redemption empties the balance and appears as one more negative entry, so both sides reach
  // 0 together.
  expect(await balanceAndSum()).toEqual([0, 0]);
});

// A plan that will not renew keeps its discount for now, whereas a used or cancelled one shows no
// voucher and refuses the switch.
test.each([
  [{ status: 'non_renewing' }, 1, 200],
  [{ status: 'active', discountRedeemed: true }, 0, 409],
  [{ status: 'cancelled' }, 0, 409],
])('a plan that is %j has %i supermarket vouchers, and its discount answers %i', async (plan, vouchers, status) => {
  // Must be the mobile number of customer 1, whose uid the requests below use.
  await backend.steer('membership', { mobile: '+27820000001', ...plan });
  const { body } = await backend.call('GET', `/bff/api/v1/vouchers?uid=${uidOf(1)}`, {
    headers: backend.asCustomer(1),
  });
  expect(body.response.segments).toHaveLength(vouchers);
  const switched = await viaGateway(1, '/entitlements', { uid: uidOf(1), entitlementName: 'Discount10', enable: true });
  expect(switched.status).toBe(status);
});
