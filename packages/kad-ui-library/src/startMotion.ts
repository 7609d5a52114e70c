import { AccessibilityInfo, type Animated } from 'react-native';

/** Starts a motion and gives the way to stop it. On a quiet screen, if the customer wants one, `settle` replaces it. */
export function startMotion(motion: Animated.CompositeAnimation, settle = () => {}) {
  let isWanted = true;
  AccessibilityInfo.isReduceMotionEnabled().then((isQuiet) => {
    if (!isWanted) return;
    if (isQuiet) settle();
    else motion.start();
  });
  return () => {
    isWanted = false;
    motion.stop();
  };
}
