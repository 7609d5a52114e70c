/*
 * Tells the customer whether the payment for an amended order went through. Success gives a toast
 * and then a reload of the group; failure loads the group to find the reason and shows it in a
 * dialog.
 */
import type { OrderAmendmentPaymentResult } from 'kad-contracts/orderEvents';
import { ask, rememberCustomer, showToast, ToastyType } from 'kad-engine';
import { refreshOrderGroup } from '../../../customer/orders/loading/refreshOrderGroup';
import { getOrderGroupById } from '../../../customer/orders/loading/singleGroup';

/** Tells how the payment for changed products went. */
export async function reportAmendmentResult(orderGroupId: string, result: OrderAmendmentPaymentResult) {
  if (result.paymentSuccessful) {
    const message = result.walletCredited ? 'Wallet successfully credited' : 'Order updated successfully';
    showToast({ type: ToastyType.Success, message });
    await refreshOrderGroup(orderGroupId);
    return;
  }

  // Taken before the wait, so that the dialog is dropped if the customer has changed by the time
  // the group arrives.
  const isSameCustomer = rememberCustomer();
  const group = await getOrderGroupById(orderGroupId);
  if (!isSameCustomer()) return;
  // An empty message also falls back to the general text, which a ?? would not do.
  const reason =
    group?.orders?.[0]?.latestCardPayment?.paymentMessage ||
    'A technical error has prevented us from processing the change to your delivery.';
  ask({
    title: 'Payment for order changes failed',
    message: `${reason}\n\nYour order will proceed as initially placed.`,
    primary: ['Got it'],
    isResult: true,
  });
}
