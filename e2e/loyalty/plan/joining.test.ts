import assert from 'node:assert/strict';
import { journey } from '../../journey';
import { ASKS_BANK, DECLINED, fillsInACard, PAYS } from '../../payments/steps';
import { eventually } from '../../steps/eventually';
import { NALEDI, PIETER, REGULAR, WITH_EMPTY_ACCOUNT } from '../../steps/people';
import {
  choosesTheCard,
  confirmsTheCard,
  entersThePromoCode,
  givesAPlan,
  LOYALTY_HOME,
  PAYMENT,
  PROMO_CODE_ROW,
  planOf,
} from './steps';

journey('a customer joins at half price, and is charged once what the screen named', async ({ customer, backend }) => {
  await customer.isSignedIn(NALEDI, { link: LOYALTY_HOME });
  await customer.presses(/^Upgrade to Kudo Savings Plus/);
  await customer.presses('Start Saving!');
  await customer.reads('R99 pm');

  for (const [code, refusal] of [
    ['EXPIRED', 'Your promo code has expired'],
    ['REDEEMED', 'Your promo code has been redeemed'],
    ['NONSENSE', 'Could not apply promo code'],
  ] as const) {
    await customer.presses(PROMO_CODE_ROW);
    await entersThePromoCode(customer, code);
    await customer.reads(refusal);
    await customer.presses('Got It');
  }
  await customer.presses(PROMO_CODE_ROW);
  await entersThePromoCode(customer, ' halfprice ');
  await customer.presses('Got It');
  await customer.reads('R49.50 pm');
  await customer.reads('Save 50% for 3 months');
  await customer.reads(/^You’ll be billed R49.50 today and on the .* month, but R99.00 from the 4th payment on\./);

  await choosesTheCard(customer, PAYS, DECLINED);
  await confirmsTheCard(customer, '12');
  await customer.sees('Pay Now', { disabled: true });
  await customer.types('Enter CVV Number', '123');
  await customer.presses('Pay Now');
  await customer.reads('We couldn’t charge your card');
  await customer.presses('Got It');

  await choosesTheCard(customer, DECLINED, ASKS_BANK);
  await customer.sees('Pay Now', { disabled: true });
  await confirmsTheCard(customer, '737');
  await customer.pressesTwice('Pay Now');
  await customer.reads('Congratulations!');
  await customer.presses('My Kudo Savings');
  await customer.reads('Manage KS+ Subscription');

  const { status, card, charges } = await planOf(backend);
  assert.deepEqual({ status, card, charges }, { status: 'active', card: '3220', charges: [4950] });
  const sent = (await backend.requests<object>('/ksplus/register')).flatMap(({ body }) => Object.values(body));
  assert.ok(!sent.includes('737'));
});

journey('a plan that is paid while the network goes is told when that is back', async ({ customer, backend }) => {
  await customer.isSignedIn(NALEDI, { link: PAYMENT });
  await confirmsTheCard(customer);
  const answer = await customer.waitsForAnswersFrom('/ksplus/register');
  await customer.presses('Pay Now');
  await eventually(async () => assert.deepEqual((await planOf(backend)).charges, [9900]));
  await customer.losesTheNetwork();
  await customer.reads('It looks like you’re offline.');
  await answer();
  await customer.findsTheNetworkAgain();
  await customer.reads('Congratulations!');
});

journey('a payment whose answer is lost is not made again', async ({ customer, backend }) => {
  await customer.isSignedIn(PIETER, { link: PAYMENT });
  await confirmsTheCard(customer);

  // With this call the start also reads the plan, and would meet the fault.
  await backend.hears('/device-notifications');
  await backend.fails('/ksplus/profile', { times: 1 });
  await customer.presses('Pay Now');
  await customer.reads('Your payment method has failed');
  await customer.presses('Got It');
  assert.deepEqual((await planOf(backend, PIETER)).charges, []);

  await backend.losesAnswer('/ksplus/register');
  const answerLookUp = await customer.waitsForAnswersFrom('/ksplus/profile');
  const lookUps = (await backend.requests('/ksplus/profile')).length;
  await customer.presses('Pay Now');
  await backend.hears('/ksplus/profile', lookUps + 1);
  await backend.fails('/ksplus/profile', { times: 1 });
  await answerLookUp();
  await customer.reads("We couldn't confirm this.");
  await customer.presses('Got It');

  await customer.presses('Pay Now');
  await customer.seesNoMore('Pay Now');
  assert.deepEqual((await planOf(backend, PIETER)).charges, [9900]);
  assert.equal((await backend.requests('/gateway/dsl/brands/brindle/countries/ZA/ksplus/register')).length, 1);
});

