import type { DigitalSubOrder } from 'kad-contracts/digital';
import type { OrderEventMessage } from 'kad-contracts/orderEvents';
import { isRequestCanceled, isScreenFree } from 'kad-engine';
import { PaymentStatus } from '../../../customer/payments/constants';
import { resetToHome } from '../../../navigation/resets';
import { openPaymentChallenge } from '../../paying/flow/challenge';
import { dropLaterSteps } from '../../paying/flow/laterSteps';
import { fetchDigitalSubOrder, makePurchase } from '../api';
import { DigitalOrderStatus } from '../constants';
import { findWait, forgetWait, type OrderWait, waitOf } from './orderWait';
import {
  type ResultTexts,
  tellEarlierPaymentFailed,
  tellPaymentFailed,
  tellPurchaseCompleted,
  tellPurchaseFailed,
} from './resultDialogs';

// A purchase's progress comes by event and by re-check: in any order, twice, or not at all.

const STATUSES: unknown[] = Object.values(DigitalOrderStatus);

/** Covers the app until the purchase's result is known. `since` is when the customer began to wait. */
export function awaitDigitalOrder(id: string, since?: number) {
  const wait = waitOf(id);
  if (wait.told) return;
  wait.cover(since);
  keepChecking(wait);
}

/** The customer has finished with the bank's page, or it has failed. */
export function leaveDigitalChallenge(id: string, challengeUrl: string) {
  waitOf(id).answeredChallengeUrl = challengeUrl;
  awaitDigitalOrder(id);
  handleDigitalOrderPaymentFallback(id);
}

/** From the history, after "back" or a restart. The page counts as new, so what becomes of it is told once more. */
export function returnToDigitalChallenge(id: string, challengeUrl: string) {
  forgetWait(id);
  waitOf(id);
  openPaymentChallenge(challengeUrl, { paidFor: 'digitalOrder', digitalOrderId: id });
}

/** After "back" the bank may still ask, and its last event may be lost. Its page does not open again by itself. */
export function watchAbandonedChallenge(id: string, challengeUrl: string) {
  const wait = findWait(id);
  if (!wait || wait.told || wait.isCovered) return;
  wait.answeredChallengeUrl = challengeUrl;
  wait.continueInBackground();
  keepChecking(wait);
}

export function handleDigitalOrderPaymentEvents(event: OrderEventMessage) {
  const { digitalOrderId, productId, status, challenge, ...texts } = event;
  if (!digitalOrderId) return;
  const wait = waitOf(digitalOrderId, productId);
  if (status === PaymentStatus.Challenged) challenged(wait, challenge?.challengeCompletionURL);
  else if (status === PaymentStatus.Failed) paymentFailed(wait, texts);
  else {
    if (status === PaymentStatus.Completed) paid(wait);
    keepChecking(wait);
  }
}

export function handleDigitalOrderStatusEvent({ digitalOrderId, status, productId, ...texts }: OrderEventMessage) {
  if (!digitalOrderId) return;
  const wait = waitOf(digitalOrderId, productId);
  if (!STATUSES.includes(status)) wait.release();
  followStatus(wait, { status, productId }, texts);
}

/** Asks how the payment stands and, once it is completed, goes by the purchase's status. */
export const handleDigitalOrderPaymentFallback = (id: string) =>
  recheck(id, (wait, order) => {
    const { status, challenge } = order.paymentDetails ?? {};
    const url = challenge?.challengeCompletionURL;
    if (url && url !== wait.answeredChallengeUrl && !wait.isPaid) return challenged(wait, url);
    if (status === PaymentStatus.Failed) return paymentFailed(wait, order.latestWebsocketUpdate);
    if (status === PaymentStatus.Completed) paid(wait);
    followStatus(wait, order, order.latestWebsocketUpdate);
  });

const handleDigitalOrderStatusFallback = (id: string) =>
  recheck(id, (wait, order) => followStatus(wait, order, order.latestWebsocketUpdate));

async function recheck(id: string, follow: (wait: OrderWait, order: DigitalSubOrder) => void) {
  const wait = waitOf(id);
  if (wait.told) return;
  const { result: order, error } = await fetchDigitalSubOrder(id);
  // A new payment may have begun meanwhile, of which this answer knows nothing.
  if (isRequestCanceled(error) || wait !== waitOf(id)) return;
  if (order) return follow(wait, order);
  wait.release();
  keepChecking(wait);
}

function keepChecking(wait: OrderWait) {
  if (!wait.told) wait.checkLater(wait.isPaid ? handleDigitalOrderStatusFallback : handleDigitalOrderPaymentFallback);
}

/** The bank's page does its own re-checks. */
function challenged(wait: OrderWait, url?: string) {
  if (wait.told || wait.isPaid || wait.isOnBankPage || (url && url === wait.answeredChallengeUrl)) return;
  wait.endWith((isAwaited) => {
    // Whoever does something else, or pays on another phone, finds it in the history.
    if (!isAwaited && !isScreenFree({ opensPage: true })) return;
    openPaymentChallenge(url, { paidFor: 'digitalOrder', digitalOrderId: wait.id });
  });
  if (!url) keepChecking(wait);
}

function paid(wait: OrderWait) {
  if (wait.told === 'result') return;
  // Another phone may have paid for what failed here.
  wait.told = undefined;
  wait.isPaid = true;
  if (wait.isAwaited) dropLaterSteps();
  // A payment that was approved in the bank's own app leaves the page with nothing to say.
  if (wait.isOnBankPage) wait.cover();
}

function paymentFailed(wait: OrderWait, texts?: ResultTexts) {
  if (wait.told || wait.isPaid) return;
  wait.told = 'failed payment';
  endAtHome(wait, (isAwaited) => (isAwaited ? tellPaymentFailed(wait.id, texts) : tellEarlierPaymentFailed(wait.id)));
}

function followStatus(wait: OrderWait, order: { status?: string; productId?: string }, texts?: ResultTexts) {
  const isCompleted = order.status === DigitalOrderStatus.Completed;
  if (!isCompleted && order.status !== DigitalOrderStatus.Failed) return keepChecking(wait);
  if (wait.told === 'result') return;
  wait.told = 'result';
  endAtHome(wait, () =>
    isCompleted ? tellPurchaseCompleted(wait.id, texts) : tellPurchaseFailed(order.productId, texts),
  );
}

/** A customer who has gone on to something else stays there. */
const endAtHome = (wait: OrderWait, tell: (isAwaited: boolean) => void) =>
  wait.endWith((isAwaited) => {
    if (isAwaited) resetToHome();
    makePurchase.know([wait.id]);
    wait.toldAt = Date.now();
    tell(isAwaited);
  });
