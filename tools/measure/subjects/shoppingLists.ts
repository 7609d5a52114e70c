/*
 * Walks once through a shopping list that holds the whole catalogue, with 2,000 contacts to
 * invite, and prints what it costs. Mounted rows are counted through the checkboxes and "Send
 * Invite" texts in the document, renders through the page's `renders` counter, and favourites
 * through the request log. The steps share one page and build on each other: edit and rename,
 * invite, save, then open the favourites.
 */
import type { Browser } from 'playwright-core';
import { opensMyShop, ownerAddsProducts } from '../../../e2e/lists/steps';
import { REGULAR } from '../../../e2e/steps/people';
import { type Bench, openPhone, print, RENDER_COUNTER } from '../bench';

const SETTLING_MS = 1500;

export async function report({ browser, url }: Bench) {
  const list = await measureShoppingLists(browser, url);
  print('Rows mounted of 2,000 contacts', String(list.contactRows), 'a few screenfuls');
  print(`  of a list's ${list.products} products`, String(list.productRows), 'a few screenfuls');
  print("Components rendered by a letter of a list's name", String(list.renderedByLetter), 'no product row');
  print('Calls for favourites while the catalogue is down', String(list.favouritesCalls), 'should be 1');
}

/** Long lists mount a few screenfuls, a letter of the name renders no product, and favourites are asked for once. */
async function measureShoppingLists(browser: Browser, url: string) {
  const { context, page, backend, customer } = await openPhone(browser, url, RENDER_COUNTER);
  // An init script runs at each navigation before the page's own scripts, so the app finds this
  // count when it starts; it has to be added before My Shop is opened.
  await context.addInitScript("localStorage.setItem('contacts-count', '2000')");
  const everything = (await backend.products()).map(({ id }) => id);
  await ownerAddsProducts(backend, REGULAR, 'Month End', everything);
  await opensMyShop(customer, REGULAR);

  await customer.presses('Month End');
  await customer.presses('Edit');
  // An edit shows 400 products at most.
  const products = Number.parseInt(await customer.reads(/^\d{3} products added/), 10);
  // Leaves the name one letter short. The "s" below is the only key that is counted, and it makes
  // the "Months" that is awaited after saving.
  await customer.types('List Name', 'Month');
  await page.waitForTimeout(SETTLING_MS);
  // Has to come before the invite is opened, while the edit form is in front.
  const productRows = await page.getByRole('checkbox').count();
  await page.evaluate('renders.rendered = 0');
  await page.keyboard.type('s');
  const renderedByLetter = await page.evaluate<number>('renders.rendered');

  await customer.presses('Invite');
  await customer.sees('Send Invite');
  await page.waitForTimeout(SETTLING_MS);
  const contactRows = await page.getByText('Send Invite').count();

  await customer.presses('Done');
  await customer.presses('Save Changes');
  await customer.sees('Months');
  // The failure is set only after the list is saved, so that the steps before still had a working
  // catalogue.
  await backend.fails('/product-list-page');
  // These calls are told apart by path and method only, so earlier ones are subtracted.
  const before = (await backend.requests('/catalogue/api/v3', 'POST')).length;
  await customer.presses('Save for Later');
  await page.waitForTimeout(SETTLING_MS);
  const favouritesCalls = (await backend.requests('/catalogue/api/v3', 'POST')).length - before;
  await context.close();
  return { products, productRows, contactRows, renderedByLetter, favouritesCalls };
}
