import { limitWait, safeNavigate } from 'kad-engine';
import { WebSocketEventCode } from '../../customer/orders/trackingStates';
import { PaymentStatus } from '../../customer/payments/constants';
import type { PaymentOwner } from '../../customer/payments/owners';
import { fetchDigitalOrderPaymentMethods, fetchDigitalSubOrder } from './api';
import { onRetryDigitalPayment } from './purchase/retryPayment';
import {
  handleDigitalOrderPaymentEvents,
  handleDigitalOrderPaymentFallback,
  handleDigitalOrderStatusEvent,
  leaveDigitalChallenge,
  watchAbandonedChallenge,
} from './result/orderProgress';
import { findWait, tellPurchaseInProgress } from './result/orderWait';

export const digitalPayment = {
  events: {
    [WebSocketEventCode.OrderPayment]: handleDigitalOrderPaymentEvents,
    [WebSocketEventCode.DigitalOrderStatus]: handleDigitalOrderStatusEvent,
  },
  async holds({ status, digitalOrderId }) {
    if (!digitalOrderId || (status !== PaymentStatus.Failed && status !== PaymentStatus.Challenged)) return true;
    const { result } = await fetchDigitalSubOrder(digitalOrderId);
    return !result || result.paymentDetails?.status === status;
  },
  challenge: {
    recheck: ({ digitalOrderId = '' }) => handleDigitalOrderPaymentFallback(digitalOrderId),
    abandon: ({ digitalOrderId = '', challengeCompletionUrl }) =>
      watchAbandonedChallenge(digitalOrderId, challengeCompletionUrl),
    async leave({ digitalOrderId = '', challengeCompletionUrl }, { hasPageFailed }) {
      // The bank may go on waiting for an answer, but the customer need not.
      if (hasPageFailed) watchAbandonedChallenge(digitalOrderId, challengeCompletionUrl);
      else leaveDigitalChallenge(digitalOrderId, challengeCompletionUrl);
      safeNavigate('kad-module-rushko-Home');
      if (hasPageFailed) await limitWait()(handleDigitalOrderPaymentFallback(digitalOrderId));
      const wait = findWait(digitalOrderId);
      if (!wait || wait.told) return true;
      if (wait.isPaid && hasPageFailed) tellPurchaseInProgress();
      return wait.isPaid;
    },
  },
  retry: {
    fetchMethods: ({ digitalOrderId = '' }) => fetchDigitalOrderPaymentMethods(digitalOrderId),
    pay: ({ digitalOrderId = '' }, method, cvv) => onRetryDigitalPayment(digitalOrderId, method, cvv),
  },
} satisfies PaymentOwner;
