import type { Browser } from 'playwright-core';
import { BrowserDriver } from '../../e2e/drivers/browser/BrowserDriver';
import { Backend } from '../../e2e/steps/backend';
import { Customer } from '../../e2e/steps/customer';
import { PHONE, slowDown } from './app';
import { measurePlus } from './cards';

/** The calls and the time from a relaunch to Home's first products, and one plus there. */
export async function measureHome(browser: Browser, url: string) {
  const context = await browser.newContext({ viewport: PHONE });
  const page = await context.newPage();
  const backend = new Backend(url);
  await backend.reset();
  const customer = new Customer(await BrowserDriver.attach(page, url), backend);
  await customer.isSignedIn();
  await customer.reads('Just for you');

  await slowDown(page);
  const calls: { url: string; duration: number }[] = [];
  page.on('requestfinished', (request) => {
    if (!['fetch', 'xhr'].includes(request.resourceType())) return;
    const { requestStart, responseEnd } = request.timing();
    calls.push({ url: request.url(), duration: responseEnd - requestStart });
  });
  const begin = Date.now();
  await customer.relaunchesTheApp();
  await customer.reads('Just for you');
  const count = (path: RegExp) => calls.filter((call) => path.test(call.url)).length;
  const relaunch = {
    untilProducts: Date.now() - begin,
    slowestCall: Math.max(...calls.map(({ duration }) => duration)),
    pageCalls: count(/app-home-screen-view/),
    railCalls: count(/product-list-page/),
    offerCalls: count(/offers-for-you|promotions\/forYou/),
  };

  const plus = await measurePlus(page);
  await context.close();
  return { ...relaunch, plus };
}
