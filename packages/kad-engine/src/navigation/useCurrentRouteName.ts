import { useSyncExternalStore } from 'react';
import { navigationRef } from './navigationRef';

function subscribe(listener: () => void) {
  const stops = [navigationRef.addListener('ready', listener), navigationRef.addListener('state', listener)];
  return () => {
    for (const stop of stops) stop();
  };
}

const getName = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined);

/** The screen that shows, for views beside the navigator. Nothing before the navigator is ready. */
export const useCurrentRouteName = () => useSyncExternalStore(subscribe, getName);
