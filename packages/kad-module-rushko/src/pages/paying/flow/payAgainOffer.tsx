import { useIsFocused } from '@react-navigation/native';
import type { OrderGroup } from 'kad-contracts/orders';
import {
  ask,
  endsAtSignOut,
  getStore,
  navigationRef,
  safeNavigate,
  showToast,
  ToastyType,
  whenScreenIsFree,
  withLoader,
  writeFailureText,
} from 'kad-engine';
import { getNetworkStatus } from 'kad-platform/network';
import { Fonts, theme } from 'kad-ui-library';
import { useEffect } from 'react';
import { cancelOrderGroup } from '../../../customer/orders/api';
import { forgetGroup } from '../../../customer/orders/loading/commitGroups';
import { getSingleOrderGroupAndCommitToStore } from '../../../customer/orders/loading/singleGroup';
import { sendCanceledOrderAnalytics, sendFailedPaymentAnalytics } from '../../../customer/orders/orderEvents';
import {
  awaitsAnotherPayment,
  getPendingOrders,
  getRetryPaymentOrderGroups,
  isGroupCancelled,
} from '../../../customer/orders/status';
import type { PaidThing } from '../../../customer/payments/owners';
import { FeatureFlagKey } from '../../../session/flags';
import { isUserFeatureFlagEnabled } from '../../../session/selectors';
import { deliveryState } from '../../../store';
import { getMonetaryValue } from '../../../text/money';
import { BoldMarkdownStyledText } from '../../../ui/text/BoldMarkdownStyledText';
import { fetchDigitalSubOrder } from '../../digital/api';
import type { HomeRouteParams } from '../../home/screens';
import { cancelPaymentMessage, getCancelPaymentMessageV2 } from './cancellationTexts';
import { dropLaterSteps, isEarlierGroup } from './laterSteps';

const HOME = 'kad-module-rushko-Home';

// After a failed payment Home offers each unpaid order once per visit, and pages that open unasked wait for that. The
// offer is no effect of Home: a slow phone runs those only after such a page has opened.

const offeredIds = new Set<string>();
let stopOffers: (() => void) | undefined;
/** Home's route gets its new parameters only when the tabs have rendered. */
let isArriving = false;

export function goHomeAfterPayment(params: HomeRouteParams & { failed: boolean }) {
  stopOffers?.();
  safeNavigate(HOME, params);
  isArriving = params.failed;
  if (params.failed) awaitNextOffer();
  else dropLaterSteps();
}

function awaitNextOffer() {
  stopOffers = whenScreenIsFree(offerNext, { holdsPages: true, isDue: () => isHomeAfterFailure() && !!nextGroup() });
}

function isHomeAfterFailure() {
  const route = navigationRef.getCurrentRoute();
  const isThere = route?.name === HOME && !!(route.params as HomeRouteParams | undefined)?.failed;
  if (isThere) isArriving = false;
  return isThere || isArriving;
}

const nextGroup = () =>
  getRetryPaymentOrderGroups(deliveryState().orders.orderGroups).find(({ id }) => !offeredIds.has(id));

function offerNext() {
  // By the customer's answer Home has rendered, or has been left.
  isArriving = false;
  const group = nextGroup();
  if (group) {
    offeredIds.add(group.id);
    offerToPayAgain(group);
  }
  awaitNextOffer();
}

/** For Home. `failed` is its parameter. */
export function useNewOffersPerVisit(failed?: boolean) {
  const isFocused = useIsFocused();
  useEffect(() => (isFocused ? () => offeredIds.clear() : undefined), [isFocused]);

  // A lost network takes Home, with the offer that is open or about to open.
  useEffect(() => {
    if (!isFocused || !failed) return;
    return () => {
      if (getNetworkStatus().isConnected !== false) return;
      whenScreenIsFree(() => goHomeAfterPayment({ failed }), { onlyOnTabs: true });
    };
  }, [isFocused, failed]);
}

