import { formatIsoWithOffset, formatTimeWindow, slotsOf } from './collectionSlots';

beforeEach(() => jest.useFakeTimers({ now: new Date('2024-05-03T07:00:00+02:00') }));
afterEach(() => jest.useRealTimers());

test('each hour of a capacity is a window on the phone’s clock, and is sent with its offset', () => {
  const slots = slotsOf([
    { capacity_id: 'full', date: '2024-05-02', collection_slots: [] },
    { capacity_id: 'friday', date: '2024-05-03', collection_slots: [{ slot: 9 }, { slot: 23 }] },
  ]);
  expect(
    slots.map(({ capacityId, id, start, end }) => [capacityId, id, ...[start, end].map(formatIsoWithOffset)]),
  ).toEqual([
    ['friday', 9, '2024-05-03T09:00:00+02:00', '2024-05-03T10:00:00+02:00'],
    ['friday', 23, '2024-05-03T23:00:00+02:00', '2024-05-04T00:00:00+02:00'],
  ]);
});

test.each([
  ['2024-05-03', 9, '9-10AM'],
  ['2024-05-03', 11, '11-12PM'],
  ['2024-05-04', 12, 'Sat 12-1PM'],
])('%s at %i reads %s', (date, slot, text) => {
  const slots = slotsOf([{ capacity_id: '', date, collection_slots: [{ slot }] }]);
  expect(slots.map(({ start, end }) => formatTimeWindow(start, end))).toEqual([text]);
});
