import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';

/** Back on a screen, the keyboard goes on from the control that led away, not from the top of the page. */
export function useFocusReturn() {
  const isFocused = useIsFocused();
  const lastControl = useRef<Element>(null);

  useLayoutEffect(() => {
    if (!isFocused) return undefined;
    const control = lastControl.current;
    // A field would bring up the keyboard of a phone, and draws its ring also for a finger.
    if (
      document.activeElement === document.body &&
      control instanceof HTMLElement &&
      !control.matches('input, textarea')
    ) {
      control.focus({ preventScroll: true });
    }
    return () => {
      lastControl.current = document.activeElement;
    };
  }, [isFocused]);
}
