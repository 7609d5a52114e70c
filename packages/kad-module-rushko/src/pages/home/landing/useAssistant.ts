import { useIsFocused } from '@react-navigation/native';
import { getMethodFromRegistry, useIsFirstPageShown, useStoreState, whenScreenIsFree } from 'kad-engine';
import { useEffect, useRef } from 'react';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag } from '../../../session/selectors';

/**
 * The assistant's button and its smart basket belong to Home. The daily opening waits until Home `isSettled`: it
 * follows a pop-up, and never covers a live screen.
 */
export function useAssistant({ isSettled }: { isSettled: boolean }) {
  const isFocused = useIsFocused();
  const hasSuggestions = !!useStoreState(selectUserFeatureFlag(FeatureFlagKey.NimbiSmartSuggestions));
  const wantsAutoLaunch = useStoreState(({ auth }) => {
    const preferences = auth.userProfile?.generalPreferences;
    return !!(preferences?.nimbiSmartCart && preferences.nimbiAutoLaunch);
  });
  const hasLaunched = useRef(false);
  const mayLaunch = isFocused && isSettled && hasSuggestions && wantsAutoLaunch;

  useEffect(() => {
    if (!mayLaunch || hasLaunched.current) return;
    const launch = () => {
      hasLaunched.current = true;
      getMethodFromRegistry('module-smart-cart-autoLaunchNimbiSmartBasket')?.();
    };
    return whenScreenIsFree(launch, { goesLast: true });
  }, [mayLaunch]);

  const isFirstPageShown = useIsFirstPageShown();
  const isOffered = isFocused && hasSuggestions && isFirstPageShown;
  useEffect(() => (isOffered ? getMethodFromRegistry('module-smart-cart-offerNimbi')?.() : undefined), [isOffered]);
}
