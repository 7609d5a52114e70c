import { useFocusEffect } from '@react-navigation/native';
import { lazyScreen } from 'kad-engine';
import { useEffect } from 'react';
import { dropUnfinishedSignIn } from '../pin/unfinishedSignIn';
import { useOnboarding, useOnboardingActions } from '../store';
import { Introductory } from './Introductory';

const CaptureMobileNumber = lazyScreen(async () => (await import('../signInScreens')).CaptureMobileNumber);

/** Shows new customers what the app is for, and everybody else where to sign in. */
export function WelcomeScreen() {
  const hasIntroBeenViewed = useOnboarding(({ welcome }) => welcome.hasIntroBeenViewed);
  const { setHasIntroBeenViewed } = useOnboardingActions().welcome;

  useFocusEffect(dropUnfinishedSignIn);

  // The number field needs the phone rules of every country: load them while the intro is read.
  useEffect(CaptureMobileNumber.preload, []);

  return hasIntroBeenViewed ? (
    <CaptureMobileNumber />
  ) : (
    <Introductory handleMoveNext={() => setHasIntroBeenViewed(true)} />
  );
}
