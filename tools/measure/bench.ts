import type { Browser, Page } from 'playwright-core';
import { BrowserDriver } from '../../e2e/drivers/browser/BrowserDriver';
import { PHONE_SIZE } from '../../e2e/drivers/driver';
import { Backend } from '../../e2e/steps/backend';
import { Customer } from '../../e2e/steps/customer';

export interface Bench {
  browser: Browser;
  /** The built app, with its back end. */
  url: string;
  /** The folder that it was built into. */
  build: string;
}

export interface Figure {
  what: string;
  value: string;
  /** With one, the figure stands in the short table. */
  budget?: string;
  isMissed?: boolean;
  about?: string;
}

export const CARD = '[data-testid^="product-card-"]';
export const QUICK_ADD = '[data-testid$="quick-add-press-quantity-btn"]';
export const PLUS = '[data-testid$="increase-quantity-btn"]';

export const seconds = (milliseconds: number) => `${(milliseconds / 1000).toFixed(2)} s`;

export function median(values: number[]) {
  const sorted = [...values].sort((a, b) => a - b);
  return sorted[Math.floor(sorted.length / 2)] ?? 0;
}

/** A figure that must not pass its limit. */
export function limited(what: string, value: number, limit: number, unit: (value: number) => string, about?: string) {
  return { what, value: unit(value), budget: unit(limit), isMissed: value > limit, about };
}

/** A new phone, before the app's launch, and a back end that has been reset. `initScript` runs ahead of the app. */
export async function openPhone(browser: Browser, url: string, initScript?: string) {
  const context = await browser.newContext({ viewport: PHONE_SIZE });
  // tsx calls this for each function that it compiles, also for those that run in the page.
  await context.addInitScript('globalThis.__name = (value) => value');
  if (initScript) await context.addInitScript(initScript);
  const page = await context.newPage();
  const backend = new Backend(url);
  await backend.reset();
  return { context, page, backend, customer: new Customer(await BrowserDriver.attach(page, url), backend) };
}

export async function slowDown(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
}

/** Long enough for a page's calls to be answered and drawn. */
export const SETTLING_MS = 1500;
/** While the customer looks at Home, the code of the other tabs loads. */
export const LOOKING_AT_HOME_MS = 5000;

/** Presses the first visible match, and gives the milliseconds to the first frame that shows the result. */
export async function timeToShow(page: Page, control: string, result: string) {
  await page.locator(`:is(${control}):visible`).first().waitFor();
  return page.evaluate(
    async ([control = '', result = '']) => {
      const find = (selector: string) =>
        [...document.querySelectorAll<HTMLElement>(selector)].find(
          (element) => element.checkVisibility({ visibilityProperty: true }) && !element.closest('[aria-hidden=true]'),
        );
      const begin = performance.now();
      find(control)?.click();
      do await new Promise(requestAnimationFrame);
      while (!find(result) && performance.now() - begin < 30_000);
      return performance.now() - begin;
    },
    [control, result],
  );
}

/** Presses the first match, and counts the items that the next frame has rendered anew. */
export function pressAndCount(page: Page, control: string, items: string) {
  return page.evaluate(
    async ([control = '', items = '']) => {
      // React keeps an element's props on it, and replaces them when it renders the element again.
      const propsOf = (element: Element) =>
        Object.entries(element).find(([key]) => key.startsWith('__reactProps'))?.[1];
      const shown = [...document.querySelectorAll(items)];
      const before = shown.map(propsOf);
      const begin = performance.now();
      document.querySelector<HTMLElement>(control)?.click();
      await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
      const untilShown = performance.now() - begin;
      const rendered = shown.filter((element, index) => propsOf(element) !== before[index]).length;
      return { untilShown, rendered, of: shown.length };
    },
    [control, items],
  );
}

/**
 * Runs in the page: Home is there with its tabs, and its products with the first card. A timer would look too late, when
 * the page is busy. It names no function, since tsx would wrap that in a helper which the page lacks.
 */
export function markHome(card: string) {
  const observer = new MutationObserver(() => {
    const hasMark = performance.getEntriesByName('home').length > 0;
    if (!hasMark && document.querySelector('[data-testid$="bottom-tab-Home"]')) performance.mark('home');
    if (!document.querySelector(card)) return;
    observer.disconnect();
    performance.mark('first products');
    console.debug('first products');
  });
  observer.observe(document, { childList: true, subtree: true });
}
