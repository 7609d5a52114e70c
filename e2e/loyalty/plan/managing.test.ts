import assert from 'node:assert/strict';
import { journey } from '../../journey';
import { ASKS_BANK, DECLINED, makesDefault } from '../../payments/steps';
import type { Backend } from '../../steps/backend';
import type { Customer } from '../../steps/customer';
import { NALEDI, PIETER, REGULAR } from '../../steps/people';
import { entersThePromoCode, givesAPlan, inWords, LOYALTY_HOME, planOf } from './steps';

async function opensThePlanMenu(customer: Customer, backend: Backend, mobile: string) {
  await customer.isSignedIn(mobile, { link: LOYALTY_HOME });
  // With this call the start also reads the plan once more: a fault that a story wants for itself must come later.
  await backend.hears('/device-notifications');
  await customer.presses('Manage KS+ Subscription');
}

async function movesTheDateTo(customer: Customer, day: string) {
  await customer.presses('Change Billing Date');
  await customer.presses(day);
  await customer.presses('Save New Billing Date');
  await customer.reads(`Your new billing date will be on the ${day} of each month.`);
  await customer.presses('Continue');
}

async function stopsThePlan(customer: Customer) {
  await customer.presses('Stop My Plan');
  await customer.reads('We’ll miss you, ');
  await customer.presses({ testId: 'modal-primary-action' });
}

journey(
  'a plan in its first month keeps its billing date, and is refunded when it is stopped',
  async ({ customer, backend }) => {
    await givesAPlan(backend, NALEDI, 'active', 5);
    await opensThePlanMenu(customer, backend, NALEDI);
    await movesTheDateTo(customer, (await planOf(backend)).termEnd.endsWith('-25') ? '26th' : '25th');
    await customer.reads('You cannot change your billing date in the first month.');
    await customer.presses('Got it');

    await backend.fails('/ksplus/cancel', { times: 1 });
    await stopsThePlan(customer);
    await customer.reads('Something went wrong');
    assert.equal((await planOf(backend)).status, 'active');

    await customer.presses('Retry');
    await customer.reads('Your plan is inactive');
    await customer.presses('Open Wallet');
    await customer.reads('R 99.00');
    const { status, refunded } = await planOf(backend);
    assert.deepEqual({ status, refunded }, { status: 'cancelled', refunded: 9900 });
  },
);

journey('an older plan runs to its end, although the answer to its stop was lost', async ({ customer, backend }) => {
  const { termEnd } = await planOf(backend, REGULAR);
  await opensThePlanMenu(customer, backend, REGULAR);
  await backend.losesAnswer('/ksplus/cancel');
  await backend.fails('/ksplus/profile', { times: 1 });
  await stopsThePlan(customer);
  await customer.presses('Retry');
  await customer.reads(`Your plan is scheduled to end on ${inWords(termEnd)}`);
  await customer.presses(/Reactivate$/);
  await customer.reads(`Please try to reactivate on ${inWords(termEnd, 1)}.`);
  assert.equal((await planOf(backend, REGULAR)).status, 'non_renewing');
});

journey('a plan that its card no longer pays for ends without a refund', async ({ customer, backend }) => {
  await makesDefault(backend, DECLINED);
  await givesAPlan(backend, NALEDI, 'active', 60);
  await opensThePlanMenu(customer, backend, NALEDI);
  await backend.send('POST', '/local/clock', { advanceMs: 40 * 24 * 3_600_000 });
  await stopsThePlan(customer);
  await customer.reads('We’re sorry to see you go...');
  assert.deepEqual((await planOf(backend)).refunded, 0);
});

journey('a term that has ended since the app started is seen without a restart', async ({ customer, backend }) => {
  await givesAPlan(backend, NALEDI, 'cancelled', 60);
  const subscriptions = [{ subscriptionStatus: 'non_renewing', currentTermEnd: '2020-03-31 06:00:00.000000 +0000' }];
  await backend.fails('/ksplus/profile', {
    status: 200,
    body: { response: { kudoSavingsPlus: { subscriptions } } },
    times: 1,
  });
  await customer.isSignedIn(NALEDI);
  await backend.hears('/ksplus/profile');
  await customer.presses('My Profile');
  await customer.presses(/^My Kudo\sSavings/);
  await customer.presses(/Reactivate$/);
  await customer.reads('Reactivate your Kudo Savings Plus plan');
});

