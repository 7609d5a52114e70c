import type { OrderEventMessage } from 'kad-contracts/orderEvents';
import {
  ask,
  captureException,
  rememberCustomer,
  safeNavigate,
  showToast,
  ToastyType,
  theme,
  withLoader,
} from 'kad-engine';
import { getSingleOrderGroupAndCommitToStore } from '../../../customer/orders/loading/singleGroup';
import { processOrderForAnalytics } from '../../../customer/orders/orderEvents';
import { PaymentStatus } from '../../../customer/payments/constants';
import { PaymentsFallbackTimerKey } from '../../../customer/payments/fallbackTimerKey';
import { endPaymentWait, startPaymentCountdown } from '../../../customer/payments/paymentWait';
import { CheckMarkIcon } from '../../../icons/kitIcons';
import { leaveTipChallenge, openPaymentChallenge } from '../../paying/flow/challenge';
import { endOrderPaymentWait, stopWatchingPayment, watchPaymentInProgress } from '../../paying/flow/orderResult';

const { Challenged, InProgress, Completed, Failed } = PaymentStatus;
const { DriverTip } = PaymentsFallbackTimerKey;

export function handleOrderPaymentEvents({ status, orderGroupId, challenge }: OrderEventMessage) {
  if (!Object.values(PaymentStatus).some((known) => known === status)) return;
  endOrderPaymentWait();
  if (orderGroupId) stopWatchingPayment(orderGroupId);

  switch (status) {
    case Challenged:
      return openPaymentChallenge(challenge?.challengeCompletionURL, { orderGroupId });
    case InProgress:
      if (orderGroupId) watchPaymentInProgress(orderGroupId);
      return safeNavigate('kad-module-rushko-Home');
    case Completed:
      if (orderGroupId) processOrderForAnalytics(orderGroupId).catch(captureException);
      return safeNavigate('kad-module-rushko-Home', { showNotificationsOptInModals: true, failed: false });
    case Failed:
      return safeNavigate('kad-module-rushko-Home', {
        showNotificationsOptInModals: true,
        isExternal: true,
        failed: true,
      });
  }
}

export async function handleTipPaymentEvents({ status, orderGroupId, challenge, title, message }: OrderEventMessage) {
  const reloadGroup = async () => orderGroupId && getSingleOrderGroupAndCommitToStore(orderGroupId, undefined, true);

  if (status === InProgress) return startPaymentCountdown(DriverTip, reloadGroup);
  if (status === Challenged) {
    endPaymentWait(DriverTip);
    return openPaymentChallenge(challenge?.challengeCompletionURL, { orderGroupId, isTip: true });
  }
  if (status !== Completed && status !== Failed) return;

  const isSameCustomer = rememberCustomer();
  endPaymentWait(DriverTip);
  leaveTipChallenge();
  await withLoader(reloadGroup);
  if (!isSameCustomer()) return;
  if (status === Failed) ask({ title, message, primary: ['Got it'], primaryButtonColor: theme.colors.brindlTeal });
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
