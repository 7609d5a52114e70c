import { useStoreState } from 'kad-engine';
import { startMotion } from 'kad-ui-library';
import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';

/** The assistant's package. */
const SMART_CART_MODULE_ID = 'module-smart-cart';

const STEP_MS = 500;

/** The assistant's package may be left out of a build. */
interface WithAssistant {
  [SMART_CART_MODULE_ID]?: { data?: { smartCartStoreState?: { data?: { basketAnimationCounter?: number } } } };
}

/** How many products the smart basket has added since the launch. */
export const useSmartBasketAdditions = () =>
  useStoreState(
    (state) =>
      (state as WithAssistant)[SMART_CART_MODULE_ID]?.data?.smartCartStoreState?.data?.basketAnimationCounter ?? 0,
  );

/** After each addition the texts shrink away and return, while the icon swells. */
export function usePulse(additions: number) {
  const [swell] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!additions) return undefined;
    const step = (toValue: number, delay = 0) =>
      Animated.timing(swell, { toValue, delay, duration: STEP_MS, useNativeDriver: Platform.OS !== 'web' });
    return startMotion(Animated.sequence([step(1, STEP_MS), step(0)]));
  }, [additions, swell]);

  const scaledTo = (scale: number) => ({
    transform: [{ scale: swell.interpolate({ inputRange: [0, 1], outputRange: [1, scale] }) }],
  });
  return { textStyle: scaledTo(0), iconStyle: scaledTo(2) };
}
