import { signOut } from '../customer/signOut';
import { getStore } from '../store/holder';
import { connectToBackend, createTestStore, type LocalBackend } from '../testing';
import type { Write } from './defineWrite';
import { UnsentWrite } from './writeCall';

type Backend = ReturnType<typeof connectToBackend>;

interface WriteRow<Args> {
  /** For the customer who is signed in. It may first prepare what the write needs. */
  args(backend: Backend): Args | Promise<Args>;
  /** What matters of the customer's record, as `GET /local/account` tells it. */
  held(account: never, backend: Backend): unknown;
  /** What `held` gives once the write has been carried out: once, and not twice. */
  becomes: unknown;
  /** For a write without a look: the service takes it once, and refuses it when it is sent again. */
  isRefusedAgain?: boolean;
  /** To the customer: what another phone has had is never told as this press's. */
  paysOut?: true;
}

type ArgsOf<Value> = Value extends Write<infer Args, infer _Reply> ? Args : never;

/** One row for each write that the module declares. */
export type WriteRows<Api> = {
  [Name in keyof Api as ArgsOf<Api[Name]> extends never ? never : Name]: WriteRow<ArgsOf<Api[Name]>>;
};

interface Surroundings {
  startServices(): LocalBackend & { close(): Promise<void> };
  /** Without it, the engine's own store. */
  createStore?(): void;
  /** Resolves to the customer's number. Without it, the first seeded customer signs in. */
  signIn?(backend: Backend): Promise<string>;
}

/** For `Surroundings`: a seeded customer, as after the PIN. */
export const signInWith = (mobile: string) => async (backend: Backend) => {
  await backend.signIn(mobile);
  return mobile;
};

/** Ends the app and opens it again, with nobody signed in: of all writes, only what is stored is left. */
export function restartApp(createStore: () => void = createTestStore) {
  const stored = JSON.stringify(getStore()?.getState().unansweredWrites);
  signOut();
  createStore();
  getStore()
    ?.getActions()
    .rehydrate([{ path: ['unansweredWrites'], values: JSON.parse(stored) }]);
}

/** Which the network loses of the write, the first time; "connection": its answer, and everything after it. */
type Loss = 'call' | 'answer' | 'connection';

/** Sends each write of a module to the local services. What it says and what they hold must agree, whatever is lost. */
export function testWrites<Api extends object>(
  api: Api,
  rows: WriteRows<Api>,
  { startServices, createStore = createTestStore, signIn = signInWith('+27820000001') }: Surroundings,
) {
  let services: ReturnType<Surroundings['startServices']>;
  beforeEach(() => {
    services = startServices();
  });
  afterEach(async () => {
    // What a failed test has left in doubt would change the next one.
    signOut();
    await services.close();
  });

  const writeOf = (name: string) => api[name as keyof Api] as Write<unknown, unknown>;

  async function prepare(name: string, firstLoss?: Loss) {
    const write = writeOf(name);
    const row = rows[name as keyof typeof rows] as WriteRow<unknown>;
    let address: string | undefined;
    let loss = firstLoss;
    let isOffline = false;
    let isRefused = false;

    const connection: LocalBackend = {
      keys: services.keys,
      async answer(call) {
        const isWrite = addressOf(call) === address;
        const lost = isWrite ? loss : undefined;
        if (lost) loss = undefined;
        if (isOffline || lost === 'call') return 'lost';
        const answer = await services.answer(call);
        if (isWrite) isRefused = typeof answer === 'object' && isRefusal(answer);
        isOffline = lost === 'connection';
        return lost ? 'lost' : answer;
      },
    };
    createStore();
    const backend = connectToBackend(connection);
    const mobile = encodeURIComponent(await signIn(backend));
    const held = async () =>
      row.held((await backend.steer('GET', `/local/account?mobile=${mobile}`)) as never, backend);

    const args = await row.args(backend);
    const request = write.declaration.send(args);
    if (!(request instanceof UnsentWrite)) throw new Error('These arguments send nothing');
    address = addressOf(request.call);
    const before = await held();
    expect(before).not.toEqual(row.becomes);

    return {
      ...row,
      before,
      held,
      hasLook: !('noLook' in write.declaration),
      isRefused: () => isRefused,
      sendFromAnotherPhone: () => UnsentWrite.send(request),
      loseNextCall() {
        loss = 'call';
      },
      async send() {
        isOffline = false;
        const outcome = await write(structuredClone(args));
        isOffline = false;
        return outcome === 'signed out' ? outcome : outcome.state;
      },
      async restart() {
        isOffline = false;
        restartApp(createStore);
        await signIn(connectToBackend(connection));
      },
    };
  }

  describe.each(Object.keys(rows))('%s', (name) => {
    test('is answered', async () => {
      const { send, held, becomes } = await prepare(name);
      expect(await send()).toBe('done');
      expect(await held()).toEqual(becomes);
    });

    test('the answer is lost', async () => {
      const { send, held, becomes, hasLook } = await prepare(name, 'answer');
      expect(await send()).toBe(hasLook ? 'done' : 'unknown');
      expect(await held()).toEqual(becomes);
    });

    test('the call is lost on the way, and sent again', async () => {
      const { send, held, before, becomes } = await prepare(name, 'call');
      expect(await send()).toBe('unknown');
      expect(await held()).toEqual(before);
      expect(await send()).toBe('done');
      expect(await held()).toEqual(becomes);
    });

    test('the connection breaks before the answer, and it is sent again', async () => {
      const { send, held, becomes, isRefusedAgain } = await prepare(name, 'connection');
      expect(await send()).toBe('unknown');
      expect(await held()).toEqual(becomes);
      expect(await send()).toBe(isRefusedAgain ? 'refused' : 'done');
      expect(await held()).toEqual(becomes);
    });

    test('the connection breaks before the answer, and it is sent again after a restart', async () => {
      const { send, restart, held, becomes, isRefusedAgain } = await prepare(name, 'connection');
      await send();
      await restart();
      expect(await send()).toBe(isRefusedAgain ? 'refused' : 'done');
      expect(await held()).toEqual(becomes);
    });

    if (rows[name as keyof typeof rows].paysOut || 'find' in writeOf(name).declaration) {
      test('another phone was first, and a refusal is told as one', async () => {
        const { send, sendFromAnotherPhone, isRefused } = await prepare(name);
        await sendFromAnotherPhone();
        const state = await send();
        expect(state).toBe(isRefused() ? 'refused' : 'done');
      });
    }

    if ('list' in writeOf(name).declaration) {
      test('one like it was there already, and the call is lost on the way', async () => {
        const { send, loseNextCall } = await prepare(name);
        expect(await send()).toBe('done');
        loseNextCall();
        expect(await send()).toBe('unknown');
      });
    }
  });
}

const isRefusal = ({ status = 200, data }: { status?: number; data?: unknown }) =>
  status >= 400 || String(data).startsWith('{"success":false');

const addressOf = ({ method, url }: { method?: string; url: string }) => `${method} ${url.split('?')[0]}`;
