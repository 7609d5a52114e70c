import type { OrderAmendmentPaymentResult, OrderEventMessage } from 'kad-contracts/orderEvents';
import type { OrderGroup } from 'kad-contracts/orders';
import type { AmendmentCheckoutRequest, AmendmentCheckoutResponse } from 'kad-contracts/placedOrders';
import { ask, navigationRef, safeNavigate, whenScreenIsFree, withLoader } from 'kad-engine';
import { reportFailedWrite } from '../../../api/reportFailure';
import { home } from '../../../navigation/resets';
import { deliveryActions, deliveryState } from '../../../store';
import { areOrderCartsSameAsGroup } from '../../cart/rules/comparison';
import { getClientDetails } from '../../payments/clientDetails';
import { PaymentsFallbackTimerKey } from '../../payments/fallbackTimerKey';
import { tellPaymentRefused } from '../../payments/messages';
import {
  endPaymentCountdown,
  endPaymentWait,
  isPaymentAwaited,
  startPaymentCountdown,
  withPaymentWait,
} from '../../payments/paymentWait';
import { checkoutAmendableOrder } from '../api';
import { getSingleOrderGroupAndCommitToStore } from '../loading/singleGroup';
import { selectAddressByOrderGroupId, selectOrderGroupById } from '../selectors';
import { isAmendingOrderInProgress } from '../status';
import { selectOrderCarts } from './selectors';
import { stageOfChange } from './stage';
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
    const outcome = await checkoutAmendableOrder(request);
    if (outcome === 'signed out') return undefined;
    if (outcome.state !== 'done') reportFailedWrite(outcome, 'Failed to check out the change of an order');
    if (!isAwaited()) return undefined;
    const result = outcome.state === 'done' ? outcome.result : undefined;
    if (outcome.state === 'refused') tellPaymentRefused();
    else if (!result?.requires3DS) awaitAmendmentResult(orderGroupId);
    return result;
  });
}

/**
 * Keeps the loader up until the result comes or the order shows that its hold has ended. When it is still held after the
 * last round, the customer can pay again.
 */
export function awaitAmendmentResult(orderGroupId: string, roundsLeft = ROUNDS): void {
  startPaymentCountdown(WAIT, async (isAwaited) => {
    const group = await getSingleOrderGroupAndCommitToStore(orderGroupId, undefined, true);
    if (!isAwaited()) return;
    if (group && !isAmendingOrderInProgress([group])) {
      endPaymentWait(WAIT);
      const isDeclined = wasDeclined(group);
      if (!isDeclined && !holdsChange(group)) return leaveLapsedChange();
      forgetAmendment();
      openChangedOrder(orderGroupId, { paymentSuccessful: !isDeclined, walletCredited: false });
    } else if (roundsLeft > 1) awaitAmendmentResult(orderGroupId, roundsLeft - 1);
    else if (group) offerToPayAgain(orderGroupId);
    else offerToLookAgain(orderGroupId);
  });
}

const IN_DOUBT = "We couldn't confirm your payment";

/** Nobody knows whether the order is still paused. */
function offerToLookAgain(orderGroupId: string) {
  const lookAgain = () => {
    awaitAmendmentResult(orderGroupId, 1);
    endPaymentCountdown(WAIT);
  };
  openChangedOrder(orderGroupId);
  ask({
    title: IN_DOUBT,
    message: 'You may have slow internet connectivity.',
    primary: ['Check Again', lookAgain],
    secondary: ['Close'],
  });
}

function offerToPayAgain(orderGroupId: string) {
  openChangedOrder(orderGroupId);
  ask({
    title: IN_DOUBT,
    message: 'Your delivery is still paused.',
    primary: ['Try Again', () => resumeEditing(orderGroupId)],
    secondary: ['Close'],
  });
}

/** With the products as the customer has left them. */
function resumeEditing(orderGroupId: string) {
  const order = selectOrderGroupById(orderGroupId)(deliveryState())?.orders?.[0];
  if (order) safeNavigate('kad-module-rushko-EditProducts', { order, previousPageName: 'SplashScreen' });
}

/** The bank's message may be that of an earlier payment, so the order must also lack the change. */
const wasDeclined = (group: OrderGroup) =>
  !holdsChange(group) && !!group.orders?.some(({ latestCardPayment }) => latestCardPayment?.paymentMessage);

const holdsChange = (group: OrderGroup) => areOrderCartsSameAsGroup(selectOrderCarts(deliveryState()), group);

/** The shop has let the order go on, because its hold was over. From its page it can be paused again. */
export function leaveLapsedChange() {
  const { orderGroupId } = deliveryState().orderCart;
  if (!orderGroupId || stageOfChange() !== 'lapsed') return;
  const group = selectOrderGroupById(orderGroupId)(deliveryState());
  const isLost = !group || !holdsChange(group);
  forgetAmendment();
  openChangedOrder(orderGroupId);
  ask({
    title: 'Your order is no longer paused',
    message: isLost ? "Your changes weren't made in time. Your order will proceed as initially placed." : undefined,
    primary: ['Got it'],
  });
}

/** Only the result of the change that this phone holds counts, and only once. */
export async function handleAmendmentResult(message: OrderEventMessage) {
  const { orderGroupId } = deliveryState().orderCart;
  if (!orderGroupId || (message.orderGroupId && message.orderGroupId !== orderGroupId)) return;
  const isAwaited = isPaymentAwaited(WAIT);
  const isInFront = isAwaited || isBeingEdited();
  const group = await withLoader(() => getSingleOrderGroupAndCommitToStore(orderGroupId, undefined, true));
  if (deliveryState().orderCart.orderGroupId !== orderGroupId) return;
  // A result ends the hold: while the order is still paused, this one is late and belongs to a former change. When the
  // order cannot be loaded, only a result that is awaited counts.
  if (group ? isAmendingOrderInProgress([group]) : !isAwaited) return;

  endPaymentWait(WAIT);
  forgetAmendment();
  if (isInFront) return openChangedOrder(orderGroupId, message);
  // It comes late: the customer was told that the payment is in doubt, and may have begun something else, or may take
  // the change up again from the dialog that said so.
  whenScreenIsFree(() => {
    if (!isBeingEdited()) whenScreenIsFree(() => openChangedOrder(orderGroupId, message), { opensPage: true });
  });
}

/** The pages of its payment lie over its products. */
const isBeingEdited = () =>
  !!navigationRef.getRootState()?.routes.some(({ name }) => name === 'kad-module-rushko-EditProducts');

export function forgetAmendment() {
  dropChanges();
  deliveryActions().orderCart.resetCartStoreStateData();
}

/** Only Home stays behind the order: no way back may lead into the finished change. */
function openChangedOrder(orderGroupId: string, amendPaymentResult?: OrderAmendmentPaymentResult) {
  const detail = { name: 'kad-module-rushko-OrderDetail', params: { orderGroupId, amendPaymentResult } };
  if (navigationRef.isReady()) navigationRef.reset({ index: 1, routes: [home, detail] });
}
