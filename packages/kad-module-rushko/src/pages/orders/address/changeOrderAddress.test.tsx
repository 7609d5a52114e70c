/*
 * Tests moving a paid order to another saved address, against a shop whose backend can be told to
 * fail. `aboutToMove` prepares the customer and returns helpers to start the move, answer its
 * dialog and read what the account holds. The tests compare two sides: the order's address and
 * charges in the account, and the page, dialog or toast the customer sees. Faults are set after
 * the preparation, so they strike the move and not the order before it.
 */
import { safeNavigate } from 'kad-engine';
import { openShop } from '../../../customer/orders/testing';
import type { BankCardsParams } from '../../paying/screens';
import { attemptOrderAddressChange } from './changeOrderAddress';

/**
 * The mobile number selects the customer, and with her the payment flow: the table further down
 * uses the first for the "second" flow and the other for the "first".
 */
const WITH_EVENTS = '+27820000001';
const OLDER_FLOW = '+27820000002';
const NOT_POSSIBLE = 'Address change no longer possible';
const FAILED = 'Something went wrong';
const TOO_LATE = { path: 'amendable-address-check', body: { amendable: false } };

/** A customer with a paid order, among her saved addresses. */
async function aboutToMove({ mobile = WITH_EVENTS, card = '6789' } = {}) {
  const shop = await openShop(mobile);
  await shop.orders(card);
  // Starts from the saved addresses, so that an end on Home shows that the move has navigated.
  await shop.does(() => safeNavigate('kad-module-rushko-SavedLocations'));
  const {
    orderGroups: [group],
    addresses,
  } = await shop.account();

  // Works with the order and addresses as read before the move. An unknown name throws, so a
  // mistyped address cannot pass for a move that did nothing.
  const moveTo = (name: string) => {
    const address = addresses.find((saved) => saved.name === name);
    if (!address || !group) throw new Error(`No order, or no address called ${name}`);
    return attemptOrderAddressChange(address, group);
  };
  // Presses a button of the dialog that is open at that moment, then gives the app time to finish.
  const answers = (choice: 'primaryAction' | 'secondaryAction') =>
    shop.does(() => shop.store.getState().ui.modal.config[choice]?.(), 1500);
  // Reads the account afresh on each call, so it shows what the backend has kept and not what the
  // app believes.
  const held = async () => {
    const { orderGroups, charges } = await shop.account();
    return { address: orderGroups[0]?.address?.name, charges: charges.map((charge) => charge.for) };
  };
  return { shop, moveTo, answers, held };
}

test('a dearer address is confirmed first, and the difference is charged once', async () => {
  const { shop, moveTo, answers, held } = await aboutToMove();
  await shop.does(() => moveTo('Work'), 1000);
  // Declining must leave the address and the charges as they were; the move is then started again
  // from the beginning.
  await answers('secondaryAction');
  expect(await held()).toEqual({ address: 'Home', charges: ['order'] });

  await shop.does(() => moveTo('Work'), 1000);
  const confirm = shop.store.getState().ui.modal.config.primaryAction;
  // The callback is taken from the dialog beforehand, so both presses reach it even if the first
  // one closes the dialog.
  await shop.does(() => [confirm?.(), confirm?.()], 2000);

  expect(await held()).toEqual({ address: 'Work', charges: ['order', 'change'] });
  // A single call covers the whole test: the declined attempt made none, and the second press
  // added none.
  expect(shop.backend.callsTo('transfer-dummies')).toHaveLength(1);
  expect(shop.sees()).toMatchObject({ page: 'Home', isCovered: false, dialog: undefined });
});

