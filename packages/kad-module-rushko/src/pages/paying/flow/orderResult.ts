import type { OrderGroup } from 'kad-contracts/orders';
import {
  clearTimeoutByKey,
  hasOpenForm,
  isRequestCanceled,
  navigationRef,
  safeNavigate,
  setTimeoutByKey,
  whenScreenIsFree,
} from 'kad-engine';
import { MODULE_ID, PAYMENT_FALLBACK_TIMEOUT } from '../../../constants';
import { getSingleOrderGroupAndCommitToStore } from '../../../customer/orders/loading/singleGroup';
import { OrderService } from '../../../customer/orders/OrderService';
import { awaitsAnotherPayment } from '../../../customer/orders/status';
import { PaymentsFallbackTimerKey } from '../../../customer/payments/fallbackTimerKey';
import { tellPaymentUnconfirmed } from '../../../customer/payments/messages';
import { endPaymentWait, isPaymentAwaited, startPaymentCountdown } from '../../../customer/payments/paymentWait';
import { openPaymentChallenge } from './challenge';
import { goHomeAfterPayment } from './payAgainOffer';

// Where no event tells how an order's payment ended, the order group does.

const { PlaceOrder, RetryPayment, AddressChange } = PaymentsFallbackTimerKey;
const FURTHER_RECHECKS = 3;

export const endOrderPaymentWait = () => endPaymentWait(PlaceOrder, RetryPayment, AddressChange);

const PAYING_PAGES = ['OrderSummary', 'OrderSummaryPaymentMethods', 'RetryPaymentMethods', 'BankCards', 'SecureScreen'];

/** The customer has left the payment, and fills in something that going Home would lose. */
export const isInAnotherForm = () =>
  hasOpenForm() &&
  ![PlaceOrder, RetryPayment, AddressChange].some(isPaymentAwaited) &&
  !navigationRef.getRootState()?.routes.some(({ name }) => PAYING_PAGES.includes(name.replace(`${MODULE_ID}-`, '')));

/** A decline leads Home when the form has been sent or left, before any page that waits for that too. */
export const whenFormsHaveClosed = (goHome: () => void) =>
  void whenScreenIsFree(goHome, { holdsPages: true, isDue: () => !hasOpenForm() });

const reloadGroup = (orderGroupId: string) =>
  getSingleOrderGroupAndCommitToStore(orderGroupId, 'kad-module-rushko-OrderSummary', true);

/** With `failed`, Home offers to pay again. */
export const goHomeWithResultOf = (group?: OrderGroup | null) =>
  group && awaitsAnotherPayment(group) ? goHomeAfterPayment({ failed: true }) : safeNavigate('kad-module-rushko-Home');

function showResultOf(group: OrderGroup) {
  const challengeUrl = group.latestPaymentMethod?.challenge?.url;
  if (challengeUrl) openPaymentChallenge(challengeUrl, { paidFor: 'order', orderGroupId: group.id });
  else goHomeWithResultOf(group);
}

/** Reloads the group and goes on to the bank's page or Home. False when the group could not be loaded. */
export async function handleOrderPaymentFallback(orderGroupId: string, isAwaited = () => true): Promise<boolean> {
  const group = await reloadGroup(orderGroupId);
  if (group && isAwaited()) showResultOf(group);
  return !!group;
}

/** While the result is unknown the loader stays: the page under it could pay again. */
export function awaitOrderPayment(
  key: PaymentsFallbackTimerKey,
  orderGroupId: string,
  rechecksLeft = FURTHER_RECHECKS,
) {
  startPaymentCountdown(key, async (isAwaited) => {
    if ((await handleOrderPaymentFallback(orderGroupId, isAwaited)) || !isAwaited()) return;
    if (rechecksLeft > 0) awaitOrderPayment(key, orderGroupId, rechecksLeft - 1);
    else goHomeUnconfirmed();
  });
}

export function goHomeUnconfirmed() {
  safeNavigate('kad-module-rushko-Home');
  tellPaymentUnconfirmed();
}

/** After a call of the first payment flow has failed. `id` is the order's or its group's. */
export async function findOutAndGoHome(id: string) {
  const { result, error } = await OrderService.loadOrderGroupsNow();
  if (isRequestCanceled(error)) return;
  const group = result?.find((group) => group.id === id || group.orders?.some((order) => order.id === id));
  if (group) goHomeWithResultOf(group);
  else goHomeUnconfirmed();
}

const watchKey = (orderGroupId: string) => `payment_in_progress_${orderGroupId}`;

/** The customer is Home while the bank still decides. Should its last event be lost, a decline is told all the same. */
export function watchPaymentInProgress(orderGroupId: string) {
  const check = async () => {
    const group = await reloadGroup(orderGroupId);
    if (!group || !(awaitsAnotherPayment(group) || group.latestPaymentMethod?.challenge?.url)) return;
    if (isInAnotherForm()) whenFormsHaveClosed(() => showResultOf(group));
    else showResultOf(group);
  };
  setTimeoutByKey(watchKey(orderGroupId), check, PAYMENT_FALLBACK_TIMEOUT);
}

export const stopWatchingPayment = (orderGroupId: string) => clearTimeoutByKey(watchKey(orderGroupId));
