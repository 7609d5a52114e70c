import type { OrderGroup } from 'kad-contracts/orders';
import type { Browser, Page } from 'playwright-core';
import { NALEDI } from '../../../e2e/steps/people';
import { placeOrder } from '../../../e2e/tracking/steps';
import { roadBetween } from '../../../local-backend/src/maps/roads';
import { type Bench, openPhone, print, RENDER_COUNTER } from '../bench';

export async function report({ browser, url }: Bench) {
  const position = await measureDriverPosition(browser, url);
  print(
    'Components rendered by one driver position',
    String(position.rendered),
    `${position.elsewhere} outside the map's page`,
  );
  print('  calls', String(position.calls), 'should be 0');
  const [ofFour, ofForty] = [await measurePickedItem(browser, url, 4), await measurePickedItem(browser, url, 40)];
  print('Components rendered by one picked item of 40', String(ofForty), `${ofFour} in an order of 4`);
}

async function measureDriverPosition(browser: Browser, url: string) {
  const { order, costOf } = await watchOrder(browser, url, { status: 'departed', lines: 4, text: 'Delivery Note' });
  const [store, door] = [order?.stores?.[0]?.coords, order?.address?.coordinates];
  const currentLocation = store && door && roadBetween(store, door)[8];
  return costOf({ code: 'ORDER.DRIVER_LOCATION_UPDATED', currentLocation });
}

async function measurePickedItem(browser: Browser, url: string, lines: number) {
  const { order, costOf } = await watchOrder(browser, url, { status: 'in-progress', lines, text: 'In Progress' });
  const [first] = order?.orderItems ?? [];
  const orderItems = [{ id: first?.id, resolved: first?.quantity }];
  return (await costOf({ code: 'picking-count-update', orderItems })).rendered;
}

async function watchOrder(browser: Browser, url: string, stage: { status: string; lines: number; text: string }) {
  const { context, page, backend, customer } = await openPhone(browser, url, RENDER_COUNTER);
  const advance = await placeOrder(backend, { lines: stage.lines });
  await advance(stage.status);
  await customer.isSignedIn();
  await customer.reads(stage.text);
  await untilNothingRenders(page);
  const [order] = (await backend.account<{ orderGroups: OrderGroup[] }>()).orderGroups[0]?.orders ?? [];

  async function costOf(event: object) {
    const callsBefore = (await backend.requests()).length;
    await page.evaluate('renders = { rendered: 0, elsewhere: 0 }');
    await backend.send('POST', '/local/socket', { mobile: NALEDI, message: { ...event, orderId: order?.id } });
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
  do {
    await page.evaluate('renders.rendered = 0');
    await page.waitForTimeout(2000);
  } while (await page.evaluate('renders.rendered'));
}
