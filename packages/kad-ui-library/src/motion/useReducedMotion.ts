import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** For motion that a timer drives. Animations go through `startMotion` or `createLoop`, which ask by themselves. */
export function useReducedMotion() {
  const [isReduced, setIsReduced] = useState(false);
  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then(setIsReduced);
  }, []);
  return isReduced;
}
