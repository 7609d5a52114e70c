import { getStore } from '../store/holder';
import type { ModalConfig } from '../store/ui';

type Choice = [text: string, action?: () => void];

interface Question
  extends Pick<
    ModalConfig,
    'header' | 'title' | 'message' | 'bodyContent' | 'dismissable' | 'primaryButtonColor' | 'isResult'
  > {
  primary: Choice;
  secondary?: Choice;
  /** Takes the question back. */
  signal?: AbortSignal;
}

let questionCount = 0;

/**
 * Opens a dialog that takes one answer. It closes before that acts, so that what follows may open the next one, and
 * waits while another is open: the customer answers each.
 */
export function ask({ primary, secondary, signal, ...texts }: Question) {
  const id = `question-${++questionCount}`;
  const modal = getStore()?.getActions().ui.modal;
  let isAnswered = false;
  const closing = (action?: () => void) => () => {
    if (isAnswered) return;
    isAnswered = true;
    modal?.hideModal();
    action?.();
  };
  modal?.queueModal({
    ...texts,
    id,
    primaryActionText: primary[0],
    primaryAction: closing(primary[1]),
    secondaryActionText: secondary?.[0],
    secondaryAction: closing(secondary?.[1]),
  });
  signal?.addEventListener('abort', () => modal?.withdrawModal(id));
}
