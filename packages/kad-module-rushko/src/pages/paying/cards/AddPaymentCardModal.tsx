import {
  ADD_CARD_FAILURE_MESSAGE,
  ADD_CARD_SUCCESS_MESSAGE,
  safeNavigate,
  showToast,
  ToastyType,
  WebView,
} from 'kad-engine';
import { StyleSheet, View } from 'react-native';
import { envConfig } from '../../../api/environment';
import { selectUserIdentifier } from '../../../session/selectors';
import { useDelivery } from '../../../store';
import { GenericModal } from '../../../ui/modals/GenericModal';

interface AddPaymentCardModalProps {
  visible: boolean;
  onCancelModal(isCardAdded: boolean): void;
}

/** The number is typed on the payments service's own page, so it never passes through the app. */
export function AddPaymentCardModal({ visible, onCancelModal }: AddPaymentCardModalProps) {
  return (
    <GenericModal
      visible={visible}
      heading="Add a card"
      maxHeight={0.96}
      onCloseButtonPress={() => onCancelModal(false)}
    >
      <View style={styles.page}>
        <AddCardWebview onCancelModal={onCancelModal} />
      </View>
    </GenericModal>
  );
}

function AddCardWebview({ onCancelModal }: Pick<AddPaymentCardModalProps, 'onCancelModal'>) {
  const userId = useDelivery(selectUserIdentifier) ?? '';

  const end = (isCardAdded: boolean) => {
    showToast({
      type: isCardAdded ? ToastyType.Success : ToastyType.Error,
      message: isCardAdded ? 'Your card was added successfully' : 'Failed to add card',
      hasDismissButton: true,
    });
    onCancelModal(isCardAdded);
  };

  /** The terms are read on the app's own screen. */
  const mayShow = (url: string) => {
    if (!url.toLowerCase().includes('terms-and-conditions')) return true;
    onCancelModal(false);
    safeNavigate('module-profile-TermsConditions');
    return false;
  };

  return (
    <WebView
      authenticated
      startInLoadingState
      accessibilityLabel="Add a bank card"
      source={{
        uri: `${envConfig.PAYMENTS_BASE_URL}/api/v1/payment/cards/add`,
        headers: { Accept: 'text/html', userId },
      }}
      onShouldStartLoad={mayShow}
      onAddressChange={mayShow}
      onError={() => end(false)}
      onMessage={(text) => {
        if (text === ADD_CARD_SUCCESS_MESSAGE) end(true);
        else if (text === ADD_CARD_FAILURE_MESSAGE) end(false);
      }}
    />
  );
}

const styles = StyleSheet.create({
  page: { height: 470, flexShrink: 1 },
});
