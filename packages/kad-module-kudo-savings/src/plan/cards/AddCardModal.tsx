import { WebView } from 'kad-engine';
import { ModalLayer, theme } from 'kad-ui-library';
import { useRef, useState } from 'react';
import { ActivityIndicator, KeyboardAvoidingView, Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Close } from '../../icons/arrows';
import { resolveAddCardResult } from '../bankCards';
import { cardPageOf, isOnCustomerService, isSuccessAddress } from './cardPage';

const { colors } = theme;

interface AddCardWebviewProps {
  mongoUserId: string;
  /** With it the page ends by a message, without it by going to an address, and then only after a success. */
  isAmexEnabled?: boolean;
  onAddCardSuccess: () => void;
  onAddCardResult?: (isAdded: boolean) => void;
}

interface AddCardModalProps extends AddCardWebviewProps {
  visible: boolean;
  onCancelModal: () => void;
}

export function AddCardModal({ visible, onCancelModal, ...page }: AddCardModalProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ModalLayer transparent visible={visible} onRequestClose={onCancelModal} aria-label="Add a bank card">
      <View style={styles.backdrop}>
        <KeyboardAvoidingView behavior="position" style={styles.holder} contentContainerStyle={styles.shrinking}>
          <View style={[styles.panel, { paddingBottom: bottom }]}>
            <Pressable accessible={false} tabIndex={-1} onPressOut={() => onCancelModal()} style={styles.strip}>
              <View style={styles.handle} />
            </Pressable>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel="Close"
              onPress={() => onCancelModal()}
              style={styles.close}
            >
              <Close fillColor={colors.charcoalBaseBlack} />
            </TouchableOpacity>
            {page.mongoUserId ? <AddCardWebview {...page} /> : null}
          </View>
        </KeyboardAvoidingView>
      </View>
    </ModalLayer>
  );
}

/** The number is typed on the customer service's own page, so it never passes through the app. */
function AddCardWebview({ mongoUserId, isAmexEnabled, onAddCardSuccess, onAddCardResult }: AddCardWebviewProps) {
  const [isLoading, setIsLoading] = useState(false);
  // A web view reports an address both when it begins and when it ends loading it.
  const hasEnded = useRef(false);

  const endOnce = (end: () => void) => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    end();
  };

  const readMessage = (message: string) => {
    const isAdded = resolveAddCardResult(message);
    if (isAmexEnabled && isAdded !== null) endOnce(() => onAddCardResult?.(isAdded));
  };

  const readAddress = (url: string) => {
    if (!isAmexEnabled && isSuccessAddress(url)) endOnce(onAddCardSuccess);
  };

  return (
    <>
      <View style={styles.page}>
        <WebView
          authenticated
          startInLoadingState
          accessibilityLabel="Add a bank card"
          source={{ uri: cardPageOf(mongoUserId), headers: { userid: mongoUserId } }}
          onShouldStartLoad={isOnCustomerService}
          onMessage={readMessage}
          onAddressChange={readAddress}
          onLoadStart={() => setIsLoading(true)}
          onLoadEnd={() => setIsLoading(false)}
        />
      </View>
      <View style={styles.spinner}>{isLoading && <ActivityIndicator aria-hidden color={colors.brindleDark} />}</View>
    </>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: colors.modalBackground },
  holder: { maxHeight: '96%' },
  shrinking: { flexShrink: 1 },
  panel: { flexShrink: 1, borderTopLeftRadius: 30, borderTopRightRadius: 30, backgroundColor: colors.white },
  strip: { height: 44, alignSelf: 'center', paddingTop: 8, paddingHorizontal: 48 },
  handle: { width: 24, height: 3, borderRadius: 10, backgroundColor: colors.skyBase },
  close: { position: 'absolute', top: 2, right: 8, padding: 14 },
  page: { height: 470, flexShrink: 1 },
  spinner: { height: 24 },
});
