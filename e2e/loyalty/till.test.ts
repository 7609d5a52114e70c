import assert from 'node:assert/strict';
import { journey } from '../journey';
import { eventually } from '../steps/eventually';
import { NALEDI, REGULAR } from '../steps/people';
import { LOYALTY_HOME } from './plan/steps';

const BALANCE = { testId: /purselet-balance-card-amount$/ };
const TROUBLE = 'We’re having trouble completing your request right now.';

journey.inBrowser('a scanner reads both cards, enlarged too, and both vouchers', async ({ customer, page }) => {
  const { scan } = await import('./scanner');
  const scannerReads = (...codes: string[]) =>
    eventually(async () => assert.deepEqual(await scan(await page.screenshot()), codes));

  await customer.isSignedIn(REGULAR, { link: LOYALTY_HOME });
  await customer.presses('View Card');
  await scannerReads('Code128 9710084123456007', 'Code128 9710085123456007');
  assert.equal((await customer.readsAll({ testId: 'customerCardNumber' })).length, 2, 'The stopped card is shown');
  await customer.presses('Card barcode', { nth: 1 });
  await eventually(async () => {
    const enlarged = await page.getByRole('dialog').getByTestId('customerCardNumber').locator('..').screenshot();
    assert.deepEqual(await scan(enlarged), ['Code128 9710085123456007']);
  });
  await customer.presses('Close');
  await customer.goesBack();

  await customer.presses('Pay In-Store');
  await scannerReads('QRCode 7001234567890007');
  await customer.presses({ testId: /ks-voucher-card-brindle$/ });
  await scannerReads('QRCode 7002234567890007');
});

journey('the card shows while the loyalty services are down', async ({ customer, backend }) => {
  await backend.fails('ksplus|lifetimesavings|purselet|vouchers');
  await customer.isSignedIn();
  await customer.presses('My Profile');
  await customer.presses(/View My\sKS Card/);
  await customer.presses('Card barcode');
  await customer.presses('Close');
  assert.match(await customer.reads({ testId: 'customerCardNumber' }), /^9710 +0841 +2345 +6001$/);
  await customer.presses('How and where can I use my card?');
  await customer.reads('You can use either Kudo Savings card');
});

journey('a balance and vouchers that time out are not shown as nothing', async ({ customer, backend }) => {
  await customer.soonGivesUpOn('/purselet/balance|/vouchers');
  await backend.fails('/purselet/balance|/vouchers', { delayMs: 2000 });
  await customer.isSignedIn(NALEDI, { link: LOYALTY_HOME });
  await customer.reads(TROUBLE);
  await customer.presses('Cancel');
  assert.equal(await customer.reads(BALANCE), '–');

  await customer.presses('My Vouchers');
  await customer.reads(TROUBLE);
  await customer.presses('Cancel');
  await customer.presses('Retry');
  await customer.reads(TROUBLE);
  await backend.recovers();
  await customer.presses('Retry');

  await customer.reads('Swipe your Kudo Savings card 9710 0841 2345 6001 and scan this voucher');
  await customer.sees('Voucher QR code');
  await customer.reads('Upgrade to Kudo Savings Plus');
  assert.deepEqual(await customer.readsAll({ testId: /ks-voucher-card-\w+-balance$/ }), ['R0.00']);
  await customer.presses({ testId: /ks-voucher-card-purselet$/ });
  await customer.seesNoMore('Voucher QR code');
});

journey('the Purselet history says when it did not load, and lists the newest first', async ({ customer, backend }) => {
  await backend.fails('/purselet/overview', { times: 1 });
  await customer.isSignedIn(REGULAR, { link: LOYALTY_HOME });
  await customer.presses('Purselet Transactions');
  await customer.reads('Unable to load Purselet transactions');
  assert.equal(await customer.reads({ testId: /transactions-balance-card-amount$/ }), '–');
  await customer.goesBack();

  await customer.presses('Purselet Transactions');
  await customer.reads('Applied on Rushko');
  const amounts = await customer.readsAll({ testId: /purselet-transaction-row-.*-amount$/ });
  assert.deepEqual(amounts.slice(0, 4), ['R14.65', 'R7.90', '-R12.50', '-R18.00']);
  assert.equal(await customer.reads({ testId: /transactions-balance-card-amount$/ }), 'R62.40');
});
