import { buildResetNavigationAction, isCurrentRoute } from './resets';

const at = (...names: string[]) => ({ index: names.length - 1, routes: names.map((name) => ({ name })) });
const challenge = { name: 'Challenge', params: { url: 'new' } };

test.each([
  ['from a deep stack', at('Home-Tab-Stack', 'Order', 'Challenge'), [challenge], ['Home-Tab-Stack', 'Challenge']],
  ['back to Home alone', at('Home-Tab-Stack', 'Order'), [], ['Home-Tab-Stack']],
  ['when it is there already', at('Home-Tab-Stack', 'Challenge'), [challenge], undefined],
])('Home with pages over it, %s', (_case, state, routes, expected) => {
  const payload = buildResetNavigationAction(state, routes)?.payload as ReturnType<typeof at> | undefined;
  expect(payload?.routes.map(({ name }) => name)).toEqual(expected);
  expect(payload?.index).toBe(expected && expected.length - 1);
});

test('the page in front is known by its name', () => {
  expect(isCurrentRoute('Order', at('Home', 'Order'))).toBe(true);
  expect(isCurrentRoute('Home', at('Home', 'Order'))).toBe(false);
  expect(isCurrentRoute('Home', undefined)).toBe(false);
});
