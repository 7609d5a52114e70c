/*
 * Checks whether memory grows as pages are opened and left. One signed-in page goes through two
 * rounds of openings, and the second round's heap is held against the first's as a figure with a
 * budget. DOM nodes and listeners are reported beside it without a budget, as hints to what is
 * being kept.
 */
import type { Page } from 'playwright-core';
import { type Bench, CARD, type Figure, openPhone, SETTLING_MS, timeToShow } from '../bench';

const megabytes = (bytes: number) => `${(bytes / 2 ** 20).toFixed(1)} MB`;

/** The script's memory after many pages were opened and left, against that after a few. At full speed. */
export async function measure({ browser, url }: Bench): Promise<Figure[]> {
  const { context, page, customer } = await openPhone(browser, url);
  await customer.isSignedIn();
  await customer.reads('Just for you');
  const few = await memoryAfter(page, 20);
  // The same page goes on, so these 180 openings come on top of the first 20 and make 200.
  const many = await memoryAfter(page, 180);
  await context.close();

  // A share, not a percentage: 50 MB and then 65 MB give 0.3, shown as "+30 %" and missed, as it
  // is above 0.2.
  const growth = many.heap / few.heap - 1;
  return [
    {
      what: 'Memory after 200 pages, against 20',
      value: `${growth < 0 ? '' : '+'}${Math.round(100 * growth)} %`,
      budget: '+20 %',
      isMissed: growth > 0.2,
      about: `${megabytes(few.heap)} and ${megabytes(many.heap)}`,
    },
    { what: '  elements', value: `${many.elements}`, about: `${few.elements} after 20` },
    { what: '  listeners', value: `${many.listeners}`, about: `${few.listeners} after 20` },
  ];
}

/** Opens a product and the search in turns, and leaves them by the way back. */
async function memoryAfter(page: Page, openings: number) {
  // Each round opens two pages, a product and the search, so 20 openings take ten rounds.
  for (let opening = 0; opening < openings; opening += 2) {
    await timeToShow(page, CARD, '[data-testid$="handle-add-to-basket-pdp-btn"]');
    await timeToShow(page, '[data-testid="pdp-back-button"]', CARD);
    await timeToShow(page, '[data-testid="search-input-input"]', '[data-testid$="search-header-back-button"]');
    await timeToShow(page, '[data-testid$="search-header-back-button"]', CARD);
  }
  await page.waitForTimeout(SETTLING_MS);
  const session = await page.context().newCDPSession(page);
  // Without a collection first, garbage that merely awaits its turn would count as memory in use.
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  const { nodes, jsEventListeners } = await session.send('Memory.getDOMCounters');
  return { heap: usedSize, elements: nodes, listeners: jsEventListeners };
}
