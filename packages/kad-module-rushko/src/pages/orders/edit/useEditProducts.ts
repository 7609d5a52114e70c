import { useIsFocused } from '@react-navigation/native';
import type { Order } from 'kad-contracts/orders';
import { ask, navigationRef, useHoldBack, useSendOnce, useStoreState, withLoader } from 'kad-engine';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { areOrderCartsSameAsGroup } from '../../../customer/cart/rules/comparison';
import { useBasketProducts } from '../../../customer/cart/useBasketProducts';
import { cancelAmendment, initiateAmendment, tellNoLongerAvailable } from '../../../customer/orders/amendment/hold';
import { refreshCarts } from '../../../customer/orders/amendment/loadCarts';
import { selectOrderCarts, selectOrderLineItems } from '../../../customer/orders/amendment/selectors';
import { hideOrderChange } from '../../../customer/orders/amendment/showOrderChange';
import { DisplayOptions } from '../../../customer/orders/constants';
import { selectOrderGroupById } from '../../../customer/orders/selectors';
import { home } from '../../../navigation/resets';
import { deliveryState, useDelivery } from '../../../store';
import { evaluateAmendedCarts, type Obstacle } from './checks';
import { updateOrder } from './updateOrder';

/** `isResumed`: the app has started and found the change still open. Otherwise the page before has opened it. */
export function useEditProducts(order: Order, isResumed: boolean) {
  const { orderGroupId = '' } = order;
  const carts = useDelivery(selectOrderCarts);
  const storeContexts = useDelivery(({ orderCart }) => orderCart.storeContexts);
  const group = useDelivery(selectOrderGroupById(orderGroupId));
  const location = group?.address?.coordinates;
  const catalogue = useBasketProducts(useDelivery(selectOrderLineItems), true, { storeContexts, location });
  const [isUnloaded, setIsUnloaded] = useState(!isResumed && !carts.length);
  const [obstacle, setObstacle] = useState<Obstacle>();

  const { send: open } = useSendOnce(async () => {
    const opening = await initiateAmendment(order);
    setIsUnloaded(opening !== 'open');
    if (opening !== 'closed' && !isUnloaded) tellPaused();
  });
  const begin = useEffectEvent(() => {
    if (!isResumed) tellPaused();
    else if (!isEditable(orderGroupId)) tellNoLongerAvailable(order);
    else open();
  });
  useEffect(() => {
    begin();
  }, []);
  useRefreshOnReturn();

  const { send: handleUpdateOrder } = useSendOnce(async () => {
    const delivery = deliveryState();
    const terms = delivery.catalogue.firstDeliverySlot?.deliveryFeesAndMinimumOrderValues;
    const found = evaluateAmendedCarts(selectOrderCarts(delivery), terms);
    setObstacle(found);
    if (!found) await updateOrder(order, catalogue.products);
  });

  const handleActionClose = () =>
    ask({
      message: 'Do you want to discard the changes to your order?',
      primary: ['Yes', () => cancelAmendment(orderGroupId, () => leave(order))],
      secondary: ['No, Thanks'],
    });
  useHoldBack(handleActionClose);

  return {
    carts,
    records: catalogue.records,
    hasFailed: isUnloaded || catalogue.hasFailed,
    retry: () => (isUnloaded ? open() : catalogue.reload()),
    canUpdate: carts.length > 0 && !catalogue.hasFailed && !areOrderCartsSameAsGroup(carts, group),
    obstacle,
    closeObstacle: () => setObstacle(undefined),
    handleUpdateOrder,
    handleActionClose,
  };
}

/** Not under the bank's page, from whose app the customer returns in the middle of paying. */
function useRefreshOnReturn() {
  const isActive = useStoreState(({ appInfo }) => appInfo.appStatus === 'active');
  const isFocused = useIsFocused();
  const wasActive = useRef(isActive);
  useEffect(() => {
    if (isActive && !wasActive.current && isFocused) withLoader(refreshCarts);
    wasActive.current = isActive;
  }, [isActive, isFocused]);
  // The toast of the search page offers the way to this one, and would lie over the products.
  useEffect(() => {
    if (isFocused) hideOrderChange();
  }, [isFocused]);
}

const isEditable = (orderGroupId: string) =>
  selectOrderGroupById(orderGroupId)(deliveryState())?.orders?.some(
    ({ displayOptions }) => displayOptions?.viewAndEditProducts === DisplayOptions.ShowAndEdit,
  );

const tellPaused = () =>
  ask({
    title: 'Heads Up!',
    message: 'We have paused the delivery of your order until you are finished editing your products.',
    primary: ['Got It'],
  });

/** After a restart no page lies behind this one: the order's pages are put there. */
function leave(order: Order) {
  if (!navigationRef.isReady()) return;
  if (navigationRef.canGoBack()) return navigationRef.goBack();
  const detail = {
    name: 'kad-module-rushko-OrderDetail',
    params: { orderGroupId: order.orderGroupId, orderId: order.id },
  };
  navigationRef.reset({
    index: 2,
    routes: [home, detail, { name: 'kad-module-rushko-ViewProducts', params: { order } }],
  });
}
