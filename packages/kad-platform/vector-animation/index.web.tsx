import { lazy, Suspense } from 'react';
import { View } from 'react-native';
import type { VectorAnimationProps } from './types';

const Player = lazy(() => import('./Player.web'));

/** The player is large: the place stays empty until it has arrived. */
export function VectorAnimation({ style, testID, autoPlay = true, loop = true, ...rest }: VectorAnimationProps) {
  return (
    <View style={style} testID={testID}>
      <Suspense fallback={null}>
        <Player {...rest} autoPlay={autoPlay} loop={loop} />
      </Suspense>
    </View>
  );
}
