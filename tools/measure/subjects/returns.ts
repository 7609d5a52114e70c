/*
 * Measures how much React renders for single actions in a return: a tick in the product choice, a
 * plus in the review and a letter in the note. The first two are taken with 4 and with 40 lines,
 * so that the printed pair shows whether the cost grows with the order. Component counts come from
 * the page's `renders` counter through `rendersOf`, while the note compares the props objects of
 * the pictures. Each measurement opens and closes its own page, one after the other.
 */
import type { Browser, Page } from 'playwright-core';
import { addsAPhoto, CHAIR, deliver, opensTheProducts, ticks } from '../../../e2e/returns/steps';
import { type Bench, openPhone, print, RENDER_COUNTER } from '../bench';

const BOX = '[data-testid$="return-product-radio-button"]';
const SETTLE_MS = 600;

export async function report({ browser, url }: Bench) {
  const ofFew = await measureChoosingProducts(browser, url, 4);
  const ofMany = await measureChoosingProducts(browser, url, 40);
  print('Components rendered by one tick in a return', String(ofMany.tick), `of 40 lines; ${ofFew.tick} of 4`);
  print('  by one plus in its review', String(ofMany.plus), `of 40 lines; ${ofFew.plus} of 4`);
  print('  pictures by one letter of its note', String(await measureTypingANote(browser, url)), 'should be 0');
}

/** The components that one tick renders in the product choice, and one plus in the review of all products. */
async function measureChoosingProducts(browser: Browser, url: string, lines: number) {
  const { context, page, backend, customer } = await openPhone(browser, url, RENDER_COUNTER);
  const names = (await backend.products()).slice(0, lines).map(({ name }) => name);
  // Only the first product is delivered twice, and it is this product's plus that is pressed in
  // the review.
  await deliver(backend, Object.fromEntries(names.map((name, line) => [name, line === 0 ? 2 : 1])));
  await opensTheProducts(customer);
  // The first tick is made outside the count, so the measured one meets a choice that already
  // holds a product.
  await page.locator(BOX).first().click();
  // The event goes straight to the element, without the scrolling and pointer moves of a real
  // click, whose renders would be counted too.
  const tick = await rendersOf(page, () => page.locator(BOX).nth(1).dispatchEvent('click'));

  const boxes = await page.locator(BOX).all();
  // The first two boxes are ticked already, so with 4 lines only the last two are left.
  for (const box of boxes.slice(2)) await box.dispatchEvent('click');
  await customer.presses('Continue');
  // Each chosen product has its own step. Waiting for its number, "Product 1 of" for position 0,
  // keeps the answers from going to the step before.
  for (const position of boxes.keys()) {
    await customer.reads(`Product ${position + 1} of`);
    await customer.presses(/^(Changed my mind|Item missing)/);
    await customer.presses({ testId: /next-button$/ });
  }
  await customer.reads('Product Review');
  const plus = await rendersOf(page, () => page.getByLabel(`Add one, ${names[0]}`).dispatchEvent('click'));
  await context.close();
  return { tick, plus };
}

/** The pictures that one letter of the note renders again, with three photos attached. */
async function measureTypingANote(browser: Browser, url: string) {
  const { context, page, customer } = await openPhone(browser, url, RENDER_COUNTER);
  await opensTheProducts(customer);
  await ticks(customer, CHAIR);
  await customer.presses('Continue');
  await customer.presses(/^Arrived damaged/);
  for (const number of [1, 2, 3]) await addsAPhoto(customer, page, number);
  await customer.types('Additional comments', 'Tor');
  await page.waitForTimeout(SETTLE_MS);

  // React keeps an element's props on it, and replaces them when it renders the element again.
  const propsOfPictures = `[...document.images].map((image) => Object.entries(image).find(([key]) => key.startsWith('__reactProps'))?.[1])`;
  // The props stay in the page, since only there can they be compared by identity; `void` keeps
  // them from being sent back as the result.
  await page.evaluate(`void (window.before = ${propsOfPictures})`);
  await page.keyboard.type('n');
  await page.waitForTimeout(SETTLE_MS);
  // A picture that was rendered again has a new props object, which `before` does not include.
  // With three photos, 0 means that none was touched.
  const rendered = await page.evaluate<number>(`${propsOfPictures}.filter((props) => !before.includes(props)).length`);
  await context.close();
  return rendered;
}

/**
 * Waits before the reset so that earlier work is not counted, and after the action so that its
 * later renders are.
 */
async function rendersOf(page: Page, action: () => Promise<unknown>) {
  await page.waitForTimeout(SETTLE_MS);
  await page.evaluate('renders = { rendered: 0, elsewhere: 0 }');
  await action();
  await page.waitForTimeout(SETTLE_MS);
  return page.evaluate<number>('renders.rendered');
}
