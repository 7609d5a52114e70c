/*
 * Connects Home to an assistant that may be absent. One effect opens the smart basket by itself;
 * the other shows the button while Home has focus, and hides button and basket afterwards.
 */
import { useIsFocused } from '@react-navigation/native';
import { getStore, useStoreState } from 'kad-engine';
import { useEffect, useRef } from 'react';
import { SMART_CART_MODULE_ID } from '../../constants';
import { FeatureFlagKey } from '../../customer/flags';
import { selectUserFeatureFlag } from '../../customer/selectors';

/** What Home uses of the assistant's slices. An app without that package has none of it. */
interface AssistantActions {
  smartCartStoreState?: { toggleNimbiButton(isShown: boolean): void; toggleShowSmartBasket(isShown: boolean): void };
  smartCartConfigs?: { autoLaunchNimbiSmartBasket(): void };
}

function assistant(): AssistantActions {
  // Looked up at each use. Without a store or the package the result is an empty object, and the
  // optional calls below do nothing.
  const packages = getStore()?.getActions() as Record<string, { data?: AssistantActions } | undefined> | undefined;
  return packages?.[SMART_CART_MODULE_ID]?.data ?? {};
}

/** The assistant's button and its smart basket belong to Home. The basket does not open over a live screen. */
export function useAssistant(isRedirected: boolean) {
  const isFocused = useIsFocused();
  const hasSuggestions = !!useStoreState(selectUserFeatureFlag(FeatureFlagKey.NimbiSmartSuggestions));
  const wantsAutoLaunch = useStoreState(({ auth }) => {
    const preferences = auth.userProfile?.generalPreferences;
    return !!(preferences?.nimbiSmartCart && preferences.nimbiAutoLaunch);
  });
  // Lasts as long as Home is mounted, so coming back to it doesn't launch the basket again.
  const hasLaunched = useRef(false);

  useEffect(() => {
    // The launch is noted only after these checks, so a redirected visit leaves it to a later one.
    if (!isFocused || !hasSuggestions || !wantsAutoLaunch || isRedirected || hasLaunched.current) return;
    hasLaunched.current = true;
    assistant().smartCartConfigs?.autoLaunchNimbiSmartBasket();
  }, [isFocused, hasSuggestions, wantsAutoLaunch, isRedirected]);

  useEffect(() => {
    if (!isFocused) return;
    if (hasSuggestions) assistant().smartCartStoreState?.toggleNimbiButton(true);
    // Runs on losing focus, on unmounting and when the flag changes.
    return () => {
      assistant().smartCartStoreState?.toggleNimbiButton(false);
      assistant().smartCartStoreState?.toggleShowSmartBasket(false);
    };
  }, [isFocused, hasSuggestions]);
}
