import { whenSigningOut } from 'kad-engine';
import { CartUpdateQueue } from './updateQueue';
import { type CartUpdateRequest, mergeRequests } from './updateRequest';

const DEBOUNCE_MS = 500;

type Send = (request: CartUpdateRequest) => Promise<unknown>;

/** The taps that wait to become one update. All screens share it. */
interface Burst {
  request: CartUpdateRequest;
  send: Send;
  timer: ReturnType<typeof setTimeout>;
  settle(outcome?: Promise<unknown>): void;
}

let burst: Burst | undefined;

export const isDebouncing = () => !!burst;

/** Ends when the request has been sent and answered, or when a newer one has taken it over. */
export function debounceCartUpdate(request: CartUpdateRequest, send: Send): Promise<unknown> {
  const earlier = closeBurst();
  earlier?.settle();
  return new Promise((settle) => {
    const timer = setTimeout(flushDebounce, DEBOUNCE_MS);
    burst = { request: earlier ? mergeRequests(earlier.request, request) : request, send, timer, settle };
  });
}

/** For a write that skips the debounce: it must not overtake the taps that came before it. */
export function enqueueAfterTaps<Result>(work: () => Promise<Result>) {
  flushDebounce();
  return CartUpdateQueue.enqueue(work);
}

function flushDebounce() {
  const due = closeBurst();
  due?.settle(CartUpdateQueue.enqueue(() => due.send(due.request)));
}

function closeBurst() {
  const closed = burst;
  clearTimeout(closed?.timer);
  burst = undefined;
  return closed;
}

whenSigningOut(() => closeBurst()?.settle());
