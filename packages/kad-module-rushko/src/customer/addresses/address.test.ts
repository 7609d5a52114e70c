import { getShortAddress, isAddressAlreadyApplied, moveSelectedAddressToFront } from './address';

test.each([
  ['31 Keurboom Street, Claremont, Cape Town', '31 Keurboom Street'],
  ['Claremont', 'Claremont'],
  [', Claremont', ', Claremont'],
  [undefined, ''],
])('the short form of %j is %j', (fullAddress, short) => {
  expect(getShortAddress({ fullAddress })).toBe(short);
});

test('addresses that are not saved are never the same, nor selected', () => {
  const addresses = [{ identifier: 'a' }, { name: 'unsaved' }];
  expect(isAddressAlreadyApplied({}, {})).toBe(false);
  expect(moveSelectedAddressToFront(undefined, addresses)).toEqual(addresses);
});

test('the selected address comes first and the others keep their order', () => {
  const [a, b, c] = [{ identifier: 'a' }, { identifier: 'b' }, { identifier: 'c' }];
  expect(moveSelectedAddressToFront('c', [a, b, c])).toEqual([c, a, b]);
});
