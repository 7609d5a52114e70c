import { readdirSync, readFileSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { type Bench, CARD, type Figure, LOOKING_AT_HOME_MS, limited, markHome, openPhone } from '../bench';

const kilobytes = (bytes: number) => `${Math.round(bytes / 1024)} KB`;

/** Each by a text that only its code holds. */
const LATE_CODE = {
  gestures: 'PanGestureHandler',
  motion: '[Reanimated]',
  maps: 'fitToCoordinates',
  'the PDF viewer': 'view=FitH',
  forms: 'shouldUseNativeValidation',
  barcodes: 'CODE128',
  'loyalty screens': 'SLIPS AVAILABLE',
  'pharmacy screens': 'footer-btn-container',
  'the assistant': 'nimbi-chat-feedback',
};

/** What a newcomer loads before the first screen, and a customer before Home shows products. */
export async function measure({ browser, url, build }: Bench): Promise<Figure[]> {
  const newcomer = await openPhone(browser, url);
  const first = recordScripts(newcomer.page);
  await newcomer.customer.opensTheApp();
  await newcomer.customer.sees('Next');
  const toFirstScreen = await first.load();
  await newcomer.context.close();

  const { context, page, customer } = await openPhone(browser, url);
  const scripts = recordScripts(page);
  await page.addInitScript(markHome, CARD);
  await customer.isSignedIn();
  await customer.reads('Just for you');
  const toHome = await scripts.load(await page.evaluate(whenProductsStood));
  // The other tabs' screens may come now, and nothing else.
  await page.waitForTimeout(LOOKING_AT_HOME_MS);
  const { text } = await scripts.load();
  await context.close();

  const built = readdirSync(build, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.js'))
    .map((file) => readFileSync(`${build}/${file}`, 'utf8'));
  const unknown = Object.values(LATE_CODE).filter((mark) => !built.some((script) => script.includes(mark)));
  if (unknown.length) throw new Error(`No script holds ${unknown}: give that code another text.`);
  const early = Object.entries(LATE_CODE).flatMap(([name, mark]) => (text.includes(mark) ? name : []));

  return [
    limited('Script to the first screen, compressed', toFirstScreen.bytes, 260 * 1024, kilobytes),
    limited('Script to Home with products', toHome.bytes, 400 * 1024, kilobytes, `${toHome.files} files`),
    {
      what: 'Code loaded before it is needed',
      value: early.join(', ') || 'none',
      budget: 'none',
      isMissed: !!early.length,
    },
  ];
}

/** Runs in the page. What Home loads next arrives before a look from outside could end. */
function whenProductsStood() {
  return performance.timeOrigin + (performance.getEntriesByName('first products')[0]?.startTime ?? 0);
}

function recordScripts(page: Page) {
  const loads: Promise<{ cameAt: number; bytes: number; text: string }>[] = [];
  page.on('requestfinished', (request) => {
    if (request.resourceType() !== 'script') return;
    const { startTime, responseEnd } = request.timing();
    const read = async () => ({
      cameAt: startTime + responseEnd,
      bytes: (await request.sizes()).responseBodySize,
      text: (await (await request.response())?.text()) ?? '',
    });
    // The page may be closed while its last scripts arrive.
    loads.push(read().catch(() => ({ cameAt: 0, bytes: 0, text: '' })));
  });
  return {
    /** All that has arrived so far, or had by then. */
    async load(until = Number.POSITIVE_INFINITY) {
      const scripts = (await Promise.all(loads)).filter(({ cameAt }) => cameAt <= until);
      return {
        files: scripts.length,
        bytes: scripts.reduce((sum, { bytes }) => sum + bytes, 0),
        text: scripts.map(({ text }) => text).join('\n'),
      };
    },
  };
}
