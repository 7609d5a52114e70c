import { type Store, StoreProvider } from 'easy-peasy';
import { createElement, type ReactNode } from 'react';
import type { GlobalStoreConfiguration } from './contract';
import { initializeStore } from './store/initializeStore';
import type { StoreModel } from './store/model';

export interface ReceivedCall<Data = unknown> {
  method: string;
  url: string;
  headers: Record<string, string>;
  data: Data;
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
      const answer = await answerTo({ ...call, data: body && JSON.parse(body) });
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
  const store = initializeStore({
    storeConfig,
    listOfAllScreenNames: {},
    linksAndSections: { accordionItems: [], accordionItemChildren: [] },
    status: [],
  });
  const { appInfo, appKeys } = store.getActions();
  appInfo.setAppInfo({ version: '3.1.0', buildNumber: '77', appId: 'rushko' });
  appKeys.setAppKeys({ TEST_KEY: btoa('identity key'), API_KEY_KUDO_SAVINGS: 'loyalty key' });
  return store;
}

/** For the option `wrapper` of `render` and `renderHook`: what is drawn finds this store. */
export const inStore =
  (store: Store<StoreModel>) =>
  ({ children }: { children: ReactNode }) =>
    createElement(StoreProvider<StoreModel>, { store }, children);
