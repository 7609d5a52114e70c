import type { WriteFailure } from 'kad-engine';
import { submitDriverRating } from '../../../customer/orders/api';
import { TRANSCATION_FAILED_MESSAGE } from '../../../customer/orders/constants';
import { tipDriverV2 } from '../../../customer/payments/api';

interface RatingRequest {
  orderId: string;
  /** 0 is thumbs down, 1 thumbs up; anything else is no rating. */
  driverRating?: number | null;
  reasonCodes?: string[];
}

interface TipRequest {
  orderId: string;
  /** In cents. */
  currentTipAmount: number;
  nextTipAmount: number;
}

export interface DriverTipAndRatingResponse {
  /** Nothing that was attempted has failed. */
  ok: boolean;
  tipAttempted: boolean;
  /** The tip is on its way: its result comes by event. */
  tipOk: boolean;
  /** The tip's call had no answer, so it may never have reached the service. */
  isTipUnanswered: boolean;
  /** The tip was refused because an earlier one has not been paid or declined yet. */
  isTipUnderWay: boolean;
  ratingAttempted: boolean;
  ratingOk: boolean;
  ratingFailure?: WriteFailure;
  /** Why the tip was refused, in the service's words. */
  title?: string;
  message?: string;
}

export async function attemptRating({ orderId, driverRating: rating, reasonCodes }: RatingRequest) {
  if (rating !== 0 && rating !== 1) return { attempted: false, ok: false };
  const outcome = await submitDriverRating({
    orderId,
    driverRating: { comment: '', reasonCodes: reasonCodes ?? [], rating },
  });
  if (outcome === 'signed out') return { attempted: true, ok: false };
  return outcome.state === 'done' ? { attempted: true, ok: true } : { attempted: true, ok: false, failure: outcome };
}

async function attemptTip({ orderId, currentTipAmount, nextTipAmount }: TipRequest) {
  if (nextTipAmount === currentTipAmount) return { attempted: false, ok: false };
  const outcome = await tipDriverV2({ orderId, amount: nextTipAmount });
  // What is unknown may still be charged.
  if (outcome === 'signed out' || outcome.state !== 'refused') {
    return { attempted: true, ok: true, isUnanswered: outcome !== 'signed out' && outcome.state === 'unknown' };
  }
  const { title, message } = outcome.error.response?.data ?? {};
  const refusal = {
    title: (typeof title === 'string' && title) || TRANSCATION_FAILED_MESSAGE,
    message: message || 'Could not update your tip amount.',
  };
  return { attempted: true, ok: false, isUnderWay: outcome.error.status === 409, refusal };
}

/** Sends a changed tip and a rating side by side. */
export async function handleDriverTipV2AndRating(
  request: TipRequest & RatingRequest,
): Promise<DriverTipAndRatingResponse> {
  const [tip, rating] = await Promise.all([attemptTip(request), attemptRating(request)]);
  return {
    ok: [tip, rating].every(({ attempted, ok }) => ok || !attempted),
    tipAttempted: tip.attempted,
    tipOk: tip.ok,
    isTipUnanswered: !!tip.isUnanswered,
    isTipUnderWay: !!tip.isUnderWay,
    ratingAttempted: rating.attempted,
    ratingOk: rating.ok,
    ratingFailure: rating.failure,
    ...tip.refusal,
  };
}
