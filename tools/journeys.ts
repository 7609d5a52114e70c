import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';
import { Backend } from '../e2e/backend';
import { Customer } from '../e2e/customer';
import { journeys, type Story } from '../e2e/journey';
import { startBackend } from '../local-backend/src/server';
import { findChromium } from './chromium';
import { root } from './commands';
import { buildForBrowser } from './webBuild';

const PHONE = { width: 390, height: 844 };
const SIDE_BY_SIDE = 4;

/** Walks every journey whose name contains the wanted text, several at a time, each against a back end of its own. */
export async function runJourneys(webRoot: string, wanted = '') {
  const scratch = mkdtempSync(join(tmpdir(), 'journeys-'));
  const browser = await chromium.launch({ executablePath: await findChromium() });
  for (const file of readdirSync(`${root}e2e`).filter((name) => name.endsWith('.test.ts'))) {
    await import(`../e2e/${file}`);
  }
  const waiting = journeys.filter(({ name }) => name.includes(wanted));
  const failures: string[] = [];
  const total = waiting.length;

  async function walk(lane: number) {
    const { url, close } = await startBackend({ port: 0, stateDir: join(scratch, String(lane)), webRoot });
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const begin = Date.now();
      const failure = await walkOne(browser, new Backend(url), next.story, join(scratch, `${next.name}.png`));
      if (failure) failures.push(`${next.name}\n${failure}`);
      console.log(`  ${failure ? 'FAILED' : 'ok    '} ${next.name} (${((Date.now() - begin) / 1000).toFixed(1)} s)`);
    }
    await close();
  }

  await Promise.all(Array.from({ length: SIDE_BY_SIDE }, (_, lane) => walk(lane)));
  await browser.close();
  if (!failures.length) rmSync(scratch, { recursive: true });
  return { passed: total - failures.length, failed: failures.length, output: failures.join('\n\n') };
}

async function walkOne(browser: Browser, backend: Backend, story: Story, picture: string) {
  await backend.reset();
  const context = await browser.newContext({ viewport: PHONE, locale: 'en-ZA', timezoneId: 'Africa/Johannesburg' });
  const page = await context.newPage();
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(String(error)));
  try {
    await story({ customer: new Customer(page, backend), backend });
    return errors.length ? `Errors in the page:\n${errors.join('\n')}` : undefined;
  } catch (error) {
    await page.screenshot({ path: picture }).catch(() => {});
    return [error instanceof Error ? error.stack : String(error), ...errors, `Picture: ${picture}`].join('\n');
  } finally {
    await context.close();
  }
}

if (process.argv[1]?.endsWith('journeys.ts')) {
  const { passed, failed, output } = await runJourneys(await buildForBrowser(), process.argv[2]);
  console.log(`${output}\n${passed} passed, ${failed} failed`);
  process.exit(failed ? 1 : 0);
}
