import { whenSigningOut } from 'kad-engine';

interface Entry {
  run(): Promise<void>;
  drop(): void;
}

export const IDLE_POLL_MS = 250;
const MOST_POLLS = 20;

const waiting: Entry[] = [];
let isRunning = false;
let isUpdateAnnounced = false;

/** Runs the writes to the carts one at a time, in the order of their arrival. */
export const CartUpdateQueue = {
  /** Settles as the work does; with null when a sign-out comes before its turn. */
  enqueue<Result>(work: () => Promise<Result>): Promise<Result | null> {
    return new Promise((resolve, reject) => {
      const run = () => work().finally(dequeue).then(resolve, reject);
      waiting.push({ run, drop: () => resolve(null) });
      if (!isRunning) dequeue();
    });
  },

  /** An update is announced or waits for its turn. The running one doesn't count. */
  getQueueBusy: () => isUpdateAnnounced || waiting.length > 0,

  /** Announces an update. The queue clears the flag when it takes its next work. */
  setQueueBusy(isBusy: boolean) {
    isUpdateAnnounced = isBusy;
  },

  isRunning: () => isRunning,
};

/** False when the queue is still busy after five seconds: an open question keeps it so. */
export async function waitForIdleQueue(): Promise<boolean> {
  for (let poll = 0; poll < MOST_POLLS && CartUpdateQueue.getQueueBusy(); poll++) {
    await new Promise((resolve) => setTimeout(resolve, IDLE_POLL_MS));
  }
  return !CartUpdateQueue.getQueueBusy();
}

function dequeue() {
  const next = waiting.shift();
  isRunning = !!next;
  if (!next) return;
  isUpdateAnnounced = false;
  next.run();
}

// A waiting update would go out with the next customer's token.
whenSigningOut(() => {
  isUpdateAnnounced = false;
  for (const entry of waiting.splice(0)) entry.drop();
});
