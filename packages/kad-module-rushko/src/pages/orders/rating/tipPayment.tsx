import type { OrderEventMessage } from 'kad-contracts/orderEvents';
import type { OrderGroup } from 'kad-contracts/orders';
import { ask, endsAtSignOut, navigationRef, showToast, ToastyType, theme, withLoader } from 'kad-engine';
import { getSingleOrderGroupAndCommitToStore } from '../../../customer/orders/loading/singleGroup';
import { WebSocketEventCode } from '../../../customer/orders/trackingStates';
import { PaymentStatus } from '../../../customer/payments/constants';
import { PaymentsFallbackTimerKey } from '../../../customer/payments/fallbackTimerKey';
import type { PaymentOwner } from '../../../customer/payments/owners';
import { endPaymentWait, startPaymentCountdown } from '../../../customer/payments/paymentWait';
import { CheckMarkIcon } from '../../../icons/kitIcons';
import { goBackOrHome } from '../../../navigation/resets';
import { deliveryState } from '../../../store';
import { openPaymentChallenge } from '../../paying/flow/challenge';
import { TIP_PAYMENT_FAILED, tellTipFailed } from './tipMessages';

const { Challenged, InProgress, Completed, Failed } = PaymentStatus;
const { DriverTip } = PaymentsFallbackTimerKey;

export const tipPayment: PaymentOwner = {
  events: { [WebSocketEventCode.OrderTip]: handleTipPaymentEvents },
  challenge: {
    // The page stays: the group tells only of its order.
    recheck: ({ orderGroupId }) => reloadGroup(orderGroupId),
    abandon() {},
    async leave({ orderGroupId }, { isInFront }) {
      const before = deliveryState().orders.orderGroups?.find(({ id }) => id === orderGroupId);
      const group = await withLoader(() => reloadGroup(orderGroupId));
      if (!isInFront()) return;
      leaveTipChallenge();
      tellDeclinedTip(before, group);
    },
  },
};

/** Over the order, to which the result returns. */
export const openTipChallenge = (url: string | undefined, orderGroupId?: string) =>
  openPaymentChallenge(url, { paidFor: 'tip', orderGroupId }, { isOverPage: true });

function leaveTipChallenge() {
  const params = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.params : undefined;
  if (params && 'paidFor' in params && params.paidFor === 'tip') goBackOrHome(navigationRef);
}

const reloadGroup = async (id?: string) => (id ? getSingleOrderGroupAndCommitToStore(id, undefined, true) : null);

function handleTipPaymentEvents(event: OrderEventMessage) {
  const { status, orderGroupId, challenge } = event;
  if (status === InProgress) return startPaymentCountdown(DriverTip, () => reloadGroup(orderGroupId));
  if (status === Challenged) {
    endPaymentWait(DriverTip);
    return openTipChallenge(challenge?.challengeCompletionURL, orderGroupId);
  }
  return status === Completed || status === Failed ? tellResult(event) : undefined;
}

const tellResult = endsAtSignOut(async (step, { status, orderGroupId, title, message }: OrderEventMessage) => {
  endPaymentWait(DriverTip);
  leaveTipChallenge();
  await step(withLoader(() => reloadGroup(orderGroupId)));
  if (status === Failed) ask({ title, message, primary: ['Got it'], primaryButtonColor: theme.colors.brindlTeal });
  else tellTipUpdated();
});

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

/** The tip's event may be lost. When the tips have grown, a failure is an earlier one, of another delivery. */
function tellDeclinedTip(before?: OrderGroup, after?: OrderGroup | null) {
  const failure = tipsOf(after).find((tip) => tip.paymentFailureMessage)?.paymentFailureMessage;
  if (failure && totalTipOf(after) <= totalTipOf(before)) tellTipFailed(TIP_PAYMENT_FAILED, failure);
}
