import { captureException, clearTimeoutByKey, setTimeoutByKey, startLoaderTask, whenSigningOut } from 'kad-engine';
import { PAYMENT_FALLBACK_TIMEOUT } from '../../constants';
import type { PaymentsFallbackTimerKey } from './fallbackTimerKey';

// A payment's result comes by event, before the answer to its call, after it, or never. The loader covers the app
// from the call to the result, and only a running call or a countdown can hold it: so every wait has an end.

/** Asks for the result. `isAwaited` turns false when the event arrives after all: then there is nothing to tell. */
type Recheck = (isAwaited: () => boolean) => unknown;

interface Wait {
  endLoader(): void;
  /** Of the order that is paid for, its group or, before these exist, its carts. */
  ids?: string[];
}

interface Call extends Wait {
  isOvertaken: boolean;
  onOvertaken?(): void;
}

/** Calls under way, and whether their result has overtaken them. */
const calls = new Map<PaymentsFallbackTimerKey, Call>();
const countdowns = new Map<PaymentsFallbackTimerKey, Wait & { askForResult(): void }>();

/** Covers the app while `send` runs. A countdown that `send` starts is dropped when the result has come already. */
export async function withPaymentWait<Result>(
  key: PaymentsFallbackTimerKey,
  send: (isAwaited: () => boolean) => Promise<Result>,
  about: Pick<Call, 'ids' | 'onOvertaken'> = {},
) {
  const call: Call = { ...about, isOvertaken: false, endLoader: startLoaderTask() };
  calls.set(key, call);
  try {
    return await send(() => !call.isOvertaken);
  } finally {
    call.endLoader();
    if (calls.get(key) === call) calls.delete(key);
  }
}

/** Covers the app until the wait is ended or `recheck` has run. A re-check that learns nothing may start it again. */
export function startPaymentCountdown(key: PaymentsFallbackTimerKey, recheck: Recheck, ids?: string[]) {
  if (calls.get(key)?.isOvertaken) return;
  const isAwaited = () => countdowns.get(key) === countdown;
  const askForResult = async () => {
    try {
      await recheck(isAwaited);
    } catch (error) {
      captureException(error);
    }
    if (isAwaited()) endPaymentWait(key);
  };
  const countdown = { endLoader: startLoaderTask(), askForResult, ids };
  countdowns.get(key)?.endLoader();
  countdowns.set(key, countdown);
  setTimeoutByKey(key, askForResult, PAYMENT_FALLBACK_TIMEOUT);
}

/** For when the event may have been missed: ends the countdown, if there is one, and asks for the result at once. */
export function endPaymentCountdown(key: PaymentsFallbackTimerKey) {
  const countdown = countdowns.get(key);
  if (countdown) setTimeoutByKey(key, countdown.askForResult, 0);
}

/** With `ids`, only the payment of what has one of them. */
export function isPaymentAwaited(key: PaymentsFallbackTimerKey, ids?: string[]) {
  const isMeant = (wait: Wait) => !ids || !!wait.ids?.some((id) => ids.includes(id));
  const [call, countdown] = [calls.get(key), countdowns.get(key)];
  return (!!call && !call.isOvertaken && isMeant(call)) || (!!countdown && isMeant(countdown));
}

/** For whoever brings the result. */
export function endPaymentWait(...keys: PaymentsFallbackTimerKey[]) {
  for (const key of keys) {
    const call = calls.get(key);
    if (call && !call.isOvertaken) {
      call.isOvertaken = true;
      call.onOvertaken?.();
    }
    call?.endLoader();
    clearTimeoutByKey(key);
    countdowns.get(key)?.endLoader();
    countdowns.delete(key);
  }
}

/** For an event, which may tell of another payment: that one's wait goes on. True when this one was awaited. */
export function endPaymentWaitFor(ids: string[], ...keys: PaymentsFallbackTimerKey[]) {
  const isAwaited = keys.some((key) => isPaymentAwaited(key, ids));
  endPaymentWait(...keys.filter((key) => !isPaymentAwaited(key) || isPaymentAwaited(key, ids)));
  return isAwaited;
}

whenSigningOut(() => endPaymentWait(...calls.keys(), ...countdowns.keys()));
