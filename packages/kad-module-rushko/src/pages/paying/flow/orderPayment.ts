// Where an event of an order's payment leads the customer:
//
// | event       | who waits for it, or is at the bank   | who chooses how to pay it again | who does something else   |
// | ----------- | ------------------------------------- | ------------------------------- | ------------------------- |
// | challenged  | the bank's page                       | later, the bank's page          | later, the bank's page    |
// | in-progress | Home                                  | Home                            | Home, if free             |
// | completed   | Home; what waits for later is dropped | the same                        | Home, if free             |
// | failed      | Home, a toast and the offer           | later, Home and the offer       | later, Home and the offer |
//
// - `holds` first drops an event that the order, loaded anew, does not confirm.
// - Later: when no form, dialog or loader is open, and only if the order still needs it (`leadToStepLater`).
// - Free: nothing is open, and the event is news. It is none when it comes again (`heardLast`), or when the order was
//   known as paid before any of its events was heard (`paidBefore`).
// - The offer: Home makes it once per visit for each unpaid order (`offeredIds`), even before its route has arrived
//   (`isArriving`), and says so when the order is not the newest.

import type { OrderEventMessage } from 'kad-contracts/orderEvents';
import {
  captureException,
  isScreenFree,
  limitWait,
  navigationRef,
  safeNavigate,
  whenSigningOut,
  withLoader,
} from 'kad-engine';
import { OrderStatusCodes } from '../../../customer/orders/constants';
import { forgetGroup } from '../../../customer/orders/loading/commitGroups';
import { getSingleOrderGroupAndCommitToStore } from '../../../customer/orders/loading/singleGroup';
import { processOrderForAnalytics } from '../../../customer/orders/orderEvents';
import { awaitsAnotherPayment, hasOrderPassedStatus } from '../../../customer/orders/status';
import { WebSocketEventCode } from '../../../customer/orders/trackingStates';
import { PaymentStatus } from '../../../customer/payments/constants';
import { PaymentsFallbackTimerKey } from '../../../customer/payments/fallbackTimerKey';
import { onFetchUserPaymentMethodsApiCall } from '../../../customer/payments/methods';
import type { PaymentOwner } from '../../../customer/payments/owners';
import { endPaymentWaitFor, isPaymentAwaited } from '../../../customer/payments/paymentWait';
import { openPaymentChallenge } from './challenge';
import { leadToStepLater, nextStepOf, storedGroup } from './laterSteps';
import {
  goHomeUnconfirmed,
  goHomeWithResultOf,
  handleOrderPaymentFallback,
  stopWatchingPayment,
  watchPaymentInProgress,
} from './orderResult';
import { goHomeAfterPayment } from './payAgainOffer';
import { payOrderAgain } from './retryPayment';

/** Of an order group. A change of its address is paid as part of it. */
export const orderPayment: PaymentOwner = {
  events: { [WebSocketEventCode.OrderPayment]: handleOrderPaymentEvents },
  holds,
  challenge: {
    recheck: ({ orderGroupId = '' }, isInFront) => handleOrderPaymentFallback(orderGroupId, isInFront),
    // Home then lists the order, whose row leads to the bank's page again.
    abandon: ({ orderGroupId = '' }) => getSingleOrderGroupAndCommitToStore(orderGroupId),
    async leave({ orderGroupId = '' }, { hasPageFailed, isInFront }) {
      const load = getSingleOrderGroupAndCommitToStore(orderGroupId, undefined, true);
      const group = await withLoader(() => limitWait()(load));
      if (!isInFront()) return true;
      if (group || hasPageFailed) goHomeWithResultOf(group);
      else goHomeUnconfirmed();

      // The bank may still decline, and its event may be lost.
      const isDeclined = !!group && awaitsAnotherPayment(group);
      if (!isDeclined && !hasPageFailed) watchPaymentInProgress(orderGroupId);
      return isDeclined || isKnownAsPaid(orderGroupId);
    },
  },
  retry: {
    fetchMethods: ({ orderGroupId }) => onFetchUserPaymentMethodsApiCall({ orderGroupId }),
    pay: ({ orderGroupId = '' }, method, cvv) => payOrderAgain(orderGroupId, method, cvv),
  },
};

const { Challenged, InProgress, Completed, Failed } = PaymentStatus;
const { PlaceOrder, RetryPayment, AddressChange } = PaymentsFallbackTimerKey;

