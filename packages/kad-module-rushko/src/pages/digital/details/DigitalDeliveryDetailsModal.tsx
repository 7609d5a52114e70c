/*
 * Shows one digital purchase in a sheet: the product with its mechanism, the detail rows in
 * sections and, for a failed order, the reason. The mechanism picks the wording of the main button
 * and whether a voucher can be shared, while the order status decides on the failure notice.
 * Visibility belongs to the owner, who gets every request to close through onClose.
 */
import type { DigitalOrderHistoryItem } from 'kad-contracts/digital';
import { shareText } from 'kad-engine';
import { CustomText, theme } from 'kad-ui-library';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { ErrorIllustration, SignOutIcon } from '../../../icons/kitIcons';
import { HorizontalLineDivider } from '../../../ui/dividers';
import { GenericModal } from '../../../ui/modals/GenericModal';
import { DigitalOrderStatus } from '../constants';
import { text } from '../textStyles';
import { DetailRowView } from './DetailRowView';
import { PurchasePicture } from './PurchasePicture';
import { buildPurchaseDetails, type PurchaseDetails } from './sections';

const { colors } = theme;

interface DigitalDeliveryDetailsModalProps {
  visible: boolean;
  order: DigitalOrderHistoryItem;
  /** In place of those that the order gives. */
  details?: PurchaseDetails;
  /** Right after the purchase, when the sheet offers only "Done". */
  isAutoOpenOrder?: boolean;
  /** Runs after `onClose`. */
  onBuyAgain?: () => void;
  onClose: () => void;
}

export function DigitalDeliveryDetailsModal(props: DigitalDeliveryDetailsModalProps) {
  const { visible, order, isAutoOpenOrder, onBuyAgain, onClose } = props;
  // Details from the caller replace the mechanism and the sections together. The picture, name,
  // status and failure reason still come from the order.
  const { mechanism, sections } = props.details ?? buildPurchaseDetails(order);
  // Hides the share button as well, even if the order carries a voucher code. The notice also
  // needs a reason, so a failed order without one shows no notice.
  const hasFailed = order.status === DigitalOrderStatus.Failed;

  // Both forms close through the same onClose. In the second, a bill reads "Pay Again", and
  // top-ups and vouchers read "Buy Again".
  const buttons = isAutoOpenOrder
    ? { primaryButtonText: 'Done', primaryButtonOnSelected: onClose }
    : {
        primaryButtonText: mechanism === 'Bill payment' ? 'Pay Again' : 'Buy Again',
        primaryButtonBackgroundColor: colors.raDerizuFauxSalmon,
        // The sheet is told to close first, as onBuyAgain may open a page or a message of its own.
        // Without onBuyAgain the button just closes.
        primaryButtonOnSelected: () => {
          onClose();
          onBuyAgain?.();
        },
        secondaryButtonText: 'Close',
        secondaryButtonOnSelected: onClose,
      };

  // Sections are keyed by the label of their first row and rows by their own label. Labels must
  // therefore differ within a section, and first labels must differ between sections.
  return (
    <GenericModal {...buttons} visible={visible} heading="VIEW DETAILS" maxHeight={0.95} onCloseButtonPress={onClose}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.body}>
        <HorizontalLineDivider />
        {hasFailed && !!order.failureReason && <FailureNotice reason={order.failureReason} />}
        <View style={styles.row}>
          <PurchasePicture imageId={order.productImageId} size={48} />
          <View style={styles.fill}>
            <CustomText value={order.productName} style={[text.bold, text.large]} />
            <CustomText value={mechanism} style={[text.regular, text.quiet]} />
          </View>
          {mechanism === 'Voucher code' && !hasFailed && (
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel="Share"
              onPress={() => shareDigitalVoucher(order)}
              style={styles.share}
            >
              <View style={styles.pointingUp}>
                <SignOutIcon size={32} testID="share-icon" />
              </View>
            </TouchableOpacity>
          )}
        </View>
        {sections.map((rows, position) => (
          <View key={rows[0]?.label} style={styles.section}>
            <HorizontalLineDivider color={position > 0 ? colors.skyLight : undefined} marginBottom={4} />
            {rows.map((row) => (
              <DetailRowView key={row.label} {...row} />
            ))}
          </View>
        ))}
      </ScrollView>
    </GenericModal>
  );
}

/**
 * Does nothing without a code. For product 'Game Card' and code 'AB12' the message is "Game Card"
 * on one line and "Voucher code: AB12" on the next; without a name the first line is empty.
 */
function shareDigitalVoucher({ productName, voucherCode }: DigitalOrderHistoryItem) {
  if (voucherCode) shareText({ message: `${productName ?? ''}\nVoucher code: ${voucherCode}` });
}

/**
 * The accessible flag groups the icon and both texts, so a screen reader takes the title and the
 * reason as one element.
 */
function FailureNotice({ reason }: { reason: string }) {
  return (
    <View accessible style={[styles.row, styles.notice]}>
      <ErrorIllustration size={32} color={colors.errorBase} />
      <View style={styles.fill}>
        <CustomText value="Your purchase failed" style={text.bold} />
        <CustomText value={reason} style={text.semiBold} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: 12, paddingHorizontal: theme.margin, paddingBottom: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  notice: { padding: 12, borderRadius: theme.borderRadius, backgroundColor: colors.errorLight },
  share: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.borderRadius,
    backgroundColor: colors.skyLight,
  },
  pointingUp: { transform: [{ rotate: '-90deg' }] },
  section: { gap: 4 },
});
