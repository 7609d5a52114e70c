import type { OrderGroup } from 'kad-contracts/orders';
import type { Browser } from 'playwright-core';
import { BrowserDriver } from '../../e2e/drivers/browser/BrowserDriver';
import { Backend } from '../../e2e/steps/backend';
import { Customer } from '../../e2e/steps/customer';
import { NALEDI } from '../../e2e/steps/people';
import { placeOrder } from '../../e2e/tracking/steps';
import { roadBetween } from '../../local-backend/src/maps/roads';
import { PHONE } from './app';

/**
 * React reports each commit to its developer tools' hook. Only a part of the tree that it has worked on gets new
 * fibers, and flag 1 marks those that rendered. A text, since tsx would wrap the functions in helpers of its own.
 */
const RENDER_COUNTER = `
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

export async function measureDriverPosition(browser: Browser, url: string) {
  const { order, costOf } = await watchOrder(browser, url, { status: 'departed', lines: 4, text: 'Delivery Note' });
  const [store, door] = [order?.stores?.[0]?.coords, order?.address?.coordinates];
  const currentLocation = store && door && roadBetween(store, door)[8];
  return costOf({ code: 'ORDER.DRIVER_LOCATION_UPDATED', currentLocation });
}

export async function measurePickedItem(browser: Browser, url: string, lines: number) {
  const { order, costOf } = await watchOrder(browser, url, { status: 'in-progress', lines, text: 'In Progress' });
  const [first] = order?.orderItems ?? [];
  const orderItems = [{ id: first?.id, resolved: first?.quantity }];
  return (await costOf({ code: 'picking-count-update', orderItems })).rendered;
}

async function watchOrder(browser: Browser, url: string, stage: { status: string; lines: number; text: string }) {
  const context = await browser.newContext({ viewport: PHONE });
  await context.addInitScript(RENDER_COUNTER);
  const page = await context.newPage();
  const backend = new Backend(url);
  await backend.reset();
  const advance = await placeOrder(backend, { lines: stage.lines });
  await advance(stage.status);
  const customer = new Customer(await BrowserDriver.attach(page, url), backend);
  await customer.isSignedIn();
  await customer.reads(stage.text);
  await page.waitForTimeout(3000);
  const [order] = (await backend.account<{ orderGroups: OrderGroup[] }>()).orderGroups[0]?.orders ?? [];

  async function costOf(event: object) {
    const callsBefore = (await backend.requests()).length;
    await page.evaluate('renders = { rendered: 0, elsewhere: 0 }');
    await backend.send('POST', '/local/socket', { mobile: NALEDI, message: { ...event, orderId: order?.id } });
    await page.waitForTimeout(500);
    const renders = await page.evaluate<{ rendered: number; elsewhere: number }>('renders');
    await context.close();
    return { ...renders, calls: (await backend.requests()).length - callsBefore };
  }
  return { order, costOf };
}
