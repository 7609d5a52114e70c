// Prints each figure that has a budget: npm run measure
// Or all figures of the named files in ./subjects: npm run measure -- launch basket
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { startBackend } from '../../local-backend/src/server';
import { findChromium } from '../chromium';
import { buildForBrowser } from '../webBuild';
import type { Bench, Figure } from './bench';

const WITH_BUDGETS = ['scripts', 'launch', 'plus', 'pages', 'memory'];
const named = process.argv.slice(2);

console.log('Building …');
const scratch = mkdtempSync(join(tmpdir(), 'measure-'));
process.once('exit', () => rmSync(scratch, { recursive: true }));
const build = await buildForBrowser(join(scratch, 'web'));
const { url } = await startBackend({ port: 0, stateDir: join(scratch, 'state'), webRoot: build });
const browser = await chromium.launch({ executablePath: await findChromium() });

console.log('Measuring in Chromium, with the processor slowed four times …\n');
for (const subject of named.length ? named : WITH_BUDGETS) {
  // Some subjects take minutes.
  console.log(`${subject} …`);
  const { measure }: { measure(bench: Bench): Promise<Figure[]> } = await import(`./subjects/${subject}.ts`);
  for (const figure of await measure({ browser, url, build })) if (named.length || figure.budget) print(figure);
}

await browser.close();
process.exit();

function print({ what, value, budget, isMissed, about = '' }: Figure) {
  const limit = budget ? `budget ${budget}${isMissed ? ', missed' : ''}` : '';
  const notes = [limit, named.length ? about : ''].filter(Boolean).join('; ');
  console.log(`${what.padEnd(46)}${value.padStart(10)}   ${notes}`);
}
