import type { Browser } from 'playwright-core';
import { type Bench, openPhone, print, seconds, slowDown } from '../bench';
import { measurePlus } from './cards';

export async function report({ browser, url }: Bench) {
  const home = await measureHome(browser, url);
  print("Relaunch to Home's first products", seconds(home.untilProducts), `slowest call ${seconds(home.slowestCall)}`);
  print(
    '  page, rail and offer calls',
    `${home.pageCalls}, ${home.railCalls}, ${home.offerCalls}`,
    'should be 1, one a rail, 2',
  );
  print('Cards drawn again by one plus on Home', `${home.plus.rendered} of ${home.plus.of}`, 'should be 2');
  print('  until the number shows', seconds(home.plus.untilShown), 'budget 0.10 s');
}

/** The calls and the time from a relaunch to Home's first products, and one plus there. */
async function measureHome(browser: Browser, url: string) {
  const { context, page, customer } = await openPhone(browser, url);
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
