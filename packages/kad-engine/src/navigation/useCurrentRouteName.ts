import { useSyncExternalStore } from 'react';
import { engineCore } from '../core/EngineCore';
import { navigationRef } from './navigationRef';

function subscribe(listener: () => void) {
  const stops = [navigationRef.addListener('ready', listener), navigationRef.addListener('state', listener)];
  return () => {
    for (const stop of stops) stop();
  };
}

/** While the tabs open, the current route is theirs. What a link opened then would not stay in the navigator's state. */
function getName() {
  const name = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
  return engineCore.getInitialisedScreens().find((screen) => screen.name === name)?.name;
}

/** The screen that shows, for views beside the navigator. Nothing before there is one. */
export const useCurrentRouteName = () => useSyncExternalStore(subscribe, getName);