journey('a member who follows a promo link is not charged', async ({ customer, backend }) => {
  await customer.isSignedIn(REGULAR, { link: `${PAYMENT}?promoCode=+save20%20` });
  await customer.reads('Promo Code Available');
  await customer.presses('Apply Promo Code');
  await customer.presses('Got It');
  await customer.reads('R79 pm');
  await confirmsTheCard(customer);
  await customer.presses('Pay Now');
  await customer.reads('Manage KS+ Subscription');
  assert.deepEqual((await planOf(backend, REGULAR)).charges, []);
  // An iPhone cannot swipe back under the loader.
  await customer.reads('R62.40');
  await customer.goesBack();
  await customer.sees('Discover');
});

for (const [isAmexEnabled, toast] of [
  [false, 'Payment method added'],
  [true, 'Your card was added successfully'],
] as const) {
  journey(`a first card is added and pays for the plan: "${toast}"`, async ({ customer, backend }) => {
    const flags = { 'enable-amex-app': isAmexEnabled };
    await backend.send('POST', '/local/flags', { mobile: WITH_EMPTY_ACCOUNT, flags });
    await backend.fails('/paymentCards', { times: 1 });
    await customer.isSignedIn(WITH_EMPTY_ACCOUNT, { link: PAYMENT });
    await customer.reads('There was an error fetching your cards.');
    await customer.presses('Retry');
    await customer.reads('Add your first payment method below.');

    await customer.presses('Add New Card');
    await customer.types('Card number', '3712 345600 04242');
    await customer.types('Name on card', 'L Naidoo');
    await customer.types('Expiry', '08/39');
    await customer.types('CVV', '1234');
    await customer.presses('Add card');
    await customer.reads(toast);

    await confirmsTheCard(customer, isAmexEnabled ? '1234' : '123');
    assert.equal((await backend.requests('/paymentCards', 'GET')).length, 3);
    await backend.losesAnswer('/ksplus/register');
    await customer.presses('Pay Now');
    await customer.reads('Congratulations!');
    const { card, charges } = await planOf(backend, WITH_EMPTY_ACCOUNT);
    assert.deepEqual({ card, charges }, { card: '4242', charges: [9900] });
  });
}

journey('a card that was saved without an answer is offered, and not told as failed', async ({ customer, backend }) => {
  await customer.isSignedIn(NALEDI, { link: PAYMENT });
  await customer.presses('Add New Card');
  await fillsInACard(customer, '4000 1111 0000 4242');
  await backend.losesAnswer('/cards/add/', { method: 'POST' });
  await customer.presses('Add card');
  await customer.reads('Payment method added');
  await customer.reads(/\*4242/);
});

journey('a cancelled plan is reactivated on the chosen card, never on the former', async ({ customer, backend }) => {
  await givesAPlan(backend, NALEDI, 'cancelled', 5);
  await customer.isSignedIn(NALEDI, { link: LOYALTY_HOME });
  await customer.presses(/Reactivate$/);
  await customer.presses('Reactivate My Plan');
  await choosesTheCard(customer, PAYS, ASKS_BANK);
  await confirmsTheCard(customer);

  await customer.soonGivesUpOn('/billingInformation');
  await backend.fails('/billingInformation', { status: 503, delayMs: 1500, times: 1 });
  await customer.presses('Pay Now');
  await customer.reads('Your payment method has failed');
  await customer.presses('Got It');
  assert.deepEqual((await planOf(backend)).charges, []);

  await customer.presses('Pay Now');
  await customer.presses("Let's Go Shopping!");
  await customer.reads('Destinations');
  const { status, card, charges } = await planOf(backend);
  assert.deepEqual({ status, card, charges }, { status: 'active', card: '3220', charges: [9900] });
});

journey('the terms are read two links deep, and retraced', async ({ customer, backend }) => {
  await customer.isSignedIn(NALEDI, { link: PAYMENT });
  await backend.fails('kudosavingsplus', { times: 1 });
  await customer.presses('Terms and Conditions');
  await customer.reads("Sorry, we couldn't fetch Terms & Conditions content");
  await customer.presses('Retry');
  await customer.presses('Write to us');
  await customer.isSentTo(/^mailto:/);
  await customer.presses('Billing and promo codes');
  await customer.reads('Your billing date');
  await customer.presses('Refunds');
  await customer.reads('is always refunded in full');
  await customer.goesBack();
  await customer.reads('Your billing date');
  await customer.goesBack();
  await customer.presses('Close');
  await customer.reads('Monthly Fee');
});

journey(
  'a promo link waits for the sign-in, and a card form that has ended adds no card',
  async ({ customer, backend }) => {
    await backend.send('POST', '/local/flags', { mobile: NALEDI, flags: { 'enable-amex-app': true } });
    await customer.opensTheApp(`${PAYMENT}?promoCode=halfprice`);
    await customer.signsIn();
    await customer.presses('Apply Promo Code');
    await customer.presses('Got It');
    await customer.reads('R49.50 pm');

    await customer.presses('Add New Card');
    await customer.types('Card number', '4242 4242 4242 4242');
    await backend.send('POST', '/local/clock', { advanceMs: 31 * 60 * 1000 });
    await customer.presses('Add card');
    await customer.reads('Failed to add card');
    await customer.sees(PAYS);
  },
);
