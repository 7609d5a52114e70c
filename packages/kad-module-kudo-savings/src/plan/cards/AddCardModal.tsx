import type { SavedCard } from 'kad-contracts/plan';
import { AddCardPage } from 'kad-engine';
import { ModalLayer, theme } from 'kad-ui-library';
import { KeyboardAvoidingView, Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Close } from '../../icons/arrows';
import { cardPageOf, isOnCustomerService, isSuccessAddress } from './cardPage';
import { loadCards } from './usePaymentsCards';

const { colors } = theme;

interface AddCardModalProps {
  visible: boolean;
  userId: string;
  earlierCards: SavedCard[];
  /** With it the page ends by a message, without it by going to an address, and then only after a success. */
  isAmexEnabled: boolean;
  onClose: () => void;
}

export function AddCardModal({ visible, userId, earlierCards, isAmexEnabled, onClose }: AddCardModalProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ModalLayer
      transparent
      veil={colors.modalBackground}
      visible={visible}
      onRequestClose={onClose}
      aria-label="Add a bank card"
    >
      <View style={styles.window}>
        <KeyboardAvoidingView behavior="position" style={styles.holder} contentContainerStyle={styles.shrinking}>
          <View style={[styles.panel, { paddingBottom: bottom }]}>
            <Pressable accessible={false} tabIndex={-1} onPressOut={() => onClose()} style={styles.strip}>
              <View style={styles.handle} />
            </Pressable>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel="Close"
              onPress={() => onClose()}
              style={styles.close}
            >
              <Close fillColor={colors.charcoalDark} />
            </TouchableOpacity>
            <View style={styles.page}>
              <AddCardPage
                source={{ uri: cardPageOf(userId), headers: { userid: userId } }}
                earlierCards={earlierCards}
                loadCards={loadCards}
                onShouldStartLoad={isOnCustomerService}
                onEnd={onClose}
                {...(!isAmexEnabled && { isSuccessAddress, successText: 'Payment method added' })}
              />
            </View>
          </View>
        </KeyboardAvoidingView>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end' },
  holder: { maxHeight: '96%' },
  shrinking: { flexShrink: 1 },
  panel: { flexShrink: 1, borderTopLeftRadius: 30, borderTopRightRadius: 30, backgroundColor: colors.white },
  strip: { height: 44, alignSelf: 'center', paddingTop: 8, paddingHorizontal: 48 },
  handle: { width: 24, height: 3, borderRadius: 10, backgroundColor: colors.skyBase },
  close: { position: 'absolute', top: 2, right: 8, padding: 14 },
  page: { height: 470, flexShrink: 1 },
});
