import Lottie, { type AnimationObject } from 'lottie-react-native';
import type { VectorAnimationProps } from './types';

export function VectorAnimation({ source, autoPlay = true, loop = true, cover, style }: VectorAnimationProps) {
  return (
    <Lottie
      source={source as AnimationObject}
      autoPlay={autoPlay}
      loop={loop}
      resizeMode={cover ? 'cover' : 'contain'}
      style={style}
    />
  );
}
