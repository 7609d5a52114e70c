import assert from 'node:assert/strict';
import { journey } from '../journey';
import { NALEDI } from '../steps/people';

const WELCOME = 'WELCOME TO OUR NEW APP!';
const COUNTRIES = 'Select a country';

journey.inBrowser('Back closes a sheet on the first page, and only then leaves the app', async ({ customer, page }) => {
  await customer.opensTheApp();
  await customer.readsTheIntro();
  await customer.presses('+27');
  await customer.reads(COUNTRIES);
  await customer.goesBack();
  await customer.readsNoMore(COUNTRIES);
  await customer.reads(WELCOME);

  await customer.goesBack();
  await page.waitForURL('about:blank');
});

journey.inBrowser('Back takes one step at each press: the dialog, then the page', async ({ customer }) => {
  await customer.asksForAPin(NALEDI);
  await customer.presses('Why do I need to enter an OTP?');
  await customer.reads('Got It');
  await customer.goesBack();
  await customer.goesBack();
  await customer.readsNoMore('Got It');
  await customer.readsNoMore('ENTER THE ONE-TIME PIN');
  await customer.reads(WELCOME);
});

journey.inBrowser('under the loader neither keys nor Back do anything', async ({ customer, backend, page }) => {
  await customer.opensTheApp();
  await customer.readsTheIntro();
  await customer.types('Mobile Number', '0820000001');
  const typed = await page.getByRole('textbox').inputValue();
  const letThrough = await customer.waitsForAnswersFrom('/users/verify');
  await customer.presses("Let's Go!");
  await backend.hears('/users/verify');

  await page.getByRole('textbox').focus();
  await page.keyboard.press('Backspace');
  for (let press = 0; press < 3; press++) await customer.goesBack();
  assert.equal(await page.getByRole('textbox').inputValue(), typed);

  await letThrough();
  await customer.reads('ENTER THE ONE-TIME PIN');
});

journey.inBrowser('Back leaves a page that is still loading', async ({ customer, backend }) => {
  await customer.isSignedIn();
  await customer.presses('My Profile');
  const letThrough = await customer.waitsForAnswersFrom('/orders/history');
  await customer.presses('My Orders');
  await backend.hears('/orders/history');
  await customer.goesBack();
  await customer.presses('Basket');
  await customer.reads('MY BASKET');
  await letThrough();
});
