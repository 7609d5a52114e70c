import { type StyleProp, TextInput, type TextStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import { timerText } from './timerText';

const AnimatedTextInput = Animated.createAnimatedComponent(TextInput);

interface RecordingTimerProps {
  durationMs: SharedValue<number>;
  maxDurationMs: number;
  style: StyleProp<TextStyle>;
}

/** A text field, because the UI thread can rewrite its text and that of no other view. */
export function RecordingTimer({ durationMs, maxDurationMs, style }: RecordingTimerProps) {
  const animatedProps = useAnimatedProps(() => {
    const text = timerText(durationMs.get(), maxDurationMs);
    return { text, defaultValue: text };
  });
  return <AnimatedTextInput editable={false} allowFontScaling={false} animatedProps={animatedProps} style={style} />;
}
