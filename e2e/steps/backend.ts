import { until } from '../drivers/until';
import { NALEDI } from './people';

const SILENCE = 1500;

interface Fault {
  method?: string;
  status?: number;
  body?: unknown;
  delayMs?: number;
  drop?: boolean;
  times?: number;
}

export interface ReceivedCall<Body = unknown> {
  method: string;
  path: string;
  query: Record<string, string>;
  body: Body;
  /** 0 while the call has no answer. */
  status: number;
}

interface KnownCustomer {
  mobile: string;
  email: string;
  birthDate: string;
  idNumber: string;
}

interface ListedProduct {
  id: string;
  name: string;
  price: number;
  barcode: string;
}

export interface Session {
  user: { uid: string };
  accessToken: string;
  refreshToken: string;
  /** Seconds. */
  expiresIn: number;
}

/** The retailer's side of a journey, steered through the routes that exist only on this machine. */
export class Backend {
  private readonly readPins = new Map<string, string>();

  constructor(readonly url: string) {}

  async reset() {
    await this.send('POST', '/local/reset');
  }

  /** Calls whose path matches the regular expression answer 500, unless the fault says what else happens. */
  async fails(path: string, fault: Fault = {}) {
    const saysHow = fault.body !== undefined || fault.delayMs || fault.drop;
    await this.send('POST', '/local/faults', { path, status: saysHow ? undefined : 500, ...fault });
  }

  /** The next call is carried out, but its answer never arrives. */
  async losesAnswer(path: string, fault: Pick<Fault, 'method' | 'times'> = {}) {
    await this.send('POST', '/local/faults', { path, loseAnswer: true, times: 1, ...fault });
  }

  async recovers() {
    await this.send('DELETE', '/local/faults');
  }

  /** What the services hold of a customer. */
  account<Held = Record<string, unknown[]>>(mobile = NALEDI) {
    return this.get<Held>(`/local/account?mobile=${encodeURIComponent(mobile)}`);
  }

  products() {
    return this.get<ListedProduct[]>('/local/products');
  }

  /** The customer who has this number, or who gets it now. */
  async customer(mobile: string) {
    return await until(`a customer with the number ${mobile}`, async () => {
      const customers = await this.get<KnownCustomer[]>('/local/customers');
      return customers.find((customer) => customer.mobile === mobile);
    });
  }

  /** Signs a customer in without a PIN. */
  session(mobile: string) {
    return this.send<Session>('POST', '/local/session', { mobile });
  }

  /** The next PIN sent to a number or an e-mail address: each message is read once. */
  async pinFor(identifier: string) {
    const path = `/local/otp?identifier=${encodeURIComponent(identifier)}`;
    return await until(`a PIN for ${identifier}`, async () => {
      const { otp } = await this.get<{ otp?: string }>(path).catch(() => ({ otp: undefined }));
      if (!otp || otp === this.readPins.get(identifier)) return undefined;
      this.readPins.set(identifier, otp);
      return otp;
    });
  }

  /** The calls so far whose path contains the text. */
  async requests<Body = unknown>(path = '', method?: string) {
    const calls = await this.get<ReceivedCall<Body>[]>(`/local/requests?path=${encodeURIComponent(path)}`);
    return calls.filter((call) => !method || call.method === method);
  }

  /** Waits until the app has made so many calls to a path. */
  async hears<Body = unknown>(path: string, times = 1, method?: string) {
    return await until(`${times} calls to ${path}`, async () => {
      const calls = await this.requests<Body>(path, method);
      return calls.length >= times && calls;
    });
  }

  /** Waits until a start has loaded everything. What its first page does not show comes late, the push token's call too. */
  async hearsTheWholeStart() {
    await this.hears('/device-notifications');
    let heard = 0;
    let since = 0;
    await until('the app to be silent', async () => {
      const { length } = await this.requests();
      if (length !== heard) since = performance.now();
      heard = length;
      return performance.now() - since > SILENCE;
    });
  }

  get<Answer>(path: string) {
    return this.send<Answer>('GET', path);
  }

  /** Any route under /local/ or, with a session's token in `headers`, a call from another phone. */
  async send<Answer = void>(method: string, path: string, body?: unknown, headers = {}): Promise<Answer> {
    const response = await nodeFetch(this.url + path, {
      method,
      headers: body === undefined ? headers : { ...headers, 'content-type': 'application/json' },
      body: JSON.stringify(body),
    });
    const text = await response.text();
    if (!response.ok) throw new Error(`${method} ${path} answered ${response.status}: ${text}`);
    // Under jest, `response.json()` builds objects of another realm, which `deepEqual` tells apart.
    return text ? JSON.parse(text) : (undefined as Answer);
  }
}

/** Taken before a launch on the phone renderers puts the app's own `fetch` in its place. */
const nodeFetch = fetch;
