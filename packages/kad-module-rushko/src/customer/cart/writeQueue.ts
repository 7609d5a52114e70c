import { rememberCustomer, whenSigningOut } from 'kad-engine';

const BURST_MS = 500;

/** A burst of taps becomes one write, and one write runs at a time. `send` sends all that is open by its turn. */
export function createWriteQueue<Outcome>(send: () => Promise<Outcome>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let lastWrite: Promise<unknown> = Promise.resolve();
  const stop = () => clearTimeout(timer);
  whenSigningOut(stop);

  /** Gives nothing when the customer signs out before the write's turn. */
  function inTurn<Result>(write: () => Promise<Result>): Promise<Result | undefined> {
    stop();
    const isSameCustomer = rememberCustomer();
    const turn = lastWrite.then(() => (isSameCustomer() ? write() : undefined));
    lastWrite = turn.catch(() => {});
    return turn;
  }

  return {
    inTurn,
    sendNow: () => inTurn(send),
    /** Once the customer has stopped tapping. */
    sendSoon(delay = BURST_MS) {
      stop();
      timer = setTimeout(() => inTurn(send), delay);
    },
    stop,
  };
}
