import { subscribeToAppStatus } from 'kad-platform/app-state';
import { getErrorMessage } from 'kad-platform/crash-reporting';
import { hideSplashScreen } from 'kad-platform/splash-screen';
import { type ReactNode, useDeferredValue, useEffect, useEffectEvent, useRef, useState } from 'react';
import { APP_CONFIG_LOG_CATEGORY } from '../calls/config/fetchAppConfig';
import { loadAppConfig } from '../calls/config/loadAppConfig';
import { NoInternetConnection } from '../connectivity/NoInternetConnection';
import { useIsConnected } from '../connectivity/useIsConnected';
import { logger } from '../diagnostics/logger';
import { Modal } from '../dialogs/Modal';
import { Loader } from '../loader/Loader';
import { useStoreActions, useStoreState } from '../store/hooks';

const category = APP_CONFIG_LOG_CATEGORY;

/** Draws the app once the application keys are there: no service answers without them. */
export function WaitForAppKeys({ children }: { children: ReactNode }) {
  const hasKeys = useStoreState((state) => Boolean(state.appKeys.keys));
  const isConnected = useIsConnected();
  useKeyLoading(hasKeys, isConnected);
  // Deferred, the whole app renders in slices and does not hold up the script thread.
  const showsApp = useDeferredValue(hasKeys);

  if (showsApp) return children;
  if (!isConnected) return <NoInternetConnection />;
  return (
    <>
      <Modal />
      <Loader />
    </>
  );
}

function useKeyLoading(hasKeys: boolean, isConnected: boolean) {
  const [attempt, setAttempt] = useState(0);
  const isAskingToRetry = useRef(false);
  const { modal, toggleLoader } = useStoreActions((actions) => actions.ui);

  const askToRetry = () => {
    isAskingToRetry.current = true;
    hideSplashScreen();
    modal.showModal({
      title: 'Something went wrong',
      message: 'We’re having trouble loading the app right now. Please try again.',
      primaryActionText: 'Retry',
      primaryAction: () => setAttempt((number) => number + 1),
      dismissable: false,
    });
  };

  const load = useEffectEvent(async (number: number) => {
    const isRetry = isAskingToRetry.current;
    if (isRetry) {
      modal.hideModal();
      toggleLoader(true);
    }
    try {
      if (await loadAppConfig()) {
        isAskingToRetry.current = false;
      } else {
        logger.warn('WaitForAppKeys: Showing the app config retry modal', { category, attempt: number });
        askToRetry();
      }
    } catch (error) {
      const errorMessage = getErrorMessage(error);
      logger.error('WaitForAppKeys: Failed to load application keys', { category, attempt: number, errorMessage });
      askToRetry();
    }
    if (isRetry) toggleLoader(false);
  });

  useEffect(() => {
    if (!hasKeys && isConnected) load(attempt + 1);
  }, [hasKeys, isConnected, attempt]);

  // Another caller of loadAppConfig may bring the keys: the retry dialog must not stay over the app then.
  const endAsking = useEffectEvent(() => {
    if (!isAskingToRetry.current) return;
    isAskingToRetry.current = false;
    modal.hideModal();
    toggleLoader(false);
  });

  useEffect(() => {
    if (hasKeys) return;
    const stopListening = subscribeToAppStatus((status) => {
      if (status === 'active') setAttempt((number) => number + 1);
    });
    return () => {
      stopListening();
      endAsking();
    };
  }, [hasKeys]);
}
