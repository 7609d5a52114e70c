import { theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import dismissSound from './dismiss.wav';
import { Particle, type ParticleLook } from './Particle';
import { type BurstProps, useBurst } from './useBurst';

const { white, skyLight } = theme.colors;

const puffs: ParticleLook[] = Array.from({ length: 9 }, (_, index) => ({
  degrees: 40 * index,
  distance: 44 + 12 * (index % 3),
  size: 56 - 10 * (index % 3),
  color: index % 2 ? skyLight : white,
}));

/** A dismissed card goes up in a puff, above the card that follows it. */
export function CloudExplosion(props: BurstProps) {
  const { progress, isPlaying } = useBurst(props, dismissSound, 'impactMedium');
  return (
    <View style={styles.holder}>
      <View testID="lottie-animation" style={styles.scene}>
        {isPlaying && puffs.map((look) => <Particle key={look.degrees} {...look} progress={progress} />)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  holder: { position: 'absolute', inset: 0, zIndex: 10, pointerEvents: 'none' },
  scene: { height: 200, alignItems: 'center', justifyContent: 'center' },
});
