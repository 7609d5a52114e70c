import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { FastifyInstance, InjectOptions } from 'fastify';
import { createKeyPair } from 'kad-platform/key-exchange/index.web';
import { createServer } from './server';

const GATEWAY = '/gateway/dsl/brands/brindle/countries/ZA';
const naledi = '+27820000001';

let stateDir: string;
let server: FastifyInstance;
let keys: Record<string, string>;
let clientToken: string;

beforeEach(async () => {
  stateDir = mkdtempSync(join(tmpdir(), 'backend-'));
  await open();
});
afterEach(() => server.close());

/** Starts the services and the app's own part of a sign-in: configuration, keys and client token. */
async function open() {
  server = createServer({ stateDir });
  const asking = await createKeyPair();
  const configuration = await call('POST', '/bff/api/v1/config/channel/super-app/', {
    body: { featureFlags: ['enableBff'], publicKey: asking.publicKey },
  });
  keys = await asking.decrypt(configuration.body.applicationKeys);
  clientToken = (await call('POST', '/bff/api/v1/token/dsl')).body.access_token;
}

interface Options {
  body?: unknown;
  headers?: Record<string, string | undefined>;
}

async function call(method: InjectOptions['method'], url: string, { body, headers }: Options = {}) {
  const answer = await server.inject({ method, url, headers, payload: body as InjectOptions['payload'] });
  return { status: answer.statusCode, body: answer.json() };
}

const asApp = () => ({
  authorization: `Bearer ${clientToken}`,
  'x-api-key': Buffer.from(keys.TEST_KEY ?? '', 'base64').toString(),
});

async function askForPin(mobile = naledi) {
  const asked = await call('GET', `${GATEWAY}/users/loginbymobile?mobileNumber=${mobile}`, { headers: asApp() });
  const sent = await call('GET', `/local/otp?identifier=${mobile}`);
  return { reference: asked.body.response.reference, otp: sent.body.otp as string };
}

const enterPin = (otp: string, target: { reference: string; identifier?: string; type?: string }) =>
  call('POST', `${GATEWAY}/otp/loginbymobile/verify`, {
    headers: asApp(),
    body: { target: { type: 'SMS', identifier: naledi, ...target }, otp },
  });

async function signIn(mobile = naledi) {
  const { otp, reference } = await askForPin(mobile);
  return (await enterPin(otp, { reference, identifier: mobile })).body.response as {
    accessToken: string;
    refreshToken: string;
  };
}

const another = (otp: string) => (otp === '1234' ? '4321' : '1234');

test('a PIN signs in once, only where it was sent, and not after three wrong tries', async () => {
  const { otp, reference } = await askForPin();
  expect((await enterPin(otp, { reference, identifier: '+27820000002' })).status).toBe(400);
  expect((await enterPin(otp, { reference, type: 'EMAIL' })).status).toBe(400);
  expect((await enterPin(otp, { reference })).body.response.expiresIn).toBeGreaterThan(0);
  expect((await enterPin(otp, { reference })).status).toBe(400);

  const next = await askForPin();
  for (let tries = 0; tries < 3; tries++) expect((await enterPin(another(next.otp), next)).status).toBe(400);
  expect((await enterPin(next.otp, next)).status).toBe(400);
});

test('the app is known by its token and its key', async () => {
  const verify = (headers: Options['headers']) => call('GET', `${GATEWAY}/users/verify`, { headers });
  expect((await verify({ ...asApp(), authorization: 'Bearer undefined' })).status).toBe(401);
  expect((await verify({ ...asApp(), 'x-api-key': 'guess' })).status).toBe(403);
  expect((await verify({ ...asApp(), mobilenumber: naledi })).body.response.result).toBe(true);
});

