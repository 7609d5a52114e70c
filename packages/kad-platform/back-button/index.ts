import { BackHandler } from 'react-native';

/** Until the given function is called, "back" does nothing. */
export function holdBack(): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
  return () => subscription.remove();
}

/** Phones do it themselves. */
export const giveBackToDialogs = () => {};
