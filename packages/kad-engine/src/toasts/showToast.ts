import { getStore } from '../store/holder';
import type { ToastyConfig } from '../store/ui';

/** Takes the place of the toasts that are showing. */
export const showToast = (toast: ToastyConfig) => getStore()?.getActions().ui.toastyNotification.showToasty(toast);