test('the customer follows from the token, whatever the call claims', async () => {
  const { accessToken } = await signIn();
  const authorization = `Bearer ${accessToken}`;
  const own = (await call('GET', `${GATEWAY}/users`, { headers: { ...asApp(), access_token: accessToken } })).body
    .response.user;
  const profile = (uid: string) =>
    call('GET', `/customer/customers/${uid}/customer-profile/v2/${accessToken}`, {
      headers: { authorization: `Bearer ${keys.PROFILE_TOKEN}` },
    });
  const { identifier } = (await profile(own.uid)).body.userProfile;

  expect((await profile('c0ffee00-0000-4000-8000-000000000002')).status).toBe(403);
  expect((await call('GET', `/customer/customers/${identifier}`, { headers: { authorization } })).status).toBe(200);
  const other = '5f00000000000000000000a2';
  expect((await call('GET', `/customer/customers/${other}`, { headers: { authorization } })).status).toBe(403);
  const groups = await call('GET', '/orders/api/v1/orders/groups', { headers: { authorization, userid: other } });
  expect(groups.status).toBe(403);
});

test('an ended access token asks for a refresh, a refresh token works once, and an ended session is over', async () => {
  const { accessToken, refreshToken } = await signIn();
  const profile = (token: string) => call('GET', `${GATEWAY}/users`, { headers: { ...asApp(), access_token: token } });
  const refresh = () => call('GET', `${GATEWAY}/tokens?refreshToken=${refreshToken}`, { headers: asApp() });

  await call('POST', '/local/tokens', { body: { mobile: naledi, expire: 'access' } });
  expect((await profile(accessToken)).status).toBe(404);
  const refreshed = await refresh();
  expect((await profile(refreshed.body.response.accessToken)).status).toBe(200);
  expect((await refresh()).body.exception).toContain('Token used or expired');

  await call('POST', '/local/tokens', { body: { mobile: naledi, expire: 'all' } });
  expect((await profile(accessToken)).status).toBe(401);
});

test('a change of the account leaves alone what it names with null', async () => {
  const { accessToken } = await signIn('+27820000004');
  const headers = { ...asApp(), access_token: accessToken };
  const change = (body: unknown) => call('PATCH', `${GATEWAY}/users`, { headers, body });
  await change({ saIdNumber: '8302095641082', passportNumber: '0048213MIG', birthDate: '09-02-1983' });
  const { body } = await change({ mobileNumber: '+27831112222', passportNumber: null, saIdNumber: null });
  expect(body.response.user).toMatchObject({
    mobileNumber: '+27831112222',
    saIdNumber: '8302095641082',
    passportNumber: '0048213MIG',
    birthDate: '1983-02-09',
  });
});

test('whoever registers can sign in, and the delivery services know the account', async () => {
  const headers = { ...asApp(), 'x-api-key': keys.API_KEY_KUDO_SAVINGS };
  const registration = {
    userDetails: { firstName: 'Lerato', lastName: 'Khumalo', birthDate: '', type: 'web' },
    contactDetails: [
      { type: 'Mobile', value: '+27831234567', id: '02' },
      { type: 'Email', value: 'lerato@example.com', id: '03' },
    ],
    identity: [{ type: 'SAID', value: '8001015009087' }],
    foxCard: { digitalCard: true },
  };
  const { uuid } = (await call('POST', `${GATEWAY}/users/partialuser`, { headers, body: registration })).body.response;
  expect((await call('POST', `${GATEWAY}/users/partialuser`, { headers, body: registration })).status).toBe(409);

  const { accessToken } = await signIn('+27831234567');
  const { user } = (await call('GET', `${GATEWAY}/users`, { headers: { ...headers, access_token: accessToken } })).body
    .response;
  expect(user).toMatchObject({ uid: uuid, birthDate: '1980-01-01', loyaltyCards: { cards: [{ active: true }] } });
  const profile = await call('GET', `/customer/customers/${uuid}/customer-profile/v2/${accessToken}`, {
    headers: { authorization: `Bearer ${keys.PROFILE_TOKEN}` },
  });
  expect(profile.body.userProfile.lastUsedAddress).toBeNull();
});

