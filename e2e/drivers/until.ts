import { setTimeout as wait } from 'node:timers/promises';

const STEP_TIME_LIMIT = 20_000;
/** On a busy machine the looks come slower, and so does the app: it then gets more time. */
const USUAL_LOOKS = 300;

type Nothing = undefined | null | false;

/** Looks again and again until `find` gives something. */
export async function until<Found>(
  what: string | (() => string),
  find: () => Found | Nothing | Promise<Found | Nothing>,
): Promise<Found> {
  const begin = performance.now();
  for (let looks = 1; ; looks++) {
    const isLastLook = performance.now() - begin > STEP_TIME_LIMIT * (looks < USUAL_LOOKS ? 4 : 1);
    const found = await find();
    if (found !== undefined && found !== null && found !== false) return found;
    if (isLastLook) throw new Error(`Waited in vain for ${typeof what === 'string' ? what : what()}`);
    await wait(25);
  }
}
