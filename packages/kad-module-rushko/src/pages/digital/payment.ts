import { safeNavigate } from 'kad-engine';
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
    leave({ digitalOrderId = '', challengeCompletionUrl }, { hasPageFailed }) {
      if (hasPageFailed) {
        // The bank may go on waiting for an answer, but the customer need not.
        watchAbandonedChallenge(digitalOrderId, challengeCompletionUrl);
        handleDigitalOrderPaymentFallback(digitalOrderId);
      } else leaveDigitalChallenge(digitalOrderId, challengeCompletionUrl);
      safeNavigate('kad-module-rushko-Home');
    },
  },
  retry: {
    fetchMethods: ({ digitalOrderId = '' }) => fetchDigitalOrderPaymentMethods(digitalOrderId),
    pay: ({ digitalOrderId = '' }, method, cvv) => onRetryDigitalPayment(digitalOrderId, method, cvv),
  },
} satisfies PaymentOwner;
