import { useState } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { timerText } from './timerText';

interface RecordingTimerProps {
  durationMs: SharedValue<number>;
  maxDurationMs: number;
  style: StyleProp<TextStyle>;
}

/** A browser has one thread only: here the text is state, which changes once a second. */
export function RecordingTimer({ durationMs, maxDurationMs, style }: RecordingTimerProps) {
  const [text, setText] = useState(timerText(0, maxDurationMs));
  useAnimatedReaction(
    () => timerText(durationMs.get(), maxDurationMs),
    (next) => setText(next),
  );
  return <Text style={style}>{text}</Text>;
}
