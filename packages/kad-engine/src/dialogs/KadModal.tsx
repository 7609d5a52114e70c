import { KadModal as Sheet } from 'kad-ui-library';
import type { ComponentProps } from 'react';
import { useStoreActions } from '../store/hooks';

/** The design system's sheet, counted while it shows: push messages wait until none is open. */
export function KadModal({ onModalShown, onModalHidden, ...sheet }: ComponentProps<typeof Sheet>) {
  const { registerBlockingModal, unregisterBlockingModal } = useStoreActions((actions) => actions.ui.blockingModal);
  return (
    <Sheet
      {...sheet}
      onModalShown={() => {
        registerBlockingModal();
        onModalShown?.();
      }}
      onModalHidden={() => {
        unregisterBlockingModal();
        onModalHidden?.();
      }}
    />
  );
}
