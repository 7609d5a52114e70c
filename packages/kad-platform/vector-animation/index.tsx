import Lottie, { type AnimationObject } from 'lottie-react-native';
import type { VectorAnimationProps } from './types';

export function VectorAnimation({
  source,
  autoPlay = true,
  loop = true,
  cover,
  onFinish,
  placeholder: _,
  ...rest
}: VectorAnimationProps) {
  return (
    <Lottie
      {...rest}
      source={source as AnimationObject}
      autoPlay={autoPlay}
      loop={loop}
      resizeMode={cover ? 'cover' : 'contain'}
      onAnimationFinish={(isCancelled) => !isCancelled && onFinish?.()}
    />
  );
}
