import { ModalLayer, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { Pressable, StatusBar, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface BottomSheetProps {
  visible: boolean;
  /** What a screen reader calls the sheet. */
  label?: string;
  onBackdropPress?: () => void;
  /** The system's "back", or Escape. */
  onRequestClose?: () => void;
  backdropColor?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
}

/** A white panel that slides up over the dimmed screen. */
export function BottomSheet({
  visible,
  label,
  onBackdropPress,
  onRequestClose,
  backdropColor = theme.colors.black80,
  style,
  testID,
  children,
}: BottomSheetProps) {
  return (
    <ModalLayer
      transparent
      veil={backdropColor}
      visible={visible}
      aria-label={label}
      onRequestClose={onRequestClose}
      testID={testID}
    >
      <StatusBar barStyle="light-content" />
      <View style={styles.screen}>
        <Pressable
          accessible={false}
          tabIndex={-1}
          testID="sheet-backdrop"
          onPress={() => onBackdropPress?.()}
          style={StyleSheet.absoluteFill}
        />
        <View style={[styles.sheet, style]}>{children}</View>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  sheet: { flexShrink: 1, backgroundColor: theme.colors.white },
});
