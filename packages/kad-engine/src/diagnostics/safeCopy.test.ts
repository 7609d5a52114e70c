import { safeCopy } from './safeCopy';

const nested = (levels: number): object => (levels ? { inner: nested(levels - 1) } : {});
const depthOf = (value: unknown): number =>
  value && typeof value === 'object' && 'inner' in value ? 1 + depthOf(value.inner) : 0;

test('a copy that can be shown, whatever stands in the state', () => {
  const odd = {
    long: Array(101).fill(0),
    press: () => {},
    failed: new Error('No network'),
    get broken(): string {
      throw new Error('Gone');
    },
    navigation: { getKey: () => {}, isDefault: true },
  };
  expect(safeCopy(odd)).toEqual({
    long: '[Array(101)]',
    press: undefined,
    failed: '[Error: No network]',
    broken: '[inaccessible]',
    navigation: '[NavigationContext]',
  });
  expect(JSON.stringify(safeCopy(nested(9)))).toContain('"inner":"[max depth]"');
  expect(depthOf(safeCopy(nested(9)))).toBe(8);
});
