import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TouchRoom } from '../accessibility/TouchRoom';

interface PressableTagProps {
  onPress?: () => void;
  style: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
}

/** Fades while it is pressed. Without an action it is a plain view, which costs a long list less. */
export function PressableTag({ onPress, style, testID, children }: PressableTagProps) {
  if (!onPress) {
    return (
      <View testID={testID} style={style}>
        {children}
      </View>
    );
  }
  return (
    <Pressable
      accessibilityRole="button"
      testID={testID}
      onPress={() => onPress()}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      <TouchRoom />
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.5 } });
