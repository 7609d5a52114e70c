import { useIsFocused, useNavigation } from '@react-navigation/native';
import { holdBack } from 'kad-platform/back-button';
import { useEffect, useRef } from 'react';

/**
 * While the screen has the focus, Android's back key and the browser's Back run `onBack` instead of leaving it, and
 * iOS's swipe is off. The screen's own `goBack` still leaves. An open sheet, dialog or loader gets the press first.
 */
export function useHoldBack(onBack: () => void, isEnabled = true) {
  const navigation = useNavigation();
  const isHolding = useIsFocused() && isEnabled;

  // Not useEffectEvent, which goes stale in a `memo` screen.
  const latest = useRef(onBack);
  useEffect(() => {
    latest.current = onBack;
  });

  useEffect(() => {
    if (!isHolding) return;
    return holdBack('screen', () => latest.current());
  }, [isHolding]);

  useEffect(() => {
    if (!isEnabled) return;
    navigation.setOptions({ gestureEnabled: false });
    return () => navigation.setOptions({ gestureEnabled: true });
  }, [isEnabled, navigation]);
}
