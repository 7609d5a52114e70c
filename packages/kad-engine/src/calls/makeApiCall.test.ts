/*
 * Checks the service calls from the outside: each test plays the services, makes a call, then
 * looks at the recorded requests or at the response object. Between them the tests pin down which
 * headers go to which address, how bodies and failures are shaped, and when a call is not sent at
 * all. The platform modules are mocked, and the customer's profile is put into a new store before
 * each test.
 */
import { createTestStore, playServices } from '../testing';
import { AUTH_BASE_URL, BASE_URL, MAPS_BASE_URL } from './endpoints';
import { makeApiCall, makeQueryCall } from './makeApiCall';
import { makeAuthApiCall } from './makeAuthApiCall';
import { mayHaveBeenCarriedOut } from './results';

// Jest lifts these mocks above the imports, so the modules under test already load with them.
// Storage answers null, as on a phone where nothing has been saved.
jest.mock('kad-platform/secure-storage', () => ({ secureStorage: { get: async () => null, set: async () => {} } }));
jest.mock('kad-platform/storage', () => ({ storage: { get: async () => null, set: async () => {} } }));
jest.mock('kad-platform/device', () => ({
  device: { version: '3.1.0', buildNumber: '77', systemName: 'Android', osVersion: '15' },
  getDeviceId: async () => 'phone-1',
}));
jest.mock('kad-platform/key-exchange', () => ({}));

const customer = {
  mobileNumber: '+27820000001',
  userId: 'user-1',
  uuid: 'uuid-1',
  email: 'thandi@example.com',
  storeContexts: [{ storeId: 'S1' }, { storeId: 'S2' }],
};

// The customer headers are read from the store at the time of the call, so the profile must be in
// place before a test sends anything.
beforeEach(() => {
  createTestStore().getActions().auth.setUserProfile(customer);
});

describe('who learns what about the customer', () => {
  const personal = { mobileNumber: '+27820000001', UserId: 'user-1', email: 'thandi@example.com' };
  // The first two rows share an address and differ in the function: `makeAuthApiCall` passes
  // `withCustomerId: false`, so `customer-id` is missing. The third row drops the contact details
  // because its address contains `BASE_URL`.
  test.each([
    ['another service', makeApiCall, AUTH_BASE_URL, { ...personal, 'customer-id': 'uuid-1' }],
    ['another service, with tokens', makeAuthApiCall, AUTH_BASE_URL, personal],
    ['the identity gateway', makeApiCall, BASE_URL, { 'customer-id': 'uuid-1' }],
  ])('%s', async (_name, call, address, expected) => {
    const services = playServices({ '/': () => ({ data: {} }) });
    await call({ url: `${address}/some/path`, moduleId: 'test' });
    const { headers = {} } = services.callsTo('/some/path')[0] ?? {};
    const sent = ['mobileNumber', 'UserId', 'email', 'customer-id'].filter((name) => headers[name]);
    // Compares exactly the personal headers that were sent, so one too many fails as well as one
    // too few. The `toMatchObject` below would let an extra header pass.
    expect(Object.fromEntries(sent.map((name) => [name, headers[name]]))).toEqual(expected);
    expect(headers).toMatchObject({ storeids: '["S1","S2"]', 'app-version': '3.1.0 (77)', 'device-id': 'phone-1' });
  });

  test('the maps service learns nothing', async () => {
    const services = playServices({ '/': () => ({ data: {} }) });
    await makeApiCall({ url: `${MAPS_BASE_URL}/some/path`, moduleId: 'test' });
    // The full list of names is compared, so a newly added default header fails here until
    // `isForMaps` keeps it back. `sendCall` itself sets neither of these two.
    expect(Object.keys(services.callsTo('/some/path')[0]?.headers ?? {}).sort()).toEqual(['Accept', 'Cache-Control']);
  });
});

// In `execute` the device headers come first, then the caller's, then the mapped ones, and the
// later wins. So `channel` changes from "super-app" to "kiosk", while the caller's own `x-api-key`
// text gives way to the key that `customHeaders` looks up.
test("a caller's headers win over the usual ones, and supplied values over the caller's", async () => {
  const services = playServices({ '/': () => ({}) });
  await makeApiCall({
    url: `${AUTH_BASE_URL}/x`,
    moduleId: 'test',
    headers: { channel: 'kiosk', 'x-api-key': 'x-api-key' },
    customHeaders: { 'x-api-key': 'x-api-key' },
  });
  expect(services.callsTo('/x')[0]?.headers).toMatchObject({ channel: 'kiosk', 'x-api-key': 'loyalty key' });
});

