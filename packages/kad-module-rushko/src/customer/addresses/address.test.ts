import { getShortAddress, isAddressAlreadyApplied, isSamePlace, moveSelectedAddressToFront } from './address';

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

test.each([
  ['another complex in the same street', { complexName: 'Pine Court' }, false],
  ['another kind of building', { type: 'flat' }, false],
  ['another street of the same complex', { street: 'Oak Lane' }, false],
  ['other instructions', { addressInstruction: 'Ring twice' }, true],
] as const)('a home with %s', (_what, change, isSame) => {
  const home = { name: 'Home', type: 'townhouse', unitNumber: '4', complexName: 'Oak Court' } as const;
  expect(isSamePlace(home, { ...home, ...change })).toBe(isSame);
});

test('the selected address comes first and the others keep their order', () => {
  const [a, b, c] = [{ identifier: 'a' }, { identifier: 'b' }, { identifier: 'c' }];
  expect(moveSelectedAddressToFront('c', [a, b, c])).toEqual([c, a, b]);
});