function offerToPayAgain(group: OrderGroup) {
  const reason = group.latestPaymentMethod?.method?.failureMessage;
  const [newest] = getPendingOrders(deliveryState().orders.orderGroups);
  const isEarlier = newest?.orderGroupId !== group.id || isEarlierGroup(group.id);
  const amount = getMonetaryValue(group.totals?.totalOwing, group.totals?.priceFactor);
  const which = isEarlier ? `Your earlier order of ${amount} has not been paid.\n\n` : '';
  sendFailedPaymentAnalytics(group);
  askAboutFailedPayment(
    `${which}${reason ? `Reason: ${reason}\n\n` : ''}Please retry payment to process your order.`,
    { paidFor: 'order', orderGroupId: group.id, previousPageName: 'HOME' },
    { onCancel: () => withLoader(() => cancel(group)), signal: whileUnpaid(group.id) },
  );
}

let stopWatching: (() => void) | undefined;

/** Aborted when the order has been paid or cancelled, perhaps on another phone. Only one offer is open at a time. */
function whileUnpaid(orderGroupId: string) {
  const unpaid = new AbortController();
  stopWatching?.();
  stopWatching = getStore()?.subscribe(() => {
    if (getRetryPaymentOrderGroups(deliveryState().orders.orderGroups).some(({ id }) => id === orderGroupId)) return;
    stopWatching?.();
    unpaid.abort();
  });
  return unpaid.signal;
}

export async function offerToPayDigitalOrderAgain(digitalOrderId: string) {
  const payment = (await fetchDigitalSubOrder(digitalOrderId)).result?.paymentDetails;
  if (payment?.status !== 'failed') return;
  whenScreenIsFree(() => askAboutFailedPayment(payment.failureReason, { paidFor: 'digitalOrder', digitalOrderId }), {
    onlyOnTabs: true,
  });
}

function askAboutFailedPayment(
  message: string | undefined,
  order: PaidThing & { previousPageName?: string },
  { onCancel, signal }: { onCancel?: () => void; signal?: AbortSignal } = {},
) {
  ask({
    title: 'Order Payment Failed',
    message,
    dismissable: false,
    primary: ['Retry Payment', () => safeNavigate('kad-module-rushko-RetryPaymentMethods', order)],
    primaryButtonColor: theme.colors.raDerizuFauxSalmon,
    secondary: ['Cancel Order', onCancel],
    signal,
  });
}

const COULD_NOT_CANCEL = 'Your delivery could not be cancelled.';

const cancel = endsAtSignOut(async (step, { id }: OrderGroup) => {
  const group = await step(getSingleOrderGroupAndCommitToStore(id, HOME, true));
  if (!group) return showToast({ message: COULD_NOT_CANCEL, type: ToastyType.Error });
  if (!awaitsAnotherPayment(group) && !isGroupCancelled(group)) {
    const message = 'This order is no longer waiting for a payment, so it was not cancelled.';
    return showToast({ message, type: ToastyType.Info, toastyTimer: 5000 });
  }
  const outcome = await cancelOrderGroup(group.id);
  if (outcome === 'signed out') return;
  // Whatever the outcome: it may have been cancelled elsewhere, and must not be offered again then.
  const reloaded = await getSingleOrderGroupAndCommitToStore(group.id, HOME, true);
  if (outcome.state !== 'done' && !(reloaded && isGroupCancelled(reloaded))) {
    const message = writeFailureText(outcome, COULD_NOT_CANCEL);
    showToast({ message, type: ToastyType.Error });
    return;
  }
  if (!reloaded) forgetGroup(group.id);
  sendCanceledOrderAnalytics(group);
  tellOfCancellation(group);
});

function tellOfCancellation(group: OrderGroup) {
  if (!isUserFeatureFlagEnabled(FeatureFlagKey.EnableSlotDisplayV2)) {
    const message = cancelPaymentMessage(group.orders?.[0]?.serviceOptionId, group.orders?.length ?? 0);
    showToast({ message, type: ToastyType.Success });
    return;
  }
  const message = (
    <BoldMarkdownStyledText
      text={getCancelPaymentMessageV2(group)}
      fontColor={theme.colors.greyLight}
      fontFamily={Fonts.OpenSansSemiBold600}
      textAlign="left"
    />
  );
  showToast({ message, type: ToastyType.Error, hasDismissButton: true });
}
