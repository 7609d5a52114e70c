import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder, Platform } from 'react-native';

const SWIPE_DISTANCE = 48;

/** Lets a sheet follow a finger or a mouse downwards, and tells when it was swiped away. */
export function useSwipeDown(onSwipe?: () => void) {
  const latest = useRef(onSwipe);
  useEffect(() => {
    latest.current = onSwipe;
  });

  const [swipe] = useState(() => {
    const offset = new Animated.Value(0);
    // The owner may keep the sheet; one that closes has slid away before it would come back.
    const comeBack = (delay: number) =>
      Animated.sequence([
        Animated.delay(delay),
        Animated.timing(offset, { toValue: 0, duration: 150, useNativeDriver: Platform.OS !== 'web' }),
      ]).start();

    const handlersFrom = (start: number) =>
      PanResponder.create({
        onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > start && dy > 2 * Math.abs(dx),
        onPanResponderMove: (_, { dy }) => offset.setValue(Math.max(0, dy - start)),
        onPanResponderRelease: (_, { dy, vy }) => {
          const isSwiped = vy >= 0 && dy > SWIPE_DISTANCE;
          if (isSwiped) latest.current?.();
          comeBack(isSwiped ? 300 : 0);
        },
        onPanResponderTerminate: () => comeBack(0),
      }).panHandlers;

    return {
      offset,
      header: handlersFrom(4),
      // So far that a list in the sheet has begun to scroll, and keeps the gesture.
      content: handlersFrom(40),
    };
  });
  return swipe;
}
