import type { OrderGroup } from 'kad-contracts/orders';
import { clearTimeoutByKey, endsAtSignOut, safeNavigate, setTimeoutByKey } from 'kad-engine';
import { PAYMENT_FALLBACK_TIMEOUT } from '../../../constants';
import { getSingleOrderGroupAndCommitToStore } from '../../../customer/orders/loading/singleGroup';
import { OrderService } from '../../../customer/orders/OrderService';
import { findGroupOf } from '../../../customer/orders/rules/groups';
import { awaitsAnotherPayment, isGroupCancelled } from '../../../customer/orders/status';
import type { PaymentsFallbackTimerKey } from '../../../customer/payments/fallbackTimerKey';
import { tellOrderCancelled, tellPaymentUnconfirmed } from '../../../customer/payments/messages';
import { startPaymentCountdown } from '../../../customer/payments/paymentWait';
import { deliveryState } from '../../../store';
import { openPaymentChallenge } from './challenge';
import { dropLaterSteps, leadToStepLater, markAsLatest, nextStepOf } from './laterSteps';
import { goHomeAfterPayment } from './payAgainOffer';

// Where no event tells how an order's payment ended, the order group does.

const FURTHER_RECHECKS = 3;

const reloadGroup = (orderGroupId: string) =>
  getSingleOrderGroupAndCommitToStore(orderGroupId, 'kad-module-rushko-OrderSummary', true);

/** With `failed`, Home offers to pay again. */
export function goHomeWithResultOf(group?: OrderGroup | null) {
  if (group && awaitsAnotherPayment(group)) return goHomeAfterPayment({ failed: true });
  safeNavigate('kad-module-rushko-Home');
  if (group && isGroupCancelled(group)) tellOrderCancelled();
  else if (group) {
    dropLaterSteps();
    markAsLatest(group.id);
  }
}

function showResultOf(group: OrderGroup) {
  const challengeUrl = group.latestPaymentMethod?.challenge?.url;
  if (challengeUrl) openPaymentChallenge(challengeUrl, { paidFor: 'order', orderGroupId: group.id });
  else goHomeWithResultOf(group);
}

/** Reloads the group and goes on to the bank's page or Home. False when the group could not be loaded. */
export async function handleOrderPaymentFallback(orderGroupId: string, isAwaited = () => true): Promise<boolean> {
  const group = await reloadGroup(orderGroupId);
  if (group && isAwaited()) showResultOf(group);
  return !!group;
}

/** While the result is unknown the loader stays: the page under it could pay again. */
export function awaitOrderPayment(
  key: PaymentsFallbackTimerKey,
  orderGroupId: string,
  rechecksLeft = FURTHER_RECHECKS,
) {
  const recheck = async (isAwaited: () => boolean) => {
    if ((await handleOrderPaymentFallback(orderGroupId, isAwaited)) || !isAwaited()) return;
    if (rechecksLeft > 0) awaitOrderPayment(key, orderGroupId, rechecksLeft - 1);
    else goHomeUnconfirmed();
  };
  startPaymentCountdown(key, recheck, [orderGroupId]);
}

export function goHomeUnconfirmed() {
  safeNavigate('kad-module-rushko-Home');
  tellPaymentUnconfirmed();
}

/** After a call of the first payment flow has failed. `id` is the order's or its group's. */
export const findOutAndGoHome = endsAtSignOut(async (step, id: string) => {
  const known = findGroupOf(id, deliveryState().orders.orderGroups);
  const { result } = await step(OrderService.loadOrderGroupsNow());
  // A cancelled order is no longer in the list.
  const group = findGroupOf(id, result) ?? (await step(reloadGroup(known?.id ?? id)));
  if (group) goHomeWithResultOf(group);
  else goHomeUnconfirmed();
});

const watchKey = (orderGroupId: string) => `payment_in_progress_${orderGroupId}`;

/** The customer is Home while the bank still decides. Should its last event be lost, a decline is told all the same. */
export function watchPaymentInProgress(orderGroupId: string) {
  const check = async () => {
    const group = await reloadGroup(orderGroupId);
    const step = group && nextStepOf(group);
    if (step) leadToStepLater(orderGroupId, step, () => showResultOf(group));
  };
  setTimeoutByKey(watchKey(orderGroupId), check, PAYMENT_FALLBACK_TIMEOUT);
}

export const stopWatchingPayment = (orderGroupId: string) => clearTimeoutByKey(watchKey(orderGroupId));
