/*
 * Signs in once and checks the reported events for order, repeats and the mobile number.
 */
import assert from 'node:assert/strict';
import { journey } from '../journey';
import { NALEDI } from '../steps/people';

const STEPS = ['login_number', 'login_otp_submit', 'successful_login'];

journey('each step of a sign-in is reported once, without the mobile number', async ({ customer }) => {
  await customer.signsIn(NALEDI);
  await customer.reads('Basket');
  // Waits for the last step, so that the earlier ones are in before the events are listed.
  await customer.isTracked('successful_login');

  const names = customer.events().map(({ name }) => name);
  assert.deepEqual(
    names.filter((name) => STEPS.includes(name)),
    STEPS,
  );
  assert.equal((await customer.isTracked('login_number')).mobileNumber, undefined);
  for (const service of ['analytics', 'attribution', 'marketing']) {
    // Without its prefix the number is found in local and international form.
    assert.doesNotMatch(JSON.stringify(customer.events(service)), /820000001/);
  }
});
