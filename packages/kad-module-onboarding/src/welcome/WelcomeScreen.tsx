import { lazyScreen } from 'kad-engine';
import { useEffect } from 'react';
import { useModuleActions, useModuleState } from '../store/hooks';
import { Introductory } from './Introductory';

const CaptureMobileNumber = lazyScreen(async () => (await import('../signInScreens')).CaptureMobileNumber);

/** Shows new customers what the app is for, and everybody else where to sign in. */
export function WelcomeScreen() {
  const hasIntroBeenViewed = useModuleState(({ welcomeState }) => welcomeState.data.hasIntroBeenViewed);
  const { setHasIntroBeenViewed } = useModuleActions().welcomeState;

  // Phone numbers bring the rules of every country along: they load while the intro is read.
  useEffect(CaptureMobileNumber.preload, []);

  return hasIntroBeenViewed ? (
    <CaptureMobileNumber />
  ) : (
    <Introductory handleMoveNext={() => setHasIntroBeenViewed(true)} />
  );
}
