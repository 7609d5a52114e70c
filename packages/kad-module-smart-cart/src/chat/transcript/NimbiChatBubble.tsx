/*
 * Wraps markdown text in an animated view. One value runs from 0 to 1 on mount and drives both the
 * opacity and a rise of 6 points. It lives in state and is the effect's only dependency, so a new
 * `text` does not restart the motion.
 */
import { startMotion } from 'kad-ui-library';
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { NimbiMarkdownText } from './NimbiMarkdownText';

const ENTRANCE = {
  toValue: 1,
  duration: 220,
  easing: Easing.out(Easing.cubic),
  useNativeDriver: Platform.OS !== 'web',
};

/** The assistant's text. It fades and rises into place once, and then grows in place. */
export function NimbiChatBubble({ text }: { text: string }) {
  const [entered] = useState(() => new Animated.Value(0));
  useEffect(() => startMotion(Animated.timing(entered, ENTRANCE), () => entered.setValue(1)), [entered]);
  const translateY = entered.interpolate({ inputRange: [0, 1], outputRange: [6, 0] });
  return (
    <Animated.View style={{ opacity: entered, transform: [{ translateY }] }}>
      <NimbiMarkdownText text={text} />
    </Animated.View>
  );
}
