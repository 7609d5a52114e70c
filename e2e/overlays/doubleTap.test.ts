import assert from 'node:assert/strict';
import { journey } from '../journey';
import { NALEDI } from '../steps/people';

journey.inBrowser(
  'a double tap closes a dialog and presses nothing beneath it',
  async ({ customer, backend, page }) => {
    await customer.isSignedIn();
    await customer.presses('My Profile');
    await customer.sees('Saved Addresses');
    await backend.send('POST', '/local/push', { mobile: NALEDI, title: 'Packed', message: 'Your order is on its way' });
    await customer.reads('Packed');

    // A row of the page lies beneath the cross.
    const cross = await page.getByTestId('modal-close-action').boundingBox();
    assert.ok(cross);
    await page.mouse.dblclick(cross.x + 7, cross.y + 7, { delay: 40 });
    await customer.readsNoMore('Packed');
    await customer.presses('Saved Addresses');
    await customer.reads('10 Keurboom Street');
  },
);
