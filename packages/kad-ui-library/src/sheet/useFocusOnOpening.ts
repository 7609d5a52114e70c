import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';

/**
 * A field cannot take the focus before its sheet is on the screen, and Android's keyboard stays closed until the sheet's
 * window is in front.
 */
const FOCUS_DELAY_MS = Platform.OS === 'android' ? 300 : 100;

/** For the one field of a sheet: puts the cursor into it each time the sheet opens. */
export function useFocusOnOpening<Field extends { focus(): void }>(isOpen = true) {
  const field = useRef<Field>(null);
  useEffect(() => {
    if (!isOpen) return undefined;
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isOpen]);
  return field;
}
