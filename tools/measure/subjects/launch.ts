import type { Browser, BrowserContext, Page } from 'playwright-core';
import { BrowserDriver } from '../../../e2e/drivers/browser/BrowserDriver';
import { PHONE_SIZE } from '../../../e2e/drivers/driver';
import { Backend } from '../../../e2e/steps/backend';
import { Customer } from '../../../e2e/steps/customer';
import { type Bench, CARD, type Figure, limited, markHome, median, seconds, slowDown } from '../bench';

const VISITS = 5;
const RELAUNCHES = 3;
const DELAY = 300;

export async function measure({ browser, url }: Bench): Promise<Figure[]> {
  const { untilFirstScreen, blocked } = await measureFirstVisit(browser, url);
  const relaunch = await measureRelaunch(browser, url);
  const { slowest } = relaunch;
  return [
    { what: 'Opening the page to the first screen', value: seconds(untilFirstScreen) },
    limited('  blocking time', blocked, 350, seconds, 'what each task lasts beyond 50 ms'),
    limited('Relaunch, signed in, to Home', relaunch.untilHome, 2000, seconds, `each answer ${DELAY} ms late`),
    limited("  to Home's first products", relaunch.untilProducts, 2500, seconds),
    { what: '  its slowest call', value: seconds(slowest.duration), about: slowest.path },
  ];
}

/** A first visit with an empty cache. The time is the middle one of several visits. */
async function measureFirstVisit(browser: Browser, url: string) {
  const visits = [];
  for (let visit = 0; visit < VISITS; visit++) visits.push(await visitOnce(browser, url));
  visits.sort((one, other) => one.untilFirstScreen - other.untilFirstScreen);
  return visits[Math.floor(VISITS / 2)] ?? { untilFirstScreen: 0, blocked: 0 };
}

async function visitOnce(browser: Browser, url: string) {
  const context = await browser.newContext({ viewport: PHONE_SIZE });
  const page = await context.newPage();
  await slowDown(page);
  await page.addInitScript(markFirstScreen);
  await page.addInitScript(markLongTasks);
  await openUntil('first screen', page, url);
  const visit = await page.evaluate(() => {
    const untilFirstScreen = performance.getEntriesByName('first screen')[0]?.startTime ?? 0;
    const blocked = performance.getEntriesByName('blocked').reduce((sum, { duration }) => sum + duration, 0);
    return { untilFirstScreen, blocked };
  });
  await context.close();
  return visit;
}

/** The page itself says when: to look for something in it, Playwright runs a script of 330 KB there. */
async function openUntil(mark: string, page: Page, url: string) {
  await Promise.all([page.waitForEvent('console', (message) => message.text() === mark), page.goto(url)]);
}

/** Runs in the page: the first screen is there when there is something to press. */
function markFirstScreen() {
  const observer = new MutationObserver(() => {
    if (!document.querySelector('button')) return;
    observer.disconnect();
    performance.mark('first screen');
    console.debug('first screen');
  });
  observer.observe(document, { childList: true, subtree: true });
}

/** Runs in the page: a task blocks for as long as it lasts beyond 50 ms. */
function markLongTasks() {
  new PerformanceObserver((tasks) => {
    for (const { startTime, duration } of tasks.getEntries()) {
      performance.measure('blocked', { start: startTime, duration: duration - 50 });
    }
  }).observe({ type: 'longtask', buffered: true });
}

/** A signed-in customer opens the app again. Late answers show how many calls wait for one another. */
async function measureRelaunch(browser: Browser, url: string) {
  const backend = new Backend(url);
  const context = await browser.newContext({ viewport: PHONE_SIZE });
  const firstPage = await context.newPage();
  const firstLaunch = new Customer(await BrowserDriver.attach(firstPage, url), backend);
  await firstLaunch.signsIn();
  await firstLaunch.reads('Home');
  await firstPage.close();

  await backend.fails('^/(?!static)[^/]+/', { delayMs: DELAY });
  const launches = [];
  for (let launch = 0; launch < RELAUNCHES; launch++) launches.push(await relaunchOnce(context, url));
  await backend.recovers();
  await context.close();
  const [slowest = { path: 'none', duration: 0 }] = launches
    .flatMap(({ calls }) => calls)
    .sort((one, other) => other.duration - one.duration);
  return {
    untilHome: median(launches.map(({ untilHome }) => untilHome)),
    untilProducts: median(launches.map(({ untilProducts }) => untilProducts)),
    slowest,
  };
}

async function relaunchOnce(context: BrowserContext, url: string) {
  const page = await context.newPage();
  await slowDown(page);
  await page.addInitScript(markHome, CARD);
  const calls: { path: string; duration: number }[] = [];
  page.on('requestfinished', (request) => {
    if (!['fetch', 'xhr'].includes(request.resourceType())) return;
    const { requestStart, responseEnd } = request.timing();
    calls.push({ path: new URL(request.url()).pathname, duration: responseEnd - requestStart });
  });
  await openUntil('first products', page, url);
  const [untilHome = 0, untilProducts = 0] = await page.evaluate(() =>
    ['home', 'first products'].map((mark) => performance.getEntriesByName(mark)[0]?.startTime ?? 0),
  );
  await page.close();
  return { untilHome, untilProducts, calls };
}
