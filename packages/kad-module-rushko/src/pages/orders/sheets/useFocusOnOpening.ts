import { useEffect, useRef } from 'react';

/** A field cannot take the focus before its sheet is on the screen. */
const FOCUS_DELAY_MS = 100;

export function useFocusOnOpening<Field extends { focus(): void }>() {
  const field = useRef<Field>(null);
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  return field;
}
