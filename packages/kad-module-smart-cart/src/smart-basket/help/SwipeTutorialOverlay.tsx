import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { Ball, Hand } from '../../icons/smartBasket';

const { colors } = theme;

const steps = [
  { instruction: 'SWIPE UP', action: 'TO REMOVE', ballLeft: 8, rotate: '0deg' },
  { instruction: 'SWIPE LEFT OR RIGHT', action: 'TO BROWSE', ballLeft: 0, rotate: '345deg' },
  { instruction: 'SWIPE DOWN', action: 'TO ADD TO BASKET', ballLeft: 18, rotate: '20deg' },
];

export function SwipeTutorialOverlay({ onClose }: { onClose: () => void }) {
  const { height } = useWindowDimensions();
  return (
    <View style={styles.layer}>
      <View style={[styles.column, { marginTop: Math.round(0.07 * height) }]}>
        {steps.map(({ instruction, action, ballLeft, rotate }) => (
          <View key={instruction} style={styles.step}>
            <View style={styles.drawing}>
              <View style={[styles.ball, { left: ballLeft }]}>
                <Ball />
              </View>
              <View style={{ transform: [{ rotate }] }}>
                <Hand />
              </View>
            </View>
            <CustomText value={instruction} fontFamily={Fonts.OpenSansExtraBold800} style={styles.text} />
            <CustomText value={action} fontFamily={Fonts.OpenSansRegular400} style={styles.text} />
            <View style={styles.gap} />
          </View>
        ))}
        <TouchableOpacity accessibilityRole="button" onPress={onClose} style={styles.button}>
          <CustomText value="Got It, Thanks" fontFamily={Fonts.OpenSansExtraBold800} style={styles.text} />
        </TouchableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, zIndex: 3, backgroundColor: colors.modalBackground },
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 8 },
  // On a small phone the gaps give way, so that the button stays in reach.
  step: { flexShrink: 1, alignItems: 'center' },
  gap: { flexShrink: 1, height: 35 },
  drawing: { marginBottom: 8 },
  ball: { position: 'absolute', top: -10 },
  text: { fontSize: 16, color: colors.white, textAlign: 'center' },
  button: { paddingVertical: 18, paddingHorizontal: 24, borderRadius: 15, backgroundColor: colors.brindleTeal },
});
