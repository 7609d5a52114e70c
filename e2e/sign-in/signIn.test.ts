import assert from 'node:assert/strict';
import { journey } from '../journey';
import { NALEDI } from '../steps/people';

journey('a customer signs in on a new phone, comes back without a PIN and signs out', async ({ customer, backend }) => {
  await customer.signsIn();
  await customer.reads('Basket');

  // The shop opens without the names and cards of the identity service too.
  await backend.fails('/ZA/users$');
  await customer.relaunchesTheApp();
  await customer.reads('Basket');

  await customer.presses('My Profile');
  await customer.presses('Log Out');
  await customer.reads('WELCOME TO OUR NEW APP!');
  await customer.relaunchesTheApp();
  await customer.reads('WELCOME TO OUR NEW APP!');
});

journey('a mobile number is taken as people type it', async ({ customer }) => {
  await customer.opensTheApp();
  await customer.readsTheIntro();
  await customer.types('Mobile Number', '082000');
  await customer.presses("Let's Go!");
  await customer.reads(/length of your phone number/);
  // Phones fill in their own number in the international form.
  await customer.types('Mobile Number', NALEDI);
  await customer.presses("Let's Go!");
  await customer.reads(/\+27820000001/);
});

journey('after three wrong PINs only a new one helps, and a fault of ours costs no try', async (people) => {
  const { customer, backend } = people;
  await customer.asksForAPin(NALEDI);
  const pin = await backend.pinFor(NALEDI);
  const wrongPin = String((Number(pin) + 1) % 10_000).padStart(4, '0');

  await backend.fails('/otp/loginbymobile/verify', { status: 500, times: 1 });
  await customer.typesThePin(pin);
  await customer.reads(/Something went wrong on our side/);
  for (const left of ['2 attempts', '1 attempt']) {
    await customer.typesThePin(wrongPin);
    await customer.reads(`OTP incorrect. You have ${left} remaining`);
  }
  await customer.typesThePin(wrongPin);
  await customer.reads(/No attempts remaining/);

  await customer.presses('Request A New OTP');
  await customer.typesThePinSentTo(NALEDI);
  await customer.confirmsTheBirthDateOf(NALEDI);
  await customer.reads('Basket');
});

journey('a right PIN stays right while the profile cannot be read', async ({ customer, backend }) => {
  await customer.asksForAPin(NALEDI);
  const pin = await backend.pinFor(NALEDI);
  await backend.fails('/ZA/users$', { times: 1 });
  await customer.typesThePin(pin);
  await customer.reads("We're having a slight issue.");
  await customer.presses('OK');
  await customer.typesThePin(pin);
  await customer.confirmsTheBirthDateOf(NALEDI);
  await customer.reads('Basket');
});

journey('while the token service is down, the right PIN costs no attempt', async ({ customer, backend }) => {
  await customer.asksForAPin(NALEDI);
  const pin = await backend.pinFor(NALEDI);
  await backend.fails('/token/dsl$');
  await customer.typesThePin(pin);
  await customer.reads(/Something went wrong on our side/);

  await backend.recovers();
  await customer.typesThePin(pin === '0000' ? '1111' : '0000');
  await customer.reads('OTP incorrect. You have 2 attempts remaining');
  await customer.typesThePin(pin);
  await customer.reads('Almost there...');
});

journey.inBrowser('an expired PIN is counted as submitted, but not sent', async ({ customer, backend, page }) => {
  await customer.asksForAPin(NALEDI);
  const pin = await backend.pinFor(NALEDI);
  await customer.seesNoMore('Loading');
  await page.clock.setFixedTime(Date.now() + 6 * 60_000);
  await customer.typesThePin(pin);
  await customer.sees('Request A New OTP');
  await customer.isTracked('onboarding_otp_submit');
  assert.deepEqual(await backend.requests('/otp/loginbymobile/verify'), []);
});
