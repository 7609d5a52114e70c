import type { Browser } from 'playwright-core';
import { BrowserDriver } from '../../e2e/drivers/browser/BrowserDriver';
import { GROCERIES, opensNewOrder, PAN } from '../../e2e/orders/steps';
import { Backend } from '../../e2e/steps/backend';
import { Customer } from '../../e2e/steps/customer';
import { PHONE } from './app';

/** The calls for tip amounts and rating reasons when an order with two deliveries opens. */
export async function measureOpeningAnOrder(browser: Browser, url: string) {
  const backend = new Backend(url);
  await backend.reset();
  const context = await browser.newContext({ viewport: PHONE });
  const customer = new Customer(await BrowserDriver.attach(await context.newPage(), url), backend);
  await opensNewOrder(customer, backend, { lines: [...GROCERIES, PAN] });
  await customer.sees('R50', { nth: 1 });

  const tipCalls = await backend.requests('/driver-tip-amounts');
  const reasonCalls = await backend.requests('/product-driver-rating-reasons');
  await context.close();
  return { tipCalls: tipCalls.length, reasonCalls: reasonCalls.length };
}
