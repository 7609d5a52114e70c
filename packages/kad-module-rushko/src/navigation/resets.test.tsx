import type { Route } from 'kad-engine';
import { buildResetNavigationAction, isCurrentRoute } from './resets';

const at = (...names: string[]) => ({ index: names.length - 1, routes: names.map((name) => ({ name })) });
const ORDER = 'kad-module-rushko-OrderDetail';
const CHALLENGE = 'kad-module-rushko-PaymentChallengeScreen';
const challenge: Route = { name: CHALLENGE, params: { paidFor: 'order', challengeCompletionUrl: 'new' } };

test.each([
  ['from a deep stack', at('Home-Tab-Stack', ORDER, CHALLENGE), [challenge], ['Home-Tab-Stack', CHALLENGE]],
  ['back to Home alone', at('Home-Tab-Stack', ORDER), [], ['Home-Tab-Stack']],
  ['when it is there already', at('Home-Tab-Stack', CHALLENGE), [challenge], undefined],
])('Home with pages over it, %s', (_case, state, routes, expected) => {
  const payload = buildResetNavigationAction(state, routes)?.payload as ReturnType<typeof at> | undefined;
  expect(payload?.routes.map(({ name }) => name)).toEqual(expected);
  expect(payload?.index).toBe(expected && expected.length - 1);
});

test('the page in front is known by its name', () => {
  expect(isCurrentRoute(ORDER, at('Home', ORDER))).toBe(true);
  expect(isCurrentRoute(CHALLENGE, at(CHALLENGE, ORDER))).toBe(false);
  expect(isCurrentRoute(ORDER, undefined)).toBe(false);
});
