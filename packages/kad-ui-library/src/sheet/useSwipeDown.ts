import { useEffect, useState } from 'react';
import { Animated, PanResponder, Platform } from 'react-native';

const SWIPE_DISTANCE = 48;

/** Lets a sheet follow a finger or a mouse downwards, and tells when it was swiped away. */
export function useSwipeDown(onSwipe: () => void) {
  const [swipe] = useState(createSwipe);
  useEffect(() => swipe.setListener(onSwipe), [swipe, onSwipe]);
  return swipe;
}

/** Made once per sheet: a responder that is replaced during a gesture forgets how far it has come. */
function createSwipe() {
  const offset = new Animated.Value(0);
  let onSwipe = () => {};

  // The owner may keep the sheet open. The delay lets one that does close slide away first.
  const slideBack = (delay: number) =>
    Animated.timing(offset, { toValue: 0, delay, duration: 150, useNativeDriver: Platform.OS !== 'web' }).start();

  const handlersFrom = (start: number) =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > start && dy > 2 * Math.abs(dx),
      onPanResponderMove: (_, { dy }) => offset.setValue(Math.max(0, dy - start)),
      onPanResponderRelease: (_, { dy, vy }) => {
        const isSwiped = vy >= 0 && dy > SWIPE_DISTANCE;
        if (isSwiped) onSwipe();
        slideBack(isSwiped ? 300 : 0);
      },
      onPanResponderTerminate: () => slideBack(0),
    }).panHandlers;

  return {
    offset,
    header: handlersFrom(4),
    // A list in the sheet has begun to scroll by then, and keeps the gesture.
    content: handlersFrom(40),
    setListener(listener: () => void) {
      onSwipe = listener;
    },
  };
}
