import { mergeRecords } from './mergeRecords';

test.each([
  ['records merge key by key', { a: { b: 1, c: 2 } }, { a: { c: 3 } }, { a: { b: 1, c: 3 } }],
  ['lists are replaced', { list: [1, 2, 3] }, { list: [4] }, { list: [4] }],
  ['undefined blanks nothing, null does', { a: 1, b: 1 }, { a: undefined, b: null }, { a: 1, b: null }],
  ['unsafe names are skipped', {}, JSON.parse('{"a": {"__proto__": {"admin": true}}}'), { a: {} }],
])('%s', (_name, stored, changes, expected) => {
  const merged = mergeRecords<object>(stored, changes);
  expect(merged).toEqual(expected);
  expect((merged as { a?: { admin?: boolean } }).a?.admin).toBeUndefined();
});
