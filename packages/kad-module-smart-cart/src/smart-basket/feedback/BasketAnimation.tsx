import { generateTestId } from 'kad-engine';
import { StyleSheet, View } from 'react-native';
import { JACKPOT_COLORS } from '../frame/jackpotColors';
import cartSound from './cart.wav';
import { Particle, type ParticleLook } from './Particle';
import { type BurstProps, useBurst } from './useBurst';

const COLORS = [...JACKPOT_COLORS, '#FFDC82'];

/** A fan that opens upwards, out of the Basket tab. */
const confetti: ParticleLook[] = Array.from({ length: 12 }, (_, index) => ({
  degrees: -75 + 10 * index,
  distance: 90 + 35 * (index % 3),
  size: 8 + 3 * (index % 2),
  color: COLORS[index % COLORS.length] ?? 'white',
}));

/** Celebrates a product that was swiped into the basket. */
export function BasketAnimation(props: BurstProps) {
  const { progress, isPlaying } = useBurst(props, cartSound, 'notificationSuccess');
  if (!isPlaying) return null;
  return (
    <View testID={generateTestId('basket-animation')} style={styles.holder}>
      <View testID="basket-lottie-animation" style={styles.scene}>
        {confetti.map((look) => (
          <Particle key={look.degrees} {...look} progress={progress} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  holder: {
    position: 'absolute',
    right: -50,
    bottom: -76,
    zIndex: 1000,
    width: 180,
    height: 200,
    pointerEvents: 'none',
  },
  scene: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
});
