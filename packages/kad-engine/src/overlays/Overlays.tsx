import { OverlayHost, OverlaysContext } from 'kad-ui-library';
import { type ReactNode, useLayoutEffect } from 'react';
import { whenSigningOut } from '../customer/signOut';
import { Modal } from '../dialogs/Modal';
import { Loader } from '../loader/Loader';
import { getStore } from '../store/holder';
import { useStoreState } from '../store/hooks';
import { ToastTimers } from '../toasts/ToastTimers';
import { ToastyNotificationManager } from '../toasts/ToastyNotificationManager';
import { whenScreenIsFree } from './screenIsFree';

/** Around the navigator: shows the loader, the dialog and the toasts over it, and over all its sheets and modal screens. */
export function Overlays({ children }: { children: ReactNode }) {
  const isLoading = useStoreState((state) => state.ui.loader.isVisible);

  // A dialog's actions belong to the screen that opened it. So it goes with the screens, at a sign-out or when the
  // network is lost; and one that a screen's failed call opened while offline never shows.
  useLayoutEffect(() => {
    hideDialogsOfScreens();
    const stop = whenSigningOut(() => getStore()?.getActions().ui.modal.hideAllModals());
    return () => {
      stop();
      hideDialogsOfScreens();
    };
  }, []);

  return (
    <OverlaysContext value={{ loader: isLoading && <Loader />, toasts: <ToastyNotificationManager /> }}>
      <OverlayHost>{children}</OverlayHost>
      <Modal />
      <ToastTimers />
    </OverlaysContext>
  );
}

function hideDialogsOfScreens() {
  const store = getStore();
  if (!store) return;
  const { config, waiting } = store.getState().ui.modal;
  const { hideAllModals, queueModal } = store.getActions().ui.modal;
  hideAllModals();
  for (const dialog of [config, ...waiting]) {
    if (dialog.isResult) whenScreenIsFree(() => queueModal(dialog));
  }
}
