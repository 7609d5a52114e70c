import { failureText } from '../calls/results';
import type { ApiFailed } from '../calls/types';
import { getStore } from '../store/holder';

interface FailureOptions {
  title?: string;
  /** Offers "Retry"; without it the dialog only tells. */
  retry?: () => void;
}

/** Tells the customer that a call has failed, time-outs included. */
export function showFailure(answer: ApiFailed, { title = 'Something went wrong', retry }: FailureOptions = {}) {
  const modal = getStore()?.getActions().ui.modal;
  modal?.showModal({
    title,
    message: failureText(answer),
    primaryActionText: retry ? 'Retry' : 'Okay',
    primaryAction: () => {
      modal.hideModal();
      retry?.();
    },
    ...(retry && { secondaryActionText: 'Cancel', secondaryAction: () => modal.hideModal() }),
  });
}
