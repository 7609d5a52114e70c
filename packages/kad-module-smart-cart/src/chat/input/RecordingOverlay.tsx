/*
 * Shows a running recording on top of the input row: a waveform, the elapsed time and a hint on
 * how to cancel. The levels are observed state and cause renders, while time and drag arrive as
 * shared values. When the recording ends, the overlay stays mounted until it has faded out.
 */
import { useObserved } from 'kad-engine/slices';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { RecordingTimer } from './RecordingTimer';
import { CANCEL_THRESHOLD, MAX_RECORDING_MS, type Voice } from './useVoiceRecording';
import type { VoiceRecording } from './VoiceRecording';

export const RECORDING_COLOR = '#ff3b30';
const BARS = Array.from({ length: 32 }, (_, bar) => bar);
const WAVE_HEIGHT = 22;
/**
 * Serves both the animation and the delay before unmounting, so the fade is not cut short.
 */
const EXPAND_MS = 200;

/** Slides over the text field while the microphone is on. */
export function RecordingOverlay({ voice }: { voice: Voice }) {
  const { isRecording } = voice;
  const [hasFadedOut, setHasFadedOut] = useState(true);
  // Set while rendering and not in an effect, so React renders again at once and the overlay is
  // there from the start. The condition keeps this from looping.
  if (isRecording && hasFadedOut) setHasFadedOut(false);
  useEffect(() => {
    if (isRecording) return;
    const timer = setTimeout(() => setHasFadedOut(true), EXPAND_MS);
    // A recording begun during the fade calls off the unmounting, and the same overlay expands
    // again.
    return () => clearTimeout(timer);
  }, [isRecording]);
  return hasFadedOut ? null : <Overlay voice={voice} />;
}

function Overlay({ voice: { recording, isRecording, durationMs, dragX } }: { voice: Voice }) {
  const expandProgress = useSharedValue(0);
  useEffect(() => {
    expandProgress.set(withTiming(isRecording ? 1 : 0, { duration: EXPAND_MS }));
  }, [expandProgress, isRecording]);
  // The right edge stays put while the left one moves: halfway, `left` is 50 and the opacity 0.5.
  const expansion = useAnimatedStyle(() => ({ left: 100 * (1 - expandProgress.get()), opacity: expandProgress.get() }));
  // Half the way to the threshold gives 0.75; beyond it the hint stays at 1.
  const hint = useAnimatedStyle(() => ({ opacity: 0.5 + 0.5 * Math.min(1, dragX.get() / CANCEL_THRESHOLD) }));
  return (
    <Animated.View style={[styles.overlay, expansion]}>
      <View style={styles.dot} />
      <RecordingWaveform recording={recording} />
      <RecordingTimer durationMs={durationMs} maxDurationMs={MAX_RECORDING_MS} style={styles.timer} />
      <Animated.View style={hint}>
        <CustomText value="◀ Slide to cancel" fontSize={12} fontColor={theme.colors.charcoalbase} />
      </Animated.View>
    </Animated.View>
  );
}

/** The newest level is on the right; on a narrow phone the oldest bars are cut off. */
function RecordingWaveform({ recording }: { recording: VoiceRecording }) {
  const levels = useObserved(recording, (state) => state.meteringLevels);
  return (
    <View style={styles.wave}>
      {BARS.map((bar) => {
        // Bar 31 reads `at(-1)`, the newest level, and bar 0 reads `at(-32)`. While there are
        // fewer levels, the bars on the left fall back to 0.
        const level = levels.at(bar - BARS.length) ?? 0;
        // A level of 0.5 gives a height of 11 and an opacity of 0.7; silence keeps a stub 3 high.
        const look = { height: Math.max(3, level * WAVE_HEIGHT), opacity: level > 0 ? 0.4 + 0.6 * level : 0.25 };
        return <View key={bar} style={[styles.bar, look]} />;
      })}
    </View>
  );
}

/**
 * The overlay lets touches through, and its right padding keeps the hint clear of the microphone.
 */
const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 14,
    paddingRight: 50,
    borderRadius: 26,
    backgroundColor: '#FFF1F0',
    pointerEvents: 'none',
  },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: RECORDING_COLOR },
  wave: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: WAVE_HEIGHT,
    overflow: 'hidden',
  },
  bar: { width: 2.5, marginHorizontal: 0.5, borderRadius: 1.25, backgroundColor: RECORDING_COLOR },
  timer: {
    width: 76,
    padding: 0,
    fontFamily: Fonts.OpenSansRegular400,
    fontSize: 14,
    color: theme.colors.charcoalbase,
  },
});
