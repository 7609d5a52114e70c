/*
 * Buys a loaf with key presses alone, from the search field to the payment. `tabsTo` walks the
 * focus to a control by its label, and `entersOn` presses Enter there. Since the focus moves
 * forward from where it was left, the steps have to follow the order of the screen.
 */
import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import { journey } from '../journey';
import { ACTION_BUTTON, BREAD, hasPaidOnce, paymentAmount } from './steps';

/** Presses Tab until a control with this label has the focus. Gives the labels of those on the way. */
async function tabsTo(page: Page, label: RegExp) {
  const passed: string[] = [];
  // A hundred stops end the walk when the label is out of reach, and the error then lists what was
  // passed.
  while (passed.length < 100) {
    await page.keyboard.press('Tab');
    const focused = await page.evaluate(() => {
      const { activeElement, body } = document;
      // Nothing has the focus at this moment, for instance when Tab wraps around the page.
      if (!activeElement || activeElement === body) return '';
      // The control's own label counts first, then that of an image inside it, and its text last.
      const label = activeElement.ariaLabel ?? activeElement.querySelector('[role=img]')?.ariaLabel;
      return label ?? activeElement.textContent;
    });
    if (label.test(focused)) return passed;
    passed.push(focused);
  }
  throw new Error(`The keyboard does not reach ${label}, only: ${passed.join(' | ')}`);
}

journey.inBrowser('the keyboard alone finds a product and pays for it', async ({ customer, backend, page }) => {
  const entersOn = async (label: RegExp) => {
    const passed = await tabsTo(page, label);
    await page.keyboard.press('Enter');
    return passed;
  };

  await customer.isSignedIn();
  await customer.reads('Departments');
  await entersOn(/^Search Input Field$/);
  // Enter must put the cursor in the real search field, or the typing below goes nowhere.
  await expect(page.locator(':focus')).toHaveAttribute('role', 'searchbox');
  await page.keyboard.type('White Bread 700');
  await customer.sees(`Add, ${BREAD}`);
  await entersOn(new RegExp(`^Add, ${BREAD}$`));
  await entersOn(/^Basket Total/);
  await customer.reads('My Basket');
  await entersOn(/^Checkout$/);
  await customer.sees('Continue');
  await entersOn(/^Continue$/);

  await customer.sees('Confirm Delivery Address', { disabled: false });
  const passed = await entersOn(/^Confirm Delivery Address$/);
  // The list holds each stop before the button, so a veiled control that still took the focus
  // would show up in it.
  assert.ok(!passed.includes('Add Promo Code'), 'what is veiled until then is out of reach');
  await entersOn(/^Add delivery note$/);
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.keyboard.press('Escape');
  // Closing the dialog has to return the focus to the control that opened it, or the next walk
  // starts elsewhere.
  await expect(page.locator(':focus')).toHaveText('Add delivery note');

  // Outside opening hours the delivery needs a slot.
  if ((await customer.reads(ACTION_BUTTON)) === 'Choose Timeslot') {
    await entersOn(/^Choose Timeslot for/);
    // Matches a slot by the end of its label, such as ", 8-10am".
    await entersOn(/, \d+-\d+[ap]m$/);
    await entersOn(/^Choose Timeslot$/);
  }
  // Read after any slot was chosen, so it is the amount the button is about to charge.
  const amount = await paymentAmount(customer);
  await entersOn(/^Make Payment$/);
  await hasPaidOnce({ customer, backend }, amount);
});
