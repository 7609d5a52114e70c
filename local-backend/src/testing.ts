import assert from 'node:assert/strict';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { InjectOptions } from 'fastify';
import { type GatewayKey, headerValueOf } from './core/applicationKeys';
import type { Service } from './core/service';
import { readState } from './core/stateFile';
import { createServer } from './createServer';
import { seededCustomer } from './customer/customer';
import { newClientToken } from './gateway/clientToken';
import { noteDevice, signIn } from './gateway/sessions';
import { isBreakdown, withSignIn } from './signInServices';

export type Headers = Record<string, string | undefined>;

interface CallOptions extends Pick<InjectOptions, 'remoteAddress'> {
  body?: unknown;
  headers?: Headers;
}

/** The real services on a fresh state, called without a network. */
class TestBackend {
  stateDir = '';
  logged: string[] = [];
  private running?: ReturnType<typeof createServer>;

  constructor(private readonly services: Service[]) {}

  get shop() {
    return this.started().shop;
  }

  get server() {
    return this.started().server;
  }

  /** The next call starts them again, on the state that was kept. */
  async stop() {
    if (!this.running) return;
    const { server, shop } = this.running;
    await server.close();
    const kept = readState(join(this.stateDir, 'state.json'))?.state;
    assert.deepEqual(kept, JSON.parse(JSON.stringify(shop.state)), 'A change is missing in the saved state');
    this.running = undefined;
  }

  async call(method: InjectOptions['method'], url: string, { body, ...options }: CallOptions = {}) {
    const answer = await this.server.inject({ method, url, payload: body as InjectOptions['payload'], ...options });
    const isJson = String(answer.headers['content-type']).includes('json');
    return { status: answer.statusCode, headers: answer.headers, body: isJson ? answer.json() : answer.body };
  }

  steer(path: string, body?: unknown) {
    return this.call('POST', `/local/${path}`, { body });
  }

  async account(mobile = '+27820000001') {
    return (await this.call('GET', `/local/account?mobile=${mobile}`)).body;
  }

  /** The headers of the first to the eighth customer, newly signed in. */
  asCustomer(number = 1) {
    const { shop } = this;
    const { accessToken } = shop.change(() => signIn(shop, seededCustomer(shop, number).uid));
    return { authorization: `Bearer ${accessToken}`, access_token: accessToken };
  }

  asApp() {
    return { authorization: `Bearer ${newClientToken(this.shop)}` };
  }

  /** The client token, from the phone on which this customer is signed in. */
  asAppOf(number: number) {
    const { shop } = this;
    const { access_token } = this.asCustomer(number);
    const deviceId = `phone-${number}`;
    shop.change(() => noteDevice(shop, access_token, deviceId));
    return { ...this.asApp(), 'device-id': deviceId };
  }

  withKey(name: GatewayKey) {
    return { 'x-api-key': headerValueOf(this.shop.keys, name) };
  }

  private started() {
    const log = (line: string) => this.logged.push(line);
    this.running ??= createServer(withSignIn(this.services), { stateDir: this.stateDir, log });
    return this.running;
  }
}

/**
 * Call it once, at the top of a test file: each test gets a state of its own. Besides the services of `withSignIn` it
 * has those that are named, in the order of seeding.
 */
export function testBackend(...services: Service[]) {
  const backend = new TestBackend(services);
  beforeEach(() => {
    backend.stateDir = mkdtempSync(join(tmpdir(), 'backend-'));
    backend.logged = [];
  });
  afterEach(async () => {
    await backend.stop();
    rmSync(backend.stateDir, { recursive: true });
    expect(backend.logged.filter(isBreakdown)).toEqual([]);
  });
  return backend;
}
