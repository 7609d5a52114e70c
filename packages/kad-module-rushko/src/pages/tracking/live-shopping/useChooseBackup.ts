/*
 * Returns a function that takes an order item, loads its product and opens the backup chooser with
 * it. The order is read from the store at the time of the call, and its address decides whether
 * the stores have to be looked up first. If the product can't be found, the customer is told that
 * the change failed.
 */
import { useNavigation } from '@react-navigation/native';
import type { StoreContext } from 'kad-contracts/catalogue';
import type { Order, OrderItem } from 'kad-contracts/orders';
import { safeNavigate, useSendOnce } from 'kad-engine';
import { useRef } from 'react';
import { getCoverageInfo } from '../../../customer/addresses/coverage';
import { tellChangeFailed } from '../../../customer/orders/changeFailed';
import { selectOrderById } from '../../../customer/orders/selectors';
import { selectDeliveryAddressId } from '../../../session/selectors';
import { loadProductPage } from '../../../shop/catalogue/filters/loadProductPage';
import { deliveryState } from '../../../store';

/** Opens the backup chooser for an item, with the range of the stores that pick this order. */
export function useChooseBackup(orderId: string) {
  const navigation = useNavigation();
  // Kept in a ref, so filling it causes no render and the stores are looked up once for each order
  // while the screen is mounted.
  const storesByOrder = useRef(new Map<string, StoreContext[]>());

  /** Undefined means the stores of the customer's present address. */
  async function getOrderStoreContext({ id, address }: Order) {
    if (!address || address.identifier === selectDeliveryAddressId(deliveryState())) return undefined;
    if (!storesByOrder.current.has(id)) {
      const { failed, storeContexts } = await getCoverageInfo(address);
      // A failed lookup is not remembered, so the next press asks again. An empty list is
      // remembered, and ends up as undefined below.
      if (!failed) storesByOrder.current.set(id, storeContexts);
    }
    const stores = storesByOrder.current.get(id);
    return stores?.length ? stores : undefined;
  }

  const { send } = useSendOnce(async (_sending, orderItem: OrderItem) => {
    const order = selectOrderById(orderId)(deliveryState());
    if (!order || !orderItem.productId) return;
    const orderStoreContext = await getOrderStoreContext(order);
    const { result } = await loadProductPage({
      productIds: [orderItem.productId],
      customStoreContext: orderStoreContext,
    });
    // The customer may have left during the loading. Going on would open the chooser, or report a
    // failure, over another page.
    if (!navigation.isFocused()) return;

    const product = result?.products.find(({ id }) => id === orderItem.productId);
    if (product) {
      const previousScreen = 'LiveShoppingScreen';
      safeNavigate('kad-module-rushko-ProductBackupScreen', {
        product,
        orderItem,
        order,
        orderStoreContext,
        previousScreen,
      });
    } else {
      tellChangeFailed();
    }
  });
  return send;
}