// `bodyOf` copies a body into a new object, which turns a list into numbered keys and nothing into
// `{}`. A text must skip that step, or it would come back as an object of single characters.
test.each([
  ['a list', ['a', 'b'], undefined, { 0: 'a', 1: 'b' }],
  ['an empty body', undefined, undefined, {}],
  ['a text that was asked for', 'whole text', 'text' as const, 'whole text'],
])('the body: %s', async (_name, data, responseType, expected) => {
  playServices({ '/': () => ({ data }) });
  const answer = await makeApiCall({ url: AUTH_BASE_URL, moduleId: 'test', responseType });
  expect(answer.result).toEqual(expected);
});

// The secret stands in the address, a header and the body, the three places a request can leak
// from. Searching the whole serialised answer catches it under whatever property it might turn up.
test('a failure tells what the server said and nothing of the request', async () => {
  const body = { exception: 'Till is closed', error: { errorCode: 'E12', errorMessage: 'Closed' } };
  playServices({ '/': () => ({ status: 500, data: body }) });
  const answer = await makeQueryCall({
    url: `${AUTH_BASE_URL}?refreshToken=secret`,
    moduleId: 'test',
    headers: { access_token: 'secret' },
    data: { otp: 'secret' },
  });
  expect(answer.error?.response?.data).toEqual(body);
  expect(answer.error?.status).toBe(500);
  expect(JSON.stringify(answer)).not.toContain('secret');
});

test.each([makeApiCall, makeAuthApiCall])(
  'a service that does not answer in time ends in the time-out result',
  async (call) => {
    playServices({ '/': () => 'late' });
    const warning = 'You may have slow internet connectivity';
    // Both `ok: false` and `error: null` matter: `hasTimedOut` recognises a time-out by this pair.
    expect(await call({ url: AUTH_BASE_URL, moduleId: 'test' })).toEqual({
      ok: false,
      result: null,
      error: null,
      warning,
    });
  },
);

test('without the name of its caller nothing is sent', async () => {
  const services = playServices({ '/': () => ({}) });
  const answer = await makeApiCall({ url: AUTH_BASE_URL, moduleId: '' });
  expect(answer).toEqual({ ok: false, result: null, error: { message: 'moduleID is required' } });
  // Each address contains a slash, so an empty list here means that no request went out at all.
  expect(services.callsTo('/')).toEqual([]);
});

test("the caller's request object is not changed", async () => {
  playServices({ '/': () => ({}) });
  const request = { url: AUTH_BASE_URL, moduleId: 'test', headers: { channel: 'kiosk' } };
  await makeAuthApiCall(request);
  expect(request).toStrictEqual({ url: AUTH_BASE_URL, moduleId: 'test', headers: { channel: 'kiosk' } });
});

// `requireCredentials` runs after promised headers are resolved, so a promise of undefined is
// caught like a plain undefined. "Bearer undefined" is what a template string makes of a missing
// token.
test.each([
  [{ Authorization: Promise.resolve(undefined) }],
  [{ Authorization: 'Bearer undefined' }],
  [{ 'x-api-key': undefined }],
])('a call with the headers %p is not sent', async (headers) => {
  const services = playServices({ '/': () => ({}) });
  const response = await makeQueryCall({ url: AUTH_BASE_URL, moduleId: 'test', headers });
  expect([response.error?.code, mayHaveBeenCarriedOut(response)]).toEqual(['ERR_NOT_SENT', false]);
  expect(services.callsTo('/')).toEqual([]);
});

// Without a status, or from 500 up, the outcome is unknown; 499 and 500 mark the border. A success
// gives false too, since nothing is left in doubt.
test.each([
  ['lost' as const, true],
  ['late' as const, true],
  [{ status: 500 }, true],
  [{ status: 499 }, false],
  [{ status: 200 }, false],
])('a write that ends in %j may still have been carried out: %s', async (answer, expected) => {
  playServices({ '/': () => answer });
  const response = await makeQueryCall({ url: AUTH_BASE_URL, moduleId: 'test' });
  expect(mayHaveBeenCarriedOut(response)).toBe(expected);
});
