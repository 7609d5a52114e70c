import type { OrderEventMessage } from 'kad-contracts/orderEvents';
import { captureException, safeNavigate, withLoader } from 'kad-engine';
import { getSingleOrderGroupAndCommitToStore } from '../../../customer/orders/loading/singleGroup';
import { processOrderForAnalytics } from '../../../customer/orders/orderEvents';
import { awaitsAnotherPayment } from '../../../customer/orders/status';
import { WebSocketEventCode } from '../../../customer/orders/trackingStates';
import { PaymentStatus } from '../../../customer/payments/constants';
import { onFetchUserPaymentMethodsApiCall } from '../../../customer/payments/methods';
import type { PaymentOwner } from '../../../customer/payments/owners';
import { openPaymentChallenge } from './challenge';
import {
  endOrderPaymentWait,
  goHomeUnconfirmed,
  goHomeWithResultOf,
  handleOrderPaymentFallback,
  isInAnotherForm,
  stopWatchingPayment,
  watchPaymentInProgress,
  whenFormsHaveClosed,
} from './orderResult';
import { goHomeAfterPayment } from './payAgainOffer';
import { payOrderAgain } from './retryPayment';

/** Of an order group. A change of its address is paid as part of it. */
export const orderPayment: PaymentOwner = {
  events: { [WebSocketEventCode.OrderPayment]: handleOrderPaymentEvents },
  challenge: {
    recheck: ({ orderGroupId = '' }, isInFront) => handleOrderPaymentFallback(orderGroupId, isInFront),
    // Home then lists the order, whose row leads to the bank's page again.
    abandon: ({ orderGroupId = '' }) => getSingleOrderGroupAndCommitToStore(orderGroupId),
    async leave({ orderGroupId = '' }, { hasPageFailed, isInFront }) {
      const group = await withLoader(() => getSingleOrderGroupAndCommitToStore(orderGroupId, undefined, true));
      if (!isInFront()) return;
      if (group || hasPageFailed) goHomeWithResultOf(group);
      else goHomeUnconfirmed();

      // The bank may still decline, and its event may be lost.
      const isDeclined = !!group && awaitsAnotherPayment(group);
      if (!isDeclined && !hasPageFailed) watchPaymentInProgress(orderGroupId);
    },
  },
  retry: {
    fetchMethods: ({ orderGroupId }) => onFetchUserPaymentMethodsApiCall({ orderGroupId }),
    pay: ({ orderGroupId = '' }, method, cvv) => payOrderAgain(orderGroupId, method, cvv),
  },
};

function handleOrderPaymentEvents({ status, orderGroupId, digitalOrderId, challenge }: OrderEventMessage) {
  const { Challenged, InProgress, Completed, Failed } = PaymentStatus;
  if (digitalOrderId || !Object.values(PaymentStatus).some((known) => known === status)) return;
  const staysHere = isInAnotherForm();
  endOrderPaymentWait();
  if (orderGroupId) stopWatchingPayment(orderGroupId);

  switch (status) {
    case Challenged:
      return openPaymentChallenge(challenge?.challengeCompletionURL, { paidFor: 'order', orderGroupId });
    case InProgress:
      if (orderGroupId) watchPaymentInProgress(orderGroupId);
      return staysHere || safeNavigate('kad-module-rushko-Home');
    case Completed:
      if (orderGroupId) processOrderForAnalytics(orderGroupId).catch(captureException);
      return staysHere || goHomeAfterPayment({ showNotificationsOptInModals: true, failed: false });
    case Failed: {
      const goHome = () => goHomeAfterPayment({ showNotificationsOptInModals: true, isExternal: true, failed: true });
      const load = async () => orderGroupId && getSingleOrderGroupAndCommitToStore(orderGroupId, undefined, true);
      if (staysHere) {
        whenFormsHaveClosed(goHome);
        return load();
      }
      goHome();
      // The loader keeps the offer to pay again until the order is known to be unpaid.
      return withLoader(load);
    }
  }
}
