import { useEffect, useEffectEvent, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { type Direction, swipeOf } from './rules';

const EXIT_ANIMATION_DURATION = 200;
const FOREGROUND_SLIDE_DURATION = 300;
/** A browser's click follows the end of a drag within this time. */
const PRESS_RELEASE = 250;
const MAX_TILT = 15;
const MIN_SCALE = 0.25;

interface SwipeOptions {
  entersFrom?: 'up' | 'down';
  /** Asked at the release; the card springs back from a swipe that is not allowed. */
  allows(direction: Direction): boolean;
  /** When the card has left the window. */
  onSwiped(direction: Direction): void;
}

/** The motion of one top card, and of the card before it that a swipe to the right pulls in. A drag renders nothing. */
export function useSwipe({ entersFrom, allows, onSwiped }: SwipeOptions) {
  const { width, height } = useWindowDimensions();
  const outside = { up: -height, down: height, left: 0, right: 0 };
  const translateX = useSharedValue(0);
  const translateY = useSharedValue(entersFrom ? outside[entersFrom] : 0);
  const incomingCardTranslateX = useSharedValue(-width);
  const isLeaving = useSharedValue(false);
  const pressesCountFrom = useSharedValue(0);
  const [exitDirection, setExitDirection] = useState<Direction>();

  useEffect(() => translateY.set(withTiming(0, { duration: EXIT_ANIMATION_DURATION })), [translateY]);

  const report = useEffectEvent(onSwiped);
  useEffect(() => {
    if (!exitDirection) return undefined;
    const duration = exitDirection === 'right' ? FOREGROUND_SLIDE_DURATION : EXIT_ANIMATION_DURATION;
    // By the clock: in a hidden tab no frame is drawn, and the animation would never report its end.
    const timer = setTimeout(() => report(exitDirection), duration);
    return () => clearTimeout(timer);
  }, [exitDirection]);

  function snapBack() {
    translateX.set(withSpring(0));
    translateY.set(withSpring(0));
    incomingCardTranslateX.set(withTiming(-width, { duration: EXIT_ANIMATION_DURATION }));
    pressesCountFrom.set(Date.now() + PRESS_RELEASE);
  }

  function swipe(direction: Direction | undefined) {
    if (isLeaving.get()) return;
    if (!direction || !allows(direction)) return snapBack();
    isLeaving.set(true);
    const isBack = direction === 'right';
    const exit = { duration: EXIT_ANIMATION_DURATION };
    translateX.set(withTiming({ left: -width, right: width, up: 0, down: 0 }[direction], exit));
    translateY.set(withTiming(outside[direction], exit));
    incomingCardTranslateX.set(
      isBack ? withTiming(0, { duration: FOREGROUND_SLIDE_DURATION }) : withTiming(-width, exit),
    );
    setExitDirection(direction);
  }

  const release = (...event: Parameters<typeof swipeOf>) => swipe(swipeOf(...event));

  const gesture = Gesture.Pan()
    .onStart(() => pressesCountFrom.set(Number.MAX_SAFE_INTEGER))
    .onUpdate(({ translationX, translationY }) => {
      if (isLeaving.get()) return;
      translateX.set(translationX);
      translateY.set(translationY);
      incomingCardTranslateX.set(Math.max(translationX, 0) - width);
    })
    .onEnd(({ translationX, translationY, velocityX, velocityY }, wasReleased) => {
      if (wasReleased) scheduleOnRN(release, { translationX, translationY, velocityX, velocityY });
      else scheduleOnRN(swipe, undefined);
    });

  const topCardStyle = useAnimatedStyle(() => {
    const tilt = Math.max(-MAX_TILT, Math.min(MAX_TILT, (MAX_TILT * translateX.get()) / width));
    const lift = Math.abs(translateY.get()) / height;
    return {
      transform: [
        { translateX: translateX.get() },
        { translateY: translateY.get() },
        { rotate: `${tilt}deg` },
        { scale: Math.max(MIN_SCALE, 1 - (1 - MIN_SCALE) * lift) },
      ],
    };
  });

  const shadowStyle = useAnimatedStyle(() => ({ opacity: Math.min(1, 0.5 + Math.abs(translateY.get()) / height) }));

  const incomingCardStyle = useAnimatedStyle(() => ({
    opacity: incomingCardTranslateX.get() > -width ? 1 : 0,
    transform: [{ translateX: incomingCardTranslateX.get() }],
  }));

  const isCardPressSuppressed = () => Date.now() < pressesCountFrom.get();

  return { gesture, swipe, topCardStyle, shadowStyle, incomingCardStyle, isCardPressSuppressed };
}
