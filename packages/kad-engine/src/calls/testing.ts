/*
 * Lets tests run against invented services and a real store. `playServices` replaces the adapter
 * of the shared `httpClient`, so requests are recorded and answered in memory, and
 * `createTestStore` builds a store and makes it the current one. Both change shared state that
 * lasts until the next call of the same function.
 */
import { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { action, createStore } from 'easy-peasy';
import { appConfig, appKeys } from '../store/appConfig';
import { auth } from '../store/auth';
import { setStore } from '../store/holder';
import type { StoreModel } from '../store/model';
import { serviceTicket } from '../store/serviceTicket';
import { tokens } from '../store/tokens';
import { ui } from '../store/ui';
import { universalPopUps } from '../store/universalPopUps';
import { httpClient } from './httpClient';

export interface ReceivedCall<Data = unknown> {
  method: string;
  url: string;
  headers: Record<string, string>;
  data: Data;
}

interface Answer {
  status?: number;
  data?: unknown;
}

/** Plays the retailer's services. The first route whose text stands in the address answers; "lost" gives no answer. */
export function playServices(routes: Record<string, (call: ReceivedCall) => Answer | 'lost' | Promise<Answer>>) {
  const received: ReceivedCall[] = [];
  httpClient.defaults.adapter = async (config) => {
    const call = describe(config);
    // Recorded before the answer is worked out, so calls that get lost or fail show up in
    // `callsTo` too.
    received.push(call);
    // Routes are tried in the order they were written: "/" fits every full address and belongs
    // last.
    const route = Object.keys(routes).find((text) => call.url.includes(text));
    // An address without a route gets status 501, so a forgotten route shows as a server error and
    // not as a lost connection.
    const answer = route === undefined ? { status: 501 } : await routes[route]?.(call);
    if (!answer || answer === 'lost') throw new AxiosError('Network Error', 'ERR_NETWORK', config);
    const { status = 200, data } = answer;
    const response: AxiosResponse = { status, data, statusText: '', headers: {}, config };
    // Axios leaves it to the adapter to reject by status. Here 299 is returned and 300 thrown,
    // with the response attached for the code that reads it.
    if (status < 300) return response;
    throw new AxiosError(`Request failed with status code ${status}`, undefined, config, undefined, response);
  };
  const callsTo = <Data>(text: string) => received.filter(({ url }) => url.includes(text)) as ReceivedCall<Data>[];
  return { callsTo };
}

/**
 * The round trip through JSON makes plain headers and drops undefined ones. Axios has already
 * turned an object body into text by now, so it is parsed back; a text that is not JSON would
 * throw.
 */
function describe({ method = 'get', url = '', headers, data }: InternalAxiosRequestConfig): ReceivedCall {
  return {
    method: method.toUpperCase(),
    url,
    headers: JSON.parse(JSON.stringify(headers)),
    data: typeof data === 'string' ? JSON.parse(data) : data,
  };
}

/** The engine's own slices, with application keys in place. */
export function createTestStore() {
  // Clearing the store does nothing here. The cast below is needed because these slices are not
  // typed as the full model.
  const slices = { auth, tokens, appConfig, appKeys, serviceTicket, ui, universalPopUps, clearStore: action(() => {}) };
  const appInfo = { version: '3.1.0', buildNumber: '77' };
  const store = createStore<StoreModel>({ ...slices, appInfo } as unknown as StoreModel, { devTools: false });
  setStore(store);
  store.getActions().appKeys.setAppKeys({ TEST_KEY: btoa('identity key'), API_KEY_KUDO_SAVINGS: 'loyalty key' });
  return store;
}
