import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { startBackend } from '../../local-backend/src/server';
import { findChromium } from '../chromium';
import { buildForBrowser } from '../webBuild';
import { measureFirstVisit, measureRelaunch } from './app';
import { measureBasket } from './basket';
import { measureCards } from './cards';
import { measureHelpSearch } from './helpSearch';
import { measureHome } from './home';
import { buildLists, countDraws, measureCalls } from './lists';
import { measureOpeningAnOrder } from './orders';
import { measureProfile } from './profile';
import { measureTyping } from './search';
import { measureDriverPosition, measurePickedItem } from './tracking';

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

const typing = await measureTyping(browser, app.url, 'chocolate');
print('List calls for typing "chocolate"', String(typing.listCalls), 'should be 1');
print('  calls for its filter options', String(typing.optionCalls), 'should be 1');

const { grid, mounted } = await measureCards(browser, app.url);
print('Cards drawn again by one plus in a grid', `${grid.rendered} of ${grid.of}`, 'should be 2');
print('  until the number shows', seconds(grid.untilShown), 'budget 0.10 s');
print('Cards mounted after scrolling past 100', String(mounted.after100), `${mounted.after50} after 50`);

const home = await measureHome(browser, app.url);
print("Relaunch to Home's first products", seconds(home.untilProducts), `slowest call ${seconds(home.slowestCall)}`);
print(
  '  page, rail and offer calls',
  `${home.pageCalls}, ${home.railCalls}, ${home.offerCalls}`,
  'should be 1, one a rail, 2',
);
print('Cards drawn again by one plus on Home', `${home.plus.rendered} of ${home.plus.of}`, 'should be 2');
print('  until the number shows', seconds(home.plus.untilShown), 'budget 0.10 s');

const basket = await measureBasket(browser, app.url);
print('Cart updates for five quick taps', String(basket.taps.updates), 'should be 1');
print('  promotions calls', String(basket.taps.promotions), 'at most 1 for each cart');
print(
  'Basket tab to a usable Basket',
  seconds(basket.untilUsable),
  `two rounds of calls: ${seconds(basket.twoRounds)}`,
);
print('Basket lines drawn again by one plus', `${basket.plus.rendered} of ${basket.plus.of}`, 'should be 1');
print('  product calls', String(basket.plus.productCalls), 'should be 0');

const profile = await measureProfile(browser, app.url);
print('Opening My Profile', seconds(profile.first), `budget 0.40 s; the second time ${seconds(profile.again)}`);
print('  its calls, and those for the picture', `${profile.calls}, ${profile.pictures}`, 'should be 2, 1');

const help = await measureHelpSearch(browser, app.url);
print('Help search: a letter to its rows', seconds(help.untilRows), 'budget 0.10 s');
print('  readings of its index', String(help.readings), 'should be 1');

const order = await measureOpeningAnOrder(browser, app.url);
print('Opening an order of two deliveries: tip calls', String(order.tipCalls), 'should be 1');
print('  calls for rating reasons', String(order.reasonCalls), 'should be 0');

const position = await measureDriverPosition(browser, app.url);
print(
  'Components rendered by one driver position',
  String(position.rendered),
  `${position.elsewhere} outside the map's page`,
);
print('  calls', String(position.calls), 'should be 0');
const [ofFour, ofForty] = [await measurePickedItem(browser, app.url, 4), await measurePickedItem(browser, app.url, 40)];
print('Components rendered by one picked item of 40', String(ofForty), `${ofFour} in an order of 4`);

await browser.close();
process.exit();
