import { setTimeout as wait } from 'node:timers/promises';

const STEP_TIME_LIMIT = 20_000;
/** On a busy machine the looks come slower, and so does the app: it then gets more time. */
const USUAL_LOOKS = 100;
/** Each look keeps the app from its work, so they become rarer. */
const SHORTEST_PAUSE = 25;
const LONGEST_PAUSE = 150;

/** Under jest the app shares the thread, which stands still while a screen is compiled for the first time. */
const LONGEST_COUNTED_LOOK = process.env.JEST_WORKER_ID ? 1000 : Number.POSITIVE_INFINITY;

type Nothing = undefined | null | false;

/** Looks again and again until `find` gives something. */
export async function until<Found>(
  what: string | (() => string),
  find: () => Found | Nothing | Promise<Found | Nothing>,
): Promise<Found> {
  let waited = 0;
  for (let looks = 1; ; looks++) {
    const begin = performance.now();
    const isLastLook = waited > STEP_TIME_LIMIT * (looks < USUAL_LOOKS ? 4 : 1);
    const found = await find();
    if (found !== undefined && found !== null && found !== false) return found;
    if (isLastLook) throw new Error(`Waited in vain for ${typeof what === 'string' ? what : what()}`);
    await wait(Math.min(looks * SHORTEST_PAUSE, LONGEST_PAUSE));
    waited += Math.min(performance.now() - begin, LONGEST_COUNTED_LOOK);
  }
}
