import type { Browser, Page } from 'playwright-core';
import { BrowserDriver } from '../../e2e/drivers/browser/BrowserDriver';
import { Backend } from '../../e2e/steps/backend';
import { Customer } from '../../e2e/steps/customer';
import { NALEDI } from '../../e2e/steps/people';
import { PHONE, slowDown } from './app';

/** From the press on the tab to the first frame with its links, and the calls of one visit. */
export async function measureProfile(browser: Browser, url: string) {
  const context = await browser.newContext({ viewport: PHONE });
  const page = await context.newPage();
  const backend = new Backend(url);
  await backend.reset();
  const customer = new Customer(await BrowserDriver.attach(page, url), backend);
  await customer.isSignedIn(NALEDI);
  await customer.reads('Just for you');
  await page.waitForLoadState('networkidle');
  await slowDown(page);
  const first = await timeToOpen(page);

  await customer.presses('Edit My Details');
  await customer.presses('Change profile photo');
  const chooser = page.waitForEvent('filechooser');
  await customer.presses('Choose from library');
  await (await chooser).setFiles('app/assets/splash.png');
  await backend.hears('/profile-picture', 1, 'GET');
  await customer.goesBack();
  await backend.hears('/profile-picture', 2, 'GET');
  await customer.presses('Home');
  await page.waitForTimeout(SETTLING_MS);

  const before = (await backend.requests()).length;
  const again = await timeToOpen(page);
  await page.waitForTimeout(SETTLING_MS);
  const calls = (await backend.requests()).slice(before);
  const pictures = calls.filter(({ path }) => path.endsWith('/profile-picture')).length;
  await context.close();
  return { first, again, calls: calls.length - pictures, pictures };
}

/** Long enough for every call of a screen to have gone out. */
const SETTLING_MS = 2000;

const timeToOpen = (page: Page) =>
  page.getByRole('tab', { name: 'My Profile' }).evaluate(async (tab: HTMLElement) => {
    const begin = performance.now();
    tab.click();
    do await new Promise(requestAnimationFrame);
    while (!document.querySelector('[aria-label="Log Out"]:not([aria-hidden="true"] *)'));
    return performance.now() - begin;
  });
