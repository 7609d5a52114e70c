// Prints the figures of every file in ./subjects, or of the named ones: npm run measure -- home cards
import { mkdtempSync, readdirSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { chromium } from 'playwright-core';
import { startBackend } from '../../local-backend/src/server';
import { findChromium } from '../chromium';
import { buildForBrowser } from '../webBuild';
import type { Bench } from './bench';
import { buildLists } from './subjects/lists';

const named = process.argv.slice(2);
const subjects = named.length
  ? named
  : readdirSync(`${import.meta.dirname}/subjects`).map((file) => basename(file, '.ts'));

const scratch = mkdtempSync(join(tmpdir(), 'measure-'));
const serve = async (name: string, webRoot: string) =>
  (await startBackend({ port: 0, stateDir: join(scratch, name), webRoot })).url;

console.log('Building …');
const bench: Bench = {
  browser: await chromium.launch({ executablePath: await findChromium() }),
  url: await serve('app', await buildForBrowser(join(scratch, 'web'))),
  pageUrl: await serve('lists', await buildLists(join(scratch, 'page'))),
};

for (const subject of subjects) {
  const { report }: { report(bench: Bench): Promise<void> } = await import(`./subjects/${subject}.ts`);
  await report(bench);
}

await bench.browser.close();
process.exit();
