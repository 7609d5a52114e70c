/*
 * Makes, edits, leaves and deletes shopping lists, mostly while calls fail or their answers are
 * lost. A lost answer means that the back end did the work and the app does not know it, so a
 * careless repeat would make a second list. The stories therefore act on the screen and then
 * compare with the lists the back end holds. Names and products are checked there, because a text
 * on the screen alone would not reveal a double list or a dropped product.
 */
import assert from 'node:assert/strict';
import { journey } from '../journey';
import { eventually } from '../steps/eventually';
import { picksFromTheLibrary } from '../steps/files';
import { REGULAR } from '../steps/people';
import { FAILURE, listNamed, listsOf, opensMyShop, picksBySearch, productNames } from './steps';

const LOAF = 'Highveld Mill Seed Loaf 800 g';
const PIE = 'Highveld Mill Apple Pie';

journey('a list is made once, although the answer and the look after it are lost', async ({ customer, backend }) => {
  await opensMyShop(customer);
  await customer.presses({ testId: 'create-list-tile' });
  await customer.sees('Name Your List', { disabled: true });
  await customer.types('Name your list', 'Picnic');
  await customer.presses(/^Select /);
  await customer.reads('1 products added');
  await picksBySearch(customer, 'apple pie', PIE);
  await customer.reads('2 products added');

  await backend.losesAnswer('/mylists/create');
  // After the lost answer the app looks whether the list exists. Both failures hit that look, so
  // the app can only say that it could not confirm.
  await backend.fails('/get-lists', { times: 2 });
  await customer.pressesTwice('Save Changes');
  await customer.reads("We couldn't confirm this.");
  await customer.presses('Retry');
  await customer.reads('Lists are even better with friends!');
  // The pie was picked second, so it must stand at index 1: the order of picking is kept.
  // `listNamed` also needs the list to exist after the double press.
  assert.equal((await productNames(backend, (await listNamed(backend, 'Picnic')).Products))[1], PIE);

  await customer.presses('Invite Friends');
  await customer.reads('Friends (1)');
  await customer.presses('Done');
  await customer.reads('2 results');
});

journey('a new list that was renamed after a lost answer is still one list', async ({ customer, backend }) => {
  await opensMyShop(customer);
  await customer.presses({ testId: 'create-list-tile' });
  await customer.types('Name your list', 'Piknic');
  await backend.losesAnswer('/mylists/create');
  await backend.fails('/get-lists', { times: 2 });
  await customer.presses('Save Changes');
  await customer.reads(FAILURE);
  await customer.presses('Cancel');
  await customer.types('List Name', 'Picnic');
  await customer.presses('Save Changes');
  // The full array is compared, so a leftover "Piknic" beside "Picnic" would fail. The first save
  // did make the list under the old name, and the second has to rename that one.
  await eventually(async () =>
    assert.deepEqual(
      (await listsOf(backend)).map(({ Name }) => Name),
      ['Braai Day', 'Weekly Basics', 'Picnic'],
    ),
  );
});

journey('an edit that fails half-way loses nothing, and is finished by "Retry"', async ({ customer, backend }) => {
  // What is sold no more can be taken off all the same.
  await backend.send('POST', '/local/product', { name: LOAF, ranged: false });
  await opensMyShop(customer);
  await customer.presses('Weekly Basics');
  await customer.presses('Edit');
  await customer.presses(LOAF, { near: '6 products added' });
  await customer.presses('Back', { near: 'Edit My List' });
  await customer.presses('Cancel');
  await customer.types('List Name', 'Basics');
  await customer.presses({ testId: 'search-input-container' });
  await customer.sees('Search Input Field');
  await customer.goesBack();
  await customer.presses('Invite');
  await customer.presses('Done');
  // The new name was typed before the search and the invitation were opened, and must still be
  // there after both.
  await customer.sees('List Name', { value: 'Basics' });
  await picksBySearch(customer, 'apple pie', PIE);
  // Six products, less the loaf, plus the pie, are six again.
  await customer.reads('6 products added');

  // Only the adding fails, once. The rename and the removal belong to the same save, and "Retry"
  // has to bring all three to the end.
  await backend.fails('/add-products', { times: 1 });
  await customer.presses('Save Changes');
  await customer.reads('Adding Your Products.');
  await customer.presses('Retry');
  await customer.sees('Basics');
  const names = await productNames(backend, (await listNamed(backend, 'Basics')).Products);
  // The length alone would also be 6 if nothing had changed, so the loaf must be gone and the pie
  // must come last.
  assert.deepEqual([names.length, names.includes(LOAF), names.at(-1)], [6, false, PIE]);
});

