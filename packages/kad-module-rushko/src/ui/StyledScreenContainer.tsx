import {
  KeyboardAvoidingView,
  type KeyboardAvoidingViewProps,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

type StyledScreenContainerProps = ViewProps & Pick<ViewStyle, 'alignItems' | 'backgroundColor'>;

/** Fills its parent and centres its content vertically. */
export function StyledScreenContainer({ alignItems, backgroundColor, style, ...view }: StyledScreenContainerProps) {
  return <View {...view} style={[styles.centred, { alignItems, backgroundColor }, style]} />;
}

/** Fills its parent and gives way to the keyboard. */
export function StyledKeyboardContainer({ style, ...view }: KeyboardAvoidingViewProps) {
  return <KeyboardAvoidingView {...view} style={[styles.fill, style]} />;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  centred: { flex: 1, justifyContent: 'center' },
});