journey(
  'the billing date moves once, and is told as moved although the reload fails',
  async ({ customer, backend }) => {
    const day = (await planOf(backend, REGULAR)).termEnd.endsWith('-25') ? 26 : 25;
    await opensThePlanMenu(customer, backend, REGULAR);
    await backend.fails('/ksplus/profile', { times: 1 });
    await movesTheDateTo(customer, `${day}th`);
    await customer.reads('Your billing date was successfully updated');
    await customer.reads(new RegExp(`${day}th of every month\\.$`));
    await customer.presses('Got It');
    assert.ok((await planOf(backend, REGULAR)).termEnd.endsWith(`-${day}`));

    await movesTheDateTo(customer, `${day}th`);
    await customer.reads('You can only change your billing date once every 90 days.');
  },
);

journey('a billing date that may have moved is not called unchanged, and moves once', async ({ customer, backend }) => {
  const day = (await planOf(backend, REGULAR)).termEnd.endsWith('-25') ? 26 : 25;
  await opensThePlanMenu(customer, backend, REGULAR);
  await backend.losesAnswer('/billingInformation');
  await backend.fails('/ksplus/profile', { times: 1 });
  await movesTheDateTo(customer, `${day}th`);
  await customer.reads('Something went wrong');
  await customer.presses('Got it');
  await movesTheDateTo(customer, `${day}th`);
  await customer.reads('Your billing date was successfully updated');
  assert.equal((await backend.requests('/billingInformation', 'PATCH')).length, 1);
});

journey('a member adds a promo code and links another card', async ({ customer, backend }) => {
  await opensThePlanMenu(customer, backend, REGULAR);
  await customer.presses('Promo Codes');
  await customer.reads('R89.00');
  await customer.presses('Add Promo Code');
  await entersThePromoCode(customer, 'SAVE20');
  await customer.reads('You get R20 off for 1 month');
  await customer.presses('Got It');
  await customer.reads('R69.00');

  await backend.losesAnswer('/applyPromoCode');
  await customer.presses('Add Promo Code');
  await entersThePromoCode(customer, 'HALFPRICE');
  await customer.reads('Promo code applied');
  await customer.presses('Got It');
  await customer.reads('R19.50');
  assert.deepEqual(await customer.readsAll(/^SAVE R/), ['SAVE R10.00', 'SAVE R20.00', 'SAVE R49.50']);

  await customer.goesBack();
  await customer.presses('Link New Bank Card');
  await customer.presses(ASKS_BANK);
  await customer.presses('Link New Card');
  await customer.presses('I agree to the');
  await customer.presses('Link New Card', { near: 'I agree to the' });
  await customer.reads('New bank card successfully linked');
  assert.equal((await planOf(backend, REGULAR)).card, '3220');
});

journey('in the older home the billing date and the stop go to the gateway', async ({ customer, backend }) => {
  await givesAPlan(backend, PIETER, 'active', 60);
  const day = (await planOf(backend, PIETER)).termEnd.endsWith('-25') ? 26 : 25;
  await customer.isSignedIn(PIETER, { link: `${LOYALTY_HOME}-plus` });
  await customer.presses('Change My Billing Date');
  await customer.presses(`${day}th`);
  await customer.presses('Save New Billing Date');
  await backend.losesAnswer('/billingInformation');
  await customer.presses('Continue');
  await customer.reads(`${day}th of every month. Your next payment would be on ${day} `);
  await customer.presses('Got It');

  await stopsThePlan(customer);
  await customer.reads('We’re sorry to see you go...');
  await customer.seesNoMore('Stop My Plan');
  assert.equal((await planOf(backend, PIETER)).status, 'non_renewing');
  assert.deepEqual(await backend.requests('/bff/api/v1/ksplus'), []);
});

journey.inBrowser('a billing day is chosen and saved from the keyboard', async ({ customer, backend, page }) => {
  const current = Number((await planOf(backend, REGULAR)).termEnd.slice(-2));
  const [arrow, day] =
    current > 20 && current <= 30 ? ['ArrowUp', current - 2] : ['ArrowDown', (current % 31 || 1) + 2];
  await opensThePlanMenu(customer, backend, REGULAR);
  await customer.presses('Change Billing Date');
  await page.getByRole('radio', { checked: true }).focus();
  for (const key of [arrow, arrow, 'Tab', 'Enter']) await page.keyboard.press(key);
  await customer.reads(new RegExp(`Your new billing date will be on the ${day}\\D\\D of each month`));
});
