import {
  clearTimeoutByKey,
  navigationRef,
  setTimeoutByKey,
  showToast,
  startLoaderTask,
  ToastyType,
  whenScreenIsFree,
  whenSigningOut,
} from 'kad-engine';
import { ONE_MINUTE_MS, PAYMENT_FALLBACK_TIMEOUT } from '../../../constants';
import { PaymentsFallbackTimerKey } from '../../../customer/payments/fallbackTimerKey';
import { endPaymentWait, isPaymentAwaited } from '../../../customer/payments/paymentWait';
import { resetToHome } from '../../../navigation/resets';

const { DigitalPurchase } = PaymentsFallbackTimerKey;

const LONGEST_UNDER_LOADER_MS = ONE_MINUTE_MS;
const LONGEST_IN_BACKGROUND_MS = 10 * ONE_MINUTE_MS;

/** What the app knows of one purchase, and whether the customer is waiting for it. It outlives all screens. */
export class OrderWait {
  isPaid = false;
  /** The service may go on naming a bank's page that the customer has finished with. */
  answeredChallengeUrl?: string;
  /** What the customer has been told, or is about to be. */
  told?: 'failed payment' | 'result';
  toldAt?: number;

  /** The customer is doing something else: this is not the purchase whose call is under way. */
  private isInBackground = !isPaymentAwaited(DigitalPurchase);
  private checksUntil = Date.now() + LONGEST_IN_BACKGROUND_MS;
  private endLoader?: () => void;
  private loaderLimit?: ReturnType<typeof setTimeout>;
  private dropNotice?: () => void;

  constructor(
    readonly id: string,
    private readonly productId?: string,
  ) {}

  get isCovered() {
    return !!this.endLoader;
  }

  get isOnBankPage() {
    const params = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.params : undefined;
    return (
      !!params && 'challengeCompletionUrl' in params && 'digitalOrderId' in params && params.digitalOrderId === this.id
    );
  }

  /** Covers the app, until a minute after `since` at the latest. */
  cover(since = Date.now()) {
    if (this.isCovered) return;
    this.dropNotice?.();
    this.isInBackground = false;
    this.checksUntil = Date.now() + LONGEST_IN_BACKGROUND_MS;
    this.endLoader = startLoaderTask();
    this.loaderLimit = setTimeout(() => this.release(), since + LONGEST_UNDER_LOADER_MS - Date.now());
  }

  /** The customer goes on to something else before the result is known. */
  continueInBackground() {
    this.uncover();
    this.isInBackground = true;
    this.checksUntil = Date.now() + LONGEST_IN_BACKGROUND_MS;
  }

  /** Lets a customer who is waiting under the loader go on without the result. */
  release() {
    if (!this.isCovered) return;
    this.continueInBackground();
    resetToHome();
    tellPurchaseInProgress();
  }

  checkLater(recheck: (id: string) => unknown) {
    if (Date.now() < this.checksUntil) setTimeoutByKey(this.timerKey, () => recheck(this.id), PAYMENT_FALLBACK_TIMEOUT);
  }

  get isAwaited() {
    return navigationRef.isReady() && (this.isCallUnderWay || this.isCovered || this.isOnBankPage);
  }

  /** Ends the wait and shows the result: at once to a customer who is waiting, else when it interrupts nothing. */
  endWith(show: (isAwaited: boolean) => void) {
    const { isAwaited } = this;
    if (this.isCallUnderWay) endPaymentWait(DigitalPurchase);
    this.stop();
    if (isAwaited) show(true);
    else this.dropNotice = whenScreenIsFree(() => show(false));
  }

  stop() {
    this.uncover();
    this.dropNotice?.();
    clearTimeoutByKey(this.timerKey);
  }

  /** A new purchase is known by its product until the service has answered. */
  private get isCallUnderWay() {
    const ids = this.productId === undefined ? undefined : [this.id, this.productId];
    return !this.isInBackground && isPaymentAwaited(DigitalPurchase, ids);
  }

  private uncover() {
    clearTimeout(this.loaderLimit);
    this.endLoader?.();
    this.endLoader = undefined;
  }

  /** One for each purchase, since an earlier one may still be followed in the background. */
  private get timerKey() {
    return `${DigitalPurchase}:${this.id}`;
  }
}

export const tellPurchaseInProgress = () =>
  showToast({
    type: ToastyType.Info,
    message: "Your purchase is being processed. You'll find it under Digital Deliveries.",
    toastyTimer: 6000,
  });

const waits = new Map<string, OrderWait>();

export function waitOf(id: string, productId?: string): OrderWait {
  const wait = waits.get(id) ?? new OrderWait(id, productId);
  waits.set(id, wait);
  return wait;
}

/** None after a sign-out. */
export const findWait = (id: string) => waits.get(id);

/** For a new payment of the same purchase: what was known of the last one no longer holds. */
export function forgetWait(id: string) {
  waits.get(id)?.stop();
  waits.delete(id);
}

whenSigningOut(() => {
  for (const id of [...waits.keys()]) forgetWait(id);
});
