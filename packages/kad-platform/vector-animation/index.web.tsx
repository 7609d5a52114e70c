import { lazy, Suspense } from 'react';
import { View } from 'react-native';
import type { VectorAnimationProps } from './types';

const Player = lazy(() => import('./Player.web'));

/** The player is large, and so loaded on first use. */
export function VectorAnimation({ style, placeholder, autoPlay = true, loop = true, ...rest }: VectorAnimationProps) {
  return (
    <View style={style}>
      <Suspense fallback={placeholder}>
        <Player {...rest} autoPlay={autoPlay} loop={loop} />
      </Suspense>
    </View>
  );
}
