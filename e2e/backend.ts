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

/** The retailer's side of a journey, steered through the routes that exist only on this machine. */
export class Backend {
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

  /** The PIN sent to a number or an e-mail address; the app may still be asking for it. */
  async pinFor(identifier: string) {
    const path = `/local/otp?identifier=${encodeURIComponent(identifier)}`;
    for (let tries = 0; (await fetch(this.url + path)).status === 404 && tries < 50; tries++) {
      await new Promise((resolve) => setTimeout(resolve, 100));
    }
    const { otp } = await this.get<{ otp: string }>(path);
    return otp;
  }

  requests(path: string) {
    return this.get<ReceivedCall[]>(`/local/requests?path=${encodeURIComponent(path)}`);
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
