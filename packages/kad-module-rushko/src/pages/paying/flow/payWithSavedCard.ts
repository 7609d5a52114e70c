/*
 * Sends a saved card and its CVV to one of two payment calls, picked by payment type. A retry is
 * handed over whole to handleRetryPayment, which does its own navigation, while an amendment opens
 * the bank's page from here if the answer requires 3DS. Whatever fits neither case ends in an
 * error toast.
 */
import type { Order } from 'kad-contracts/orders';
import type { PaymentCard } from 'kad-contracts/payments';
import { safeNavigate, showToast, ToastyType } from 'kad-engine';
import type { PurchasedCarts } from '../../../customer/cart/checkoutEvents';
import { checkoutAmendment } from '../../../customer/orders/amendment/payment';
import { getClientDetails } from '../../../customer/payments/clientDetails';
import { PaymentType } from '../../../customer/payments/constants';
import { handleRetryPayment } from './retryPayment';

interface SavedCardPayment {
  card: PaymentCard;
  cvv: string;
  /** None once it has left the running orders. */
  order?: Order;
  paymentType?: PaymentType;
  /**
   * Used just for the bank's page of an amendment; a retry ignores it.
   */
  carts: PurchasedCarts;
}

/** Pays for a declined order, or for the change of an order, from the list of saved cards. */
export async function handleOrderOrAmendOrderPayment(payment: SavedCardPayment) {
  const { card, cvv, order, paymentType } = payment;

  // Without an order, or without its group id, even a RetryOrder falls through to the toast and
  // nothing is sent.
  if (paymentType === PaymentType.RetryOrder && order?.orderGroupId) {
    await handleRetryPayment({
      orderGroupId: order.orderGroupId,
      cardToken: card.token,
      cardSecurityCode: cvv,
      amount: order.total?.totalOwing ?? 0,
      clientDetails: getClientDetails(),
    });
  } else if (paymentType === PaymentType.AmendOrder && order?.orderGroupId) {
    const answer = await checkoutAmendment(order.orderGroupId, { token: card.token, securityCode: cvv });
    if (answer?.requires3DS) {
      // The carts are spread first, so the keys after them win over any of the same name.
      safeNavigate('kad-module-rushko-SecureScreen', {
        ...payment.carts,
        orderId: order.id,
        orderGroupId: order.orderGroupId,
        cvv,
        isAmendOrder: true,
      });
    }
  } else showToast({ type: ToastyType.Error, message: 'Something went wrong.' });
}
