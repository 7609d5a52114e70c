import type { Browser } from 'playwright-core';
import { opensTheProducts, ticks } from '../../../e2e/credits/steps';
import { accountOf, bookReturn } from '../../../e2e/returns/tracking/steps';
import { NALEDI, PIETER } from '../../../e2e/steps/people';
import { shelvedProducts } from '../../../local-backend/src/catalogue/products';
import { eligibilityOf } from '../../../local-backend/src/returns/eligibility';
import { type Bench, openPhone, print, RENDER_COUNTER } from '../bench';

export async function report({ browser, url }: Bench) {
  const [shortClaim, longClaim] = [await measureClaim(browser, url, 4), await measureClaim(browser, url, 40)];
  print('Credit request: one tick among 40 lines', String(longClaim.tick), `components; ${shortClaim.tick} among 4`);
  print('  one plus', String(longClaim.plus), `components; ${shortClaim.plus} among 4`);
  const vanCalls = await measureVanPosition(browser, url);
  print("Calls for one position of a return's van", String(vanCalls.length), `at most 1: ${vanCalls.join(', ')}`);
}

/** Components rendered by one tick, and by one plus in the review, of a credit request for an order of so many lines. */
async function measureClaim(browser: Browser, url: string, lineCount: number) {
  const { backend, customer, rendersOf, close } = await openApp(browser, url);
  const names = shelvedProducts
    .filter((product) => eligibilityOf(product) === 'credit' && !product.weights && !product.limit)
    .filter(({ stockOnHand, isRanged, johannesburg }) => stockOnHand > 2 && isRanged && johannesburg.isRanged)
    .map(({ name }) => name)
    .slice(0, lineCount);
  await backend.send('POST', '/local/delivered', {
    mobile: PIETER,
    lines: names.map((name) => ({ name, quantity: 2 })),
  });
  const [first = '', second = '', ...others] = names;

  await opensTheProducts(customer);
  await ticks(customer, first);
  const tick = await rendersOf(() => ticks(customer, second));

  for (const name of others) await ticks(customer, name);
  await customer.presses('Continue');
  for (const position of names.keys()) {
    await customer.reads(`Product ${position + 1} of`);
    await customer.presses('Item missing');
    await customer.presses(position < names.length - 1 ? 'Next' : 'Continue');
  }
  await customer.reads('Product Review');
  const plus = await rendersOf(() => customer.presses(`Add one, ${first}`));
  await close();
  return { tick, plus };
}

/** The paths that the app calls for one position of the van that collects a return. */
async function measureVanPosition(browser: Browser, url: string) {
  const { backend, customer, rendersOf, close } = await openApp(browser, url);
  await (await bookReturn(backend))('driver-departed');
  await customer.isSignedIn();
  await customer.reads('Collection Note');
  const [{ id: returnId = '', address } = {}] = (await accountOf(backend)).returns;
  const message = { code: 'return.driver_location_updated', returnId, currentLocation: address?.coordinates };

  let callsBefore = 0;
  await rendersOf(async () => {
    callsBefore = (await backend.requests()).length;
    await backend.send('POST', '/local/socket', { mobile: NALEDI, message });
  });
  await close();
  return (await backend.requests()).slice(callsBefore).map(({ path }) => path);
}

async function openApp(browser: Browser, url: string) {
  const { context, page, backend, customer } = await openPhone(browser, url, RENDER_COUNTER);

  async function rendersOf(step: () => Promise<unknown>) {
    await page.waitForTimeout(2000);
    await page.evaluate('renders.rendered = 0');
    await step();
    await page.waitForTimeout(500);
    return page.evaluate<number>('renders.rendered');
  }
  return { backend, customer, rendersOf, close: () => context.close() };
}
