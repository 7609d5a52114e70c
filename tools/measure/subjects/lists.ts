import type { Browser, Page } from 'playwright-core';
import { buildForBrowser } from '../../webBuild';
import { type Bench, print, seconds } from '../bench';
import type { TimeCalls } from '../page/timeCalls';

/** Builds the page with the long lists and gives its folder. */
export const buildLists = (folder: string) => buildForBrowser(folder, 'tools/measure/page', { COUNT_DRAWS: '1' });

export async function report({ browser, pageUrl }: Bench) {
  const { engine, bare } = await measureCalls(browser, pageUrl);
  print('1,000 service calls', seconds(engine), `${(engine / bare).toFixed(2)} times the bare HTTP client`);

  const draws = await countDraws(browser, pageUrl);
  print('Product cards drawn again by one stepper', `${draws.cards} of 200`, 'should be 1');
  print('List rows drawn again by one changed record', `${draws.rows} of 200`, 'should be 1');
}

/** Milliseconds for 1,000 calls through the engine, and for as many through the bare HTTP client. */
async function measureCalls(browser: Browser, url: string) {
  const page = await browser.newPage();
  await page.goto(url);
  const spent = await page.evaluate(() => (globalThis as unknown as { timeCalls: TimeCalls }).timeCalls(1000));
  await page.close();
  return spent;
}

/** How many of 200 product cards, and of 200 plain rows, are drawn again when one of them changes. */
async function countDraws(browser: Browser, url: string) {
  const page = await browser.newPage();
  await page.goto(url);
  await page.getByRole('button', { name: 'Quantity 1, change' }).first().click();
  const cards = await drawnBy(page, 'Add one');
  await page.goto(`${url}/?rows`);
  const rows = await drawnBy(page, 'Change one');
  await page.close();
  return { cards, rows };
}

/** The press turns one count from 1 to 2. */
async function drawnBy(page: Page, button: string) {
  const control = page.getByRole('button', { name: button });
  await control.waitFor();
  await page.evaluate(() => performance.clearMarks());
  await control.click();
  await page.getByText('2', { exact: true }).waitFor();
  return page.evaluate(() => {
    const marks = performance.getEntriesByName('drawn') as PerformanceMark[];
    return new Set(marks.map(({ detail }) => detail)).size;
  });
}
