import { useState } from 'react';
import { Platform } from 'react-native';

const steps = new Map([
  ['ArrowLeft', -1],
  ['ArrowRight', 1],
]);

interface KeyEvent {
  key: string;
  target: unknown;
  currentTarget: unknown;
  preventDefault: () => void;
}

/** In the browser, the props that make a carousel a stop of the Tab key and page it with the arrow keys. */
export function useArrowKeys(label: string, onStep: (step: number) => void) {
  const [isFocused, setIsFocused] = useState(false);
  if (Platform.OS !== 'web') return { isFocused, props: {} };

  const onKeyDown = (event: KeyEvent) => {
    const step = steps.get(event.key);
    // A field on one of the pages keeps its arrow keys.
    if (!step || event.target !== event.currentTarget) return;
    event.preventDefault();
    onStep(step);
  };
  const props = {
    role: 'group',
    'aria-roledescription': 'carousel',
    'aria-label': label,
    tabIndex: 0,
    onKeyDown,
    // Not `onFocus`, which a click fires too: only the keyboard's focus shows a ring and stops the pages.
    onKeyUp: (event: KeyEvent) => setIsFocused(event.target === event.currentTarget),
    onBlur: () => setIsFocused(false),
  } as const;
  return { isFocused, props };
}
