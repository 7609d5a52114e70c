import type { Browser } from 'playwright-core';
import { BrowserDriver } from '../../e2e/drivers/browser/BrowserDriver';
import { linkTo } from '../../e2e/help/steps';
import { Backend } from '../../e2e/steps/backend';
import { Customer } from '../../e2e/steps/customer';
import { NALEDI } from '../../e2e/steps/people';
import { PHONE, slowDown } from './app';

/** The search reads its index with `matchAll`, and no other text holds an index fence. */
const COUNT_READINGS = `{
  const { matchAll } = String.prototype;
  window.indexReadings = 0;
  String.prototype.matchAll = function (pattern) {
    if (this.includes('\`\`\`index')) window.indexReadings += 1;
    return matchAll.call(this, pattern);
  };
}`;

/** From the third letter to the first frame with rows, and how often the index is read while a word is typed. */
export async function measureHelpSearch(browser: Browser, url: string) {
  const context = await browser.newContext({ viewport: PHONE });
  const page = await context.newPage();
  await page.addInitScript(COUNT_READINGS);
  const backend = new Backend(url);
  await backend.reset();
  const customer = new Customer(await BrowserDriver.attach(page, url), backend);
  await customer.isSignedIn(NALEDI, { link: linkTo('HelpAndSupport') });
  await customer.presses('Search our Help Centre');
  await customer.reads('0 RESULTS');
  await slowDown(page);

  const field = page.getByRole('textbox', { name: 'Search our Help Centre' });
  await field.pressSequentially('de');
  const untilRows = await field.evaluate(async () => {
    const begin = performance.now();
    document.execCommand('insertText', false, 'l');
    do await new Promise(requestAnimationFrame);
    while (!document.querySelector('[aria-label="Delivery fees"]'));
    return performance.now() - begin;
  });
  await field.pressSequentially('ivery');
  const readings = await page.evaluate<number>('window.indexReadings');
  await context.close();
  return { untilRows, readings };
}
