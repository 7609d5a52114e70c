/*
 * Walks from Discover through its categories to a product list and back up again. On the way down
 * the category tree fails once and the rails fail until the back end recovers. On the way up,
 * "Back" is pressed on three levels, and a text of the page above is checked after each press.
 */
import { journey } from '../journey';

journey('Discover leads down to a list, and each back arrow one page up', async ({ customer, backend }) => {
  await backend.fails('display-category-tree', { times: 1 });
  await customer.isSignedIn();
  await customer.presses('Discover');
  await customer.presses('Retry');
  await customer.presses('Drinks');

  // With every rail down the page says so, not that there is nothing.
  await backend.fails('product-list-page');
  await customer.presses('Cold Drinks');
  await customer.reads('Something went wrong');
  // The failure was set without `times`, so "Retry" can succeed only after this.
  await backend.recovers();
  await customer.presses('Retry');
  await customer.presses('View All', { near: 'Soft Drinks' });
  await customer.readsNoMore('Soft Drinks');
  await customer.reads('Fizzwick Lemonade 2 L');

  await customer.presses('Back');
  await customer.reads('Soft Drinks');
  // Hyper has no other cold drinks.
  for (const name of ['Vygie Valley Lunch Box Juice 24 Pack', 'Karoo Springs Spring Water 24 Pack']) {
    await backend.send('POST', '/local/product', { name, ranged: false });
  }
  await customer.presses(/^Hyper, /);
  await customer.reads('No results found');
  await customer.presses('Back');
  await customer.sees('Wine & Beer');
  await customer.presses('Back');
  await customer.sees('Food Cupboard');
});
