/*
 * Turns a table of keyframes into a component whose loop runs on the native driver. One animated
 * value climbs from 0 to 1 in each round, a second holds the head start read from the clock, and
 * their sum modulo 1 is the progress from which every style is interpolated. The effect hands the
 * loop to `startMotion` and returns its stop function as the cleanup.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { type Keyframes, type LoopProps, progressNow } from './keyframes';
import { startMotion } from './startMotion';

/**
 * Makes a view that moves endlessly without the script thread, and rests under reduced motion. Call it at module
 * level: `const Pulse = createLoop({ durationMs: 1200, times: [0, 0.5, 1], opacity: [1, 0.5, 1] })`.
 */
export function createLoop(keyframes: Keyframes) {
  return (props: LoopProps) => <Loop {...props} keyframes={keyframes} />;
}

function Loop({ keyframes, phase = 0, style, children }: LoopProps & { keyframes: Keyframes }) {
  const { durationMs } = keyframes;
  const [elapsed] = useState(() => new Animated.Value(0));
  // Read once, on mount, so a later change of `phase` does not move a running loop.
  const [offset] = useState(() => new Animated.Value(progressNow(durationMs, phase)));

  useEffect(() => {
    const round = { toValue: 1, duration: durationMs, easing: Easing.linear, useNativeDriver: true };
    // Under reduced motion `elapsed` stays 0, so clearing the offset rests the view at progress 0
    // instead of wherever the clock had put it.
    return startMotion(Animated.loop(Animated.timing(elapsed, round)), () => offset.setValue(0));
  }, [durationMs, elapsed, offset]);

  // An elapsed 0.5 with an offset of 0.7 makes 1.2, which wraps to 0.2.
  const motion = motionStyle(keyframes, Animated.modulo(Animated.add(elapsed, offset), 1));
  return <Animated.View style={[style, motion]}>{children}</Animated.View>;
}

function motionStyle(keyframes: Keyframes, progress: Animated.AnimatedInterpolation<number>) {
  const { times, opacity, translateX, translateY, rotate, scale } = keyframes;
  const through = (outputRange: number[] | string[]) => progress.interpolate({ inputRange: times, outputRange });
  return {
    ...(opacity && { opacity: through(opacity) }),
    transform: [
      translateX && { translateX: through(translateX) },
      translateY && { translateY: through(translateY) },
      rotate && { rotate: through(rotate.map((degrees) => `${degrees}deg`)) },
      scale && { scale: through(scale) },
    ].filter((transform) => transform !== undefined),
  };
}
