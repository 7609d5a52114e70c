import type { Browser } from 'playwright-core';
import { BrowserDriver } from '../../e2e/drivers/browser/BrowserDriver';
import { listRequests, opensTheSearch, SEARCH_FIELD } from '../../e2e/search/steps';
import { Backend } from '../../e2e/steps/backend';
import { Customer } from '../../e2e/steps/customer';
import { PHONE, slowDown } from './app';

/** The calls that a briskly typed word causes. */
export async function measureTyping(browser: Browser, url: string, word: string) {
  const backend = new Backend(url);
  await backend.reset();
  const context = await browser.newContext({ viewport: PHONE });
  const page = await context.newPage();
  const customer = new Customer(await BrowserDriver.attach(page, url), backend);
  await opensTheSearch(customer);
  await slowDown(page);

  await page.getByLabel(SEARCH_FIELD).last().pressSequentially(word, { delay: 100 });
  await customer.reads(' Results');
  const optionCalls = await backend.hears('/products/filter/options');
  const listCalls = await listRequests(backend);
  await context.close();
  return { listCalls: listCalls.length, optionCalls: optionCalls.length };
}
