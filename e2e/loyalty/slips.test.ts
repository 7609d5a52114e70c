import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import type { TillSlip } from 'kad-contracts/till';
import { journey } from '../journey';
import { NALEDI, REGULAR, WITH_EMPTY_ACCOUNT } from '../steps/people';
import { LOYALTY_HOME } from './plan/steps';

journey('a hundred slips are sorted, and the dearest opens at the second try', async ({ customer, backend }) => {
  await customer.isSignedIn(REGULAR, { link: LOYALTY_HOME });
  await customer.presses('My Slips');
  await customer.reads('100 SLIPS AVAILABLE');
  await customer.reads('Latest');

  const totalsSortedBy = async (option: string) => {
    await customer.presses('Sort slips');
    await customer.presses(option);
    await customer.readsNoMore('SORT BY');
    return (await customer.readsAll(/^R \d+\.\d\d$/)).map((price) => Number(price.slice(2)));
  };
  const lowest = await totalsSortedBy('Lowest Purchase Amount');
  await customer.readsNoMore('Latest');
  const highest = await totalsSortedBy('Highest Purchase Amount');
  assert.ok(Math.max(...lowest) < Math.min(...highest), `First ${lowest}, then ${highest}`);
  const dearest = Math.max(...highest);

  await backend.fails('/tillslip', { body: {}, status: 200, times: 1 });
  await customer.presses(`R ${dearest.toFixed(2)}`);
  await customer.reads("We couldn't open this slip. Please try again.");
  await customer.presses(`R ${dearest.toFixed(2)}`);
  await customer.sees('Download');
  const [, opened] = await backend.requests<TillSlip>('/tillslip', 'POST');
  assert.equal(opened?.body.totalAmount, dearest);
});

journey.inBrowser('a slip is downloaded as the picture that the sheet shows', async ({ customer, page }) => {
  await customer.isSignedIn(NALEDI, { link: LOYALTY_HOME });
  await customer.presses('My Slips');
  await customer.presses('Latest');
  const picture = page.getByRole('img', { name: /^Till slip of/ });
  await picture.evaluate((image: HTMLImageElement) => image.decode());
  const shown = await picture.getAttribute('src');

  const download = page.waitForEvent('download');
  await customer.presses('Download');
  await customer.reads('Slip Downloaded');
  assert.equal(`data:image/png;base64,${readFileSync(await (await download).path(), 'base64')}`, shown);
});

journey('only a good answer says that there are no slips', async ({ customer, backend }) => {
  await customer.soonGivesUpOn('/transactions');
  await backend.fails('/transactions', { delayMs: 2000, times: 1 });
  await customer.isSignedIn(WITH_EMPTY_ACCOUNT, { link: LOYALTY_HOME });
  await customer.presses('My Slips');
  await customer.reads('You may have slow internet connectivity');
  await customer.presses('Retry');
  await customer.reads('have any slips yet');
});
