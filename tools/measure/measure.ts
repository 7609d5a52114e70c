import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { startBackend } from '../../local-backend/src/server';
import { findChromium } from '../chromium';
import { buildForBrowser } from '../webBuild';
import { measureFirstVisit, measureRelaunch } from './app';
import { buildLists, countDraws, measureCalls } from './lists';

const seconds = (milliseconds: number) => `${(milliseconds / 1000).toFixed(2)} s`;
const print = (what: string, figure: string, about = '') =>
  console.log(`${what.padEnd(46)}${figure.padStart(10)}   ${about}`);

const scratch = mkdtempSync(join(tmpdir(), 'measure-'));
const browser = await chromium.launch({ executablePath: await findChromium() });

console.log('Building …');
const app = await startBackend({
  port: 0,
  stateDir: join(scratch, 'app'),
  webRoot: await buildForBrowser(join(scratch, 'web')),
});
const lists = await startBackend({
  port: 0,
  stateDir: join(scratch, 'lists'),
  webRoot: await buildLists(join(scratch, 'page')),
});

const { scriptBytes, untilFirstScreen, blocked } = await measureFirstVisit(browser, app.url);
print('First load: script, compressed', `${Math.round(scriptBytes / 1024)} KB`, 'budget 254 KB');
print('Opening the page to the first screen', seconds(untilFirstScreen), 'processor slowed four times');
print('  blocking time', seconds(blocked));

const relaunch = await measureRelaunch(browser, app.url);
print('Relaunch, signed in, to Home', seconds(relaunch.untilHome), `every answer ${relaunch.delay} ms late`);
print('  its slowest call', seconds(relaunch.slowest.duration), relaunch.slowest.path);

const { engine, bare } = await measureCalls(browser, lists.url);
print('1,000 service calls', seconds(engine), `${(engine / bare).toFixed(2)} times the bare HTTP client`);

const draws = await countDraws(browser, lists.url);
print('Product cards drawn again by one stepper', `${draws.cards} of 200`, 'should be 1');
print('List rows drawn again by one changed record', `${draws.rows} of 200`, 'should be 1');

await browser.close();
process.exit();
