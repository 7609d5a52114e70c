import { journey } from '../journey';
import { NALEDI, PIETER } from '../steps/people';

const GROCERIES_FULL = { serviceOptionId: 'sixty-min-delivery', full: true };

journey('the pill of a delivery that fills up says so', async ({ customer, backend }) => {
  await customer.isSignedIn(NALEDI);
  await customer.presses('Discover');
  await customer.reads('9-10am');
  // Answers once the socket is open.
  await backend.send('POST', '/local/socket', { mobile: NALEDI, message: {} });
  await backend.send('POST', '/local/capacity', GROCERIES_FULL);
  await customer.reads('SLOTS FULL');
  await customer.presses('Groceries, slots full');
  await customer.sees('Groceries, slots full', { selected: true });
});

journey('in the first slot display a dialog tells of it, and of the other delivery', async ({ customer, backend }) => {
  await customer.isSignedIn(PIETER);
  await customer.reads('Basket');
  await backend.send('POST', '/local/socket', { mobile: PIETER, message: {} });
  await backend.send('POST', '/local/capacity', GROCERIES_FULL);
  await customer.reads('60 MIN ORDERS HAVE REACHED THEIR LIMIT');
  await customer.reads('orders are still available!');
  await customer.presses('Continue Browsing');
  await customer.readsNoMore('REACHED THEIR LIMIT');
});
