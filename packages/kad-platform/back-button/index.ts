import { BackHandler } from 'react-native';
import { addHold, type BackLevel, pressBack } from './holds';
import type { BackNavigation } from './types';

/** Until the returned function is called, the system's "back" runs `onBack` and leaves no screen. */
export function holdBack(level: BackLevel, onBack = () => {}): () => void {
  const release = addHold(level, onBack);
  // Android asks its newest listener first: one per hold keeps it ahead of the navigator's.
  // Each needs a function of its own, or the first hold to end would remove the listener of all.
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => pressBack());
  return () => {
    subscription.remove();
    release();
  };
}

/** On phones the navigator listens to "back" itself. */
export const connectBackButton = (_navigation: BackNavigation) => () => {};
