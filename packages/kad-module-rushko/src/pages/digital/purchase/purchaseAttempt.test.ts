import { isPurchaseOf } from './purchaseAttempt';

const attempt = {
  request: { productId: 'airtime', storeId: 'digital', addressId: 'home' },
  recipientMobile: '+27821234567',
};
const purchase = { id: '1', status: 'Created', productId: 'airtime', recipientPhoneNumber: '082 123 4567' };

test.each([
  ['the same', {}, true],
  ['another product', { productId: 'data' }, false],
  ['another number', { recipientPhoneNumber: '+27821234568' }, false],
])('%s', (_name, changes, isIt) => {
  expect(isPurchaseOf(attempt, { ...purchase, ...changes })).toBe(isIt);
});
