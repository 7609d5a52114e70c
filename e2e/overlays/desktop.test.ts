import assert from 'node:assert/strict';
import { journey } from '../journey';
import { eventually } from '../steps/eventually';
import { NALEDI } from '../steps/people';

const FRAME = { x: 525, y: 28, width: 390, height: 844 };

journey.inBrowser(
  'in a desktop window the app is a phone in the middle, with its sheets',
  async ({ customer, page }) => {
    await page.setViewportSize({ width: 1440, height: 900 });
    await customer.opensTheApp();
    await customer.readsTheIntro();
    // The picture above the field takes its height from the window's width.
    const field = () => page.getByRole('textbox').first().boundingBox();
    const framed = await field();
    assert.ok(framed);

    await customer.presses('+27');
    await eventually(async () => assert.deepEqual(await page.getByRole('dialog').boundingBox(), FRAME));

    await page.setViewportSize({ width: 390, height: 844 });
    await eventually(async () =>
      assert.deepEqual(await page.getByRole('dialog').boundingBox(), { ...FRAME, x: 0, y: 0 }),
    );
    await customer.presses('Close Select a country');
    await eventually(async () =>
      assert.deepEqual(await field(), { ...framed, x: framed.x - FRAME.x, y: framed.y - FRAME.y }),
    );
  },
);

journey.inBrowser(
  'a message stands inside the frame, and its cross is easy to hit',
  async ({ customer, backend, page }) => {
    await page.setViewportSize({ width: 1440, height: 900 });
    await customer.isSignedIn();
    await customer.reads('Basket');
    await backend.send('POST', '/local/push', { mobile: NALEDI, title: 'Packed', message: 'Your order is on its way' });
    await customer.reads('Packed');
    assert.deepEqual(await page.getByRole('dialog').boundingBox(), FRAME);

    const cross = await page.getByTestId('modal-close-action').boundingBox();
    assert.ok(cross);
    await page.mouse.click(cross.x + cross.width + 13, cross.y - 13);
    await customer.readsNoMore('Packed');
  },
);

journey.inBrowser('a mouse moves a shelf, and opens nothing when it lets go', async ({ customer, page }) => {
  await page.setViewportSize({ width: 1440, height: 900 });
  await customer.isSignedIn();
  await customer.reads('DEPARTMENTS');
  const tile = page.getByText('Bakery').filter({ visible: true }).first();
  const before = await tile.boundingBox();
  assert.ok(before);

  await page.mouse.move(before.x + 10, before.y);
  await page.mouse.down();
  await page.mouse.move(before.x - 190, before.y, { steps: 10 });
  await eventually(async () => assert.ok(((await tile.boundingBox())?.x ?? before.x) <= before.x - 190));
  await page.mouse.up();
  assert.equal(await page.evaluate(() => String(getSelection())), '');
  await customer.reads('DEPARTMENTS');

  await tile.click();
  await customer.readsNoMore('DEPARTMENTS');
});

journey.inBrowser('a drag over the cards marks no text, and presses none of them', async ({ customer, page }) => {
  await page.setViewportSize({ width: 1440, height: 900 });
  await customer.isSignedIn();
  await customer.reads('JUST FOR YOU');
  await page.evaluate(() => document.addEventListener('click', () => document.body.classList.add('clicked'), true));

  const heading = await page.getByText('Just for you').filter({ visible: true }).first().boundingBox();
  assert.ok(heading);
  // From the heading into the first card, and then within that card.
  for (const start of [10, 90]) {
    await page.mouse.move(heading.x + 20, heading.y + start);
    await page.mouse.down();
    await page.mouse.move(heading.x + 40, heading.y + start + 120, { steps: 10 });
    await page.mouse.up();
    assert.equal(await page.evaluate(() => String(getSelection())), '');
  }
  assert.equal(await page.locator('body.clicked').count(), 0);
});