journey(
  'who saves a list that its owner has deleted is told so, and is back among the others',
  async ({ customer, backend }) => {
    await opensMyShop(customer);
    await customer.presses('Braai Day');
    await customer.presses('Edit');
    await customer.presses('Oak & Ember Charcoal 4 kg', { near: '5 products added' });
    await customer.reads('4 products added');
    // The deletion is sent straight to the back end with the owner's token while the editor stays
    // open on the screen, so the app does not learn of it before it saves.
    const headers = { authorization: `Bearer ${(await backend.session(REGULAR)).accessToken}` };
    const { id } = await listNamed(backend, 'Braai Day');
    await backend.send('DELETE', `/catalogue/api/products/mylists/${id}`, undefined, headers);
    await customer.presses('Save Changes');
    await customer.reads('The list “Braai Day” has been deleted.');
    await customer.sees('Weekly Basics');
    await customer.seesNoMore('Braai Day');
  },
);

journey('a save after failed loads changes the opened list, and removes no product', async ({ customer, backend }) => {
  await opensMyShop(customer);
  await customer.presses('Braai Day');
  // Another list, with five products, is opened first. If the editor later mixed up the two lists,
  // the wrong one would be renamed or the count of six would change.
  await customer.reads('5 results');
  await customer.goesBack();
  await backend.fails('/linked-users');
  await customer.presses('Weekly Basics');
  await customer.presses('Cancel');
  await customer.reads('6 results');
  // The editor now cannot load the products. It must not take those it could not show for products
  // that were removed.
  await backend.fails('/product-list-page');
  await customer.presses('Edit');
  await customer.presses('Cancel');
  await customer.types('List Name', 'Basics');
  await customer.presses('Save Changes');
  await customer.sees('Basics');
  // The rename went through and all six products are still in the list.
  assert.equal((await listNamed(backend, 'Basics')).Products?.length, 6);
});

journey('the owner deletes a list, and a member only leaves one', async ({ customer, backend }) => {
  await opensMyShop(customer);
  // Both deletions lose their answer, yet the app has to report each list as removed.
  await backend.losesAnswer('/mylists/', { method: 'DELETE' });
  for (const name of ['Weekly Basics', 'Braai Day']) {
    await customer.presses(name);
    await customer.presses('Edit');
    await customer.presses('Delete list');
    await customer.presses('Yes');
    await customer.reads(`Your list, “${name}”, has been removed`);
  }
  // Both lists are gone for this customer. The next line asks as another user, for whom "Braai
  // Day" still exists but without collaborators: leaving took out the member and not the list.
  assert.deepEqual(await listsOf(backend), []);
  assert.deepEqual((await listNamed(backend, 'Braai Day', '+27820000007')).CollaboratorIds, []);
});

journey.inBrowser('a member gives a list a new photo', async ({ customer, backend, page }) => {
  // Kept from before the edit, because the new image id is not known in advance and can only be
  // compared with the old one.
  const before = await listNamed(backend, 'Braai Day');
  await opensMyShop(customer);
  await customer.presses('Braai Day');
  await customer.presses('Edit');
  await customer.presses('Change the photo');
  await picksFromTheLibrary(customer, page);
  await customer.presses('Save Changes');
  await eventually(async () => assert.notEqual((await listNamed(backend, 'Braai Day')).ImageId, before.ImageId));
  // Changing the photo must leave the products as they were, in the same order.
  assert.deepEqual((await listNamed(backend, 'Braai Day')).Products, before.Products);
});
