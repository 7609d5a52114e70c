// No screen uses this yet.

import { generateTestId } from 'kad-engine';
import { ModalLayer, TouchRoom, theme } from 'kad-ui-library';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Close } from '../icons/signs';

interface ModalContainerProps {
  isVisible: boolean;
  children: ReactNode;
  handleCloseModal: () => void;
  /** Any value puts the sheet into the middle; else it stands at the foot of the screen. */
  justifyContent?: string;
  marginLeft?: number;
  marginRight?: number;
  borderTopLeftRadius?: number;
  borderTopRightRadius?: number;
  borderBottomLeftRadius?: number;
  borderBottomRightRadius?: number;
}

/** A sheet over the dimmed screen, with a cross. */
export function ModalContainer({
  isVisible,
  children,
  handleCloseModal,
  justifyContent,
  ...shape
}: ModalContainerProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ModalLayer transparent veil={theme.colors.modalBackground} visible={isVisible} onRequestClose={handleCloseModal}>
      <View style={[styles.window, { justifyContent: justifyContent ? 'center' : 'flex-end' }]}>
        <KeyboardAvoidingView>
          <View style={[styles.sheet, { paddingBottom: justifyContent ? 0 : bottom }, shape]}>
            <CloseButton onPress={handleCloseModal} />
            {children}
          </View>
        </KeyboardAvoidingView>
      </View>
    </ModalLayer>
  );
}

const CloseButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Close"
    testID={generateTestId('close-btn')}
    onPress={onPress}
    style={styles.close}
  >
    <TouchRoom />
    <Close width={16} color={theme.colors.charcoalDark} />
  </Pressable>
);

const styles = StyleSheet.create({
  window: { flex: 1 },
  sheet: { borderTopLeftRadius: 15, borderTopRightRadius: 15, backgroundColor: theme.colors.white },
  close: { alignSelf: 'flex-end', width: 16, height: 16, marginTop: 28, marginRight: 30 },
});
