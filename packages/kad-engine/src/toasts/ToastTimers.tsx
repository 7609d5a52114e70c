import { useEffect, useEffectEvent } from 'react';
import { useStoreActions, useStoreState } from '../store/hooks';
import type { StoredToasty } from '../store/ui';
import { announceMessage } from '../text/speech';

/** Reads the toasts out and ends them. Their views cannot: each sheet or dialog that opens or closes mounts them anew. */
export function ToastTimers() {
  const toasties = useStoreState((state) => state.ui.toastyNotification.configs);
  return toasties.map((toasty) => <ToastTimer key={toasty.id} {...toasty} />);
}

function ToastTimer({ id, message, isPersisted, toastyTimer = 2000 }: StoredToasty) {
  const hideToast = useHideToast();
  const dismiss = useEffectEvent(() => hideToast(id));
  useEffect(() => {
    if (isPersisted) return;
    const timer = setTimeout(() => dismiss(), toastyTimer);
    return () => clearTimeout(timer);
  }, [isPersisted, toastyTimer]);

  useEffect(() => {
    if (typeof message === 'string') announceMessage(message, false);
  }, [message]);
  return null;
}

export function useHideToast() {
  const { hideToasty, hideToastyById } = useStoreActions((actions) => actions.ui.toastyNotification);
  return (id?: string) => (id ? hideToastyById(id) : hideToasty());
}
