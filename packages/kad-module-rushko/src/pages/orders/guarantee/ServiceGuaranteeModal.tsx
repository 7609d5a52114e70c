/*
 * Tells the customer what went wrong with an order and that the delivery fee was credited. A
 * feature flag picks the wording, `guaranteeTexts` turns the order into a heading, a message and a
 * list of broken promises, and the modal lays these out around a picture. Visibility belongs to
 * the parent, so the close button and both text buttons end in `onClose`.
 */
import type { Order } from 'kad-contracts/orders';
import { safeNavigate, useStoreState } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, Text, View } from 'react-native';
import { TransactionType } from '../../../customer/payments/constants';
import { BikerThumbsUp } from '../../../icons/bikers';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag } from '../../../session/selectors';
import { GenericModal } from '../../../ui/modals/GenericModal';
import { guaranteeTexts } from './guaranteeTexts';

const { colors } = theme;

interface ServiceGuaranteeModalProps {
  visible: boolean;
  order?: Order | null;
  onClose(): void;
}

export function ServiceGuaranteeModal({ visible, order, onClose }: ServiceGuaranteeModalProps) {
  // The flag hides the updated modal, so when it is on the older wording shows. The hook has to
  // stay above the early return, because React needs the same hooks on every render, with or
  // without an order.
  const hasOlderWording = !!useStoreState(selectUserFeatureFlag(FeatureFlagKey.HideUpdatedServiceGuaranteeModal));
  if (!order) return null;
  // Each `outcome` also serves as the React key below, so the outcomes of one order must differ.
  const { heading, message, brokenPromises } = guaranteeTexts(order, hasOlderWording);

  // Closes first, so the modal is not left open over the wallet page.
  const viewWallet = () => {
    onClose();
    safeNavigate('kad-module-rushko-WalletBalance', { expandedWallet: TransactionType.SERVICE_GUARANTEE_TRANSACTIONS });
  };

  return (
    <GenericModal
      visible={visible}
      heading="SERVICE GUARANTEE"
      maxHeight={0.96}
      onCloseButtonPress={onClose}
      primaryButtonText="View Wallet"
      primaryButtonOnSelected={viewWallet}
      secondaryButtonText="Close"
      secondaryButtonOnSelected={onClose}
    >
      <View style={styles.body}>
        <CustomText value={heading} style={[styles.text, styles.heading]} />
        <CustomText value={message} style={styles.text} />
        <View style={styles.picture}>
          <BikerThumbsUp width="100%" height="100%" />
        </View>
        {brokenPromises.map(({ outcome, promise }) => (
          <Text key={outcome} style={[styles.text, styles.outcome]}>
            {outcome}
            <Text style={styles.promise}> {promise}</Text>
          </Text>
        ))}
      </View>
    </GenericModal>
  );
}

const styles = StyleSheet.create({
  body: { flexShrink: 1, gap: 8, paddingHorizontal: 16 },
  text: { fontFamily: Fonts.OpenSansRegular400, fontSize: 14, textAlign: 'center', color: colors.charcoalbase },
  heading: { fontFamily: Fonts.OpenSansBold700, fontSize: 16 },
  picture: { height: 240, flexShrink: 1, overflow: 'hidden' },
  outcome: { fontFamily: Fonts.OpenSansSemiBold600 },
  promise: { color: colors.brindleDark },
});
