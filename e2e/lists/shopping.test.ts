import assert from 'node:assert/strict';
import { journey } from '../journey';
import type { Backend } from '../steps/backend';
import { deliver } from '../steps/delivered';
import { NALEDI, REGULAR, WITH_EMPTY_ACCOUNT } from '../steps/people';
import { opensMyShop, ownerAddsProducts, productNames } from './steps';

const LIST_PAGE = '/product-list-page';

async function quantities(backend: Backend) {
  const { carts } = await backend.account<{ carts: { lineItems: { quantity: number }[] }[] }>();
  return carts.flatMap(({ lineItems }) => lineItems.map(({ quantity }) => quantity));
}

journey('a list adds one more of each product that can go into the basket', async ({ customer, backend }) => {
  await backend.send('POST', '/local/basket', {
    mobile: NALEDI,
    lines: [{ name: 'Karoo Springs Cola 2 L', quantity: 3 }],
  });
  const airtime = (await backend.products()).find(({ name }) => name === 'Veldfone Airtime R29');
  await ownerAddsProducts(backend, REGULAR, 'Braai Day', [airtime?.id ?? '']);
  await opensMyShop(customer);
  await customer.reads('Order Again');
  await backend.fails(LIST_PAGE);
  await customer.presses('Braai Day');
  await customer.reads('Something went wrong');
  await backend.recovers();
  await customer.presses('Retry');
  await customer.reads('6 results');
  await customer.pressesTwice('Add All to Basket');
  await customer.reads('Products added to basket');
  assert.deepEqual((await quantities(backend)).sort(), [1, 1, 1, 4]);
  assert.equal((await customer.isTracked('add_all_to_cart_my_list')).product_quantity_added, '7');
});

journey('an earlier order goes back into the basket', async ({ customer, backend }) => {
  await deliver(backend, {
    'Highveld Mill Seed Loaf 800 g': 3,
    'Little Acre Lemons 1 kg': 2,
    'Highveld Mill Apple Pie': 1,
  });
  await backend.send('POST', '/local/product', { name: 'Highveld Mill Apple Pie', inStock: false });
  await opensMyShop(customer);
  await customer.presses({ testId: 'rapid-reorder-tile' });
  await customer.reads('Highveld Mill Apple Pie');
  await customer.presses(/^View All/, { near: 'Highveld Mill Apple Pie' });
  await customer.reads('3 results');
  await customer.presses('Add All to Basket');
  await customer.reads('Products added to basket');
  assert.deepEqual(await quantities(backend), [3, 2]);
});

journey('the last of 51 favourites comes, also after one was taken off', async ({ customer, backend }) => {
  await opensMyShop(customer, REGULAR);
  await customer.presses('Save for Later');
  await customer.reads('51 results');
  await customer.presses('Sort');
  await customer.presses(/^Name \(?A/);
  await customer.longPresses(/^Blue Heron|^Casa Lenzi/);
  await customer.presses('Remove from Save for Later');
  await customer.reads('50 results');
  const { favourites } = await backend.account<{ favourites: string[] }>(REGULAR);
  const names = await productNames(
    backend,
    favourites.map((productId) => ({ productId })),
  );
  await customer.scrollsTo(names.sort().at(-1) ?? 'no favourite');
});

journey('lists that fail to load are not shown as none', async ({ customer, backend }) => {
  await backend.fails('/get-lists', { times: 1 });
  await opensMyShop(customer);
  await customer.presses('Cancel');
  await customer.reads("We couldn't load your lists.");
  await customer.presses('Retry');
  await customer.sees('Weekly Basics');
});

journey('favourites that fail to load are asked for once, until "Retry"', async ({ customer, backend }) => {
  await opensMyShop(customer);
  await customer.reads('Order Again');
  await backend.fails(LIST_PAGE);
  await customer.presses('Save for Later');
  await customer.reads('Something went wrong');
  await backend.recovers();
  await customer.presses('Retry');
  await customer.reads('5 results');
  const asked = (await backend.requests(LIST_PAGE)).filter(({ body }) => JSON.stringify(body).includes('orderCount'));
  assert.equal(asked.length, 2);
});

journey('a customer without orders is told so', async ({ customer }) => {
  await opensMyShop(customer, WITH_EMPTY_ACCOUNT);
  await customer.presses({ testId: 'rapid-reorder-tile' });
  await customer.reads('No Completed Orders yet');
  await customer.goesBack();
  await customer.presses({ testId: 'my-regulars-tile' });
  await customer.reads('Products that you have shopped before');
  await customer.goesBack();
  await customer.presses({ testId: 'create-new-list-link' });
  await customer.reads('No regulars yet');
});
