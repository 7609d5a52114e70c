import { type EmitterSubscription, Keyboard } from 'react-native';

/** A press handler that closes the keyboard first. The press event is not handed on. */
export function withKeyboardDismiss(handler?: () => unknown) {
  return () => {
    Keyboard.dismiss();
    handler?.();
  };
}

/** Tells code outside components whether the keyboard is up, from `start` on. */
export const keyboardTracker = {
  keyboardUp: false,
  listeners: [] as EmitterSubscription[],
  keyboardDidShow() {
    keyboardTracker.keyboardUp = true;
  },
  keyboardDidHide() {
    keyboardTracker.keyboardUp = false;
  },
  start() {
    keyboardTracker.listeners.push(
      Keyboard.addListener('keyboardWillShow', keyboardTracker.keyboardDidShow),
      Keyboard.addListener('keyboardDidShow', keyboardTracker.keyboardDidShow),
      Keyboard.addListener('keyboardWillHide', keyboardTracker.keyboardDidHide),
      Keyboard.addListener('keyboardDidHide', keyboardTracker.keyboardDidHide),
    );
    Keyboard.dismiss();
  },
  /** The subscriptions stay: other callers may still be asking. */
  stop() {},
  isKeyboardUp: () => keyboardTracker.keyboardUp,
};
