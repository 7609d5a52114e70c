import { type Store, StoreProvider } from 'easy-peasy';
import { createElement, type ReactNode } from 'react';
import type { GlobalStoreConfiguration, IModuleContract } from './contract';
import { queryClient } from './loading/queries';
import { forgetLoads } from './loading/withRetries';
import type { UserProfile } from './store/auth';
import { getStore } from './store/holder';
import { initializeStore } from './store/initializeStore';
import type { StoreModel } from './store/model';
import type { Tokens } from './store/tokens';

export { FakeSocket } from './socket/fakeSocket';

export interface ReceivedCall<Data = unknown> {
  method: string;
  url: string;
  headers: Record<string, string>;
  data: Data;
  timeout?: number;
}

/** "lost": the network fails; "late": the time-out comes first. */
type Answer = { status?: number; data?: unknown } | 'lost' | 'late';
type Service = (call: ReceivedCall) => Answer | Promise<Answer>;

/** Plays the retailer's services. The first route whose text stands in the address answers. */
export function playServices(routes: Record<string, Service>) {
  const received: ReceivedCall[] = [];
  const answerTo: Service = (call) => {
    received.push(call);
    const route = Object.keys(routes).find((text) => call.url.includes(text)) ?? '';
    return routes[route]?.(call) ?? { status: 501 };
  };
  Object.assign(globalThis, {
    XMLHttpRequest: function PlayedRequest() {
      return playRequest(answerTo);
    },
  });
  const callsTo = <Data>(text: string) => received.filter(({ url }) => url.includes(text)) as ReceivedCall<Data>[];
  return { callsTo };
}

/** What the HTTP client needs of an `XMLHttpRequest`, without a network. */
function playRequest(answerTo: Service) {
  const call: ReceivedCall = { method: '', url: '', headers: {}, data: undefined };
  const request = {
    status: 0,
    timeout: 0,
    responseText: '',
    onload() {},
    onerror() {},
    ontimeout() {},
    onabort() {},
    onloadend() {},
    getAllResponseHeaders: () => '',
    open: (method: string, url: string) => Object.assign(call, { method, url }),
    setRequestHeader: (name: string, value: string) => Object.assign(call.headers, { [name]: value }),
    abort: () => request.onabort(),
    async send(body?: string) {
      const answer = await answerTo({ ...call, timeout: request.timeout, data: body && JSON.parse(body) });
      if (answer === 'lost') request.onerror();
      else if (answer === 'late') request.ontimeout();
      else {
        const { status = 200, data = '' } = answer;
        request.status = status;
        request.responseText = typeof data === 'string' ? data : JSON.stringify(data);
        request.onload();
      }
      request.onloadend();
    },
  };
  return request;
}

/** The store as the app has it, with the slices of a package and application keys in place. */
export function createTestStore(storeConfig: GlobalStoreConfiguration[] = []) {
  queryClient.clear();
  forgetLoads();
  const store = initializeStore({
    storeConfig,
    listOfAllScreenNames: {},
    linksAndSections: { accordionItems: [], accordionItemChildren: [] },
    status: [],
  });
  const { appInfo, appKeys } = store.getActions();
  appInfo.setAppInfo({ version: '3.1.0', buildNumber: '77', appId: 'rushko' });
  appKeys.setAppKeys({
    TEST_KEY: btoa('identity key'),
    API_KEY_KUDO_SAVINGS: 'loyalty key',
    X_API_KEY_RUSHKO: 'delivery key',
    PROFILE_TOKEN: 'profile key',
    GOOGLE_MAPS_API_KEY_ANDROID: 'maps key',
  });
  return store;
}

/** For the option `wrapper` of `render` and `renderHook`: what is drawn finds this store. */
export const inStore =
  (store: Store<StoreModel>) =>
  ({ children }: { children: ReactNode }) =>
    createElement(StoreProvider<StoreModel>, { store }, children);

/** Signs a customer in whose access token is "token of <name>", valid for an hour unless told otherwise. */
export function signInAs(name: string, tokenLifetimeMs = 3_600_000) {
  const actions = getStore()?.getActions();
  const expiresIn = Date.now() + tokenLifetimeMs;
  actions?.tokens.updateTokens({ accessToken: `token of ${name}`, refreshToken: `refresh of ${name}`, expiresIn });
  actions?.auth.setUid(name);
  actions?.auth.setUserProfile({ uid: name, uuid: name, email: `${name}@example.com` });
  actions?.auth.setIsAuthenticated(true);
}

/** A service that answers only when the test says so. `answer` takes the calls in the order of their arrival. */
export function slowService() {
  const waiting: ((answer: Answer) => void)[] = [];
  const service: Service = () => new Promise((resolve) => waiting.push(resolve));
  return { service, answer: (index: number, answer: Answer) => waiting[index]?.(answer) };
}

/** What `backendInProcess()` of the local back end gives. */
export interface LocalBackend {
  keys: Record<string, string>;
  answer(call: Omit<ReceivedCall, 'headers'> & Partial<ReceivedCall>): Promise<Answer>;
}

/** An answer that the service has given and the app has not got yet. */
interface HeldAnswer {
  call: ReceivedCall;
  deliver(): void;
  lose(): void;
}

/** Sends the calls of the current test store to the real local services. The test decides when answers arrive. */
export function connectToBackend(backend: LocalBackend) {
  const actions = getStore()?.getActions();
  actions?.appKeys.setAppKeys(backend.keys);
  const holds: { text: string; take(held: HeldAnswer): void }[] = [];

  const { callsTo } = playServices({
    async '/'(call) {
      const index = holds.findIndex(({ text }) => call.url.includes(text));
      const [hold] = index < 0 ? [] : holds.splice(index, 1);
      const answer = await backend.answer(call);
      if (!hold) return answer;
      return new Promise((resolve) => hold.take({ call, deliver: () => resolve(answer), lose: () => resolve('lost') }));
    },
  });

  /** Any route under /local/. */
  async function steer<Result = void>(method: string, url: string, data?: object): Promise<Result> {
    const answer = await backend.answer({ method, url, data });
    if (typeof answer === 'string' || (answer.status ?? 200) >= 400)
      throw new Error(`${url}: ${JSON.stringify(answer)}`);
    return answer.data ? JSON.parse(String(answer.data)) : (undefined as Result);
  }

  return {
    callsTo,
    steer,

    /** A seeded customer, as after the PIN. */
    async signIn(mobile: string) {
      type Session = Tokens & { user: UserProfile & { uid: string } };
      const { user, expiresIn, ...tokens } = await steer<Session>('POST', '/local/session', { mobile });
      actions?.tokens.updateTokens({ ...tokens, expiresIn: Date.now() + expiresIn * 1000 });
      actions?.auth.setUid(user.uid);
      actions?.auth.setUserProfile(user);
      actions?.auth.setIsAuthenticated(true);
      return user;
    },

    /** Holds the answer to the next call whose address has this text. Resolves when that call has been carried out. */
    holdNext: (text: string) => new Promise<HeldAnswer>((take) => holds.push({ text, take })),
  };
}

/** Stops the time for the app and the services. `jest.advanceTimersByTimeAsync` moves it. */
export const stopClockAt = (time: string) =>
  // The services' own streams go on by these.
  jest.useFakeTimers({ now: new Date(time), doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });

/** Loads late, since only tests of views can load the navigator. */
export const createPackageApp = async (Package: new () => IModuleContract) =>
  (await import('./core/testPackageApp')).createPackageApp(Package);
