/*
 * Covers the way from the list of orders to the reviewed choice of products and reasons, together
 * with the My Returns list. Deliveries are made first, so that the newest order and its contents
 * are known, and the steps then open that order, tick products and answer a question page for
 * each. Much of the checking is about what is kept: a list after a search is given up, and answers
 * after going back. One journey checks the opposite, that a discarded request leaves nothing
 * behind.
 */
import assert from 'node:assert/strict';
import { linkTo } from '../digital/steps';
import { journey } from '../journey';
import { deliver, HAKE, TEAPOT } from '../steps/delivered';
import { REGULAR, WITH_EMPTY_ACCOUNT } from '../steps/people';
import { CHAIR, givesReasons, HEADER_BACK, ORDER_CARD, opensTheOrders, opensTheProducts, ticks } from './steps';

const SEARCH = 'Search Input Field';

journey('the orders come page by page, and stay when a search is given up', async ({ customer, backend }) => {
  const { orderGroups } = await backend.account<{ orderGroups: { reference: string }[] }>(REGULAR);
  // The account was read before this delivery, so its last entry is an order from before, at the
  // far end of the list from the new one.
  const [newest, oldest] = [
    await deliver(backend, { 'Homely LED Television 43 Inch': 1 }, { mobile: REGULAR }),
    orderGroups.at(-1),
  ];
  await customer.isSignedIn(REGULAR, { link: linkTo('ReturnChooseOrder') });
  await customer.reads(`Order No ${newest.reference}`);

  const answer = await customer.waitsForAnswersFrom('order-groups/search');
  await customer.types(SEARCH, 'tent & pegs');
  const [search] = await backend.hears('order-groups/search');
  // The ampersand shows that the text is encoded: sent raw, it would end the parameter after "tent
  // ".
  assert.equal(search?.query.searchTerm, 'tent & pegs');
  await customer.readsNoMore(`Order No ${newest.reference}`);
  // The field is emptied before the search's answer is awaited, so a late result must not replace
  // the full list.
  await customer.types(SEARCH, '');
  await answer();
  await customer.reads(`Order No ${newest.reference}`);
  await customer.scrollsTo(`Order No ${oldest?.reference}`);
});

journey('a search finds the order, which opens with its notice', async ({ customer, backend }) => {
  const { reference } = await deliver(backend, { 'Homely LED Television 43 Inch': 1 });
  // A later delivery puts the television's order in second place, so the first card pressed below
  // is the right one only if the search has narrowed the list.
  await deliver(backend, { [HAKE]: 1 });
  await opensTheOrders(customer);
  await customer.types(SEARCH, 'television');
  await backend.hears('order-groups/search');
  await customer.reads(`Order No ${reference}`);
  // One failure lets the dialog's main button load the order at the second try.
  await backend.fails('/order-group/', { times: 1 });
  await customer.presses(ORDER_CARD, { nth: 0 });
  await customer.reads('Oops, something went wrong?');
  await customer.presses({ testId: 'modal-primary-action' });
  await customer.reads('Returning a television?');
  await customer.presses('Got it');
  await customer.reads('Eligible for a return collection');
  await customer.sees('Continue', { disabled: true });
});

journey('no orders and no returns are only claimed after a good answer', async ({ customer, backend }) => {
  await opensTheOrders(customer, WITH_EMPTY_ACCOUNT);
  await customer.reads('No completed orders yet');
  await customer.goesBack();
  await backend.fails('/return-groups/app/user');
  await customer.presses(/^My Returns/);
  // Declining to try again must lead to a message that loading failed, never to the claim that
  // there are no returns. That claim is read only after the backend has recovered.
  await customer.presses('Cancel');
  await customer.reads({ testId: 'could-not-load' });
  await backend.recovers();
  await customer.presses('Retry');
  await customer.reads("You haven't submitted any returns yet.");
});

journey('My Returns shows each return with its own status', async ({ customer }) => {
  await customer.isSignedIn(REGULAR, { link: linkTo('MyReturns') });
  for (const text of ['In progress (3)', 'Collection booked', 'Collected', 'Being inspected'])
    await customer.reads(text);
  for (const text of ['Returned', 'Cancelled', 'Failed']) await customer.scrollsTo(text);
});

journey('answers, quantities and ticks outlive every way back', async ({ customer, backend }) => {
  // Two chairs leave room for one press of plus, from 1 to 2, after which the button is disabled.
  // Teapot and chair are answered first; the hake is left for later.
  await deliver(backend, { [CHAIR]: 2, [TEAPOT]: 1, [HAKE]: 1 });
  await opensTheProducts(customer);
  await givesReasons(customer, [CHAIR, TEAPOT]);
  await customer.goesBack();
  await customer.reads('Product 2 of 2');
  await customer.presses('Continue');
  await customer.presses(`Add one, ${CHAIR}`);
  await customer.sees(`Add one, ${CHAIR}`, { disabled: true });

  await customer.presses('Changed my mind', { nth: 1 });
  await customer.reads('Edit Return Details');
  await customer.presses(/^Arrived damaged/);
  // This reason also asks for a photo and a note, so it cannot be confirmed yet. The next one
  // needs neither.
  await customer.sees('Confirm Changes', { disabled: true });
  await customer.presses(/^Wrong item delivered/);
  await customer.presses('Confirm Changes');
  await customer.reads('Qty selected: 2/2');
  await customer.presses(HEADER_BACK);
  await customer.reads('Product 2 of 2');
  await customer.goesBack();

  // Ticking one more product must ask about that one alone, as the third of three, and keep the
  // two earlier answers.
  await ticks(customer, HAKE);
  await customer.presses('Continue');
  await customer.reads('Product 3 of 3');
  // Skipping drops the product from the request, while the quantity and the edited reason of the
  // others stay.
  await customer.presses('Skip This Product');
  await customer.reads('Product Review');
  await customer.reads('Qty selected: 2/2');
  await customer.sees('Wrong item delivered');
  await customer.readsNoMore(HAKE);
});

journey('a poor backup leads to the choice of a better one, and back to the next product', async ({ customer }) => {
  await opensTheProducts(customer);
  for (const product of [HAKE, CHAIR]) await ticks(customer, product);
  await customer.presses('Continue');
  await customer.presses('Poor backup');
  await customer.presses('Next');
  await customer.presses('Update Backup');
  await customer.presses(/^Select /, { nth: 0 });
  await customer.presses('Confirm Change');
  await customer.reads('Product 2 of 2');
  await customer.presses(/^Changed my mind/);
  await customer.presses('Continue');
  // The answer given before the detour to the backups has to be in the review as well.
  await customer.sees('Poor backup');
});

journey('after the dustbin, another order starts with nothing ticked', async ({ customer, backend }) => {
  await deliver(backend, { [HAKE]: 1 });
  await deliver(backend, { [TEAPOT]: 1 });
  await customer.isSignedIn();
  await customer.presses('My Profile');
  await customer.presses('My Orders');
  await customer.presses(/R249\.99/);
  await customer.presses(/^Request Credit/);
  await givesReasons(customer, [TEAPOT]);
  await customer.presses('Continue');
  await customer.presses('Discard and choose an order again');
  // The teapot was delivered last and comes first, so the second card, counted from zero, is the
  // hake's order.
  await customer.presses(ORDER_CARD, { nth: 1 });
  await customer.reads(HAKE);
  await customer.sees('Continue', { disabled: true });
  // Expects "Product 1 of 1", which would read "of 2" if the discarded teapot were still counted.
  await givesReasons(customer, [HAKE]);
});
