import type { Browser } from 'playwright-core';
import { linkTo } from '../../../e2e/help/steps';
import { NALEDI } from '../../../e2e/steps/people';
import { type Bench, openPhone, print, seconds, slowDown } from '../bench';

/** The search reads its index with `matchAll`, and no other text holds an index fence. */
const COUNT_READINGS = `{
  const { matchAll } = String.prototype;
  window.indexReadings = 0;
  String.prototype.matchAll = function (pattern) {
    if (this.includes('\`\`\`index')) window.indexReadings += 1;
    return matchAll.call(this, pattern);
  };
}`;

export async function report({ browser, url }: Bench) {
  const help = await measureHelpSearch(browser, url);
  print('Help search: a letter to its rows', seconds(help.untilRows), 'budget 0.10 s');
  print('  readings of its index', String(help.readings), 'should be 1');
}

/** From the third letter to the first frame with rows, and how often the index is read while a word is typed. */
async function measureHelpSearch(browser: Browser, url: string) {
  const { context, page, customer } = await openPhone(browser, url, COUNT_READINGS);
  await customer.isSignedIn(NALEDI, { link: linkTo('HelpAndSupport') });
  await customer.presses('Search our Help Centre');
  await customer.reads('0 RESULTS');
  await slowDown(page);

  const field = page.getByRole('textbox', { name: 'Search our Help Centre' });
  await field.pressSequentially('de');
  const untilRows = await field.evaluate(async () => {
    const begin = performance.now();
    document.execCommand('insertText', false, 'l');
    do await new Promise(requestAnimationFrame);
    while (!document.querySelector('[aria-label="Delivery fees"]'));
    return performance.now() - begin;
  });
  await field.pressSequentially('ivery');
  const readings = await page.evaluate<number>('window.indexReadings');
  await context.close();
  return { untilRows, readings };
}
