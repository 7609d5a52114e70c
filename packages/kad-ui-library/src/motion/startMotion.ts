import { AccessibilityInfo, type Animated } from 'react-native';

/** Starts an animation and returns the function that stops it. Under reduced motion `settle` runs instead. */
export function startMotion(motion: Animated.CompositeAnimation, settle = () => {}) {
  let isWanted = true;
  AccessibilityInfo.isReduceMotionEnabled().then((isReduced) => {
    if (!isWanted) return;
    if (isReduced) settle();
    else motion.start();
  });
  return () => {
    isWanted = false;
    motion.stop();
  };
}
