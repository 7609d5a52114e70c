import { files } from 'kad-platform/files';
import { shareFile } from 'kad-platform/sharing';
import { bearer } from '../calls/headers';
import { callService } from '../calls/makeApiCall';
import { callServiceWithRefresh, makeAuthApiCall } from '../calls/makeAuthApiCall';
import { getActiveRequestCount } from '../calls/requestRegistry';
import { isRequestCanceled } from '../calls/results';
import { getCiamAccessToken } from '../calls/tokens/clientToken';
import { getLiveAccessToken } from '../calls/tokens/liveToken';
import { shareAuthedFile } from '../files/shareAuthedFile';
import { FakeSocket } from '../socket/fakeSocket';
import { webSocketManager } from '../socket/webSocketManager';
import { createTestStore, playServices, signInAs, slowService } from '../testing';
import { signOut, whenSigningOut } from './signOut';

jest.mock('kad-platform/secure-storage', () => ({ secureStorage: { get: async () => null, set: async () => {} } }));
jest.mock('kad-platform/storage', () => ({ storage: { get: async () => null, set: async () => {} } }));
jest.mock('kad-platform/device', () => ({ device: {}, getDeviceId: async () => 'phone-1' }));
jest.mock('kad-platform/key-exchange', () => ({}));
jest.mock('kad-platform/sharing', () => ({ shareFile: jest.fn() }));
jest.mock('kad-platform/files', () => ({
  files: { download: jest.fn(), remove: jest.fn(), removeOlderThan: jest.fn(async () => {}) },
}));

const answers = {
  '/config/': { data: { featureFlags: [{ Key: 'enableBff', Value: true }] } },
  '/token/dsl': { data: { access_token: 'client' } },
  '/api/v2/token': { data: { response: { accessToken: 'refreshed', expiresIn: 3600 } } },
  '/orders': { status: 404 },
};
const routes = Object.fromEntries(Object.entries(answers).map(([path, answer]) => [path, () => answer]));
const order = { url: 'https://shop/orders', moduleId: 'test', headers: { access_token: 'token of thandi' } };
const post = { ...order, method: 'POST' };
const wait = (ms = 0) => jest.advanceTimersByTimeAsync(ms);

let store: ReturnType<typeof createTestStore>;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  store = createTestStore();
  signInAs('thandi');
});

function handOverToSipho() {
  signOut();
  signInAs('sipho');
}

test.each([
  ['its response', '/orders', () => callService(post)],
  [
    'its response, with a signal of its own',
    '/orders',
    () => callServiceWithRefresh({ ...post, signal: new AbortController().signal }),
  ],
  [
    'its client token',
    '/token/dsl',
    () => callService({ ...post, headers: { Authorization: bearer(getCiamAccessToken()) } }),
  ],
  ['the flag before a refresh', '/config/', () => callServiceWithRefresh(post)],
  ['a refresh', '/api/v2/token', () => callServiceWithRefresh(post)],
] as const)('a call that waits for %s is canceled at once, and nothing follows it', async (_name, path, call) => {
  const slow = slowService();
  const services = playServices({ ...routes, [path]: slow.service });
  const response = call();
  await wait();
  const sentBefore = services.callsTo('/');
  expect(sentBefore.at(-1)?.url).toContain(path);

  handOverToSipho();
  expect(isRequestCanceled((await response).error)).toBe(true);
  slow.answer(0, answers[path]);
  await wait(5000);
  expect(services.callsTo('/')).toEqual(sentBefore);
  expect(store.getState().tokens.accessToken).toBe('token of sipho');
  expect(getActiveRequestCount()).toBe(0);
});

test('a lost GET is not sent again after the sign-out', async () => {
  const services = playServices({ '/orders': () => 'lost' });
  const response = makeAuthApiCall(order);
  await wait(1000);
  handOverToSipho();
  await wait(1000);
  expect(isRequestCanceled((await response).error)).toBe(true);
  expect(services.callsTo('/orders')).toHaveLength(1);
});

test("whoever waits for a live token never gets the next customer's", async () => {
  const flag = slowService();
  const services = playServices({ ...routes, '/config/': flag.service });
  signInAs('thandi', 1000);
  const forThandi = getLiveAccessToken();
  await wait();
  signOut();
  signInAs('sipho', 1000);
  const forSipho = getLiveAccessToken();
  flag.answer(0, answers['/config/']);
  expect([await forThandi, await forSipho]).toEqual([undefined, 'refreshed']);
  expect(services.callsTo('/api/v2/token')).toMatchObject([{ data: { refreshToken: 'refresh of sipho' } }]);
});

test("the sign-out's own call goes out under the name of the customer who leaves", async () => {
  const services = playServices({ '/orders': () => ({}) });
  let response: Promise<unknown> | undefined;
  const forget = whenSigningOut(() => {
    response = callService({ ...post, outlivesSignOut: true });
  });
  signOut();
  forget();
  handOverToSipho();
  expect(await response).toMatchObject({ ok: true });
  expect(services.callsTo('/orders')[0]?.headers).toMatchObject({
    access_token: 'token of thandi',
    email: 'thandi@example.com',
  });
});

test('the socket closes, and tokens, profile and pop-ups go, even when a step throws', () => {
  FakeSocket.install();
  webSocketManager.connect('wss://shop/events');
  FakeSocket.latest.open();
  store.getActions().universalPopUps.managePopUp([{ id: '1', name: 'Birthday' }]);
  const forget = whenSigningOut(() => {
    throw new Error('Broken step');
  });
  expect([webSocketManager.isConnected, store.getState().universalPopUps.popups.length]).toEqual([true, 1]);

  signOut();
  forget();
  const { auth, tokens, universalPopUps } = store.getState();
  expect(FakeSocket.latest.closedWith).toBeDefined();
  expect(universalPopUps.popups).toEqual([]);
  expect(auth.isAuthenticated).toBe(false);
  expect(JSON.stringify([auth, tokens])).not.toContain('thandi');
});

test('files kept for sharing go, and a download that ends after the sign-out is not shared', async () => {
  jest.mocked(files.download).mockImplementation(async () => {
    jest.mocked(files.removeOlderThan).mockClear();
    signOut();
    return { uri: 'file:///slip.pdf', status: 200, headers: {} };
  });
  await shareAuthedFile({ uri: 'https://shop/slip' }, { mimeType: 'application/pdf', fileName: 'slip' });
  await wait();
  expect(files.removeOlderThan).toHaveBeenCalledWith(Number.NEGATIVE_INFINITY, 'kad-share');
  expect(files.remove).toHaveBeenCalledWith('file:///slip.pdf');
  expect(shareFile).not.toHaveBeenCalled();
});
