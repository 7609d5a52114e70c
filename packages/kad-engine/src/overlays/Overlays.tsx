import { OverlayHost, OverlaysContext } from 'kad-ui-library';
import { type ReactNode, useLayoutEffect } from 'react';
import { whenSigningOut } from '../customer/signOut';
import { Modal } from '../dialogs/Modal';
import { Loader } from '../loader/Loader';
import { useStoreActions, useStoreState } from '../store/hooks';
import { ToastTimers } from '../toasts/ToastTimers';
import { ToastyNotificationManager } from '../toasts/ToastyNotificationManager';

/** Around the navigator: shows the loader, the dialog and the toasts over it, and over all its sheets and modal screens. */
export function Overlays({ children }: { children: ReactNode }) {
  const isLoading = useStoreState((state) => state.ui.loader.isVisible);
  const hideAllModals = useStoreActions((actions) => actions.ui.modal.hideAllModals);

  // A dialog's actions belong to the screen that opened it. So it goes with the screens, at a sign-out or when the
  // network is lost; and one that a screen's failed call opened while offline never shows.
  useLayoutEffect(() => {
    hideAllModals();
    const stop = whenSigningOut(() => hideAllModals());
    return () => {
      stop();
      hideAllModals();
    };
  }, [hideAllModals]);

  return (
    <OverlaysContext value={{ loader: isLoading && <Loader />, toasts: <ToastyNotificationManager /> }}>
      <OverlayHost>{children}</OverlayHost>
      <Modal />
      <ToastTimers />
    </OverlaysContext>
  );
}
