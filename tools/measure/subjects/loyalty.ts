/*
 * Measures what the loyalty screens cost in a browser page and prints each figure beside its
 * target, which is text only and is not compared with the figure. `report` runs two measurements
 * in turn, and each opens its own phone page and closes it. One times the opening of the loyalty
 * menu from My Profile and looks for loyalty code that arrived too early; the other counts calls,
 * mounted rows and rendered components. A count of calls is the growth of the backend's request
 * log, so it needs a settled page both before the press and after it.
 */
import type { Browser, Page } from 'playwright-core';
import { LOYALTY_HOME } from '../../../e2e/loyalty/plan/steps';
import { REGULAR } from '../../../e2e/steps/people';
import { type Bench, openPhone, PHONE, print, RENDER_COUNTER, seconds, slowDown } from '../bench';

/** Long enough for every call of a screen to have gone out. */
const SETTLING_MS = 2000;

/** A text that only this code holds. */
const LATE_CODE = { screens: 'SLIPS AVAILABLE', 'barcode encoder': 'CODE128', 'QR encoder': 'QR Code version' };

export async function report({ browser, url }: Bench) {
  const dashboard = await measureDashboard(browser, url);
  print('Opening My Kudo Savings', seconds(dashboard.first), `budget 0.40 s; again ${seconds(dashboard.again)}`);
  print('  its calls', String(dashboard.calls), 'should be 1');
  print('  loyalty code that came before it', dashboard.loadedEarly.join(', ') || 'none', 'should be none');
  const loyalty = await measureLoyalty(browser, url);
  print('Calls of card, vouchers and slips', Object.values(loyalty.calls).join(', '), 'should be 0, 1, 3');
  print('Rows mounted of 100 slips', String(loyalty.rows));
  print('  components rendered by scrolling ten rows', String(loyalty.tenRows), `${loyalty.folding} by the first four`);
}

/** The calls of each screen, the dashboard's time, and what scrolling a hundred slips renders. */
async function measureLoyalty(browser: Browser, url: string) {
  const { context, page, backend, customer } = await openPhone(browser, url, RENDER_COUNTER);
  await customer.isSignedIn(REGULAR, { link: LOYALTY_HOME });
  await customer.reads('R62.40');

  async function callsOf(control: string, text: string) {
    // Calls still on their way from the previous screen must be in the log before the baseline is
    // read, or they would be charged to this press.
    await page.waitForTimeout(SETTLING_MS);
    const before = (await backend.requests()).length;
    await customer.presses(control);
    await customer.reads(text);
    await page.waitForTimeout(SETTLING_MS);
    return (await backend.requests()).length - before;
  }
  // `callsOf` leaves its screen open, so each count but the last is followed by a step back to
  // where the next control is. The slips stay open for the rows and the scrolling below.
  const card = await callsOf('View Card', 'Manage My Cards');
  await customer.goesBack();
  const vouchers = await callsOf('My Vouchers', 'Scan to redeem');
  await customer.goesBack();
  const slips = await callsOf('My Slips', '100 SLIPS');
  // Counts texts that are wholly an amount with a space after the R: "R 12.50" is a row, the
  // balance "R62.40" is not.
  const rows = (await customer.readsAll(/^R \d+\.\d\d$/)).length;

  async function rendersOfScrolling(points: number) {
    await page.evaluate('renders.rendered = 0');
    // The wheel acts on what lies under the pointer, so the pointer has to be over the list first.
    await page.mouse.move(PHONE.width / 2, PHONE.height - 100);
    await page.mouse.wheel(0, points);
    await page.waitForTimeout(SETTLING_MS);
    return page.evaluate<number>('renders.rendered');
  }
  // At about 60 points a row, 250 points pass four rows and 600 pass ten. The first scroll is
  // counted apart so that its extra work does not blur the steady cost of the second.
  const folding = await rendersOfScrolling(250);
  const tenRows = await rendersOfScrolling(600);
  await context.close();
  return { calls: { card, vouchers, slips }, rows, folding, tenRows };
}

/** From the press in My Profile to the first frame with the menu, and the calls until the balance is there. */
async function measureDashboard(browser: Browser, url: string) {
  const { context, page, backend, customer } = await openPhone(browser, url, RENDER_COUNTER);
  const scripts: Promise<string>[] = [];
  // Listens before the sign-in, so that the scripts which the app loads from then on are
  // collected.
  page.on('response', (response) => response.url().endsWith('.js') && scripts.push(response.text()));
  await customer.isSignedIn();
  await customer.presses('My Profile');
  await customer.reads('Log Out');
  await page.waitForTimeout(SETTLING_MS);
  // Takes only the scripts that have answered by now, before the loyalty menu is opened; a later
  // one would not count as early.
  const loaded = (await Promise.all(scripts)).join();
  const loadedEarly = Object.entries(LATE_CODE).flatMap(([name, text]) => (loaded.includes(text) ? name : []));

  await slowDown(page);
  // Read after the settling wait and before the press, so the difference holds the first opening
  // alone. The second opening comes after `calls` is taken.
  const before = (await backend.requests()).length;
  const first = await timeToOpen(page);
  await page.waitForTimeout(SETTLING_MS);
  const calls = (await backend.requests()).length - before;
  await customer.goesBack();
  await page.waitForTimeout(SETTLING_MS);
  const again = await timeToOpen(page);
  await context.close();
  return { first, again, calls, loadedEarly };
}

/**
 * Runs inside the page, so the time holds no round trips between the test driver and the browser.
 */
const timeToOpen = (page: Page) =>
  page.getByText(/^My Kudo\sSavings$/).evaluate(async (tile: HTMLElement) => {
    const begin = performance.now();
    tile.click();
    // Looks once per animation frame, and not before the first one, so the result is a whole
    // number of frames.
    do await new Promise(requestAnimationFrame);
    while (!document.querySelector('[aria-label="My Slips"]'));
    return performance.now() - begin;
  });
