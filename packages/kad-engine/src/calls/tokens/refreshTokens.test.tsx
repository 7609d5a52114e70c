import { AuthAPI } from '../../customer/AuthAPI';
import { signOut } from '../../customer/signOut';
import { getStore } from '../../store/holder';
import { createTestStore, playServices } from '../../testing';
import { getAuthHeadersFor } from '../authHeaders';
import { AUTH_BASE_URL } from '../endpoints';
import { callService, makeApiCall, makeQueryCall } from '../makeApiCall';
import { callServiceWithRefresh } from '../makeAuthApiCall';
import { isRequestCanceled } from '../results';
import { getLiveAccessToken } from './liveToken';
import { refreshTokens } from './refreshTokens';

jest.mock('kad-platform/secure-storage', () => ({ secureStorage: { get: async () => null, set: async () => {} } }));
jest.mock('kad-platform/storage', () => ({ storage: { get: async () => null, set: async () => {} } }));
jest.mock('kad-platform/device', () => ({ device: {}, getDeviceId: async () => 'phone-1' }));
jest.mock('kad-platform/key-exchange', () => ({}));

const HOUR_MS = 60 * 60 * 1000;
const bffIs = (Value: boolean) => () => ({ data: { featureFlags: [{ Key: 'enableBff', Value }] } });
const clientToken = () => ({ data: { access_token: 'client' } });
const newTokens = () => ({ data: { response: { accessToken: 'new$&', refreshToken: 'refresh-2', expiresIn: 3600 } } });

const refreshing = { '/config/': bffIs(true), '/token/dsl': clientToken, '/api/v2/token': newTokens };

/** Knows the customer by the new token only. */
const knowsNewToken = ({ headers, url }: { headers: Record<string, string>; url: string }) =>
  headers.access_token === 'new$&' || url.endsWith(`/${encodeURIComponent('new$&')}`)
    ? { data: { response: { user: { firstName: 'Thandi' } }, userProfile: { userSegment: {} } } }
    : { status: 404 };

beforeEach(() => {
  const actions = createTestStore().getActions();
  actions.tokens.updateTokens({ accessToken: 'old', refreshToken: 'refresh-1', expiresIn: Date.now() + HOUR_MS });
  actions.auth.setUid('customer-1');
  actions.auth.setIsAuthenticated(true);
});

test.each([
  ['the back end for the front end', true, '/api/v2/token'],
  ['the identity gateway', false, '/tokens?refreshToken=refresh-1'],
])('calls that meet an ended token share one refresh through %s', async (_name, isBffOn, refreshAddress) => {
  const services = playServices({
    '/config/': bffIs(isBffOn),
    '/token/dsl': clientToken,
    [refreshAddress]: newTokens,
    '/users': knowsNewToken,
    '/customer-profile/': knowsNewToken,
  });
  const [profile, flags] = await Promise.all([
    AuthAPI.getUserProfile('old', 'test'),
    AuthAPI.getUserProfileV2('customer-1', 'old', 'test'),
  ]);
  expect(profile.result?.response?.user?.firstName).toBe('Thandi');
  expect(flags.ok).toBe(true);
  expect(services.callsTo(refreshAddress)).toHaveLength(1);
});

test('nothing waits for itself when the client token is refused during a refresh', async () => {
  const services = playServices({
    '/config/': bffIs(true),
    '/token/dsl': () => ({ status: 404 }),
    '/users': () => ({ status: 404 }),
  });
  const answer = await AuthAPI.getUserProfile('old', 'test');
  expect(answer.error?.message).toBe('BFF token refresh failed');
  expect(services.callsTo('/token/dsl')).toHaveLength(1);
});

test.each([400, 404])('a %i leads to one refresh and one resend, and no more', async (status) => {
  const services = playServices({ ...refreshing, '/users': () => ({ status }) });
  expect((await AuthAPI.getUserProfile('old', 'test')).error?.status).toBe(status);
  expect(services.callsTo('/users').map(({ headers }) => headers.access_token)).toEqual(['old', 'new$&']);
});

test('a 401 is handed on at once', async () => {
  const services = playServices({ '/users': () => ({ status: 401 }) });
  expect((await AuthAPI.getUserProfile('old', 'test')).error?.status).toBe(401);
  expect(services.callsTo('/')).toHaveLength(1);
});

test.each([
  ['new tokens', newTokens()],
  ['the end of the session', { status: 400, data: { exception: 'Token used or expired' } }],
])('%s that arrive after the sign-out change nothing for the next customer', async (_name, lateAnswer) => {
  playServices({
    '/config/': bffIs(false),
    '/token/dsl': clientToken,
    '/tokens?refreshToken': () => {
      const { auth, tokens } = getStore()?.getActions() ?? {};
      signOut();
      tokens?.updateTokens({ accessToken: 'of the next customer', refreshToken: 'r', expiresIn: 1 });
      auth?.setIsAuthenticated(true);
      return lateAnswer;
    },
  });
  expect(await refreshTokens()).toBeNull();
  expect(getStore()?.getState()).toMatchObject({
    tokens: { accessToken: 'of the next customer' },
    auth: { isAuthenticated: true },
  });
});

test('a session that the gateway has ended signs the customer out and says so', async () => {
  playServices({
    '/config/': bffIs(false),
    '/token/dsl': clientToken,
    '/tokens?refreshToken': () => ({ status: 400, data: { exception: 'Sorry: Token used or expired.' } }),
  });
  expect(await refreshTokens()).toBeNull();
  expect(getStore()?.getState()).toMatchObject({
    auth: { isAuthenticated: false, uid: '' },
    tokens: { accessToken: '', refreshToken: '' },
    ui: { modal: { config: { title: 'Your session has timed out', dismissable: false } } },
  });
});

