import { useEffect, useLayoutEffect, useState } from 'react';
import { Platform } from 'react-native';

/** Android reports no closing, and a window that is removed can't: it has gone after this time. */
const LONGEST_CLOSING_MS = Platform.OS === 'ios' ? 600 : 300;

const closing = new Map<symbol, ReturnType<typeof setTimeout>>();
const waiting = new Set<() => void>();
let windows = 0;

function startClosing(id: symbol) {
  clearTimeout(closing.get(id));
  closing.set(
    id,
    setTimeout(() => endClosing(id), LONGEST_CLOSING_MS),
  );
}

function endClosing(id: symbol) {
  clearTimeout(closing.get(id));
  if (!closing.delete(id) || closing.size > 0) return;
  const next = [...waiting];
  waiting.clear();
  for (const open of next) open();
}

/** The whole app has gone, with all that was closing in it. */
function forgetClosings() {
  for (const timer of closing.values()) clearTimeout(timer);
  closing.clear();
}

/**
 * One dialog or sheet after another: a phone loses a window that opens while another still slides away. Every window
 * is shown while `isOpen`, and passes `onClosed` to the platform's `onDismiss`.
 */
export function useHandOver(isWanted: boolean) {
  const [id] = useState(() => Symbol('window'));
  const [isOpen, setIsOpen] = useState(false);

  // All closings of one drawing are known before any opening below asks for them.
  useLayoutEffect(() => {
    if (!isWanted || !isOpen) return;
    return () => startClosing(id);
  }, [id, isWanted, isOpen]);

  useLayoutEffect(() => {
    windows += 1;
    return () => {
      windows -= 1;
      if (windows === 0) forgetClosings();
    };
  }, []);

  useEffect(() => {
    if (!isWanted) return;
    const open = () => setIsOpen(true);
    if (closing.size > 0) waiting.add(open);
    else open();
    return () => {
      waiting.delete(open);
      setIsOpen(false);
    };
  }, [isWanted]);

  return { isOpen: isWanted && isOpen, onClosed: () => endClosing(id) };
}
