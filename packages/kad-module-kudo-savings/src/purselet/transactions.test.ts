import { mapPurseletTransactions } from './transactions';

test.each([
  [
    { type: 'EARN', earnValue: '-12.5' },
    { amount: 'R12.50', displayType: 'earn', location: 'Unknown location' },
  ],
  [
    { earnValue: 1, redeemValue: 1250 },
    { amount: '-R1 250.00', displayType: 'redeem', location: 'Applied on Rushko' },
  ],
  [
    { redeemValue: 0, storeName: '' },
    { amount: 'R0.00', location: '' },
  ],
  [
    { redeemValue: 'some', storeId: '12' },
    { amount: 'R0.00', id: '12-0' },
  ],
  [{ posDateTime: '2024-03-05T12:30:00Z' }, { dateTime: '05 March ‘24 • 14:30' }],
  [
    { startDateTime: 'today', posDateTime: '2024-03-05T12:30:00Z' },
    { dateTime: '', timestamp: 0 },
  ],
])('%j is shown as %j', (entry, row) => {
  expect(mapPurseletTransactions([entry])).toMatchObject([row]);
});

test('the newest comes first, equal times keep their order, and undated ones come last', () => {
  const days = [null, '2024-03-01', '2024-03-09', '2024-03-01'];
  const rows = mapPurseletTransactions(days.map((startDateTime) => ({ startDateTime })));
  expect(rows.map(({ id }) => id)).toEqual(['purselet-2', 'purselet-1', 'purselet-3', 'purselet-0']);
});
