/*
 * Draws one purchase of the history list as a pressable row with picture, status, date, name and
 * amount. The look follows from the order alone: a failed one is partly dimmed, and a bill payment
 * gets an extra line for its reference.
 */
import type { DigitalOrderHistoryItem } from 'kad-contracts/digital';
import { CustomText, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ChevronRightIcon } from '../../../icons/kitIcons';
import { getMonetaryValue } from '../../../text/money';
import { DigitalFulfilmentPatternId, DigitalOrderStatus } from '../constants';
import { PurchasePicture } from '../details/PurchasePicture';
import { formatDateShort } from '../details/sections';
import { text } from '../textStyles';

export function DigitalDeliveryListItem({ item, onPress }: { item: DigitalOrderHistoryItem; onPress: () => void }) {
  // False for an order that didn't fail, which React Native ignores as a style. It is applied to
  // the picture and the amount, so the status, date and name stay easy to read.
  const dimmed = item.status === DigitalOrderStatus.Failed && styles.dimmed;
  // May hold false, undefined or the reference. The double negation where it is used keeps an
  // empty reference from being rendered as loose text inside a View.
  const billReference = item.fulfilmentPattern === DigitalFulfilmentPatternId.BillPayment && item.tbpReferenceId;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      testID={`digital-delivery-list-item-${item.id}`}
      activeOpacity={0.7}
      onPress={onPress}
      style={styles.row}
    >
      <View style={dimmed}>
        <PurchasePicture imageId={item.productImageId} size={34} />
      </View>
      <View style={styles.texts}>
        <View style={styles.topLine}>
          <CustomText value={item.status} style={[text.semiBold, text.small]} />
          <CustomText value={formatDateShort(item.createdAt)} style={[text.regular, text.small, text.quiet]} />
        </View>
        <CustomText value={item.productName} style={text.semiBold} />
        {!!billReference && <CustomText value={billReference} style={[text.regular, text.small]} />}
      </View>
      <CustomText value={getMonetaryValue(item.amount)} style={[text.bold, text.small, dimmed]} />
      <ChevronRightIcon testID="chevron-right-icon" color={theme.colors.charcoalbase} />
    </TouchableOpacity>
  );
}

/**
 * The texts column takes the free width and so pushes the amount and the arrow to the right edge.
 * In the top line the date wraps below the status when both don't fit.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    paddingRight: 8,
    borderWidth: 1,
    borderColor: theme.colors.skyBase,
    borderRadius: theme.borderRadius,
  },
  texts: { flex: 1 },
  topLine: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  dimmed: { opacity: 0.4 },
});
