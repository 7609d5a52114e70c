import { expect, type Page } from '@playwright/test';
import { journey } from '../journey';

const NEW_NUMBER = '+27821234567';

const runningLoops = (page: Page) =>
  page.evaluate(
    () => document.getAnimations().filter(({ effect }) => effect?.getTiming().iterations === Infinity).length,
  );

journey.inBrowser('the intro floats by CSS, and rests under reduced motion', async ({ customer, page }) => {
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await customer.opensTheApp();
  await customer.reads('Next');
  await expect.poll(() => runningLoops(page)).toBeGreaterThan(0);

  await page.emulateMedia({ reducedMotion: 'reduce' });
  await expect.poll(() => runningLoops(page)).toBe(0);
});

journey.inBrowser('only the keyboard brings the focus ring, and Space ticks a box', async ({ customer, page }) => {
  await customer.asksForAPin(NEW_NUMBER);
  await customer.typesThePinSentTo(NEW_NUMBER);
  const box = page.getByRole('checkbox', { checked: false }).first();
  const focused = page.locator(':focus');

  await box.click();
  await expect(focused).toBeChecked();
  await expect(focused).toHaveCSS('outline-style', 'none');

  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Tab');
  await expect(focused).toHaveCSS('outline-style', 'solid');
  await page.keyboard.press('Space');
  await expect(focused).not.toBeChecked();
  await page.keyboard.press('Space');
  await expect(focused).toBeChecked();
});

journey.inBrowser('a card is named in words, without its buttons, and Enter opens it', async ({ customer, page }) => {
  await customer.isSignedIn();
  const card = page.getByRole('link', { name: /^Mooi Meadow .+ Price: \d+ rand( and \d+ cents)?, .+ delivery$/ });
  await card.first().press('Enter');
  await customer.sees('Add to Basket');
});

for (const [field, ...way] of [
  ['Search our Help Centre', 'Help Me', 'Help & Support', 'Search our Help Centre'],
  ['Address', 'Store Directory & Leaflets', /Keurboom Street, Gardens/],
  ['Find an ordered product', 'Airtime, Vouchers & Bill Payments'],
] as const) {
  journey.inBrowser(`after "Clear" one types on in "${field}"`, async ({ customer, page }) => {
    await customer.isSignedIn();
    for (const control of ['My Profile', ...way]) await customer.presses(control);
    await customer.types(field, 'wine');
    await customer.presses('Clear');
    await page.keyboard.type('milk');
    await customer.sees(field, { value: 'milk' });
  });
}
