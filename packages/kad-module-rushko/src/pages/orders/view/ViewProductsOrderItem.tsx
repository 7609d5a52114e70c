/*
 * Draws one product line of an order and, when the product is a replacement, the out-of-stock
 * product it stands for. The replaced line is found by id in the same order, and its presence
 * switches on the icon, the text on who chose and the small second picture. The quantity line
 * depends on the order's display options and on how far picking and packing have come.
 */
import { Image } from 'expo-image';
import type { Order, OrderItem } from 'kad-contracts/orders';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { DisplayOptions } from '../../../customer/orders/constants';
import { getItemPrice } from '../../../customer/orders/rules/itemPrices';
import { getOrderItemDisplayName } from '../../../customer/orders/rules/items';
import { getProductNameWithWeight } from '../../../customer/orders/rules/picking';
import { oneOf } from '../../../customer/orders/status';
import { ReplaceIcon } from '../../../icons/backupIcons';
import { serviceOptionId } from '../../../serviceOptions';
import { getImageURIFromFileId } from '../../../shop/catalogue/images';
import { BasketItemNamePrice } from '../../basket/line/lineParts';
import { OutOfStockPill } from '../../product-cards/card/badges';

const { colors } = theme;

export function ViewProductsOrderItem({ order, item }: { order: Order; item: OrderItem }) {
  // The search covers all the order's lines, so it also finds one that the list itself leaves out
  // as fully replaced. An item without `replacementInfo` has no id to look for and is drawn as an
  // ordinary line.
  const replaced = order.orderItems?.find(({ id }) => id === item.replacementInfo?.replacedOrderItemId);
  // The quantity shows only when the order's products may be seen but not edited.
  return (
    <View style={styles.row}>
      <View style={styles.picture}>
        <Thumbnail item={item} size={61} />
        {replaced && (
          <View style={styles.replaceIcon}>
            <ReplaceIcon size={24} hasBackgroundColor hasBorder />
          </View>
        )}
      </View>
      <View style={styles.details}>
        {replaced && (
          <CustomText
            value={item.isAnAutoInjectedReplacement ? 'We selected' : 'You selected'}
            style={styles.chooser}
          />
        )}
        <BasketItemNamePrice
          displayName={getProductNameWithWeight(
            getOrderItemDisplayName(item),
            item.productMinInfo?.variableWeightOptions,
          )}
          priceText={getItemPrice(item, order.isCLPEUpdateDone)}
          priceColor={colors.greyLight}
        />
        {order.displayOptions?.viewAndEditProducts === DisplayOptions.OnlyShow && (
          <CustomText value={getQuantityToDisplay(item, order)} style={styles.quiet} />
        )}
        {replaced && (
          <View style={styles.replaced}>
            <Thumbnail item={replaced} size={30} />
            <View style={styles.replacedTexts}>
              <CustomText value={replaced.productMinInfo?.name ?? ''} style={styles.quiet} />
              <OutOfStockPill text="Out of Stock" />
            </View>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * Without an image address the source stays undefined; adding the query first would produce the
 * text "undefined?thumbnail". The picture is fitted inside its square, not cropped.
 */
function Thumbnail({ item, size }: { item: OrderItem; size: number }) {
  const uri = getImageURIFromFileId(item.productMinInfo?.imageId);
  const source = uri ? `${uri}?thumbnail` : undefined;
  return <Image source={source} contentFit="contain" accessibilityLabel="" style={{ width: size, height: size }} />;
}

/**
 * A status that is not in this list counts as packed, so a new status from before the end of
 * packing has to be added here. "pick-complete" belongs in it because packing has yet to start.
 */
const isNotYetPacked = oneOf(
  'payment-pending',
  'placed',
  'dropped',
  'accepted',
  'in-progress',
  'pick-complete',
  'pack-dropped',
  'pack-accepted',
  'pack-in-progress',
);

/** A one-day delivery is packed after it has been picked: from then on, what was packed counts. */
function getQuantityToDisplay(item: OrderItem, order: Order) {
  // Takes 2 resolved and none packed out of 3: the text is "Qty: 2/3" during "pack-in-progress"
  // and "Qty: 0/3" once a one-day order has a later status. Other services use `resolved`
  // throughout, and a missing count reads as 0.
  const isPacked = order.serviceOptionId === serviceOptionId.OneDay && !isNotYetPacked(order.status?.code);
  return `Qty: ${(isPacked ? item.packingPacked : item.resolved) ?? 0}/${item.quantity}`;
}

/**
 * `alignSelf` keeps the picture's box as tall as the picture. Without it the box would stretch to
 * the row's height, and the replace icon, placed from the bottom corner, would slide down away
 * from the picture.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingVertical: 12, borderTopWidth: 1, borderTopColor: colors.skyLighter },
  picture: { alignSelf: 'flex-start' },
  replaceIcon: { position: 'absolute', right: -4, bottom: -4 },
  details: { flex: 1, gap: 4 },
  chooser: { fontSize: 12, fontFamily: Fonts.OpenSansBold700, color: colors.brindleTeal },
  quiet: { fontSize: 12, color: colors.greyLighter },
  replaced: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 4 },
  replacedTexts: { flex: 1, alignItems: 'flex-start', gap: 4 },
});
