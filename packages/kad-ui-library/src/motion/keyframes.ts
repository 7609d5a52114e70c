import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** One round of a loop. Each list has a value for every entry of `times`; the motion between two is linear. */
export interface Keyframes {
  durationMs: number;
  /** Rising from 0 to 1. */
  times: number[];
  opacity?: number[];
  translateX?: number[];
  translateY?: number[];
  /** Degrees. */
  rotate?: number[];
  scale?: number[];
}

export interface LoopProps {
  /** How far this copy runs ahead, in rounds; a negative phase lags behind. */
  phase?: number;
  /** Without a transform: the loop sets its own. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Where in its round a loop is now, from 0 to 1. Loops follow the clock, so one that replaces another does not jump. */
export function progressNow(durationMs: number, phase: number): number {
  return (Date.now() / durationMs + phase) % 1;
}
