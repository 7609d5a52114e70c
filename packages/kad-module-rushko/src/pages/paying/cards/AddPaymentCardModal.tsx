import { AddCardPage, safeNavigate, useLoad } from 'kad-engine';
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

  /** The terms are read on the app's own screen. */
  const mayShow = (url: string) => {
    if (!url.toLowerCase().includes('terms-and-conditions')) return true;
    onCancelModal(false);
    safeNavigate('module-profile-TermsConditions');
    return false;
  };

  return (
    <AddCardPage
      source={{
        uri: `${envConfig.PAYMENTS_BASE_URL}/api/v1/payment/cards/add`,
        headers: { Accept: 'text/html', userId },
      }}
      onShouldStartLoad={mayShow}
      onAddressChange={mayShow}
      earlierCards={earlierCards}
      loadCards={loadPaymentCards}
      onEnd={onCancelModal}
    />
  );
}

const styles = StyleSheet.create({
  page: { height: 470, flexShrink: 1 },
});
