/*
 * Measures what live events of an order cost a page that is open on it: components rendered and
 * calls made. `watchOrder` places an order, brings it to a stage and waits until the page is
 * quiet, then hands back the order and `costOf`, which sends one event and counts its effect. The
 * counter below is given to `openPhone`; it walks the changed part of React's tree at each commit
 * and follows the route names to tell work outside the map's screen. Each measurement has its own
 * page, and they run one after the other.
 */
import type { OrderGroup } from 'kad-contracts/orders';
import type { Browser, Page } from 'playwright-core';
import { NALEDI } from '../../../e2e/steps/people';
import { placeOrder } from '../../../e2e/tracking/steps';
import { roadBetween } from '../../../local-backend/src/maps/roads';
import { type Bench, type Figure, openPhone } from '../bench';

/**
 * React reports each commit to its developer tools' hook. Only a part of the tree that it has worked on gets new
 * fibers, and flag 1 marks those that rendered.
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

/** What the events of an order under way cost the open page. */
export async function measure({ browser, url }: Bench): Promise<Figure[]> {
  const position = await measureDriverPosition(browser, url);
  // The two sizes show whether one picked item costs more in a longer order; 4 is measured to its
  // end before 40 begins.
  const [ofFour, ofForty] = [await measurePickedItem(browser, url, 4), await measurePickedItem(browser, url, 40)];
  return [
    {
      what: 'Components rendered by one driver position',
      value: String(position.rendered),
      about: `${position.elsewhere} outside the map's page`,
    },
    { what: '  calls', value: String(position.calls), about: 'should be 0' },
    {
      what: 'Components rendered by one picked item of 40',
      value: String(ofForty),
      about: `${ofFour} in an order of 4`,
    },
  ];
}

async function measureDriverPosition(browser: Browser, url: string) {
  const { order, costOf } = await watchOrder(browser, url, { status: 'departed', lines: 4, text: 'Delivery Note' });
  const [store, door] = [order?.stores?.[0]?.coords, order?.address?.coordinates];
  // The ninth point of the road between store and door, so the driver is placed along the way.
  // Without either coordinate the position is undefined.
  const currentLocation = store && door && roadBetween(store, door)[8];
  return costOf({ code: 'ORDER.DRIVER_LOCATION_UPDATED', currentLocation });
}

async function measurePickedItem(browser: Browser, url: string, lines: number) {
  const { order, costOf } = await watchOrder(browser, url, { status: 'in-progress', lines, text: 'In Progress' });
  const [first] = order?.orderItems ?? [];
  // Reports the first line as picked in full, as the count equals the quantity ordered.
  const orderItems = [{ id: first?.id, resolved: first?.quantity }];
  return (await costOf({ code: 'picking-count-update', orderItems })).rendered;
}

/**
 * Good for one event only: `costOf` closes the page when it has its figures, so each measurement
 * calls this anew.
 */
async function watchOrder(browser: Browser, url: string, stage: { status: string; lines: number; text: string }) {
  const { context, page, backend, customer } = await openPhone(browser, url, RENDER_COUNTER);
  const advance = await placeOrder(backend, { lines: stage.lines });
  await advance(stage.status);
  await customer.isSignedIn();
  await customer.reads(stage.text);
  // Pictures that load late would otherwise be counted as the event's work.
  await untilNothingRenders(page);
  const [order] = (await backend.account<{ orderGroups: OrderGroup[] }>()).orderGroups[0]?.orders ?? [];

  async function costOf(event: object) {
    const callsBefore = (await backend.requests()).length;
    // Replaces both counts, so that those outside the map's screen start from zero too.
    await page.evaluate('renders = { rendered: 0, elsewhere: 0 }');
    // The order's id is put in last, so each event is about the order just placed, whatever it
    // carries itself.
    await backend.send('POST', '/local/socket', { mobile: NALEDI, message: { ...event, orderId: order?.id } });
    // Waits for the event to reach the page and render something, then half a second more for what
    // follows from it. An event that renders nothing ends in a timeout, not in a count of 0.
    await page.waitForFunction('renders.rendered > 0');
    await page.waitForTimeout(500);
    const renders = await page.evaluate<{ rendered: number; elsewhere: number }>('renders');
    await context.close();
    return { ...renders, calls: (await backend.requests()).length - callsBefore };
  }
  return { order, costOf };
}

/** Each picture renders when it has loaded, which on a busy machine would be counted as the event's work. */
async function untilNothingRenders(page: Page) {
  // Repeats until two whole seconds pass without a render: a count of 3 starts another round, a
  // count of 0 ends the loop.
  do {
    await page.evaluate('renders.rendered = 0');
    await page.waitForTimeout(2000);
  } while (await page.evaluate('renders.rendered'));
}
