import { useEffect, useRef } from 'react';

/** A field cannot take the focus before its sheet is on the screen. */
const FOCUS_DELAY_MS = 100;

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
