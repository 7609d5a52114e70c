import { createLoop, startMotion } from 'kad-ui-library';
import { Drawing, Shape } from 'kad-ui-library/artwork';
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import type { Picture } from './pictures';

export interface Sprite {
  picture: Picture;
  /** Centre and width in hundredths of the scene, so that one arrangement fits every screen. */
  x: number;
  y: number;
  width: number;
  /** Degrees. */
  tilt?: number;
}

/** Pictures that float around each other, each at its own moment. */
export function Scene({ sprites }: { sprites: readonly Sprite[] }) {
  const entrance = useEntrance();
  return (
    <Animated.View
      style={[StyleSheet.absoluteFill, entrance]}
      pointerEvents="none"
      aria-hidden
      importantForAccessibility="no-hide-descendants"
    >
      {sprites.map(({ picture, x, y, width, tilt = 0 }, index) => (
        <Float
          key={index}
          phase={index * 0.37}
          style={{
            position: 'absolute',
            left: `${x - width / 2}%`,
            top: `${y}%`,
            width: `${width}%`,
            aspectRatio: 1,
            marginTop: `${-width / 2}%`,
          }}
        >
          <View style={{ flex: 1, transform: [{ rotate: `${tilt}deg` }] }}>
            <Drawing viewBox="0 0 32 32" width="100%" height="100%">
              {picture.map(([fill, outline]) => (
                <Shape key={outline} fill={fill} d={outline} />
              ))}
            </Drawing>
          </View>
        </Float>
      ))}
    </Animated.View>
  );
}

const useNativeDriver = Platform.OS !== 'web';

function useEntrance() {
  const [presence] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const entrance = { toValue: 1, duration: 300, easing: Easing.out(Easing.cubic), useNativeDriver };
    return startMotion(Animated.timing(presence, entrance), () => presence.setValue(1));
  }, [presence]);
  return {
    opacity: presence,
    transform: [{ scale: presence.interpolate({ inputRange: [0, 1], outputRange: [0.9, 1] }) }],
  };
}

const STEPS = Array.from({ length: 21 }, (_, step) => step / 20);

const Float = createLoop({
  durationMs: 5000,
  times: STEPS,
  translateY: STEPS.map((step) => 6 * Math.sin(2 * Math.PI * step)),
});
