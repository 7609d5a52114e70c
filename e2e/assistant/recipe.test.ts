/*
 * Follows a recipe from the chat into the basket and into a PDF. The first journey takes its
 * expectations from the backend's own recipe list, so the ingredients are not repeated here. It
 * then checks that what the basket already holds is neither doubled nor lowered.
 */
import assert from 'node:assert/strict';
import { cartsHold, fillsTheBasket } from '../cart/steps';
import { journey } from '../journey';
import { asks, opensTheChat, steersTheAnswer } from './chatSteps';

const BOLOGNESE = 'Spaghetti Bolognese';

journey('all fresh ingredients are added once, and none is taken out', async ({ customer, backend }) => {
  const recipes = await backend.get<{ title: string; fresh: string[] }[]>('/local/recipes');
  // The first fresh ingredient plays the one already in the basket; the others are still to be
  // added.
  const [held = '', ...others] = recipes.find(({ title }) => title === BOLOGNESE)?.fresh ?? [];
  await fillsTheBasket(backend, { [held]: 3 });
  // The basket is then loaded only when the ingredients are added.
  await backend.fails('/carts/user');
  await opensTheChat(customer);
  await steersTheAnswer(backend, { packetBytes: 97 });
  await asks(customer, `${BOLOGNESE} recipe`);
  await customer.reads('Brown 1000 g of mince');
  await customer.sees('Like response');

  await customer.presses('View full recipe');
  await customer.reads('Pantry Items');
  await customer.presses('View All', { nth: 0 });
  // The screen counts the ingredient in the basket as well, hence the one on top of the others.
  await customer.reads(`${others.length + 1} Fresh Ingredients`);
  await backend.recovers();
  // Two quick presses must count as one: the others end at 1 each, the held one stays at 3, and a
  // single event counts only the others.
  await customer.pressesTwice('Add all ingredients to basket');
  await cartsHold(backend, [{ [held]: 3, ...Object.fromEntries(others.map((name) => [name, 1])) }, {}]);
  const event = await customer.isTracked('add_all_to_cart_nimbi_chat');
  assert.equal(Number(event.product_quantity_added), others.length);
  assert.equal(customer.events().filter(({ name }) => name === 'add_all_to_cart_nimbi_chat').length, 1);
});

journey.inBrowser('a recipe is shared as a PDF under its title', async ({ customer, page }) => {
  await opensTheChat(customer);
  await asks(customer, `${BOLOGNESE} recipe`);
  await customer.sees('Like response');
  // The wait starts before the press, or a quick download could be missed.
  const download = page.waitForEvent('download');
  await customer.presses('Share recipe as PDF');
  assert.equal((await download).suggestedFilename(), `${BOLOGNESE}.pdf`);
  const [start] = await (await (await download).createReadStream()).toArray();
  // A PDF starts with these characters, so an error page saved under the right name would fail.
  assert.match(String(start), /^%PDF-/);
});
