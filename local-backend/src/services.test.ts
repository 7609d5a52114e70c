import type { Route } from './core/route';
import { seededCustomer } from './customer/customer';
import { services } from './services';
import { type Headers, testBackend } from './testing';

// A sweep makes hundreds of calls and compares the whole state after each.
jest.setTimeout(180_000);

const backend = testBackend(...services);

const routes = services.flatMap(({ routes = [] }) => routes).filter(({ paths }) => !paths.includes('/local/reset'));

interface Result {
  route: Route;
  body: unknown;
  status: number;
  hasChanged: boolean;
  call: string;
}

/** Sends no body, `{}` and `[]` to every path of every route. */
async function sweep(headersFor: (route: Route) => Headers) {
  const { identifier } = seededCustomer(backend.shop, 1);
  const results: Result[] = [];
  let state = JSON.stringify(backend.shop.state);
  for (const route of routes) {
    for (const path of route.paths) {
      const url = path.replace(':customerId', identifier).replace(/:\w+|\*/g, 'unknown');
      for (const body of route.method === 'GET' ? [undefined] : [undefined, {}, []]) {
        const before = state;
        const { status } = await backend.call(route.method, url, { headers: headersFor(route), body });
        state = JSON.stringify(backend.shop.state);
        const call = `${route.method} ${path} ${JSON.stringify(body)}: ${status}`;
        results.push({ route, body, status, hasChanged: state !== before, call });
      }
    }
  }
  return (isWrong: (result: Result) => boolean) => results.filter(isWrong).map(({ call }) => call);
}

test('without a token no route fails or changes anything, and only the open ones answer', async () => {
  const callsWhere = await sweep(() => ({}));
  expect(callsWhere(({ status }) => status >= 500)).toEqual([]);
  expect(callsWhere(({ hasChanged }) => hasChanged)).toEqual([]);
  expect(callsWhere(({ route, status }) => route.access !== 'open' && status !== 401)).toEqual([]);
});

test('with the right tokens an empty body makes no route fail, and a refusal changes nothing', async () => {
  const customer = backend.asCustomer();
  const callsWhere = await sweep(({ access, key = [] }) => {
    const [keyName] = [key].flat();
    return { ...customer, ...(access.startsWith('app') && backend.asApp()), ...(keyName && backend.withKey(keyName)) };
  });
  expect(callsWhere(({ status }) => status >= 500)).toEqual([]);
  expect(callsWhere(({ route, status }) => route.access !== 'open' && status === 401)).toEqual([]);
  expect(callsWhere(({ status, hasChanged }) => status >= 400 && hasChanged)).toEqual([]);
  expect(callsWhere(({ route, body, status }) => Boolean(route.body) && !body && status < 400)).toEqual([]);
});

test('the first, second and eighth customer begin quietly, the seventh with credit and an order under way', async () => {
  const summaryOf = async (number: number) => {
    const active = await backend.call('GET', '/orders/api/v1/orders/groups?activeOnly=true', {
      headers: backend.asCustomer(number),
    });
    const { wallet, orderGroups } = await backend.account(`+2782000000${number}`);
    return [wallet.balanceAmount > 0, active.body.orderGroups.length > 0, orderGroups.length > 0];
  };
  expect(await Promise.all([1, 2, 7, 8].map(summaryOf))).toEqual([
    [false, false, true],
    [false, false, true],
    [true, true, true],
    [false, false, false],
  ]);
  expect((await backend.call('GET', '/local/account?mobile=+27839999999')).status).toBe(404);
});
