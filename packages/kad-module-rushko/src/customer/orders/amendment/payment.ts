import type { OrderAmendmentPaymentResult, OrderEventMessage } from 'kad-contracts/orderEvents';
import type { OrderGroup } from 'kad-contracts/orders';
import type { AmendmentCheckoutRequest, AmendmentCheckoutResponse } from 'kad-contracts/placedOrders';
import { mayHaveBeenCarriedOut, navigationRef, rememberCustomer, withLoader } from 'kad-engine';
import { reportFailure } from '../../../api/reportFailure';
import { home } from '../../../navigation/resets';
import { deliveryActions, deliveryState } from '../../../store';
import { isOrderCartSameAsAmendOrder } from '../../cart/rules/comparison';
import { getClientDetails } from '../../payments/clientDetails';
import { PaymentsFallbackTimerKey } from '../../payments/fallbackTimerKey';
import { tellPaymentRefused, tellPaymentUnconfirmed } from '../../payments/messages';
import { endPaymentWait, startPaymentCountdown, withPaymentWait } from '../../payments/paymentWait';
import { checkoutAmendableOrder } from '../api';
import { getSingleOrderGroupAndCommitToStore } from '../loading/singleGroup';
import { getOrderByServiceOptionId } from '../rules/groups';
import { selectAddressByOrderGroupId } from '../selectors';
import { isAmendingOrderInProgress } from '../status';
import { selectOrderCarts } from './selectors';
import { dropChanges } from './sync';

const WAIT = PaymentsFallbackTimerKey.OrderAmendment;
const ROUNDS = 3;

/** Checks the change out. It owns the loader, tells its failures and, without 3-D Secure, waits for the result. */
export function checkoutAmendment(
  orderGroupId: string,
  card?: AmendmentCheckoutRequest['card'],
): Promise<AmendmentCheckoutResponse | undefined> {
  const deliveryAddressId = selectAddressByOrderGroupId(orderGroupId)(deliveryState())?.identifier;
  return withPaymentWait(WAIT, async (isAwaited) => {
    const request = { orderGroupId, deliveryAddressId, card, clientDetails: getClientDetails() };
    const response = await checkoutAmendableOrder(request);
    reportFailure(response, 'Failed to check out the change of an order');
    if (!isAwaited()) return undefined;
    if (!response.ok && !mayHaveBeenCarriedOut(response)) tellPaymentRefused();
    else if (!response.result?.requires3DS) awaitAmendmentResult(orderGroupId);
    return response.result ?? undefined;
  });
}

/** Keeps the loader up until the result comes or the order shows that its hold has ended. */
export function awaitAmendmentResult(orderGroupId: string, round = 1): void {
  startPaymentCountdown(WAIT, async (isAwaited) => {
    const group = await getSingleOrderGroupAndCommitToStore(orderGroupId, undefined, true);
    if (!isAwaited()) return;
    if (group && !isAmendingOrderInProgress([group])) {
      const result = wasDeclined(group) ? { paymentSuccessful: false, walletCredited: false } : undefined;
      forgetAmendment();
      openChangedOrder(orderGroupId, result);
    } else if (round < ROUNDS) awaitAmendmentResult(orderGroupId, round + 1);
    else tellPaymentUnconfirmed();
  });
}

/** The bank's message may be that of an earlier payment, so the order must also lack the change. */
function wasDeclined(group: OrderGroup) {
  return selectOrderCarts(deliveryState()).some((cart) => {
    const order = getOrderByServiceOptionId(group, cart.serviceOptionId);
    return order?.latestCardPayment?.paymentMessage && !isOrderCartSameAsAmendOrder([cart], order);
  });
}

/** A result that belongs to no change on this phone, or comes a second time, is ignored. */
export async function handleAmendmentResult(message: OrderEventMessage) {
  const { orderGroupId } = deliveryState().orderCart;
  if (!orderGroupId || (message.orderGroupId && message.orderGroupId !== orderGroupId)) return;
  const isSameCustomer = rememberCustomer();
  await withLoader(async () => {
    endPaymentWait(WAIT);
    forgetAmendment();
    await getSingleOrderGroupAndCommitToStore(orderGroupId, undefined, true);
  });
  if (isSameCustomer()) openChangedOrder(orderGroupId, message);
}

export function forgetAmendment() {
  dropChanges();
  deliveryActions().orderCart.resetCartStoreStateData();
}

/** Home and My Orders are put behind the order: no way back may lead into the finished change. */
function openChangedOrder(orderGroupId: string, amendPaymentResult?: OrderAmendmentPaymentResult) {
  const detail = { name: 'kad-module-rushko-OrderDetail', params: { orderGroupId, amendPaymentResult } };
  if (navigationRef.isReady())
    navigationRef.reset({ index: 2, routes: [home, { name: 'kad-module-rushko-MyOrders' }, detail] });
}
