/*
 * Measures where the back arrow is drawn on one page of My Profile and expects the same box on
 * pages reached from three tabs. Each round first leaves the page before it by that arrow, so a
 * page with a way back must be open when the loop begins.
 */
import assert from 'node:assert/strict';
import { journey } from '../journey';
import { eventually } from '../steps/eventually';

journey.inBrowser('the way back stands at one place on all kinds of pages', async ({ customer, page }) => {
  await customer.isSignedIn();
  const back = page.getByRole('button', { name: /^(Go )?Back/i }).filter({ visible: true });
  const arrow = () => back.locator('svg').boundingBox();
  await customer.presses('My Profile');
  await customer.presses('Wallet Balance');
  await customer.reads('No credit yet');
  const place = await arrow();
  assert.ok(place);

  for (const [tab, link, text] of [
    ['My Profile', 'My Orders', 'MY ORDERS'],
    ['My Shop', 'Create New List', 'CHOOSE PRODUCTS'],
    ['Discover', 'Nimbi Chat', 'NIMBI CHAT'],
  ] as const) {
    await back.click();
    await customer.presses(tab);
    await customer.presses(link);
    await customer.reads(text);
    // Position and size are both compared. The check is repeated because the arrow may still be
    // moving while the page slides in.
    await eventually(async () => assert.deepEqual(await arrow(), place));
  }
});
