import type { Browser } from 'playwright-core';
import { BrowserDriver } from '../../../e2e/drivers/browser/BrowserDriver';
import { Backend } from '../../../e2e/steps/backend';
import { Customer } from '../../../e2e/steps/customer';
import { type Bench, PHONE, print, RENDER_COUNTER } from '../bench';

/** Texts that only the gesture library and the animation library hold. */
const MOTION_LIBRARIES = /PanGestureHandler|\[Reanimated\]/;

export async function report({ browser, url }: Bench) {
  const deck = await measureSmartBasket(browser, url);
  print('Gesture and animation libraries on Home', `${deck.motionBytes} B`, 'should be 0');
  print('  calls for suggestions', String(deck.calls), '1, and 1 more when personal offers arrive');
  print('Components rendered by dragging a suggestion', String(deck.rendered), 'should be 0');
}

/** What Home pays for a smart basket that is not opened, and what a drag renders. */
async function measureSmartBasket(browser: Browser, url: string) {
  // The banners of Home would turn, and render, during the drag.
  const context = await browser.newContext({ viewport: PHONE, reducedMotion: 'reduce' });
  await context.addInitScript(RENDER_COUNTER);
  const page = await context.newPage();
  const scripts: Promise<string>[] = [];
  page.on('response', (response) => response.url().endsWith('.js') && scripts.push(response.text().catch(() => '')));
  const backend = new Backend(url);
  await backend.reset();
  const customer = new Customer(await BrowserDriver.attach(page, url), backend);
  await customer.isSignedIn();
  await customer.reads('Just for you');
  await page.waitForLoadState('networkidle');
  const motionBytes = (await Promise.all(scripts)).filter((script) => MOTION_LIBRARIES.test(script)).join('').length;
  const calls = (await backend.requests('/recommendations', 'POST')).length;

  await customer.presses({ testId: 'nimbi-button' });
  await page.getByTestId('main-card').hover();
  await page.mouse.down();
  // The drag starts after a short way, and takes the pointer from the card's pressable, which renders once for that.
  await page.mouse.move(PHONE.width / 2 + 40, PHONE.height / 2, { steps: 8 });
  await page.waitForTimeout(1000);
  await page.evaluate('renders.rendered = 0');
  await page.mouse.move(PHONE.width - 20, PHONE.height - 200, { steps: 30 });
  const rendered = await page.evaluate<number>('renders.rendered');
  await context.close();
  return { motionBytes, calls, rendered };
}
