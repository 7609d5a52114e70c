import type { OrderEventMessage } from 'kad-contracts/orderEvents';
import type { OrderGroup } from 'kad-contracts/orders';
import { isScreenFree, limitWait, navigationRef, showToast, ToastyType, theme, withLoader } from 'kad-engine';
import { getSingleOrderGroupAndCommitToStore } from '../../../customer/orders/loading/singleGroup';
import { WebSocketEventCode } from '../../../customer/orders/trackingStates';
import { PaymentStatus } from '../../../customer/payments/constants';
import { PaymentsFallbackTimerKey } from '../../../customer/payments/fallbackTimerKey';
import type { PaymentOwner } from '../../../customer/payments/owners';
import { endPaymentWaitFor, isPaymentAwaited, startPaymentCountdown } from '../../../customer/payments/paymentWait';
import { CheckMarkIcon } from '../../../icons/kitIcons';
import { goBackOrHome } from '../../../navigation/resets';
import { deliveryState } from '../../../store';
import { openPaymentChallenge } from '../../paying/flow/challenge';
import { TIP_PAYMENT_FAILED, tellTipFailed } from './tipMessages';

const { Challenged, InProgress, Completed, Failed } = PaymentStatus;
const { DriverTip } = PaymentsFallbackTimerKey;

export const tipPayment: PaymentOwner = {
  events: { [WebSocketEventCode.OrderTip]: handleTipPaymentEvents },
  async holds({ status, orderGroupId }) {
    if (status === InProgress) return true;
    const group = await reloadGroup(orderGroupId);
    if (!group || status === Completed) return true;
    return status === Failed ? !!failureOf(group) : !!group.latestPaymentMethod?.challenge?.url;
  },
  challenge: {
    // The page stays: the group tells only of its order.
    recheck: ({ orderGroupId }) => reloadGroup(orderGroupId),
    abandon() {},
    async leave({ orderGroupId }, { hasPageFailed, isInFront }) {
      const before = deliveryState().orders.orderGroups?.find(({ id }) => id === orderGroupId);
      const load = reloadGroup(orderGroupId);
      const group = await withLoader(() => (hasPageFailed ? limitWait()(load) : load));
      if (!isInFront()) return true;
      leaveTipChallenge(orderGroupId);
      // The tip's event may be lost. When the tips have grown, a failure is an earlier one, of another delivery.
      const isPaid = totalTipOf(group) > totalTipOf(before);
      if (isPaid && hasPageFailed) tellTipUpdated();
      return isPaid || tellDeclinedTip(group);
    },
  },
};

/** Over the order, to which the result returns. */
export const openTipChallenge = (url: string | undefined, orderGroupId?: string) =>
  openPaymentChallenge(url, { paidFor: 'tip', orderGroupId }, { isOverPage: true });

function isAtBank(orderGroupId?: string) {
  const route = navigationRef.getCurrentRoute();
  if (route?.name !== 'kad-module-rushko-PaymentChallengeScreen') return false;
  return route.params.paidFor === 'tip' && route.params.orderGroupId === orderGroupId;
}

function leaveTipChallenge(orderGroupId?: string) {
  if (isAtBank(orderGroupId)) goBackOrHome(navigationRef);
}

const reloadGroup = async (id?: string) => (id ? getSingleOrderGroupAndCommitToStore(id, undefined, true) : null);

function handleTipPaymentEvents({ status, orderGroupId = '', challenge, title, message }: OrderEventMessage) {
  if (status === InProgress) {
    // The loader would keep everybody else from what they do.
    const isAwaited = isPaymentAwaited(DriverTip, [orderGroupId]) || isAtBank(orderGroupId);
    if (isAwaited) startPaymentCountdown(DriverTip, () => reloadGroup(orderGroupId), [orderGroupId]);
    return;
  }
  if (status !== Challenged && status !== Completed && status !== Failed) return;
  const isAwaited = endPaymentWaitFor([orderGroupId], DriverTip);
  if (status === Challenged) {
    // Whoever does something else can take the tip up again from its order.
    if (isAwaited || isScreenFree({ opensPage: true }))
      openTipChallenge(challenge?.challengeCompletionURL, orderGroupId);
    return;
  }
  leaveTipChallenge(orderGroupId);
  if (status === Failed) tellTipFailed(title, message);
  else tellTipUpdated();
}

function tellTipUpdated() {
  showToast({
    type: ToastyType.Info,
    message: 'Your tip amount has been updated',
    hasDismissButton: true,
    customIcon: <CheckMarkIcon size={18} color={theme.colors.brindleDark} />,
  });
}

const tipsOf = (group?: OrderGroup | null) => (group?.orders ?? []).flatMap(({ driverTip }) => driverTip ?? []);
const totalTipOf = (group?: OrderGroup | null) => tipsOf(group).reduce((sum, { amount = 0 }) => sum + amount, 0);

const failureOf = (group?: OrderGroup | null) =>
  tipsOf(group).find((tip) => tip.paymentFailureMessage)?.paymentFailureMessage;

function tellDeclinedTip(group?: OrderGroup | null) {
  const failure = failureOf(group);
  if (failure) tellTipFailed(TIP_PAYMENT_FAILED, failure);
  return !!failure;
}
