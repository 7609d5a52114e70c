import assert from 'node:assert/strict';
import type { LoyaltyEntitlement } from 'kad-contracts/gateway';
import { journey } from '../journey';
import { PIETER, REGULAR } from '../steps/people';
import { confirmsTheCard, givesAPlan, inWords, LOYALTY_HOME, PAYMENT, planOf } from './plan/steps';

const DISCOUNT = '10% in-store discount';

journey(
  'a member whose plan did not load is offered none, and one "Retry" brings the whole page',
  async ({ customer, backend }) => {
    await backend.fails('/ksplus/profile');
    await backend.fails('/purselet/balance');
    await customer.isSignedIn(REGULAR, { link: LOYALTY_HOME });
    await customer.sees('Retry');
    await customer.readsNoMore('Upgrade to Kudo Savings Plus');
    await backend.recovers();
    await customer.presses('Retry');
    await customer.sees('Manage KS+ Subscription');
    await customer.reads('R5 980');
    await customer.presses('This month');
    await customer.reads('R191');

    await customer.presses('Savings information');
    await customer.reads('R 191.40');
    await customer.reads('3 FREE Deliveries');
    await customer.presses({ testId: /savings-breakdown-period-toggle-sinceJoining$/ });
    await customer.reads('R 5980.70');
    await customer.reads('61 Hours');
    await customer.goesBack();

    await customer.presses('Pay Online');
    assert.equal(await customer.reads({ testId: /pay-with-purselet-explainer-balance$/ }), 'R62.40');
    await customer.presses('Got It');
    await customer.presses('My Deals');
    await customer.reads('Pasta night');
    // The way back names the page that it leads to.
    await customer.sees('Kudo Savings');
    await customer.goesBack();
    await customer.sees('My Vouchers');
  },
);

journey('the in-store discount shows as on only when the services have it on', async ({ customer, backend }) => {
  const isOn = async () =>
    (await backend.account<{ entitlements: LoyaltyEntitlement[] }>(PIETER)).entitlements[0]?.enable;
  await givesAPlan(backend, PIETER, 'active', 40);
  await customer.isSignedIn(PIETER, { link: `${LOYALTY_HOME}-plus` });

  await backend.fails('/entitlements', { method: 'POST', status: 400, times: 1 });
  await customer.presses(DISCOUNT);
  await customer.reads('There was an error updating your entitlements.');
  await customer.presses('Cancel');
  await customer.sees(DISCOUNT, { checked: false });

  await backend.fails('/entitlements', { method: 'POST', drop: true, times: 1 });
  await customer.presses(DISCOUNT);
  await customer.presses('Retry');
  await customer.reads('Your 10% in-store discount is active');
  await customer.presses('Got it');
  assert.equal(await isOn(), true);

  await givesAPlan(backend, PIETER, 'cancelled', 5);
  await customer.opensTheApp(PAYMENT);
  await confirmsTheCard(customer);
  await customer.presses('Pay Now');
  await customer.presses('My Kudo Savings');
  await customer.sees(DISCOUNT, { checked: true });

  // The plan comes late this time, and the switch has to follow it.
  await backend.fails('/ksplus/profile');
  await customer.opensTheApp(`${LOYALTY_HOME}-plus`);
  await customer.sees('Retry');
  await backend.recovers();
  await customer.presses('Retry');
  await customer.sees(DISCOUNT, { checked: true });
  await backend.losesAnswer('/entitlements', { method: 'POST' });
  await customer.presses(DISCOUNT);
  await customer.reads('Your 10% in-store discount is deactivated');
  assert.equal(await isOn(), false);
});

journey(
  'the older home leads to the offer, and tells a member when the next discount comes',
  async ({ customer, backend }) => {
    await customer.isSignedIn(PIETER, { link: LOYALTY_HOME });
    await customer.reads('R1271');
    await customer.presses('Tell Me More');
    await customer.sees('Start Saving!');

    await backend.send('POST', '/local/membership', { mobile: PIETER, status: 'active', discountRedeemed: true });
    await customer.relaunchesTheApp();
    await customer.presses('My Profile');
    await customer.presses(/My Kudo\sSavings/);
    const nextDay = inWords((await planOf(backend, PIETER)).termEnd, 1).replace(/ \d+$/, '');
    await customer.reads(`Your next discount will be available from ${nextDay}. Remember`);
    await customer.presses('View Savings Breakdown');
    await customer.reads('0 FREE Deliveries');
  },
);
