/*
 * Checks in a real browser that important buttons fit on small screens. Sizes are set on the page,
 * and visibility is judged against the viewport.
 */
import { expect, type Page } from '@playwright/test';
import { journey } from '../journey';
import { MISLINKED, WITHOUT_ADDRESS } from '../steps/people';

const SMALLEST_PHONE = { width: 320, height: 568 };

/**
 * A ratio of 1 demands the whole button; without it, a sliver in view would pass.
 */
const showsWhole = (page: Page, name: string) =>
  expect(page.getByRole('button', { name })).toBeInViewport({ ratio: 1 });

journey.inBrowser('the welcome page shows the wordmark and its button on every phone', async ({ customer, page }) => {
  await customer.opensTheApp();
  await customer.readsTheIntro();
  for (const size of [{ width: 412, height: 732 }, { width: 360, height: 740 }, SMALLEST_PHONE]) {
    await page.setViewportSize(size);
    await showsWhole(page, "Let's Go!");
    await expect(page.getByTestId('onboard-brindlelogo').getByTestId('BrindleLogo')).toBeInViewport({ ratio: 1 });
  }
});

// Each pair becomes a journey of its own, named after the button that the customer's first page
// must show.
for (const [mobile, button] of [
  [MISLINKED, 'Got It'],
  [WITHOUT_ADDRESS, 'Let Me Enter My Address'],
] as const) {
  journey.inBrowser(`"${button}" shows whole on the smallest phone`, async ({ customer, page }) => {
    await page.setViewportSize(SMALLEST_PHONE);
    await customer.isSignedIn(mobile);
    await showsWhole(page, button);
  });
}

journey.inBrowser('the passport form shows that the terms lie below', async ({ customer, page }) => {
  await customer.asksForAPin('+27821234567');
  await customer.typesThePinSentTo('+27821234567');
  await customer.presses('Use my passport');
  const terms = page.getByRole('checkbox', { name: /^By proceeding/ });
  // The terms must begin at least partly out of view, or the scroll hint would have nothing to
  // point at. Once they are whole in view, the hint has to go.
  await expect(terms).not.toBeInViewport({ ratio: 1 });
  await customer.presses('Scroll down');
  await expect(terms).toBeInViewport({ ratio: 1 });
  await customer.seesNoMore('Scroll down');
});
