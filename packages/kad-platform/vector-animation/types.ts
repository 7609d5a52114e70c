import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A new `key` plays it again from the start. */
export interface VectorAnimationProps {
  /** The animation's own record, as its file holds it. */
  source: object;
  autoPlay?: boolean;
  loop?: boolean;
  /** Fills the whole view and crops the rest; otherwise all of it shows. */
  cover?: boolean;
  /** Shows while a browser fetches the player. */
  placeholder?: ReactNode;
  style?: StyleProp<ViewStyle>;
}
