/*
 * Checks the rows for vouchers, top-ups and bill payments. Each case adds its fields to a minimal
 * completed order and flattens the sections, so the expected rows follow their order on the sheet.
 */
import type { DigitalOrderHistoryItem } from 'kad-contracts/digital';
import { buildPurchaseDetails } from './sections';

const rowsOf = (fields: Partial<DigitalOrderHistoryItem>) =>
  buildPurchaseDetails({ id: '1', status: 'Completed', ...fields }).sections.flat();

const voucher = { fulfilmentPattern: 'single-use-voucher-code' } as const;

test('what is missing or unreadable reads "-", and only a real value can be copied', () => {
  const rows = rowsOf({ ...voucher, voucherExpiryDate: 'soon', tbpReconReference: 'DG1', tbpReferenceId: '' });
  // The empty transaction id stays empty, as only null and undefined turn into "-". Neither form
  // can be copied.
  expect(rows.map(({ label, value, copyEnabled }) => [label, value, !!copyEnabled])).toEqual([
    ['Voucher code', '-', false],
    ['Expiration date', '-', false],
    ['Reference number', 'DG1', true],
    ['TB TRX ID', '', false],
    ['Help and support', '-', false],
  ]);
});

// Covers plain steps, which are escaped and joined with a break, steps with markup, which are
// joined with nothing, and a list that joins to an empty text.
test.each([
  [['Dial *1# & wait', 'Then <send>'], 'Dial *1# &amp; wait<br/>Then &lt;send&gt;'],
  [['<p>Open <b>Account</b></p>', 'Done'], '<p>Open <b>Account</b></p>Done'],
  [[''], '-'],
])('the instructions %j', (redemptionInstructions, value) => {
  expect(rowsOf({ ...voucher, redemptionInstructions }).at(-1)).toEqual({
    label: 'How to redeem',
    value,
    isHtml: true,
  });
});

test('a purchase without a pattern is a top-up, whose typed name is never markup', () => {
  const rows = rowsOf({ recipientName: '<a href="https://example.com">Mom</a>' });
  expect(rows[0]?.label).toBe('Recipient');
  expect(rows.some(({ isHtml }) => isHtml)).toBe(false);
});

test("a bill payment shows its amount in rands, and its date in the phone's zone", () => {
  const rows = rowsOf({ fulfilmentPattern: 'bill-payment', amount: 50000, createdAt: '2025-11-01T16:51:00Z' });
  // 16:51 UTC has to read 6:51 PM, so this passes only in a zone two hours ahead of UTC.
  expect(rows.map(({ value }) => value)).toEqual(['', '', '1 Nov 2025 6:51 PM', 'R500.00', '', '']);
});
