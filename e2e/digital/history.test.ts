/*
 * Drives the app through what follows a digital purchase: the paged history, buying again, saved
 * recipients, an order with its invoice, and a sample bill. The journeys act through `customer`;
 * where a failure is wanted, it is set up on `backend` before the step that meets it. Facts the
 * screen cannot prove, such as page offsets and stored records, are read from the back end.
 */
import assert from 'node:assert/strict';
import { journey } from '../journey';
import { eventually } from '../steps/eventually';
import { NALEDI, REGULAR } from '../steps/people';
import { accountOf, linkTo, typesARecipient } from './steps';

const HISTORY = linkTo('DigitalDeliveriesHistory');
/**
 * Serves both to make the list fail and to look up the requests for it.
 */
const PURCHASES = '/vas/api/v1/users/';

journey(
  'purchases are paged, searched and bought again, and a failure never reads as none',
  async ({ customer, backend }) => {
    const { digitalOrders } = await accountOf(backend, REGULAR);
    // Negative indexes count from the end, so `rowOf(-1)` is the account's last order, which shows
    // only after the later pages have loaded.
    const rowOf = (index: number) => ({ testId: `digital-delivery-list-item-${digitalOrders.at(index)?.id}` });
    // Set before signing in, because the link opens the history at once. One failure leaves the
    // retry to succeed.
    await backend.fails(PURCHASES, { times: 1 });
    await customer.isSignedIn(REGULAR, { link: HISTORY });
    await customer.reads('Something went wrong');
    await customer.readsNoMore('No products yet');
    await customer.presses('Retry');
    await customer.sees(rowOf(0));

    await customer.types('Find an ordered product', 'nothing');
    await customer.reads('No Results Found');
    await customer.presses('Clear');
    await customer.presses(rowOf(0));
    await backend.fails('/products/filter', { times: 1 });
    await customer.presses('Buy Again');
    await customer.reads('Please try again later.');
    await customer.presses('Got It');

    await customer.scrollsTo(rowOf(-1));
    // Requests without an offset add nothing, so the first page and its retry drop out. A page
    // asked for twice would show here as a repeated offset.
    const offsets = (await backend.requests(PURCHASES)).flatMap(({ query }) => query.offset ?? []);
    assert.deepEqual(offsets, ['20', '40']);
    await customer.presses(rowOf(-1));
    await customer.presses('Buy Again');
    await customer.reads(/who is this for|order summary/i);
  },
);

journey('recipients are added from the contacts, changed and removed', async ({ customer, backend }) => {
  // Skips the first recipient, so an empty list means that none but that one is left.
  const saved = async () =>
    (await accountOf(backend)).recipients.slice(1).map(({ name, mobile }) => `${name} ${mobile}`);
  await customer.isSignedIn();
  await customer.presses('My Profile');
  await customer.presses('Airtime, Vouchers & Bill Payments');
  await customer.reads('No products yet');
  await customer.presses('My Contacts');

  await customer.presses('Add from contacts');
  await customer.types('Search a name or mobile number', 'naledi');
  await customer.sees('Added', { disabled: true });
  await customer.types('Search a name or mobile number', 'pieter');
  // The list read below holds Pieter once, so the second press must add nothing.
  await customer.pressesTwice('Add');
  await customer.reads('Recipient added');

  await customer.presses(/^Pieter Fourie/);
  await customer.types('Mobile Number', '82');
  await customer.types('Recipient Name', 'Piet');
  await customer.presses('Save');
  await customer.reads('a valid 10-digit South African number');
  await customer.presses('Got it');
  // Name and number were both changed in the form, but the refused save must leave the stored
  // recipient as it was.
  assert.deepEqual(await saved(), ['Pieter Fourie +27820000002']);

  await customer.presses('Add a number');
  // The local form of a saved number, as +27820000002 becomes 0820000002, must still count as a
  // duplicate.
  await typesARecipient(customer, 'Me again', NALEDI.replace('+27', '0'));
  await customer.reads('You have already saved this number.');
  await customer.presses('Got it');

  await customer.presses(/^Pieter Fourie/);
  // The change must be reported as done even though the answer to it is lost.
  await backend.losesAnswer('/recipients/', { method: 'PUT' });
  await typesARecipient(customer, 'Piet', '0835550123');
  await customer.reads('Recipient updated');
  await customer.presses('Piet, +27 83 555 0123');
  await customer.presses('Remove');
  await customer.reads('Recipient removed');
  await customer.readsNoMore('+27 83 555 0123');
  assert.deepEqual(await saved(), []);
});

journey('a purchase opens from My Orders, and its invoice is sent', async ({ customer, backend }) => {
  const [order] = (await accountOf(backend, REGULAR)).digitalOrders;
  await customer.isSignedIn(REGULAR, { link: linkTo('MyOrders') });
  await customer.types(/Find an ordered product/, order?.productName ?? '');
  await backend.fails('/digital-suborders/', { times: 1 });
  await customer.presses(/R 100\.00/, { nth: 0 });
  await customer.presses('Retry');
  await customer.reads(`Order No. ${order?.tbpReconReference}`);
  await customer.presses(/View your products/);
  await customer.reads('Redeem a voucher');
  await customer.presses('Close', { nth: 1 });

  await customer.presses('Request an Invoice');
  await customer.types('Email Address', 'books@example.com');
  await customer.presses(/^Send/);
  // The request reaches the account some time after the press, so it is polled. Comparing the
  // whole list also rules out a second invoice.
  await eventually(async () =>
    assert.deepEqual((await accountOf(backend, REGULAR)).documents, [
      { kind: 'invoice', id: order?.id, email: 'books@example.com' },
    ]),
  );
});

journey('the sample bill takes a long enough reference and no more than its balance', async ({ customer }) => {
  await customer.isSignedIn(NALEDI, { link: linkTo('BillPayments') });
  // Without the dash and spaces this is 15 digits, which keeps Continue disabled; the next
  // reference has 16 and passes.
  await customer.types('Enter reference number', '4005-1234 5678 901');
  await customer.sees('Continue', { disabled: true });
  await customer.types('Enter reference number', '4005-1234 5678 9012');
  await customer.presses('Continue');
  await customer.reads('4005123456789012');
  await customer.sees('Pay Now', { disabled: false });
  await customer.types('Amount', 'R1342,61');
  await customer.reads('Payment amount cannot exceed account balance');
  await customer.sees('Pay Now', { disabled: true });
  await customer.presses('Cancel');

  await customer.presses('View All');
  // The `$` keeps biller-1 from also matching an id such as biller-10.
  await customer.sees({ testId: /biller-1$/ });
  await customer.types('Find a biller', 'forex');
  await customer.seesNoMore({ testId: /biller-1$/ });
  await customer.sees({ testId: /biller-9$/ });
});
