import { useEffect, useRef, useState } from 'react';

/** A field cannot take the focus before its sheet is on the screen. */
const FOCUS_DELAY_MS = 100;

/** What `isWanted` says later does not count. */
export function useFocusOnOpening<Field extends { focus(): void }>(isWanted = true) {
  const field = useRef<Field>(null);
  const [wasWanted] = useState(isWanted);
  useEffect(() => {
    if (!wasWanted) return;
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [wasWanted]);
  return field;
}
