import assert from 'node:assert/strict';
import type { OrderGroup } from 'kad-contracts/orders';
import type { Cast } from '../drivers/driver';
import { journey } from '../journey';
import type { Customer } from '../steps/customer';
import { eventually } from '../steps/eventually';
import { screenLink } from '../steps/links';
import { NALEDI, PIETER } from '../steps/people';
import { BANNER_ROW } from '../tracking/steps';
import { ASKS_BANK, accountOf, DECLINED, PAYS } from './steps';

/** An order from another phone is declined, and Home offers to pay again. */
async function isOfferedToPayAgain({ customer, backend }: Cast, mobile = NALEDI) {
  const lines = [{ name: 'Oak & Ember Charcoal 4 kg', quantity: 3 }];
  const { id } = await backend.send<OrderGroup>('POST', '/local/order', { mobile, lines, card: '0002' });
  await customer.isSignedIn(mobile);
  await customer.reads('order tracking');
  const message = { code: 'payment.order', status: 'failed', orderGroupId: id };
  await backend.send('POST', '/local/socket', { mobile, message });
  await customer.reads('Order Payment Failed');
  return id;
}

async function isAboutToPayAgain(cast: Cast, mobile = NALEDI) {
  const id = await isOfferedToPayAgain(cast, mobile);
  await cast.customer.presses('Retry Payment');
  await cast.customer.reads('Previously used');
  return id;
}

async function paysWithTheMastercard(customer: Customer) {
  await sendsTheMastercard(customer);
  await customer.reads('Is this your payment?');
}

async function sendsTheMastercard(customer: Customer) {
  await customer.presses(ASKS_BANK);
  await customer.types('CVV', '12');
  await customer.sees('Make Payment', { disabled: true });
  await customer.types('CVV', '123');
  await customer.pressesTwice('Make Payment');
}

/** What the bank's page asks for is what is charged, once. */
async function approves({ customer, backend }: Cast, mobile = NALEDI) {
  const [shown = ''] = await customer.readsAll(/^R[\d ,.]+$/, { near: 'Amount' });
  assert.deepEqual((await accountOf(backend, mobile)).charges, []);
  await customer.presses('Approve');
  await isHomeAfterOneCharge({ customer, backend }, mobile);
  assert.equal((await accountOf(backend, mobile)).charges[0]?.amount, Number(shown.replace(/\D/g, '')));
}

async function isHomeAfterOneCharge({ customer, backend }: Cast, mobile = NALEDI) {
  await eventually(async () => assert.equal((await accountOf(backend, mobile)).charges.length, 1));
  await customer.presses('My Profile');
  await customer.reads('Bank Cards');
  assert.equal((await accountOf(backend, mobile)).charges.length, 1);
}

for (const [flow, mobile] of [
  ['the challenge', NALEDI],
  ['3-D Secure', PIETER],
] as const) {
  journey(`through ${flow}, Decline costs nothing and Approve pays once`, async ({ customer, backend }) => {
    await isAboutToPayAgain({ customer, backend }, mobile);
    await paysWithTheMastercard(customer);
    // From here on only the bank's page and the app's own questions can tell.
    await backend.send('POST', '/local/silence', { mobile, on: true });
    await customer.presses('Decline');
    await customer.reads('Order Payment Failed');
    assert.ok(!customer.events().some(({ name }) => name === 'revenue_complete_purchase'));

    await backend.send('POST', '/local/silence', { mobile, on: false });
    await customer.presses('Retry Payment');
    await paysWithTheMastercard(customer);
    await approves({ customer, backend }, mobile);
    await customer.isTracked('revenue_complete_purchase');
  });
}

journey('a 3-D Secure page that does not load leads Home, where the order is paid', async ({ customer, backend }) => {
  await isAboutToPayAgain({ customer, backend }, PIETER);
  await backend.fails('/3d-secure/', { times: 1 });
  await sendsTheMastercard(customer);
  await customer.reads('Could not initiate your payment at the moment');
  await customer.presses('Retry Payment');
  await paysWithTheMastercard(customer);
  await approves({ customer, backend }, PIETER);
});

journey('an offer to pay again goes with the network, and comes back with it', async ({ customer, backend }) => {
  await isOfferedToPayAgain({ customer, backend });
  await customer.losesTheNetwork();
  await customer.reads('It looks like you’re offline.');
  await customer.findsTheNetworkAgain();
  await customer.presses('Retry Payment');
  await customer.reads('Previously used');
});

