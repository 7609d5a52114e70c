import { findFirstSlotForProduct, type ProductPlace } from './firstSlots';
import { isOnlyDigitalStores, isServiceOptionProductLimitExceeded } from './serviceOptions';

const option = 'sixty-min-delivery';
const slots = (displayName: string) => ({ [option]: { displayName } });
const firstSlots = { slots: { '1': { product: slots('store'), alcohol: slots('liquor') } }, main: slots('main') };

test.each<[ProductPlace, string | undefined]>([
  [{ storeId: '1' }, 'store'],
  [{ storeId: '1', hasAlcohol: true }, 'liquor'],
  [{ storeId: '2' }, 'main'],
  [{ storeId: '2', hasAlcohol: true }, undefined],
  [{ storeId: '1', serviceOptionId: 'digital' }, undefined],
])('the first slot of %j is %s', (product, name) => {
  expect(findFirstSlotForProduct(firstSlots, { serviceOptionId: option, ...product })?.displayName).toBe(name);
});

test.each([
  [option, 21, 20, true],
  [option, 20, 20, false],
  ['one-day-delivery', 99, 0, false],
  ['digital', 2, 1, false],
] as const)('%s: %i items against a limit of %i', (serviceOption, count, limit, isExceeded) => {
  expect(isServiceOptionProductLimitExceeded(serviceOption, count, limit)).toBe(isExceeded);
});

test('an address without stores, or with a store without options, is not digital only', () => {
  expect([[], [{ storeId: '1' }]].map(isOnlyDigitalStores)).toEqual([false, false]);
});
