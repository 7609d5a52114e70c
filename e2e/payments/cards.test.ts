import assert from 'node:assert/strict';
import { getsReadyToPay, reachesTheOrderSummary } from '../checkout/steps';
import { journey } from '../journey';
import { REGULAR, WITH_EMPTY_ACCOUNT } from '../steps/people';
import { ASKS_BANK, accountOf, fillsInACard, opensFromMyProfile, PAYS, typesANewCard } from './steps';

journey('cards are added, made the default and removed', async ({ customer, backend }) => {
  const heldCards = async () =>
    (await accountOf(backend, WITH_EMPTY_ACCOUNT)).cards.map(
      ({ maskedCardNumber, isDefault }) => `${maskedCardNumber}${isDefault ? ' default' : ''}`,
    );
  await backend.fails('/cards$', { times: 1 });
  await customer.isSignedIn(WITH_EMPTY_ACCOUNT);
  await opensFromMyProfile(customer, 'Bank Cards');
  await customer.reads('We could not load your cards');
  await customer.readsNoMore('No cards yet');
  await customer.presses('Retry');
  await customer.reads('No cards yet');

  await customer.presses('Add Card');
  await typesANewCard(customer, '4123 4567 0000 6789');
  await customer.reads(PAYS);
  await customer.presses('Add Card');
  // The page calls it a failure, although the card is saved.
  await backend.losesAnswer('/cards/add/', { method: 'POST' });
  await fillsInACard(customer, '5412 3456 0000 3220');
  await customer.presses('Add card');
  await customer.reads('Your card was added successfully');

  await customer.presses(ASKS_BANK);
  await customer.reads('08/2039');
  await backend.fails('/cards/default/', { times: 1 });
  await customer.presses('Set as Default');
  await customer.reads('Your Default Card could not be set');
  await backend.losesAnswer('/cards/default/');
  await customer.presses('Set as Default');
  await customer.sees('default card', { near: ASKS_BANK });

  await customer.presses(PAYS);
  await customer.presses('Remove Card');
  await customer.presses('Cancel');
  await customer.presses('Remove Card');
  await backend.losesAnswer('/cards/', { method: 'DELETE' });
  await customer.pressesTwice('Delete This Card');
  await customer.reads('Card has been deleted');
  await customer.readsNoMore(PAYS);
  assert.deepEqual(await heldCards(), ['54123456****3220 default']);
  assert.equal((await backend.requests('/cards/', 'DELETE')).length, 1);

  // The card page's forms have added nothing to a browser's history.
  await customer.goesBack();
  await customer.sees('Wallet Balance');
});

journey('a card that may have been saved is looked for', async ({ customer, backend }) => {
  await customer.isSignedIn(WITH_EMPTY_ACCOUNT);
  await opensFromMyProfile(customer, 'Bank Cards');
  await customer.reads('No cards yet');
  await customer.presses('Add Card');
  await backend.losesAnswer('/cards/add/', { method: 'POST' });
  await backend.fails('/cards$', { times: 1 });
  await fillsInACard(customer, '5412 3456 0000 3220');
  await customer.presses('Add card');
  await customer.reads("We couldn't confirm this.");
  await customer.reads(ASKS_BANK);
  await customer.readsNoMore('No cards yet');
});

journey(
  'the checkout takes the confirmed card or a new one, and lists one that may have been saved',
  async ({ customer, backend }) => {
    await reachesTheOrderSummary({ customer, backend });
    await getsReadyToPay(customer);
    await customer.presses(PAYS);
    await customer.presses(ASKS_BANK, { near: 'Previously used' });
    await customer.pressesTwice('Confirm');
    await customer.readsNoMore('Previously used');

    await customer.presses(ASKS_BANK);
    await customer.presses('Add credit or debit card');
    await backend.losesAnswer('/cards/add/', { method: 'POST' });
    await backend.fails('/cards$', { times: 1 });
    await fillsInACard(customer, '5412 3456 0000 3220');
    await customer.presses('Add card');
    await customer.reads("We couldn't confirm this.");
    await customer.reads('Expires 08/39');

    await customer.presses('Add credit or debit card');
    await typesANewCard(customer, '4000 1111 0000 4242');
    await customer.readsNoMore('Previously used');
    await customer.reads('Change delivery address');
    await customer.reads('40001111****4242');
  },
);

journey('the checkout offers a card that may have been saved', async ({ customer, backend }) => {
  await reachesTheOrderSummary({ customer, backend });
  await getsReadyToPay(customer);
  await customer.presses(PAYS);
  await customer.presses('Add credit or debit card');
  await fillsInACard(customer, '4000 1111 0000 4242');
  await backend.losesAnswer('/cards/add/', { method: 'POST' });
  await backend.fails('/cards$', { times: 1 });
  await customer.presses('Add card');
  await customer.reads("We couldn't confirm this.");
  await customer.reads(/\*4242/);
});

journey("the membership's card is not removed: its billing moves to the chosen one", async ({ customer, backend }) => {
  await customer.isSignedIn(REGULAR, {
    link: 'https://shop.example.com/?moduleId=kad-module-rushko&screenId=BankCards',
  });
  await customer.presses(/pays for Kudo Savings Plus/);
  await customer.presses('Remove Card');
  await customer.presses(ASKS_BANK, { near: 'Please link a new card' });
  await customer.sees('Link New Card', { disabled: true });
  await customer.presses('I agree to the');
  await backend.losesAnswer('/billingInformation');
  await customer.pressesTwice('Link New Card');
  await customer.reads('New bank card successfully linked');
  await customer.sees(/pays for Kudo Savings Plus/, { near: ASKS_BANK });

  const { cards, membership } = await accountOf(backend, REGULAR);
  const linked = cards.find(({ token }) => membership?.paymentMethod?.token.endsWith(`/${token}`));
  assert.match(linked?.maskedCardNumber ?? '', ASKS_BANK);
  assert.equal(cards.length, 6);
  assert.equal((await backend.requests('/billingInformation', 'PATCH')).length, 1);
});

journey.inBrowser('a site that the card page goes on to cannot call a card saved', async ({ customer, page }) => {
  const body = `<script>
    parent.postMessage('wallet/addcard/success', '*');
    setTimeout(() => document.body.append('Still here'), 500);
  </script>`;
  await page.route('https://elsewhere.example/', (route) => route.fulfill({ contentType: 'text/html', body }));
  await customer.isSignedIn(WITH_EMPTY_ACCOUNT);
  await opensFromMyProfile(customer, 'Bank Cards');
  await customer.presses('Add Card');
  await customer.reads('Name on card');
  await page.frames().at(-1)?.evaluate("location.assign('https://elsewhere.example/')");
  await customer.reads('Still here');
});
