import { findPurchaseOf } from './unansweredPurchase';

const press = {
  request: { productId: 'airtime', storeId: 'digital', addressId: 'home' },
  recipientMobile: '+27821234567',
  time: Date.parse('2026-03-02T10:00:00Z'),
  knownIds: new Set(['earlier']),
};
const row = {
  id: 'new',
  status: 'Created',
  productId: 'airtime',
  recipientPhoneNumber: '082 123 4567',
  createdAt: '2026-03-02T09:58:00Z',
};

test.each([
  ['the same, by a clock two minutes behind', {}, true],
  ['an older one', { createdAt: '2026-03-02T09:57:59Z' }, false],
  ['one without a date', { createdAt: undefined }, false],
  ['one that the app knew before', { id: 'earlier' }, false],
  ['another product', { productId: 'data' }, false],
  ['another number', { recipientPhoneNumber: '+27821234568' }, false],
])('%s', (_name, changes, isFound) => {
  expect(!!findPurchaseOf(press, press.time, [{ ...row, ...changes }])).toBe(isFound);
});

test('a press after a restart finds what was sent before it, although the app has heard of that by now', () => {
  const later = { ...press, time: press.time + 3_600_000, knownIds: new Set([row.id]) };
  expect(findPurchaseOf(later, press.time, [row])).toBe(row);
});
