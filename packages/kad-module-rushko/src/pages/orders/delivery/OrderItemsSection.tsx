/*
 * Sums up the products of a delivery in one row that opens the full list, and offers to order them
 * again. The count, the pictures and the ids for reordering all come from the same filtered items.
 * The reorder button loads the current products for those ids first, and appears only once some
 * are found.
 */
import type { Order } from 'kad-contracts/orders';
import { safeNavigate, useLoad, useSendOnce } from 'kad-engine';
import { Button, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { DisplayOptions } from '../../../customer/orders/constants';
import { filterReplacedOrderItems, isScriptItem } from '../../../customer/orders/rules/items';
import { ShoppingBagIcon } from '../../../icons/checkoutIcons';
import { PRODUCT_LIST_PAGE_PATH } from '../../../shop/catalogue/api';
import { loadProductPage } from '../../../shop/catalogue/filters/loadProductPage';
import { getOrderItemsQuantity } from '../../../shop/catalogue/items';
import { ProductImageList } from '../../../shop/catalogue/ProductImageList';
import { OrderInfoSection } from '../ui/OrderInfoSection';
import { reorderDeliveryProducts } from './reorderDeliveryProducts';

/** How many items the delivery holds, a few of their pictures, and "Reorder". */
export function OrderItemsSection({ order }: { order: Order }) {
  // Without display options both are undefined, so the row offers neither editing nor reordering.
  const { viewAndEditProducts, reorder } = order.displayOptions ?? {};
  const isEditable = viewAndEditProducts === DisplayOptions.ShowAndEdit;
  const canReorder = reorder === DisplayOptions.ShowAndEdit;
  const items = filterReplacedOrderItems(order).orderItems ?? [];
  const count = getOrderItemsQuantity(items);
  // Items without product info are dropped before the cut, so they don't use up a place. Of seven
  // items with two lacking info, five pictures show, or three when reordering is allowed and the
  // button needs the room.
  const pictured = items.flatMap(({ productMinInfo }) => productMinInfo ?? []).slice(0, canReorder ? 3 : 5);
  // Script items can't be reordered from here, and items without a product id are left out too. If
  // no id remains, the button isn't mounted and nothing is loaded.
  const productIds = items.flatMap((item) => (isScriptItem(item) ? [] : (item.productMinInfo?.id ?? [])));

  return (
    <OrderInfoSection
      headerText={isEditable ? 'View or edit your products' : 'View your products'}
      bodyText={`${count} ${count > 1 ? 'Items' : 'Item'}`}
      leftIcon={<ShoppingBagIcon />}
      onPress={() => safeNavigate('kad-module-rushko-ViewProducts', { order })}
      sectionBodyComponent={
        <View style={styles.pictures}>
          <ProductImageList products={pictured} />
          {canReorder && productIds.length > 0 && <ReorderButton order={order} productIds={productIds} />}
        </View>
      }
    />
  );
}

function ReorderButton({ order, productIds }: { order: Order; productIds: string[] }) {
  // The limit equals the number of ids, so a single page has room for them all: 12 ids ask for 12
  // products.
  const list = { productIds, limit: productIds.length, url: PRODUCT_LIST_PAGE_PATH, showNotRangedProducts: false };
  // The ids are part of the key, so deliveries with different products don't share a result.
  const { data } = useLoad(['products to reorder', productIds], ({ signal }) => loadProductPage(list, { signal }));
  const products = data?.products ?? [];
  const { send } = useSendOnce(() => reorderDeliveryProducts(order, products));
  // Covers loading, a failed load and products that are no longer found. It comes after the hooks,
  // which must run in the same order on every render.
  if (!products.length) return null;
  return (
    <Button
      title="Reorder"
      width={104}
      height={44}
      borderRadius={22}
      fontSize={16}
      fontFamily={Fonts.OpenSansBold700}
      titleColor={theme.colors.white}
      buttonColor={theme.colors.brindleTeal}
      onPress={() => send()}
    />
  );
}

const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', alignItems: 'center', marginTop: 8, marginLeft: 66, marginRight: 16 },
});
