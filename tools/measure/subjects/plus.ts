import type { Page } from 'playwright-core';
import {
  type Bench,
  CARD,
  type Figure,
  LOOKING_AT_HOME_MS,
  limited,
  median,
  openPhone,
  QUICK_ADD,
  SETTLING_MS,
  seconds,
  slowDown,
} from '../bench';

const PLUS = '[data-testid$="increase-quantity-btn"]';
const PRESSES = 5;

/** One more of a product that is in the basket, on Home. */
export async function measure({ browser, url }: Bench): Promise<Figure[]> {
  const { context, page, customer } = await openPhone(browser, url);
  await customer.isSignedIn();
  await customer.reads('Just for you');
  await page.waitForTimeout(LOOKING_AT_HOME_MS);
  await slowDown(page);
  await page.locator(`${QUICK_ADD}:visible`).first().click();

  const presses = [];
  for (let press = 0; press < PRESSES; press++) {
    // The stepper folds by itself after a while, and a change is sent, answered and drawn before the next.
    await page.waitForTimeout(SETTLING_MS);
    presses.push(await pressPlus(page));
  }
  await context.close();

  const rendered = Math.max(...presses.map((press) => press.rendered));
  return [
    limited('A plus, until it shows', median(presses.map((press) => press.untilShown)), 100, seconds),
    limited('  cards that it renders', rendered, 1, String, `of ${presses[0]?.of}`),
  ];
}

function pressPlus(page: Page) {
  return page.evaluate(
    async ([card = '', plus = '']) => {
      // React keeps an element's props on it, and replaces them when it renders the element again.
      const propsOf = (element: Element) =>
        Object.entries(element).find(([key]) => key.startsWith('__reactProps'))?.[1];
      const cards = [...document.querySelectorAll(card)];
      const before = cards.map(propsOf);
      const begin = performance.now();
      document.querySelector<HTMLElement>(plus)?.click();
      await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
      const untilShown = performance.now() - begin;
      const rendered = cards.filter((element, index) => propsOf(element) !== before[index]).length;
      return { untilShown, rendered, of: cards.length };
    },
    [CARD, PLUS],
  );
}
