import type { Order } from 'kad-contracts/orders';
import { withLoader } from 'kad-engine';
import { tipDriver } from '../../../customer/orders/api';
import { tellChangeFailed } from '../../../customer/orders/changeFailed';
import { refreshOrder, refreshOrderGroup } from '../../../customer/orders/loading/refreshOrderGroup';
import { PaymentsFallbackTimerKey } from '../../../customer/payments/fallbackTimerKey';
import { tellPaymentUnconfirmed } from '../../../customer/payments/messages';
import { isPaymentAwaited, withPaymentWait } from '../../../customer/payments/paymentWait';
import { FeatureFlagKey } from '../../../session/flags';
import { isUserFeatureFlagEnabled } from '../../../session/selectors';
import { initiateFallbackCountdown } from '../../paying/flow/fallbackCountdown';
import { attemptRating, handleDriverTipV2AndRating } from './tipAndRating';
import {
  showTipFailureDialog,
  TIP_PAYMENT_FAILED,
  tellEarlierTipWaits,
  tellTipFailed,
  tellTipSaved,
} from './tipMessages';
import { openTipChallenge } from './tipPayment';

const { DriverTip } = PaymentsFallbackTimerKey;

export interface DriverTipAndRatingSubmission {
  /** The new whole tip, in cents. */
  tipAmount: number;
  /** Null when the sheet's thumbs were left alone; absent for a tip chosen in the row. */
  driverRating?: number | null;
  reasonCodes?: string[];
}

/** What the customer's next try should start from. */
interface Leftovers {
  keepsTip?: boolean;
  keepsRating?: boolean;
}

export const tipOf = ({ driverTip }: Order) => driverTip?.amount ?? 0;

const isFromSheet = ({ driverRating }: DriverTipAndRatingSubmission) => driverRating !== undefined;

/** Sends a tip and a rating by the customer's way of paying, and tells the outcome. */
export function submitTip(order: Order, submission: DriverTipAndRatingSubmission): Promise<Leftovers> {
  if (!isUserFeatureFlagEnabled(FeatureFlagKey.EnableV2PaymentsOrders)) {
    return withLoader(() => submitToOrders(order, submission));
  }
  return withPaymentWait(DriverTip, () => submitToPayments(order, submission), { ids: [order.orderGroupId ?? ''] });
}

async function submitToPayments(
  order: Order,
  { tipAmount, ...rating }: DriverTipAndRatingSubmission,
): Promise<Leftovers> {
  const sent = await handleDriverTipV2AndRating({
    orderId: order.id,
    currentTipAmount: tipOf(order),
    nextTipAmount: tipAmount,
    ...rating,
  });
  if (sent.ratingOk) await refreshOrder(order);
  if (sent.tipOk) {
    initiateFallbackCountdown(DriverTip, order.orderGroupId, () => lookAtTip(order, tipAmount, sent.isTipUnanswered));
  }
  if (sent.tipAttempted && !sent.tipOk) {
    if (sent.isTipUnderWay && (await returnToTipChallenge(order))) return {};
    tellTipFailed(sent.title, sent.message);
    return { keepsRating: true };
  }
  if (!sent.ok) tellChangeFailed(sent.ratingFailure);
  return {};
}

/** For an earlier tip that was left on the bank's page. False when the bank no longer asks. */
async function returnToTipChallenge({ orderGroupId }: Order) {
  const challengeUrl = (await refreshOrderGroup(orderGroupId))?.latestPaymentMethod?.challenge?.url;
  if (!challengeUrl) return false;
  openTipChallenge(challengeUrl, orderGroupId);
  tellEarlierTipWaits();
  return true;
}

/** When the tip's event has not come, the order tells what became of it. */
async function lookAtTip({ id, orderGroupId }: Order, amount: number, wasUnanswered: boolean) {
  const group = await refreshOrderGroup(orderGroupId);
  const tip = group?.orders?.find((order) => order.id === id)?.driverTip;
  const challengeUrl = group?.latestPaymentMethod?.challenge?.url;
  if (!isPaymentAwaited(DriverTip)) return;

  if (tip?.paymentFailureMessage) tellTipFailed(TIP_PAYMENT_FAILED, tip.paymentFailureMessage);
  else if (challengeUrl) openTipChallenge(challengeUrl, orderGroupId);
  else if (group && (tip?.amount ?? 0) === amount) tellTipSaved('Your tip amount has been updated');
  else if (group && wasUnanswered) showTipFailureDialog();
  else tellPaymentUnconfirmed();
}

/** The older way: the orders service charges the tip and answers at once. */
async function submitToOrders(order: Order, submission: DriverTipAndRatingSubmission): Promise<Leftovers> {
  const { tipAmount, ...rated } = submission;
  const [tip, rating] = await Promise.all([
    tipAmount === tipOf(order) ? undefined : payTip(order, tipAmount),
    attemptRating({ orderId: order.id, ...rated }),
  ]);

  if (tip === 'signed out') return {};
  if (tip && (tip.state !== 'done' || !tip.result.order)) {
    if (rating.ok || tip.state === 'unknown') await refreshOrder(order);
    const hasCallFailed = tip.state !== 'done';
    if (!hasCallFailed) showTipFailureDialog(tip.result.message);
    else if (tip.state === 'unknown' || isFromSheet(submission)) tellChangeFailed(tip);
    else showTipFailureDialog();
    return { keepsTip: !hasCallFailed && isFromSheet(submission), keepsRating: true };
  }
  // Also after a refused rating: the row must show the tip that was charged.
  await refreshOrder(order);
  if (rating.attempted && !rating.ok) tellChangeFailed(rating.failure);
  else tellTipSaved(isFromSheet(submission) ? 'Driver tip and rating updated!' : 'Your tip amount has been updated');
  return {};
}

const payTip = (order: Order, amount: number) =>
  tipDriver({ orderId: order.id, amount, cardToken: order.paymentCardToken ?? '', cardSecurityCode: '' });
