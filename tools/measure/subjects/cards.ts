import type { Browser, Page } from 'playwright-core';
import { NALEDI } from '../../../e2e/steps/people';
import { type Bench, openPhone, PHONE, print, seconds, slowDown } from '../bench';

const CARD = '[role="link"][data-testid^="product-card-"]';
const QUICK_ADD = '[data-testid$="quick-add-press-quantity-btn"]';

export async function report({ browser, url }: Bench) {
  const { grid, mounted } = await measureCards(browser, url);
  print('Cards drawn again by one plus in a grid', `${grid.rendered} of ${grid.of}`, 'should be 2');
  print('  until the number shows', seconds(grid.untilShown), 'budget 0.10 s');
  print('Cards mounted after scrolling past 100', String(mounted.after100), `${mounted.after50} after 50`);
}

/** One plus in a grid, and how many cards a long grid keeps mounted while it scrolls. */
async function measureCards(browser: Browser, url: string) {
  const { context, page, customer } = await openPhone(browser, url);
  await customer.isSignedIn(NALEDI, { link: 'https://shop.example.com/search?Search=little+acre' });
  await slowDown(page);
  const grid = await measurePlus(page);

  await customer.opensTheLink('https://shop.example.com/search?pfid=food-cupboard');
  const mounted = { after50: await mountedAfter(page, 50), after100: await mountedAfter(page, 100) };
  await context.close();
  return { grid, mounted };
}

/** Opens one card's stepper, then times the plus of another. */
export async function measurePlus(page: Page) {
  await page.locator(`${QUICK_ADD}:visible`).first().click();
  // That plus is sent, answered and drawn before the next one is timed.
  await page.waitForTimeout(2500);
  return page.evaluate(
    async ([card = '', quickAdd = '']) => {
      // React keeps an element's props on it, and replaces them when it renders the element again.
      const cards = [...document.querySelectorAll(card)];
      const before = cards.map((element) => Object.entries(element).find(([key]) => key.startsWith('__reactProps')));
      const begin = performance.now();
      [...document.querySelectorAll<HTMLElement>(quickAdd)]
        .find((button) => button.checkVisibility({ visibilityProperty: true }))
        ?.click();
      await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
      const untilShown = performance.now() - begin;
      const rendered = cards.filter(
        (element, index) => Reflect.get(element, before[index]?.[0] ?? '') !== before[index]?.[1],
      );
      return { untilShown, rendered: rendered.length, of: cards.length };
    },
    [CARD, QUICK_ADD],
  );
}

const ROW_HEIGHT = 268;

/** Scrolls, a screenful at a time, until that many products have gone by. */
async function mountedAfter(page: Page, products: number) {
  const card = page.locator(`${CARD}:visible`);
  await card.first().waitFor();
  await page.mouse.move(PHONE.width / 2, PHONE.height / 2);
  const scrolled = () =>
    page.evaluate(() => Math.max(...[...document.querySelectorAll('div')].map(({ scrollTop }) => scrollTop)));
  for (let turn = 0; turn < 200 && (await scrolled()) < (products / 2) * ROW_HEIGHT; turn++) {
    await page.mouse.wheel(0, PHONE.height);
    await page.waitForTimeout(100);
  }
  return card.count();
}
