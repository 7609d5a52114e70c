/*
 * Draws one delivered product as a row, either a checkbox or read-only, with room for an action at
 * its end. The damaged item button that fills this room is defined here too. The row remembers
 * only how its tick looks, while the owner keeps the list of chosen items; one press flips both,
 * so they have to start out empty together.
 */
import type { OrderItem } from 'kad-contracts/orders';
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import { type ReactNode, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { RadioButton } from '../../../ui/controls/RadioButton';
import { getClaimedItemName, getDeliveredQuantity } from '../rules/claimableItems';
import { ProductPicture } from '../ui/ProductPicture';

const { colors } = theme;

interface ProductSelectItemProps {
  orderItem: OrderItem;
  isFirst: boolean;
  /** Without it the row is read-only. */
  toggleOrderItem?: (item: OrderItem) => void;
  action?: ReactNode;
}

/** Keeps its own tick, so that a press renders this row and no other. */
export function ProductSelectItem({ orderItem, isFirst, toggleOrderItem, action }: ProductSelectItemProps) {
  // The owner cannot reset this tick through a prop. When its list starts afresh, the row must be
  // mounted anew, which the product page achieves with a new key.
  const [isTicked, setIsTicked] = useState(false);
  // Shared by both kinds of row. A credited quantity takes precedence: with 1 credited out of 3
  // delivered the text is "Qty: 1", whereas a credited quantity of 0 or none falls back to 3.
  const product = (
    <>
      <ProductPicture imageId={orderItem.requestCreditProductInfo?.imageId} size={60} />
      <View style={styles.texts}>
        <CustomText value={getClaimedItemName(orderItem)} style={styles.name} />
        <CustomText
          value={`Qty: ${orderItem.refundInfo?.quantity || getDeliveredQuantity(orderItem)}`}
          style={styles.quantity}
        />
      </View>
    </>
  );
  // The action sits beside the pressable part and not inside it, so pressing it does not tick the
  // product. In a read-only row the picture and texts form one element for a screen reader.
  return (
    <View style={[styles.row, !isFirst && styles.ruled]}>
      {toggleOrderItem ? (
        <TouchableOpacity
          accessibilityRole="checkbox"
          aria-checked={isTicked}
          onPress={() => {
            setIsTicked((was) => !was);
            // The owner receives the item but not the new tick, and flips its own list to match.
            toggleOrderItem(orderItem);
          }}
          style={styles.product}
        >
          <RadioButton size={24} isChecked={isTicked} />
          {product}
        </TouchableOpacity>
      ) : (
        <View accessible style={styles.product}>
          {product}
        </View>
      )}
      {action}
    </View>
  );
}

/**
 * The fixed look comes after the spread, so the caller settles only what the button does and
 * whether it is disabled.
 */
export const DamagedItemButton = (button: { disabled: boolean; onPress: () => void }) => (
  <Button
    {...button}
    title="Item Damaged?"
    width="auto"
    height={32}
    paddingHorizontal={10}
    borderRadius={16}
    fontSize={12}
    fontFamily={Fonts.OpenSansBold700}
    buttonColor={colors.brindleTeal}
    titleColor={colors.white}
  />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  ruled: { borderTopWidth: 1, borderColor: colors.skyBase },
  product: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  texts: { flex: 1 },
  name: { fontFamily: Fonts.OpenSansSemiBold600, fontSize: 14, color: colors.charcoalbase },
  quantity: { fontFamily: Fonts.OpenSansRegular400, fontSize: 12, color: colors.greyLighter },
});