test.each([
  ['second', WITH_EVENTS, 'Mom'],
  ['first', OLDER_FLOW, 'Home'],
])('a move whose answer is lost is no failure in the %s payment flow', async (_flow, mobile, name) => {
  const { shop, moveTo, held } = await aboutToMove({ mobile });
  // The pattern matches the order call of both flows, v2 and v3. The order is saved but its answer
  // is dropped, so the app has to find out by itself that the move went through.
  await shop.fails({ path: '/api/v[23]/orders$', loseAnswer: true });
  await shop.does(() => moveTo(name), 2000);

  expect(await held()).toEqual({ address: name, charges: ['order'] });
  expect(shop.sees()).toMatchObject({ page: 'Home', isCovered: false, dialog: undefined });
});

test('a move in doubt is not called a failure by the next press, when its carts can no longer be moved', async () => {
  const { shop, moveTo, answers, held } = await aboutToMove({ card: '3220' });
  await shop.does(() => moveTo('Work'), 1000);
  await answers('primaryAction');
  // With this card, confirming leads to the bank cards page. Its `pay` callback is taken from the
  // page's params and called directly, as a press would.
  const { pay } = shop.sees().params as BankCardsParams;
  await shop.steer('silence', { on: true });
  await shop.fails({ path: '/api/v3/orders$', loseAnswer: true });
  // With the order's answer lost and the order groups unreadable, the app can neither confirm nor
  // rule out the move. It must stay on the page and say that it is still checking.
  await shop.fails({ path: '/orders/groups', status: 500 });
  await shop.does(() => pay?.({ token: '' }, '123'), 1000);
  expect(shop.sees()).toMatchObject({ page: 'BankCards', toast: "We're still confirming your order's new address." });

  // The earlier faults are lifted first, so the order can be read again. The 409 then makes a
  // repeated transfer fail, which must not be reported as a failure, since the move has already
  // happened.
  await shop.backend.steer('DELETE', '/local/faults');
  await shop.fails({ path: 'transfer-dummies', status: 409 });
  await shop.does(() => pay?.({ token: '' }, '123'), 11_000);
  expect(shop.sees()).toMatchObject({ page: 'Home', dialog: undefined });
  // One 'change' after two presses: the second did not charge the difference again.
  expect(await held()).toEqual({ address: 'Work', charges: ['order', 'change'] });
});

// Each row gives the expected dialog, the fault and the number of transfer calls. Faults in the
// store, amendment and slot lookups allow no transfer at all; a failing transfer is called twice,
// and a failing order call comes after one. An empty store list and a refused amendment are
// answers, not errors, hence the different title.
test.each([
  [FAILED, { path: 'store-contexts', status: 500 }, 0],
  [NOT_POSSIBLE, { path: 'store-contexts', body: { items: [] } }, 0],
  [FAILED, { path: 'amendable-address-check', status: 500 }, 0],
  [NOT_POSSIBLE, TOO_LATE, 0],
  [FAILED, { path: 'delivery-slots/filtered', status: 500 }, 0],
  [FAILED, { path: 'transfer-dummies', status: 500 }, 2],
  [FAILED, { path: '/api/v3/orders$', status: 500 }, 1],
])('the order stays, with "%s", after %j', async (dialog, fault, transfers) => {
  const { shop, moveTo, held } = await aboutToMove();
  await shop.fails(fault);
  await shop.does(() => moveTo('Mom'), 2000);

  expect(shop.sees()).toMatchObject({ dialog, isCovered: false });
  expect(shop.backend.callsTo('transfer-dummies')).toHaveLength(transfers);
  expect((await held()).address).toBe('Home');
});

// Two faults work together: the refused amendment brings up the dialog, and its second button
// starts the cancellation, which then fails. The customer ends on Home with a toast that sends her
// to My Orders.
test('a cancellation that fails is told', async () => {
  const { shop, moveTo, answers } = await aboutToMove();
  await shop.fails(TOO_LATE);
  await shop.fails({ path: '/cancel', status: 500 });
  await shop.does(() => moveTo('Mom'), 2000);
  await answers('secondaryAction');

  expect(shop.sees()).toMatchObject({
    page: 'Home',
    toast: "We couldn't cancel your order. Please try again in My Orders.",
  });
});
