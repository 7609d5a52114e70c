/*
 * Shows one item of a credit request for review, with its price, the quantity chosen out of that
 * delivered, and the reason given. The row keeps no state of its own: it draws what the item holds
 * and sends changes out. Quantity presses go to changeCreditQuantity with the order item's id,
 * while the reason button opens the page where the reason is edited.
 */
import { getFormattedAmount, safePush } from 'kad-engine';
import { Button, CustomText, Fonts, QuantitySetter, theme } from 'kad-ui-library';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getOrderItemActualPrice } from '../../../customer/orders/rules/itemPrices';
import { getClaimedItemName, getDeliveredQuantity } from '../rules/claimableItems';
import type { CreditRequestItem } from '../slice';
import { ProductPicture } from '../ui/ProductPicture';
import { changeCreditQuantity, indexOfClaimItem } from './claimItems';

const { colors } = theme;

/** `memo`, because the compiler does not cache the rows of a mapped list one by one. */
export const CreditRequestReviewItem = memo(function CreditRequestReviewItem({ item }: { item: CreditRequestItem }) {
  // Memo compares the item by reference, so a change shows up only when the item arrives as a new
  // object; one altered in place would leave the old row on screen.
  const { orderItem, creditQuantity, selectedCreditRequestReason } = item;
  const name = getClaimedItemName(orderItem);
  // The delivered quantity is both the second number in the text and the setter's upper limit:
  // with 3 delivered and 2 chosen, the row reads "Qty selected: 2/3".
  const most = getDeliveredQuantity(orderItem);
  // The page finds its item by position, so the index is looked up from the id at the moment of
  // the press and not kept from an earlier render.
  const editReason = () =>
    safePush('kad-module-rushko-RequestClaimTellUsMore', {
      creditRequestItemIndex: indexOfClaimItem(orderItem.id),
      isEditClaimReason: true,
    });

  // The price is worked out from the order item alone, so it does not follow creditQuantity. The
  // plus and minus buttons pass on a step of 1 or -1, not the new quantity.
  return (
    <View style={styles.item}>
      <View style={styles.row}>
        <ProductPicture imageId={orderItem.requestCreditProductInfo?.imageId} size={61} />
        <View style={styles.texts}>
          <CustomText value={name} style={styles.name} />
          <CustomText value={`Qty selected: ${creditQuantity}/${most}`} style={styles.quantity} />
        </View>
        <CustomText value={getFormattedAmount(getOrderItemActualPrice(orderItem, 'delivered'))} style={styles.price} />
      </View>
      <View style={styles.row}>
        <View style={styles.setter}>
          <QuantitySetter
            isActive
            quantity={creditQuantity}
            maxAllowedQuantity={most}
            productName={name}
            onIncreasePress={() => changeCreditQuantity(orderItem.id, 1)}
            onDecreasePress={() => changeCreditQuantity(orderItem.id, -1)}
          />
        </View>
        <View style={styles.reason}>
          <Button
            title={selectedCreditRequestReason?.name}
            accessibilityHint={`Changes the reason for ${name}`}
            width="100%"
            height={40}
            paddingHorizontal={8}
            borderRadius={20}
            fontSize={14}
            fontFamily={Fonts.OpenSansSemiBold600}
            buttonColor={colors.skyLight}
            titleColor={colors.charcoalbase}
            onPress={editReason}
          />
        </View>
      </View>
    </View>
  );
});

/**
 * The setter and the reason share the row 2 to 3. With 300 to divide they get 120 and 180; with
 * less, the setter stays at 120 and the reason button gives way.
 */
const styles = StyleSheet.create({
  item: { gap: 8, paddingVertical: 16, borderBottomWidth: 1, borderColor: colors.skyBase },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  name: { fontFamily: Fonts.OpenSansSemiBold600, fontSize: 14, color: colors.charcoalbase },
  quantity: { fontFamily: Fonts.OpenSansRegular400, fontSize: 12, color: colors.greyLighter },
  price: { fontFamily: Fonts.OpenSansBold700, fontSize: 14, color: colors.charcoalbase },
  setter: { flex: 2, minWidth: 120 },
  reason: { flex: 3 },
});
