/*
 * Wraps its children in a View with the given margins and paddings, or leaves an empty gap.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

type Side = 'Top' | 'Left' | 'Right' | 'Bottom';

/**
 * The template yields eight optional keys, from marginTop to paddingBottom.
 */
export type SpacerProps = Partial<Record<`${'margin' | 'padding'}${Side}`, number>> & { children?: ReactNode };

export function Spacer({ children, ...spacing }: SpacerProps) {
  return <View style={spacing}>{children}</View>;
}
