import type { OrderGroup } from 'kad-contracts/orders';
import { safeNavigate, withLoader } from 'kad-engine';
import { getSingleOrderGroupAndCommitToStore } from '../../../customer/orders/loading/singleGroup';
import { awaitsAnotherPayment } from '../../../customer/orders/status';
import { deliveryState } from '../../../store';
import {
  handleDigitalOrderPaymentFallback,
  leaveDigitalChallenge,
  watchAbandonedChallenge,
} from '../../digital/result/orderProgress';
import { leaveTipChallenge } from '../flow/challenge';
import {
  goHomeUnconfirmed,
  goHomeWithResultOf,
  handleOrderPaymentFallback,
  watchPaymentInProgress,
} from '../flow/orderResult';
import type { PaymentChallengeParams } from '../screens';
import { TIP_PAYMENT_FAILED, tellTipFailed } from '../tipMessages';

const reloadGroup = (orderGroupId: string) => getSingleOrderGroupAndCommitToStore(orderGroupId, undefined, true);

/** Leaves the bank's page when the payment no longer needs it. A tip's page stays: the group tells only of its order. */
export function recheckChallengedPayment(challenge: PaymentChallengeParams, isInFront: () => boolean) {
  const { orderGroupId, digitalOrderId, isTip } = challenge;
  if (digitalOrderId) handleDigitalOrderPaymentFallback(digitalOrderId);
  else if (orderGroupId && isTip) reloadGroup(orderGroupId);
  else if (orderGroupId) handleOrderPaymentFallback(orderGroupId, isInFront);
}

/** After "back" the bank still waits. Home then lists the order, whose row leads to the bank's page again. */
export function followUnpaidOrder(challenge: PaymentChallengeParams) {
  const { orderGroupId, digitalOrderId, isTip } = challenge;
  if (digitalOrderId) watchAbandonedChallenge(digitalOrderId, challenge.challengeCompletionUrl);
  else if (orderGroupId && !isTip) getSingleOrderGroupAndCommitToStore(orderGroupId);
}

interface Leaving {
  hasPageFailed: boolean;
  /** False when the payment's event has taken the customer on already. */
  isInFront(): boolean;
}

export async function leaveChallenge(challenge: PaymentChallengeParams, { hasPageFailed, isInFront }: Leaving) {
  const { orderGroupId, digitalOrderId, isTip } = challenge;
  if (digitalOrderId) leaveDigitalChallenge(digitalOrderId, challenge.challengeCompletionUrl);
  if (!orderGroupId) return safeNavigate('kad-module-rushko-Home');

  const before = deliveryState().orders.orderGroups?.find(({ id }) => id === orderGroupId);
  const group = await withLoader(() => reloadGroup(orderGroupId));
  if (!isInFront()) return;
  if (isTip) {
    leaveTipChallenge();
    return tellDeclinedTip(before, group);
  }
  if (group || hasPageFailed) goHomeWithResultOf(group);
  else goHomeUnconfirmed();

  // The bank may still decline, and its event may be lost.
  const isDeclined = !!group && awaitsAnotherPayment(group);
  if (!isDeclined && !hasPageFailed) watchPaymentInProgress(orderGroupId);
}

const tipsOf = (group?: OrderGroup | null) => (group?.orders ?? []).flatMap(({ driverTip }) => driverTip ?? []);
const totalTipOf = (group?: OrderGroup | null) => tipsOf(group).reduce((sum, { amount = 0 }) => sum + amount, 0);

/** The tip's event may be lost. When the tips have grown, a failure is an earlier one, of another delivery. */
function tellDeclinedTip(before?: OrderGroup, after?: OrderGroup | null) {
  const failure = tipsOf(after).find((tip) => tip.paymentFailureMessage)?.paymentFailureMessage;
  if (failure && totalTipOf(after) <= totalTipOf(before)) tellTipFailed(TIP_PAYMENT_FAILED, failure);
}
