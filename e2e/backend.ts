import { setTimeout as wait } from 'node:timers/promises';

export interface Fault {
  method?: string;
  status?: number;
  body?: unknown;
  delayMs?: number;
  drop?: boolean;
  times?: number;
}

export interface ReceivedCall {
  method: string;
  path: string;
  query: Record<string, string>;
  body: unknown;
  status: number;
}

interface KnownCustomer {
  mobile: string;
  email: string;
  birthDate: string;
  idNumber: string;
}

/** The retailer's side of a journey, steered through the routes that exist only on this machine. */
export class Backend {
  private readonly readPins = new Map<string, string>();

  constructor(readonly url: string) {}

  reset() {
    return this.send('POST', '/local/reset');
  }

  fails(path: string, fault: Fault = { status: 500 }) {
    return this.send('POST', '/local/faults', { path, ...fault });
  }

  recovers() {
    return this.send('DELETE', '/local/faults');
  }

  /** The customer who has this number, or who gets it now. */
  customer(mobile: string) {
    return until(`a customer with the number ${mobile}`, async () => {
      const customers = await this.get<KnownCustomer[]>('/local/customers');
      return customers.find((customer) => customer.mobile === mobile);
    });
  }

  /** The next PIN sent to a number or an e-mail address: each message is read once. */
  pinFor(identifier: string) {
    const path = `/local/otp?identifier=${encodeURIComponent(identifier)}`;
    return until(`a PIN for ${identifier}`, async () => {
      const answer = await fetch(this.url + path);
      const { otp } = (await answer.json()) as { otp?: string };
      if (!otp || otp === this.readPins.get(identifier)) return undefined;
      this.readPins.set(identifier, otp);
      return otp;
    });
  }

  requests(path: string) {
    return this.get<ReceivedCall[]>(`/local/requests?path=${encodeURIComponent(path)}`);
  }

  /** Waits until the app has made so many calls to a path. */
  hears(path: string, times = 1) {
    return until(`${times} calls to ${path}`, async () => {
      const calls = await this.requests(path);
      return calls.length >= times ? calls : undefined;
    });
  }

  async get<Answer>(path: string) {
    const answer = await fetch(this.url + path);
    if (!answer.ok) throw new Error(`${path} answered ${answer.status}`);
    return (await answer.json()) as Answer;
  }

  async send(method: string, path: string, body?: unknown) {
    const answer = await fetch(this.url + path, {
      method,
      headers: body === undefined ? undefined : { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    });
    if (!answer.ok) throw new Error(`${method} ${path} answered ${answer.status}`);
  }
}

async function until<Found>(what: string, find: () => Promise<Found | undefined>): Promise<Found> {
  for (let tries = 0; tries < 150; tries++) {
    const found = await find();
    if (found !== undefined) return found;
    await wait(100);
  }
  throw new Error(`Waited in vain for ${what}`);
}
