import type { Browser } from 'playwright-core';
import { BASKET_TAB, fillsTheBasket, MILK } from '../../../e2e/cart/steps';
import { NALEDI } from '../../../e2e/steps/people';
import { type Bench, type Figure, openPhone, PLUS, pressAndCount, QUICK_ADD, seconds } from '../bench';

const LINE = '[data-testid="basket-line"]';
const DELAY = 300;
/** Long enough for a change to be sent, answered and priced. */
const SETTLE_MS = 2500;

export async function measure({ browser, url }: Bench): Promise<Figure[]> {
  const basket = await measureBasket(browser, url);
  return [
    { what: 'Cart updates for five quick taps', value: String(basket.taps.updates), about: 'should be 1' },
    { what: '  promotions calls', value: String(basket.taps.promotions), about: 'one for each of the two carts' },
    {
      what: 'Basket tab to a usable Basket',
      value: seconds(basket.untilUsable),
      about: `one round of calls: ${seconds(DELAY)}`,
    },
    {
      what: 'Basket lines rendered by one plus',
      value: `${basket.plus.rendered} of ${basket.plus.of}`,
      about: 'should be 1',
    },
    { what: '  product calls', value: String(basket.plus.productCalls), about: 'should be 0' },
  ];
}

/** Five quick taps on a card; then a Basket of 55 products: opening it, and one plus in it. */
async function measureBasket(browser: Browser, url: string) {
  const { context, page, backend, customer } = await openPhone(browser, url);

  async function callsOf(action: () => Promise<unknown>) {
    const before = (await backend.requests()).length;
    await action();
    await page.waitForTimeout(SETTLE_MS);
    const calls = (await backend.requests()).slice(before);
    return (path: RegExp) => calls.filter((call) => call.method === 'POST' && path.test(call.path)).length;
  }

  await customer.isSignedIn(NALEDI, { link: 'https://shop.example.com/search?Search=full+cream' });
  await callsOf(() => page.locator(`${QUICK_ADD}:visible`).first().click());
  const tapCalls = await callsOf(() => page.locator(`${PLUS}:visible`).click({ clickCount: 5, delay: 20 }));
  const taps = { updates: tapCalls(/carts\/update$/), promotions: tapCalls(/update-promotions$/) };

  const names = (await backend.products()).flatMap(({ name }) => (name === MILK ? [] : name)).slice(0, 54);
  await fillsTheBasket(backend, Object.fromEntries(names.map((name) => [name, 1])));
  await customer.relaunchesTheApp();
  await customer.reads({ testId: 'BasketTab-TotalPrice' });
  await page.waitForTimeout(SETTLE_MS);
  await backend.fails('/carts/|/products/filter', { delayMs: DELAY });
  const begin = Date.now();
  await customer.presses(BASKET_TAB);
  await page.waitForFunction(
    (plus) => document.querySelector(plus) && !document.querySelector('[data-testid*="full_screen_loader"]'),
    `${LINE} ${PLUS}`,
  );
  const untilUsable = Date.now() - begin;
  await backend.recovers();

  // The cart is full at 60 items: a minus makes room for the plus.
  await callsOf(() => page.locator(`${LINE} [data-testid$="decrease-quantity-btn"]`).first().click());
  let lines = { rendered: 0, of: 0 };
  const plusCalls = await callsOf(async () => {
    lines = await pressAndCount(page, `${LINE} ${PLUS}`, LINE);
  });
  await context.close();
  return { taps, untilUsable, plus: { ...lines, productCalls: plusCalls(/products\/filter$/) } };
}
