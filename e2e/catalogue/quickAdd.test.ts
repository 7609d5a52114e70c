/*
 * Exercises the buttons on product cards in a search list: plus, minus, the variant chooser,
 * saving for later and sponsored reporting. Each journey opens the list with a query, acts on a
 * card by its accessible label and then asks the backend what was stored. That last step matters
 * because the card changes before the server has answered, so the screen alone proves little.
 */
import assert from 'node:assert/strict';
import { journey } from '../journey';
import { MILK, opensTheList } from '../search/steps';
import { eventually } from '../steps/eventually';
import { NALEDI } from '../steps/people';
import { basketHolds } from './steps';

const HONEY = 'Vygie Valley Raw Comb Honey 250 g';

// Both cards have to pass the same steps with the same labels, so a change to one label breaks one
// of the two runs.
for (const isUiLibraryCard of [false, true]) {
  const card = isUiLibraryCard ? "the design system's card" : "the package's card";

  journey(`plus and minus on ${card} fill and empty the basket`, async ({ customer, backend }) => {
    const flags = { 'super-app-enable-ui-library-product-card': isUiLibraryCard };
    // The flag is set before the list is opened, since it decides which card is drawn.
    await backend.send('POST', '/local/flags', { mobile: NALEDI, flags });
    await opensTheList(customer, 'Search=full+cream');
    await customer.presses(`Add, ${MILK}`);
    await customer.pressesTwice(`Add one, ${MILK}`);
    // The first press adds 1 and the double press 2 more, which makes 3; quick presses may not be
    // lost or merged.
    await basketHolds(backend, { [MILK]: 3 });

    await customer.pressesTwice(`Remove one, ${MILK}`);
    await customer.presses(`Remove one, ${MILK}`);
    // At zero the stepper gives way to the Add button again.
    await customer.sees(`Add, ${MILK}`);
    await basketHolds(backend, {});
  });
}

journey("at a product's limit a toast says so and the number stays", async ({ customer, backend }) => {
  await opensTheList(customer, 'Search=comb+honey');
  await customer.presses(`Add, ${HONEY}`);
  // The limit is 2: the first press here reaches it, and the second is refused with the toast.
  await customer.pressesTwice(`Add one, ${HONEY}`);
  await customer.reads('Max quantity reached');
  assert.equal(await customer.reads({ testId: /quantity-setter-quantity$/ }), '2');
  await basketHolds(backend, { [HONEY]: 2 });
});

journey('a product with flavours asks which, and its badge counts them all', async ({ customer, backend }) => {
  const [strawberry, peach] = ['Mooi Meadow Strawberry Yoghurt 1 kg', 'Mooi Meadow Peach Yoghurt 1 kg'];
  await opensTheList(customer, 'Search=strawberry+yoghurt');
  await customer.presses(`Add, ${strawberry}`);
  await customer.reads('CHOOSE AN OPTION');
  await customer.presses(`Add, ${peach}`);
  await customer.presses(`Add one, ${peach}`);
  await customer.presses('Continue Shopping');
  // The badge sits on the strawberry card although both pots are peach, because it adds up all
  // flavours.
  await customer.sees(`Quantity 2, change, ${strawberry}`);
  await basketHolds(backend, { [peach]: 2 });
});

journey(
  'the chooser counts a weighed variant on one line, and takes back what was refused',
  async ({ customer, backend }) => {
    const [cheese, chakalaka] = ['Oak & Ember Cheese Wors (450g - 550g)', 'Oak & Ember Chakalaka Wors (450g - 550g)'];
    // Polls, since the number is corrected some time after the press and the first reading may
    // still be the old one.
    const stepperShows = (quantity: string) =>
      eventually(async () => assert.equal(await customer.reads({ testId: /quantity-setter-quantity$/ }), quantity));
    await opensTheList(customer, 'Search=cheese+wors');
    await customer.presses(`Add, ${cheese}`);
    // The kilogram's price, not the pack's.
    await customer.reads('R114');
    await customer.presses(`Add, ${chakalaka}`);
    await customer.presses(`Add one, ${chakalaka}`);
    // The chooser offers packs, but the basket holds them under the product sold per kilogram, as
    // two on one line.
    await basketHolds(backend, { 'Oak & Ember Chakalaka Wors Per Kg': 2 });

    await backend.fails('/carts/update');
    await customer.presses(`Add one, ${chakalaka}`);
    await customer.reads('Failed to update your basket.');
    // The refused press would have made 3, so the stepper has to return to the 2 that the server
    // still holds.
    await stepperShows('2');
  },
);

journey('a long press saves for later, and a failed save is not shown as done', async ({ customer, backend }) => {
  // The anchors keep this to the card itself, leaving out test ids that merely begin the same way.
  const card = { testId: /^product-card-[0-9a-f]{24}$/ };
  const saved = async () => (await backend.account<{ favourites: string[] }>()).favourites;
  const before = await saved();
  await opensTheList(customer, 'Search=lactose+free+milk');

  await backend.fails('/favourites/', { times: 1 });
  await customer.longPresses(card, { nth: 0 });
  await customer.presses('Save for Later');
  await customer.reads("We couldn't save this product. Please try again.");
  // Compared with the list from before, because the account may already hold favourites.
  assert.deepEqual(await saved(), before);

  // Here the save is carried out and just its answer is lost, so the app must still find out that
  // it succeeded.
  await backend.losesAnswer('/favourites/');
  await customer.longPresses(card, { nth: 0 });
  await customer.presses('Save for Later');
  await customer.reads('Product saved for later');
  // Exactly one more than before: neither the failed try nor a repeat after the lost answer may
  // add another.
  assert.equal((await saved()).length, before.length + 1);

  await customer.longPresses(card, { nth: 0 });
  await customer.sees('Remove from Save for Later');
});

journey.inBrowser(
  'a sponsored card reports one impression, and a click for every plus',
  async ({ customer, backend }) => {
    const cereal = 'Early Ibis Cocoa Crunch 375 g';
    await opensTheList(customer, 'Search=cocoa+crunch');
    await customer.reads('SPONSORED');
    // The impression has to be reported before any press, for merely showing the card.
    await backend.hears('/first-i/');
    await customer.presses(`Add, ${cereal}`);
    await customer.presses(`Add one, ${cereal}`);
    // One click for the first add and one for the plus. Waiting for both also gives a second
    // impression time to turn up before the count below.
    await backend.hears('/second-c/', 2);
    assert.equal((await backend.requests('/first-i/')).length, 1);
  },
);
