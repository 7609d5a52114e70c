import { type ModalConfig, useStoreActions } from 'kad-engine';

type Choice = [text: string, action?: () => void];

interface Dialog extends Pick<ModalConfig, 'title' | 'message' | 'bodyContent' | 'dismissable'> {
  primary: Choice;
  secondary?: Choice;
}

/** A question whose buttons close it before they act, so that what follows may ask the next one. */
export function useDialog() {
  const { showModal, hideModal } = useStoreActions((actions) => actions.ui.modal);
  const closing = (action?: () => void) => () => {
    hideModal();
    action?.();
  };
  return ({ primary, secondary, ...texts }: Dialog) =>
    showModal({
      ...texts,
      primaryActionText: primary[0],
      primaryAction: closing(primary[1]),
      secondaryActionText: secondary?.[0],
      secondaryAction: closing(secondary?.[1]),
    });
}
