import { listSlips, type SortCases, sortSlips } from './listedSlips';

const slips = listSlips(
  [
    { tranId: 'a', storeId: '1', startDateTime: '2024-03-01T10:00:00+02:00', totalAmount: '100' },
    { tranId: 'b', storeId: '2', startDateTime: '2024-03-01T09:30:00Z', totalAmount: 20 },
    { tranId: 'c', storeId: 2, startDateTime: null, totalAmount: '100.00' },
    { tranId: 'd', storeId: '1', startDateTime: '2024-02-20T10:00:00+02:00', totalAmount: '9.99' },
  ],
  [
    { identifier: '1', name: 'Wynberg' },
    { identifier: '2', name: 'athlone' },
  ],
);

// The star is the banner "Latest". Slip c has no store: its id is a number, and the store's a text.
test.each<[SortCases[], string]>([
  [[], 'a*bcd'],
  [['latest'], 'b*adc'],
  [['storeAToZ'], 'bcad'],
  [['storeZToA'], 'adcb'],
  [['lowestPurchaseAmount'], 'dbac'],
  [['highestPurchaseAmount'], 'acbd'],
  [['storeAToZ', 'highestPurchaseAmount'], 'cabd'],
])('after the sorts %j the slips stand as %s', (sorts, order) => {
  const sorted = sorts.reduce(sortSlips, slips);
  expect(sorted.map(({ tranId, latest }) => (latest ? `${tranId}*` : tranId)).join('')).toBe(order);
});
