import type { Browser, Page } from 'playwright-core';
import { BrowserDriver } from '../../e2e/drivers/browser/BrowserDriver';
import { Backend } from '../../e2e/steps/backend';
import { Customer } from '../../e2e/steps/customer';

export interface Bench {
  browser: Browser;
  /** The built app, with its back end. */
  url: string;
  /** The page of `./page`, which holds long lists and makes calls. */
  pageUrl: string;
}

export const PHONE = { width: 390, height: 844 };

export const seconds = (milliseconds: number) => `${(milliseconds / 1000).toFixed(2)} s`;

export const print = (what: string, figure: string, about = '') =>
  console.log(`${what.padEnd(50)}${figure.padStart(10)}   ${about}`);

/** A new phone, before the app's launch, and a back end that has been reset. `initScript` runs ahead of the app. */
export async function openPhone(browser: Browser, url: string, initScript?: string) {
  const context = await browser.newContext({ viewport: PHONE });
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

/**
 * React reports each commit to its developer tools' hook. Only a part of the tree that it has worked on gets new
 * fibers, and flag 1 marks those that rendered. A text, since tsx would wrap the functions in helpers of its own.
 */
export const RENDER_COUNTER = `
  window.renders = { rendered: 0, elsewhere: 0 };
  const visit = (fiber, route) => {
    route = fiber.memoizedProps?.route?.name ?? route;
    if (typeof fiber.type !== 'string' && fiber.flags & 1) {
      renders.rendered++;
      if (!route.endsWith('TrackDriverScreen')) renders.elsewhere++;
    }
    if (fiber.child === fiber.alternate?.child) return;
    for (let child = fiber.child; child; child = child.sibling) visit(child, route);
  };
  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_id, root) => visit(root.current, ''),
  };`;
