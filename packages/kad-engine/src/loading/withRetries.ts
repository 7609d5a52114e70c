import { captureException } from 'kad-platform/crash-reporting';
import { whenSigningOut } from '../customer/signOut';
import { afterFirstPage } from './firstPage';
import { limitWait } from './limitWait';
import { withTimeLimit } from './withTimeLimit';

const FIRST_PAUSE_MS = 2000;
const LONGEST_PAUSE_MS = 5 * 60_000;

interface RetriedLoad {
  retrySoon(): void;
  forget(): void;
}

const loads = new Set<RetriedLoad>();

/** The repeat under way, of whichever load. */
let repeat: Promise<unknown> | undefined;

/** What takes longer lets the next one begin: that may be back already. */
const LONGEST_TURN_MS = 10_000;

/** A browser has six connections: repeats of what hangs must not keep a page's own calls from them. */
async function repeatInTurn(load: () => Promise<unknown> | undefined) {
  while (repeat) await repeat;
  const current = withTimeLimit(Promise.resolve(load()), LONGEST_TURN_MS).catch(captureException);
  repeat = current;
  await current;
  if (repeat === current) repeat = undefined;
}

/**
 * For what many pages read from the store and the start loads only once. A load that fails is repeated in the background,
 * after the first page and at growing pauses, until it succeeds. A page that needs the value calls `ifMissing` first.
 *
 *     const loadPlan = withRetries(async () => { … });
 *     await loadPlan.ifMissing();
 */
export function withRetries<Args extends unknown[], Response extends { ok: boolean }>(
  load: (...args: Args) => Promise<Response>,
) {
  let running: Promise<Response> | undefined;
  let isLoaded = false;
  let retry: (() => Promise<unknown>) | undefined;
  let hasHung = false;
  let pause = FIRST_PAUSE_MS;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let waiting: (() => void)[] = [];
  let startedAt = 0;
  let waitFor = limitWait();

  function settle(hasLoaded: boolean, again: () => Promise<unknown>) {
    running = undefined;
    clearTimeout(timer);
    if (!hasLoaded) {
      retry = again;
      hasHung = Date.now() - startedAt > LONGEST_TURN_MS;
      return retryLater();
    }
    isLoaded = true;
    retry = undefined;
    pause = FIRST_PAUSE_MS;
    for (const resolve of waiting) resolve();
    waiting = [];
  }

  function retryLater() {
    const current = setTimeout(() => {
      pause = Math.min(pause * 2, LONGEST_PAUSE_MS);
      // A page may have asked for it meanwhile.
      const repeatLoad = () => (running || timer !== current ? undefined : retry?.());
      afterFirstPage(() => (hasHung ? repeatInTurn(repeatLoad) : repeatLoad()));
    }, pause);
    timer = current;
  }

  async function run(...args: Args): Promise<Response> {
    startedAt = Date.now();
    const current = load(...args);
    running = current;
    let hasLoaded = false;
    try {
      const response = await current;
      hasLoaded = response.ok;
      return response;
    } finally {
      // Not after a sign-out, or while a later run is under way.
      if (running === current) settle(hasLoaded, () => run(...args));
    }
  }

  /** Shares a running load. */
  const join = (...args: Args) => running ?? run(...args);

  /** Does nothing once a load has succeeded. For a slow answer the customer waits only some seconds, and only once. */
  async function ifMissing(...args: Args): Promise<void> {
    if (isLoaded) return;
    const load = join(...args);
    await waitFor(load, startedAt);
  }

  /** Resolves when it has loaded, however late; never after a sign-out. */
  const untilLoaded = () => (isLoaded ? Promise.resolve() : new Promise<void>((resolve) => waiting.push(resolve)));

  loads.add({
    retrySoon() {
      if (!retry) return;
      clearTimeout(timer);
      pause = FIRST_PAUSE_MS;
      retryLater();
    },
    forget() {
      clearTimeout(timer);
      running = undefined;
      waitFor = limitWait();
      isLoaded = false;
      retry = undefined;
      pause = FIRST_PAUSE_MS;
      waiting = [];
    },
  });
  return Object.assign(run, { join, ifMissing, untilLoaded });
}

/** The app or its network is back. */
export function retryFailedLoads() {
  for (const load of loads) load.retrySoon();
}

export function forgetLoads() {
  repeat = undefined;
  for (const load of loads) load.forget();
}

whenSigningOut(forgetLoads);
