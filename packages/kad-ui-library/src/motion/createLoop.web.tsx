import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { type Keyframes, type LoopProps, progressNow } from './keyframes';

/** In the browser a loop is a CSS animation. Under reduced motion a rule in `index.html` ends it at once. */
export function createLoop(keyframes: Keyframes) {
  const { durationMs, times } = keyframes;
  const frames = times.map((time, index) => [`${100 * time}%`, frameStyle(keyframes, index)]);
  const { animation } = StyleSheet.create({
    // React Native's types do not list the browser's animation styles.
    animation: {
      animationKeyframes: [Object.fromEntries(frames)],
      animationDuration: `${durationMs}ms`,
      animationTimingFunction: 'linear',
      animationIterationCount: 'infinite',
    } as ViewStyle,
  });
  return (props: LoopProps) => <Loop {...props} durationMs={durationMs} animation={animation} />;
}

function Loop(props: LoopProps & { durationMs: number; animation: ViewStyle }) {
  const { durationMs, animation, phase = 0, style, children } = props;
  const [delay] = useState(() => ({ animationDelay: `${-durationMs * progressNow(durationMs, phase)}ms` }));
  return <View style={[style, animation, delay as ViewStyle]}>{children}</View>;
}

function frameStyle({ opacity, translateX, translateY, rotate, scale }: Keyframes, index: number) {
  const translation = `translate(${translateX?.[index] ?? 0}px, ${translateY?.[index] ?? 0}px)`;
  return {
    ...(opacity && { opacity: opacity[index] }),
    transform: `${translation} rotate(${rotate?.[index] ?? 0}deg) scale(${scale?.[index] ?? 1})`,
  };
}