const sessionEnded = () => ({ status: 400, data: { exception: 'Token used or expired' } });

test.each([
  ['has ended by its date', -1, {}, false],
  ['is no longer known to the identity service', HOUR_MS, { '/users': sessionEnded }, false],
  ['still works, since only an answer was lost', HOUR_MS, { '/users': () => ({}) }, true],
])('when the last refresh is refused, and the access token %s', async (_name, lifetime, identity, staysSignedIn) => {
  playServices({ ...refreshing, '/api/v2/token': sessionEnded, ...identity });
  const expiresIn = Date.now() + lifetime;
  getStore()?.getActions().tokens.updateTokens({ accessToken: 'old', refreshToken: 'refresh-1', expiresIn });
  expect(await refreshTokens()).toBeNull();
  const { auth, ui } = getStore()?.getState() ?? {};
  expect(auth?.isAuthenticated).toBe(staysSignedIn);
  expect(ui?.modal.config.title).toBe(staysSignedIn ? '' : 'Your session has timed out');
});

test.each([callService, callServiceWithRefresh])(
  'a write that is refused since the session is over ends it',
  async (send) => {
    const unknownToken = () => ({ status: 401, data: { exception: 'Token used or expired' } });
    playServices({ ...refreshing, '/api/v2/token': sessionEnded, '/users': unknownToken, '/x': unknownToken });
    const headers = { access_token: 'old' };
    const answer = await send({ method: 'PATCH', url: 'https://service/x', moduleId: 'test', headers });
    expect(isRequestCanceled(answer.error)).toBe(true);
    expect(getStore()?.getState()).toMatchObject({
      auth: { isAuthenticated: false },
      ui: { modal: { config: { title: 'Your session has timed out' } } },
    });
  },
);

test('writes that meet a token which the service has ended early share one refresh, and go out again', async () => {
  const services = playServices({
    ...refreshing,
    '/x': ({ headers }) => ({ status: headers.Authorization === 'Bearer new$&' ? 200 : 401 }),
  });
  const write = (data: string) => {
    const headers = { Authorization: 'Bearer old' };
    return makeQueryCall({ url: 'https://service/x', moduleId: 'test', headers, data: [data] });
  };
  const answers = await Promise.all([write('one'), write('two')]);
  expect(answers.map(({ ok }) => ok)).toEqual([true, true]);
  expect(services.callsTo('/x').map(({ data }) => data)).toEqual([['one'], ['two'], ['one'], ['two']]);
  expect(services.callsTo('/api/v2/token')).toHaveLength(1);
});

test.each([
  ['lives for another hour', HOUR_MS, 'old'],
  ['ends within minutes', 60_000, 'new$&'],
])('a token that %s', async (_name, lifetime, expected) => {
  playServices(refreshing);
  const expiresIn = Date.now() + lifetime;
  getStore()?.getActions().tokens.updateTokens({ accessToken: 'old', refreshToken: 'refresh-1', expiresIn });
  expect(await getLiveAccessToken()).toBe(expected);
});

test.each([
  ['GET', 2, true],
  ['POST', 1, false],
])('a lost %s is sent %i times', async (method, times, ok) => {
  jest.useFakeTimers();
  let isLost = true;
  const services = playServices({
    '/x': () => {
      if (!isLost) return {};
      isLost = false;
      return 'lost';
    },
  });
  const answer = callServiceWithRefresh({ url: 'https://service/x', method, moduleId: 'test' });
  await jest.advanceTimersByTimeAsync(1500);
  expect((await answer).ok).toBe(ok);
  expect(services.callsTo('/x')).toHaveLength(times);
  jest.useRealTimers();
});

describe('with a token that has expired', () => {
  beforeEach(() => {
    getStore()?.getActions().tokens.updateTokens({ accessToken: 'old', refreshToken: 'refresh-1', expiresIn: 1 });
  });
  const call = (headers: Record<string, string>) =>
    makeApiCall({ url: 'https://service/x', moduleId: 'test', headers });

  test('calls that carry it go out with a live one, also when they read it before the refresh', async () => {
    const services = playServices({ ...refreshing, '/x': () => ({}) });
    await call({ Authorization: 'Bearer client' });
    expect(services.callsTo('/api/v2/token')).toHaveLength(0);

    await call({ Authorization: 'Bearer old' });
    await call({ Authorization: 'Bearer client', access_token: 'old' });
    expect(services.callsTo('/x').map(({ headers }) => [headers.Authorization, headers.access_token])).toEqual([
      ['Bearer client', undefined],
      ['Bearer new$&', undefined],
      ['Bearer client', 'new$&'],
    ]);
    expect(services.callsTo('/api/v2/token')).toHaveLength(1);
  });

  test('a call is not sent when the refresh fails', async () => {
    const services = playServices({ ...refreshing, '/api/v2/token': () => ({ status: 503 }) });
    expect((await call({ access_token: 'old' })).error?.code).toBe('ERR_NOT_SENT');
    expect(services.callsTo('/x')).toEqual([]);
  });

  test.each([
    [`${AUTH_BASE_URL}/slip.pdf`, { Authorization: 'Bearer new$&', access_token: 'new$&', UserId: 'user-1' }],
    ['https://stranger.example/slip.pdf', {}],
    [`${new URL(AUTH_BASE_URL).origin}@stranger.example/slip.pdf`, {}],
    ['no address', {}],
  ])('a download from %s gets the headers %j', async (url, expected) => {
    playServices(refreshing);
    expect(await getAuthHeadersFor(url, { access_token: 'old', UserId: 'user-1' })).toEqual(expected);
  });
});
