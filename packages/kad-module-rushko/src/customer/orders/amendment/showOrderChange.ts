import { ButtonVariant, getStore, navigationRef, ToastyType } from 'kad-engine';

/** Each toast has an id of its own, or a second one would end with the time of the first. */
let count = 0;
const lastToast = () => `order-change-${count}`;

/** Offers the way back to the products of the order that is being changed. */
export function showOrderChange(message: string) {
  const toasts = getStore()?.getActions().ui.toastyNotification;
  count++;
  toasts?.showToasty({
    id: lastToast(),
    message,
    type: ToastyType.None,
    toastyTimer: 5000,
    primaryActionTitle: 'View Products',
    primaryActionButtonVariant: ButtonVariant.PrimaryAction,
    primaryAction() {
      // The toast outlives its page, and going back from the products would leave the delivery paused.
      if (navigationRef.getCurrentRoute()?.name !== 'kad-module-rushko-EditProducts') navigationRef.goBack();
      toasts.hideToasty();
    },
  });
}

export const hideOrderChange = () => getStore()?.getActions().ui.toastyNotification.hideToastyById(lastToast());
