import { showToast, ToastyType } from 'kad-engine';

export const tellPaymentRefused = () =>
  showToast({ type: ToastyType.Error, message: 'Your payment could not be initiated.', hasDismissButton: true });

export const tellPaymentUnconfirmed = () =>
  showToast({ type: ToastyType.Info, message: "We're still confirming your payment.", toastyTimer: 5000 });

/** Perhaps on another phone, while this one was paying. */
export const tellOrderCancelled = () =>
  showToast({ type: ToastyType.Info, message: 'This order was cancelled.', toastyTimer: 5000 });

export const tellPaymentNotStarted = () =>
  showToast({
    type: ToastyType.Error,
    message: 'Could not initiate your payment at the moment',
    toastyTimer: 4000,
  });