async function holds({ status, orderGroupId }: OrderEventMessage) {
  // First, since the reload brings the payment that the event tells of.
  if (orderGroupId && !heardLast.has(orderGroupId) && isKnownAsPaid(orderGroupId)) paidBefore.add(orderGroupId);
  const load = orderGroupId && getSingleOrderGroupAndCommitToStore(orderGroupId, undefined, true);
  // The customer waits for what comes next, and only the offer to pay again needs the order itself.
  const inTime = load && (await (status === Failed ? load : limitWait()(load)));
  const group = inTime || (mayBeNewOrder(orderGroupId) ? await load : undefined);
  // Home would go on calling it declined. Once it can be loaded again, it is there again.
  if (orderGroupId && !group && status === Completed && wasDeclined(orderGroupId)) forgetGroup(orderGroupId);
  return !group || nextStepOf(group) === (status === Challenged || status === Failed ? status : undefined);
}

function wasDeclined(orderGroupId: string) {
  const group = storedGroup(orderGroupId);
  return !!group && awaitsAnotherPayment(group);
}

/** The last event of each order, up to the payment. */
const heardLast = new Map<string, string | undefined>();

/** Paid before any event of theirs was heard, as after a restart: those events come again, and lead nobody away. */
const paidBefore = new Set<string>();

whenSigningOut(() => {
  heardLast.clear();
  paidBefore.clear();
});

const isKnownAsPaid = (orderGroupId: string) =>
  !!storedGroup(orderGroupId)?.orders?.some((order) => hasOrderPassedStatus(order, OrderStatusCodes.PAYMENT_PENDING));

/** False for one that comes again: the customer may have gone on to something else. */
function rememberEvent({ status, orderGroupId }: OrderEventMessage) {
  const last = orderGroupId && heardLast.get(orderGroupId);
  if (last === status || last === Completed) return false;
  if (orderGroupId) heardLast.set(orderGroupId, status);
  return true;
}

function handleOrderPaymentEvents(event: OrderEventMessage) {
  const { status, orderGroupId = '', digitalOrderId, challenge } = event;
  if (digitalOrderId || !Object.values(PaymentStatus).some((known) => known === status)) return;
  const page = findPayingPage(orderGroupId);
  const isPayingAgain = page === 'kad-module-rushko-RetryPaymentMethods';
  const isAwaited = endOrderPaymentWait(orderGroupId) || (!!page && !isPayingAgain);
  const isNews = rememberEvent(event);
  const mayInterrupt = !paidBefore.has(orderGroupId) && isScreenFree({ opensPage: true });
  const mayGoHome = isAwaited || isPayingAgain || (isNews && mayInterrupt);
  stopWatchingPayment(orderGroupId);

  const leadTo = (step: PaymentStatus, open: () => void) =>
    isAwaited ? open() : leadToStepLater(orderGroupId, step, open);

  switch (status) {
    case Challenged:
      return leadTo(Challenged, () =>
        openPaymentChallenge(challenge?.challengeCompletionURL, { paidFor: 'order', orderGroupId }),
      );
    case InProgress:
      if (orderGroupId) watchPaymentInProgress(orderGroupId);
      if (mayGoHome) safeNavigate('kad-module-rushko-Home');
      return;
    case Completed:
      if (orderGroupId && isNews) processOrderForAnalytics(orderGroupId).catch(captureException);
      if (mayGoHome) goHomeAfterPayment({ showNotificationsOptInModals: true, failed: false });
      return;
    case Failed:
      // Home's toast speaks of the payment that the customer has just made.
      return leadTo(Failed, () =>
        goHomeAfterPayment({ showNotificationsOptInModals: true, isExternal: isAwaited, failed: true }),
      );
  }
}

/** True when the customer was waiting for this order's payment. */
const endOrderPaymentWait = (orderGroupId: string) =>
  endPaymentWaitFor(idsOf(orderGroupId), PlaceOrder, RetryPayment, AddressChange);

/** Until its call is answered, a new order is awaited by its carts, and only the order itself tells which these are. */
const mayBeNewOrder = (orderGroupId = '') =>
  !storedGroup(orderGroupId) && isPaymentAwaited(PlaceOrder) && !isPaymentAwaited(PlaceOrder, [orderGroupId]);

/** The page in front, when it pays for this order. */
function findPayingPage(orderGroupId: string) {
  const route = navigationRef.getCurrentRoute();
  switch (route?.name) {
    case 'kad-module-rushko-RetryPaymentMethods':
    case 'kad-module-rushko-PaymentChallengeScreen':
      return route.params.paidFor === 'order' && route.params.orderGroupId === orderGroupId ? route.name : undefined;
    case 'kad-module-rushko-SecureScreen':
      return !route.params.isAmendOrder && idsOf(orderGroupId).includes(route.params.orderId) ? route.name : undefined;
    default:
      return undefined;
  }
}

/** A new order is known by its carts until the service has answered. */
function idsOf(orderGroupId: string) {
  const orders = storedGroup(orderGroupId)?.orders ?? [];
  return [orderGroupId, ...orders.flatMap(({ id, cartId }) => [id, cartId])].filter((id) => id !== undefined);
}