test('a fault answers in place of the service, a delay only makes it late', async () => {
  const configure = () => call('POST', '/bff/api/v1/token/dsl');
  const { length: before } = (await call('GET', '/local/requests?path=token')).body;
  await call('POST', '/local/faults', {
    body: { path: 'token/dsl$', status: 503, body: { exception: 'Busy' }, times: 1 },
  });
  await call('POST', '/local/faults', { body: { path: 'token/dsl$', delayMs: 50, times: 1 } });
  expect(await configure()).toEqual({ status: 503, body: { exception: 'Busy' } });
  const begin = Date.now();
  expect((await configure()).body.access_token).toBeTruthy();
  expect(Date.now() - begin).toBeGreaterThanOrEqual(49);

  // Also where nothing answers yet.
  await call('POST', '/local/faults', { body: { path: '/returns/', status: 200, body: { items: [] } } });
  expect((await call('GET', '/returns/api/v1/returns')).body).toEqual({ items: [] });
  await call('DELETE', '/local/faults');
  expect((await call('GET', '/returns/api/v1/returns')).status).toBe(404);
  const calls = (await call('GET', '/local/requests?path=token')).body.slice(before);
  expect(calls.map(({ status }: { status: number }) => status)).toEqual([503, 200]);
});

test.each(['faults', 'flags', 'configuration', 'remote-configuration', 'push', 'tokens', 'socket'])(
  'a wrong body for %s is refused with the reason',
  async (name) => {
    for (const body of [undefined, {}, '{', '[1]']) {
      expect(await call('POST', `/local/${name}`, { body })).toEqual({
        status: 400,
        body: { exception: expect.stringMatching(/body|needs/i) },
      });
    }
  },
);

test('a restart loses nothing, a reset gives the seed back to customers who stay signed in', async () => {
  const { accessToken } = await signIn();
  const favourites = '/catalogue/api/v1/products/favourites';
  const headers = { authorization: `Bearer ${accessToken}` };
  const seeded = (await call('GET', favourites, { headers })).body.favourites;
  await call('POST', `${favourites}/new`, { headers, body: { isFavourite: true } });
  await server.close();
  await open();
  expect((await call('GET', favourites, { headers })).body.favourites).toEqual([...seeded, 'new']);

  await call('POST', '/local/reset');
  expect((await call('GET', favourites, { headers })).body.favourites).toEqual(seeded);
});

test('other machines and other sites cannot steer the services', async () => {
  const from = (options: InjectOptions) => server.inject({ url: '/local/customers', ...options });
  expect((await from({ remoteAddress: '192.168.0.7' })).statusCode).toBe(403);
  expect((await from({ headers: { origin: 'https://elsewhere.example' } })).statusCode).toBe(403);
  expect((await from({ headers: { host: 'elsewhere.example' } })).statusCode).toBe(403);
  expect((await from({ headers: { origin: 'http://localhost:8081' } })).statusCode).toBe(200);
});

test('prices are the shop’s own', async () => {
  const headers = { authorization: `Bearer ${(await signIn()).accessToken}` };
  const list = await call('POST', '/catalogue/api/v3/products/filter', {
    body: { filter: { productListSource: { search: 'full cream milk' } } },
  });
  const [milk] = list.body.products;
  const line = { id: 'a', productId: milk.id, quantity: 2, price: 1, priceFactor: 100 };
  const answer = await call('POST', '/orders/api/v3/carts/update', {
    headers,
    body: { carts: [{ serviceOptionId: 'sixty-min-delivery', lineItems: [line] }] },
  });
  const { item } = answer.body.carts[0];
  expect(item.lineItems[0].price).toBe(milk.priceWithoutDecimal);
  expect(item.lineItemTotals).toEqual({ productTotal: 7398, discountTotal: 400, cartTotalAfterDiscounts: 6998 });
});
