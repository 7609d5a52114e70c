/*
 * Tests digital purchases and saved recipients from end to end, through the HTTP routes of a test
 * backend. Each test takes a seeded customer by number and gets helpers that call as that
 * customer. Time moves only through steering calls, which is how payments and vendor steps are
 * brought to their end. Results are read back from the account view and the wallet, not just from
 * the answers. Amounts are in cents.
 */
import { productNamed } from '../catalogue/products';
import { seededCustomer } from '../customer/customer';
import { orderingServices } from '../orderingServices';
import { creditOf } from '../payments/wallet';
import { testBackend } from '../testing';
import { digitalService } from './service';

const backend = testBackend(...orderingServices, digitalService);

const VAS = '/vas/api/v1';
const RECIPIENTS = '/customer/users/api/v1/recipients';
const VOUCHER = 'Long Road Gift Voucher R1000';
const TOP_UP = 'Veldfone Airtime R29';

/**
 * Ties the helpers to one seeded customer: the digit gives both the mobile for steering and the
 * headers for calls.
 */
function customer(number: number) {
  const mobile = `+2782000000${number}`;
  const headers = backend.asCustomer(number);
  const call = (method: 'GET' | 'POST' | 'PUT' | 'DELETE', url: string, body?: object) =>
    backend.call(method, url, { headers, body });
  const account = () => backend.account(encodeURIComponent(mobile));

  async function card(digits: string) {
    // Finds the card by the end of its masked number. If the customer has no such card the
    // destructuring throws, so the test stops here and not at a puzzling payment error.
    const { token } = (await account()).cards.find((each: { maskedCardNumber: string }) =>
      each.maskedCardNumber.endsWith(digits),
    );
    return { selectedPaymentMethod: { channel: 'ecentricCard', ecentricCard: { token } } };
  }
  async function pay(url: string, body: object) {
    const answer = await call('POST', url, body);
    // Gives the payment time to settle. One second is less than the 1200 ms between vendor steps,
    // so a purchase placed within it is not yet moved on.
    await backend.steer('clock', { advanceMs: 1000 });
    return answer;
  }
  // `more` is spread last, so a test can add the payment method or recipient, or leave them out to
  // provoke a refusal.
  const buy = (name: string, more?: object) =>
    pay(`${VAS}/purchase`, { productId: productNamed(name).id, storeId: '9001', addressId: '', ...more });
  const credit = () => creditOf(backend.shop, seededCustomer(backend.shop, number));
  const advance = (to?: string) => backend.steer('advance', { mobile, what: 'digital', to });
  return { call, account, card, pay, buy, credit, advance };
}

test('wallet credit pays first, comes back after a declined card, and pays again with the next', async () => {
  const { account, card, pay, buy, credit } = customer(7);
  const before = credit();
  // The voucher balance is kept apart from the total, to show that returned credit goes back to
  // the balance it was taken from.
  const { balanceAmountVoucher } = (await account()).wallet;
  const { digitalSubOrderId: id } = (await buy(VOUCHER, await card('0002'))).body;
  expect((await account()).digitalOrders[0]).toMatchObject({
    id,
    status: 'Created',
    paymentDetails: { status: 'failed' },
  });
  // The declined card has given back the wallet's share, while the purchase itself stays at
  // `Created` and can be paid again.
  expect(credit()).toBe(before);
  expect((await account()).wallet).toMatchObject({ balanceAmountVoucher });

  const retry = async () => (await pay(`${VAS}/purchase/${id}`, await card('6789'))).status;
  // The first retry pays. The second finds the purchase already paid and gets 409.
  expect([await retry(), await retry()]).toEqual([200, 409]);
  // One charge only, for R1000 less the credit; the declined attempt has left none.
  expect((await account()).charges).toEqual([{ amount: 100_000 - before, for: 'digital' }]);
  expect(credit()).toBe(0);
});

test('a top-up to an unknown number fails after its payment, and is credited once', async () => {
  const { call, account, card, buy, credit, advance } = customer(1);
  // The seeded recipients are of no use here: the test needs a number that the vendor turns down.
  const { recipient } = (await call('POST', RECIPIENTS, { name: 'Nobody', mobile: '+27835550000' })).body;
  await buy(TOP_UP, { recipientId: recipient.id, ...(await card('6789')) });
  await backend.steer('pace', { auto: true });
  // Each 2000 ms outlasts one wait of 1200 ms, so the first takes the purchase to `InProgress` and
  // the second to `Failed`.
  for (const _step of ['InProgress', 'Failed']) await backend.steer('clock', { advanceMs: 2000 });
  expect((await account()).digitalOrders[0].status).toBe('Failed');
  expect((await advance()).status).toBe(409);
  // R29 is 2900 cents. Had the refused step above credited it again, this would be 5800.
  expect(credit()).toBe(2900);
});

test('a refused purchase leaves nothing behind', async () => {
  const { account, card, buy } = customer(1);
  const visa = await card('6789');
  // A recipient that exists but belongs to customer 7, to show that the id alone is not enough.
  const [strangers] = (await customer(7).account()).recipients;
  const answers = [
    await buy(TOP_UP, visa),
    await buy(TOP_UP, { ...visa, recipientId: strangers.id }),
    await buy('Pixel Pier Gift Voucher R400', visa),
    await buy(VOUCHER),
    await buy(VOUCHER, await card('3220')),
  ];
  // In order: no recipient, another customer's recipient, a voucher that is turned down with 409,
  // no payment method, and the card ending in 3220.
  expect(answers.map(({ status }) => status)).toEqual([400, 400, 409, 400, 400]);
  expect(await account()).toMatchObject({ digitalOrders: [], charges: [] });
});

test("another customer's purchases cannot be read", async () => {
  const { digitalOrders, customer: owner } = await customer(7).account();
  const { call } = customer(1);
  // 404 and not 403, the answer `ownPurchase` also gives for an id that does not exist, so it does
  // not tell that the purchase is there.
  expect((await call('GET', `${VAS}/digital-suborders/${digitalOrders[0].id}`)).status).toBe(404);
  expect((await call('GET', `${VAS}/users/${owner.identifier}/orders`)).status).toBe(403);
});

test('the own number stays, and no number is saved twice', async () => {
  const { call, account } = customer(7);
  const before = (await account()).recipients;
  // The customer's own number comes first in the list.
  const [own, other] = before;
  const answers = [
    await call('DELETE', `${RECIPIENTS}/${own.id}`),
    await call('PUT', `${RECIPIENTS}/${own.id}`, { data: { name: 'Me', mobile: '+27835559999' } }),
    await call('PUT', `${RECIPIENTS}/${other.id}`, { data: { name: 'Me', mobile: own.mobile } }),
    await call('POST', RECIPIENTS, { name: 'Again', mobile: other.mobile }),
    await call('POST', RECIPIENTS, { name: 'Short', mobile: '+2782' }),
  ];
  // Deleting or changing the own number, and saving a number already in the list by either route,
  // are conflicts; the number that is too short is bad input.
  expect(answers.map(({ status }) => status)).toEqual([409, 409, 409, 409, 400]);
  expect((await account()).recipients).toEqual(before);
});
