/*
 * Opens an order with two deliveries and prints how often the backend was asked for tip amounts
 * and for rating reasons. The order is placed first, and the logs are read once its page shows a
 * tip amount.
 */
import type { Browser } from 'playwright-core';
import { GROCERIES, opensNewOrder, PAN } from '../../../e2e/orders/steps';
import { type Bench, openPhone, print } from '../bench';

export async function report({ browser, url }: Bench) {
  const order = await measureOpeningAnOrder(browser, url);
  print('Opening an order of two deliveries: tip calls', String(order.tipCalls), 'should be 1');
  print('  calls for rating reasons', String(order.reasonCalls), 'should be 0');
}

/** The calls for tip amounts and rating reasons when an order with two deliveries opens. */
async function measureOpeningAnOrder(browser: Browser, url: string) {
  const { context, backend, customer } = await openPhone(browser, url);
  await opensNewOrder(customer, backend, { lines: [...GROCERIES, PAN] });
  await customer.sees('R50', { nth: 1 });

  // No baseline is taken, so both figures cover every such call since the phone was opened.
  const tipCalls = await backend.requests('/driver-tip-amounts');
  const reasonCalls = await backend.requests('/product-driver-rating-reasons');
  await context.close();
  return { tipCalls: tipCalls.length, reasonCalls: reasonCalls.length };
}
