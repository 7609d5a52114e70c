import {
  ADD_CARD_FAILURE_MESSAGE,
  ADD_CARD_SUCCESS_MESSAGE,
  isRequestCanceled,
  safeNavigate,
  showToast,
  ToastyType,
  useLoad,
  WebView,
  type WriteFailure,
  withLoader,
  writeFailureText,
} from 'kad-engine';
import { StyleSheet, View } from 'react-native';
import { envConfig } from '../../../api/environment';
import { loadPaymentCards } from '../../../customer/payments/methods';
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

  const { data: earlierCards } = useLoad(['cards before one is added'], loadPaymentCards);

  const end = (failure?: WriteFailure) => {
    showToast({
      type: failure ? ToastyType.Error : ToastyType.Success,
      message: failure ? writeFailureText(failure, 'Failed to add card') : 'Your card was added successfully',
      hasDismissButton: true,
    });
    onCancelModal(!failure);
  };

  /** The page can also fail after the card was saved. */
  const endAfterFailure = async () => {
    const { ok, result: cards, error } = await withLoader(loadPaymentCards);
    if (isRequestCanceled(error)) return;
    const isAdded = earlierCards && cards?.some(({ token }) => earlierCards.every((card) => card.token !== token));
    end(isAdded ? undefined : { state: 'unknown', isMissing: ok });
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
      onError={endAfterFailure}
      onMessage={(text) => {
        if (text === ADD_CARD_SUCCESS_MESSAGE) end();
        else if (text === ADD_CARD_FAILURE_MESSAGE) endAfterFailure();
      }}
    />
  );
}

const styles = StyleSheet.create({
  page: { height: 470, flexShrink: 1 },
});
