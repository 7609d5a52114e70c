import type { ReactNode } from 'react';
import { View } from 'react-native';
import { toLength } from './length';

const sides = [
  'marginTop',
  'marginLeft',
  'marginRight',
  'marginBottom',
  'paddingTop',
  'paddingLeft',
  'paddingRight',
  'paddingBottom',
] as const;

export type SpacerProps = Partial<Record<(typeof sides)[number], string>> & { children?: ReactNode };

export function Spacer({ children, ...lengths }: SpacerProps) {
  const space = Object.fromEntries(
    sides.filter((side) => lengths[side]).map((side) => [side, toLength(lengths[side])]),
  );
  return <View style={space}>{children}</View>;
}
