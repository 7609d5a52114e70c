/*
 * Exercises the payments service through its HTTP routes: adding and removing cards, refunding
 * wallet credit and redeeming the Purselet. Shoppers act on seeded data, and the checks read back
 * the replies, the account and the events. Repeating a call is a recurring theme, since these
 * actions may take effect only once.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { shopper } from '../orders/testing';
import { testBackend } from '../testing';
import { paymentsService } from './service';

/**
 * Several tests use the same shopper and expect seeded amounts or an empty card list, so each
 * relies on starting from fresh state.
 */
const backend = testBackend(paymentsService);

describe('the add-card page', () => {
  const good = { number: '5412 3456 0000 3220', name: 'L Naidoo', expiry: '3/2099', cvv: '737' };

  async function openForm() {
    const liam = shopper(backend, 8);
    const page = (await liam.call('GET', '/payments/api/v1/payment/cards/add')).body;
    // The form's address is read from the page, and `submit` posts to it without the shopper's
    // session, so that address alone has to lead to the customer.
    const action = /action="([^"]+)"/.exec(page)?.[1] ?? '';
    const headers = { 'content-type': 'application/x-www-form-urlencoded' };
    const submit = async (fields: Record<string, string>) =>
      (await backend.call('POST', action, { headers, body: String(new URLSearchParams(fields)) })).body;
    return { submit, cards: async () => (await liam.account()).cards };
  }

  test('adds one card, and keeps only its masked number', async () => {
    const { submit, cards } = await openForm();
    expect(await submit(good)).toContain('wallet/addcard/success');
    // A saved card uses the form up, so sending it again gets the page for an ended form.
    expect(await submit(good)).toContain('wallet/addcard/failure');
    expect(await cards()).toMatchObject([
      { maskedCardNumber: '54123456****3220', expiryYear: '2099', isDefault: true },
    ]);
    // Looks in the stored file for the first twelve digits, with or without spaces. The masked
    // number does not match, as its stars stand where 0000 would be.
    expect(readFileSync(join(backend.stateDir, 'state.json'), 'utf8')).not.toMatch(/5412 ?3456 ?0000/);
  });

  test.each([
    ['number', '"><script>'],
    ['name', ' '],
    ['expiry', '13/29'],
    ['expiry', '01/20'],
    ['cvv', '7'],
  ])('marks the %s %j and can be sent again', async (field, typed) => {
    const { submit, cards } = await openForm();
    const page = await submit({ ...good, [field]: typed });
    // Exactly one error may appear, so the valid fields must not be marked along with the wrong
    // one.
    expect(page.match(/id="\w+-error"/g)).toEqual([`id="${field}-error"`]);
    expect(page).not.toMatch(/"><script>|value="737"/);
    expect(await cards()).toEqual([]);
    // A rejected attempt must leave the form usable, unlike a successful one.
    expect(await submit(good)).toContain('wallet/addcard/success');
  });
});

test('when the default card is removed, the newest other one takes its place', async () => {
  const naledi = shopper(backend);
  await naledi.call('DELETE', `/customer/customers/${naledi.identifier}/cards/${naledi.card('6789')}`);
  expect((await naledi.account()).cards).toMatchObject([
    { token: naledi.card('3220'), isDefault: true },
    { isDefault: false },
  ]);
});

test('a refund empties its kind of credit once; one that the bank does not take leaves it', async () => {
  const thandi = shopper(backend, 7);
  const refundTo = async (digits: string) => {
    const { status } = await thandi.call('POST', '/payments/api/v1/wallet-refund', {
      userID: thandi.identifier,
      source: { creditGroups: ['previous-orders-credit'] },
      destination: { type: 'ecentric-card', identifier: thandi.card(digits) },
    });
    // Taking the events out keeps each refund's check apart from the last. The final one is read
    // because a paid refund sends `credit-updated` before `payment.refund`.
    return [status, thandi.events.splice(0).at(-1)?.status, await thandi.credit()];
  };
  // The seed leaves 8000 - 3450 = 4550. A refusal by the bank still answers 200 and shows only in
  // the event, whereas the third call finds no credit and gets 409 without an event.
  expect(await refundTo('0002')).toEqual([200, 'failed', 4550]);
  expect(await refundTo('6789')).toEqual([200, 'completed', 0]);
  expect(await refundTo('6789')).toEqual([409, undefined, 0]);
  expect((await thandi.account()).wallet.BalanceAmountKudoSavingsPlus).toBe(9900);
});

test('Purselet becomes wallet credit once', async () => {
  const thandi = shopper(backend, 7);
  const redeem = async () =>
    (await thandi.call('POST', '/payments/api/v1/purselet/redeem', { userId: thandi.identifier })).body;
  expect([await redeem(), await redeem()]).toEqual([{ success: true }, { success: false }]);
  // 1250 is the conversion already in the seeded wallet and 6240 is the seeded Purselet, added
  // once despite two calls.
  expect(await thandi.account()).toMatchObject({ purselet: 0, wallet: { balanceAmountPurselet: 1250 + 6240 } });
});