journey('a payment that failed under a sheet is offered again after a lost network, with the sheet', async (cast) => {
  const { customer, backend } = cast;
  const lines = [{ name: 'Oak & Ember Charcoal 4 kg', quantity: 3 }];
  const tracked = await backend.send<OrderGroup>('POST', '/local/order', { mobile: NALEDI, lines });
  const unpaid = await backend.send<OrderGroup>('POST', '/local/order', { mobile: NALEDI, lines, card: '0002' });
  await customer.isSignedIn(NALEDI, {
    link: `${screenLink('kad-module-rushko', 'Home')}&orderId=${tracked.orders?.[0]?.id}`,
  });
  await customer.reads('TRACK MY DELIVERY');
  const message = { code: 'payment.order', status: 'failed', orderGroupId: unpaid.id };
  await backend.hearsTheWholeStart();
  const answer = await customer.waitsForAnswersFrom('/orders/groups');
  await backend.send('POST', '/local/socket', { mobile: NALEDI, message });
  await answer();
  await customer.losesTheNetwork();
  await customer.reads('It looks like you’re offline.');
  await customer.findsTheNetworkAgain();
  await customer.presses('Cancel Order');
  await customer.reads('TRACK MY DELIVERY');
});

journey('an order that was cancelled on another phone is called cancelled', async ({ customer, backend }) => {
  const id = await isAboutToPayAgain({ customer, backend });
  const headers = { authorization: `Bearer ${(await backend.session(NALEDI)).accessToken}` };
  await backend.send('POST', `/orders/api/v1/order-groups/${id}/cancel`, {}, headers);
  await customer.presses(PAYS);
  await customer.presses('Make Payment');
  await customer.reads('This order was cancelled.');
});

journey("an order left on the bank's page waits on Home, and leads there again", async ({ customer, backend }) => {
  await isAboutToPayAgain({ customer, backend });
  await paysWithTheMastercard(customer);
  await customer.goesBack();
  await customer.reads('Payment pending');
  await customer.presses(BANNER_ROW);
  await customer.reads('Is this your payment?');
  await approves({ customer, backend });
});

journey(
  "a declined payment is settled before another order's driver shows on the map",
  async ({ customer, backend }) => {
    const lines = [{ name: 'Oak & Ember Charcoal 4 kg', quantity: 3 }];
    const { id } = await backend.send<OrderGroup>('POST', '/local/order', { mobile: NALEDI, lines });
    await isAboutToPayAgain({ customer, backend });
    await paysWithTheMastercard(customer);
    const loads = (await backend.requests('/orders/groups')).length;
    await backend.send('POST', '/local/advance', { mobile: NALEDI, what: 'order', id, to: 'departed' });
    await backend.hears('/orders/groups', loads + 1);
    await customer.presses('Decline');
    await customer.presses('Retry Payment');
    await customer.presses(PAYS);
    await customer.goesBack();
    await customer.presses('Cancel Order');
    await customer.reads('CA 482-117');
  },
);

journey(
  'a declined card is told again; the next pays once although its answer is lost',
  async ({ customer, backend }) => {
    await isAboutToPayAgain({ customer, backend });
    await customer.presses('View More');
    await customer.presses(DECLINED);
    await customer.presses('Make Payment');
    await customer.reads('Order Payment Failed');

    await backend.fails('/payment/methods', { times: 1 });
    await customer.presses('Retry Payment');
    await customer.reads('We could not load your payment methods');
    await customer.presses('Retry');
    await backend.losesAnswer('/retry/');
    await customer.presses(PAYS);
    await customer.pressesTwice('Make Payment');
    await isHomeAfterOneCharge({ customer, backend });
    assert.equal((await backend.requests('/retry/', 'PUT')).length, 2);
  },
);

journey(
  'an authorisation whose answer is lost is neither repeated nor called failed',
  async ({ customer, backend }) => {
    await isAboutToPayAgain({ customer, backend }, PIETER);
    await paysWithTheMastercard(customer);
    await backend.losesAnswer('/payments/process/');
    await approves({ customer, backend }, PIETER);
    const calls = await backend.requests('/payments/process/', 'POST');
    assert.equal(calls.length, 1);
  },
);

journey(
  'Capitec Pay is approved while the app is away, and the return finds it paid',
  async ({ customer, backend }) => {
    await isAboutToPayAgain({ customer, backend });
    await customer.presses({ testId: /retry-with-capitec-pay-cta$/ });
    await customer.reads('Is this your payment?');
    await backend.send('POST', '/local/silence', { mobile: NALEDI, on: true });
    await customer.looksAtAnotherApp(async () => {
      await customer.presses('Approve');
      await customer.reads('Thank you');
    });
    await isHomeAfterOneCharge({ customer, backend });
  },
);

journey.onPhones("a bank's page that does not load leads Home, with nothing charged", async ({ customer, backend }) => {
  await isAboutToPayAgain({ customer, backend });
  await backend.fails('/payments/bank', { method: 'GET' });
  await customer.presses({ testId: /retry-with-capitec-pay-cta$/ });
  await customer.reads('Could not initiate your payment at the moment');
  await customer.reads('Departments');
  assert.deepEqual((await accountOf(backend)).charges, []);
});
