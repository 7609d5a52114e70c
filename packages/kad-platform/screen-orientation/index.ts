import { lockAsync, OrientationLock } from 'expo-screen-orientation';

/**
 * Lets the screen turn with the phone until the returned function is called; made for an effect. With a route's
 * `orientation` option, all later pages would turn on Android too.
 */
export function allowRotation() {
  // A tablet in split view refuses both, and turns as it likes.
  lockAsync(OrientationLock.DEFAULT).catch(() => {});
  return () => void lockAsync(OrientationLock.PORTRAIT_UP).catch(() => {});
}
