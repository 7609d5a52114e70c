/*
 * Runs payments through the app's own handlers in the shop that openShop sets up, and checks what
 * the customer ends up seeing: page, cover, toast and dialog. Retries start from aboutToRetry and
 * tips from aboutToTip; the tests then lose, hold or reorder answers and events through
 * shop.fails, backend.holdNext and shop.steer. The mobile number picks the payment flow, by event
 * or with an authorisation. The order of steps matters throughout, because a steer or a hold set
 * after the payment would come too late to affect it.
 */
import { StackActions } from '@react-navigation/native';
import { screen } from '@testing-library/react-native';
import { ask, isScreenFree, navigationRef, safeNavigate, signOut } from 'kad-engine';
import { analytics } from 'kad-platform/analytics';
import { useEffect } from 'react';
import { cancelOrderGroup } from '../../../customer/orders/api';
import { OrderService } from '../../../customer/orders/OrderService';
import { getRetryPaymentOrderGroups } from '../../../customer/orders/status';
import { openShop } from '../../../customer/orders/testing';
import { PaymentsFallbackTimerKey } from '../../../customer/payments/fallbackTimerKey';
import { withPaymentWait } from '../../../customer/payments/paymentWait';
import { showReturnComplete } from '../../../customer/returns/followedReturn';
import { deliveryState } from '../../../store';
import { handleDriverTipV2AndRating } from '../../orders/rating/tipAndRating';
import { goToTrackingScreenWhenDriverDeparts } from '../../tracking/liveScreens';
import { PaymentChallengeScreen } from '../bank/PaymentChallengeScreen';
import { SecureScreen } from '../bank/SecureScreen';
import { initiateFallbackCountdown, usePaymentsFallbackCountdown } from './fallbackCountdown';
import { dropLaterSteps, storedGroup } from './laterSteps';
import { goHomeWithResultOf } from './orderResult';
import { goHomeAfterPayment, useNewOffersPerVisit } from './payAgainOffer';
import { handleRetryPayment, handleRetryPaymentV2 } from './retryPayment';

type Shop = Awaited<ReturnType<typeof openShop>>;

/**
 * The function pay compares the mobile with this number: a match goes to handleRetryPaymentV2, the
 * other number to handleRetryPayment.
 */
const WITH_EVENTS = '+27820000001';
const OLDER_FLOW = '+27820000002';
/**
 * Last digits of the test cards, matched against the end of maskedCardNumber. Paying again with
 * 6789 ends in one charge, 3220 leads to the bank's page first, and 0002 is declined without a
 * charge.
 */
const [PAYS, ASKS_BANK, DECLINED] = ['6789', '3220', '0002'];
const RETRY_PAGE = { page: 'RetryPaymentMethods' };
/**
 * Spread into the expectations below: a page is covered while a payment is awaited, and has to be
 * free again once the wait is over.
 */
const COVERED = { isCovered: true };
const FREE = { isCovered: false };

/** A customer with a declined order, on the page that pays it again. */
async function aboutToRetry(mobile: string, pages?: Parameters<typeof openShop>[1]) {
  // The pages argument hands openShop real components, for tests that need a page's own code to
  // run, such as the hook in Home or the web view of the bank's page.
  const shop = await openShop(mobile, pages);
  const { orderGroupId } = await shop.orders(DECLINED);
  const { cards } = await shop.account();
  await shop.does(() => safeNavigate('kad-module-rushko-RetryPaymentMethods', { paidFor: 'order', orderGroupId }));

  // Calls the handler directly instead of pressing a button, so a second payment is held back by
  // payOnce and not by anything on the page.
  function pay(lastDigits: string) {
    const token = cards.find((card) => card.maskedCardNumber?.endsWith(lastDigits))?.token ?? '';
    if (mobile === WITH_EVENTS)
      return handleRetryPaymentV2(orderGroupId, { ecentricCardPayment: { token, cvv: '123' } });
    const clientDetails = { ipAddress: '' };
    return handleRetryPayment({ orderGroupId, cardToken: token, cardSecurityCode: '123', amount: 0, clientDetails });
  }
  // Reads the account afresh at each call, so the number covers the charges made up to that
  // moment.
  const chargeCount = async () => (await shop.account()).charges.length;
  return { shop, orderGroupId, pay, chargeCount };
}

/**
 * Renders nothing: it exists to run the hook that brings up the offer to pay again at each visit.
 */
function Home() {
  useNewOffersPerVisit();
  return null;
}

// In this flow an accepted or unknown answer leads to awaitOrderPayment. The result then comes by
// event, or from the order itself when no event arrives in time.
describe('paying again, with the result by event', () => {
  test('two presses send one payment, and no countdown outlives its event', async () => {
    const { shop, pay, chargeCount } = await aboutToRetry(WITH_EVENTS);
    // Both calls start in the same turn, before a loader could be drawn. The second finds the
    // first one's wait through isPaymentAwaited and returns without sending.
    await shop.does(() => [pay(PAYS), pay(PAYS)], 1000);

    expect(shop.sees()).toMatchObject({ page: 'Home', params: { failed: false }, ...FREE, toast: undefined });
    expect(shop.backend.callsTo('/retry/')).toHaveLength(1);
    expect(await chargeCount()).toBe(1);
    // Fifteen seconds outlast the countdown, which ends between 9 and 11 seconds in the tests
    // below. One left running would show itself by leading away from MyOrders.
    await shop.does(() => safeNavigate('kad-module-rushko-MyOrders'), 15_000);
    expect(shop.sees().page).toBe('MyOrders');
  });

  test('an event that overtakes the answer leaves no countdown behind', async () => {
    const { shop, pay } = await aboutToRetry(WITH_EVENTS);
    // Holding the answer lets the event for the same payment arrive first.
    const answer = shop.backend.holdNext('/retry/');
    await shop.does(() => pay(PAYS), 1000);
    expect(shop.sees()).toMatchObject({ page: 'Home', ...FREE });

    // By now isAwaited() is false, so handleRetryPaymentV2 returns before awaitOrderPayment, which
    // would cover Home with nothing left to wait for.
    await shop.does((await answer).deliver);
    expect(shop.sees()).toMatchObject(FREE);
  });

  test.each([
    [PAYS, { page: 'Home', params: undefined }, 1],
    [DECLINED, { page: 'Home', params: { failed: true } }, 0],
    [ASKS_BANK, { page: 'PaymentChallengeScreen' }, 0],
  ])('with answer and event both lost, the order tells how card %s fared', async (card, result, charges) => {
    const { shop, pay, chargeCount } = await aboutToRetry(WITH_EVENTS);
    await shop.steer('silence', { on: true });
    // The request still reaches the backend, hence the one charge for card 6789. With its answer
    // lost the outcome is unknown rather than refused, so the wait goes on.
    await shop.fails({ path: '/retry/', loseAnswer: true });
    await shop.does(() => pay(card), 9000);
    expect(shop.sees()).toMatchObject({ ...RETRY_PAGE, ...COVERED, toast: undefined });

    // At 9 seconds the countdown still runs, and at 11 it is over and the order has been looked
    // up. Card 0002 then gives Home with failed: true, and card 3220 the bank's page.
    await shop.pass(2000);
    expect(shop.sees()).toMatchObject({ ...result, ...FREE });
    expect(await chargeCount()).toBe(charges);
  });

  test('an order that another phone has cancelled is told so, although the answer is lost', async () => {
    const { shop, orderGroupId, pay } = await aboutToRetry(WITH_EVENTS);
    await shop.does(() => cancelOrderGroup(orderGroupId));
    // With the answer lost, tellRefusal is not reached. The message has to come from the order
    // that is looked up when the countdown ends, within the 11 seconds below.
    await shop.fails({ path: '/retry/', loseAnswer: true });
    await shop.does(() => pay(PAYS), 11_000);
    expect(shop.sees()).toMatchObject({ page: 'Home', ...FREE, toast: 'This order was cancelled.' });
  });

  test('while the order cannot be loaded nobody can pay again, and the wait still ends', async () => {
    const { shop, pay } = await aboutToRetry(WITH_EVENTS);
    await shop.steer('silence', { on: true });
    // Looking up the order fails too, so neither answer, event nor order can tell the result.
    await shop.fails({ path: '/orders/groups', status: 503 });
    await shop.does(() => pay(PAYS), 35_000);
    expect(shop.sees()).toMatchObject({ ...RETRY_PAGE, ...COVERED });

    // The wait gives up somewhere between 35 and 45 seconds. Until then the cover keeps a second
    // payment from being sent, and the toast then leaves the result open instead of calling it a
    // failure.
    await shop.pass(10_000);
    expect(shop.sees()).toMatchObject({ page: 'Home', ...FREE, toast: "We're still confirming your payment." });
  });

  test('a refusal is told, and the next try goes through', async () => {
    const { shop, pay, chargeCount } = await aboutToRetry(WITH_EVENTS);
    // A 400 counts as a refusal: tellRefusal loads the group, finds it not cancelled, and leaves
    // the customer on the page that pays.
    await shop.fails({ path: '/retry/', status: 400, times: 1 });
    await shop.does(() => pay(PAYS));
    expect(shop.sees()).toMatchObject({ ...RETRY_PAGE, ...FREE, toast: 'Your payment could not be initiated.' });

    // This goes through only because the refusal has ended the wait; otherwise payOnce would
    // return at once. The single charge shows that the refused try took nothing.
    await shop.does(() => pay(PAYS), 1000);
    expect(await chargeCount()).toBe(1);
  });

  test("no page that pays lies under the bank's page", async () => {
    const { shop, pay } = await aboutToRetry(WITH_EVENTS);
    await shop.does(() => pay(ASKS_BANK), 1000);
    expect(shop.sees()).toMatchObject({ page: 'PaymentChallengeScreen', ...FREE });

    // Going back must skip the page that pays, or the customer could send a second payment while
    // the bank still decides on the first.
    await shop.does(() => navigationRef.goBack());
    expect(shop.sees().page).toBe('Home');
  });

  // Calls the web view's own callbacks, so the real PaymentChallengeScreen must have been given to
  // openShop and be open; getByTestId throws otherwise.
  function breakOffTheBanksPage() {
    const page = screen.getByTestId(/3d-secure-web-view/).props;
    page.onLoadEnd();
    page.onError({ nativeEvent: { url: 'https://bank.example/', description: 'Connection lost', code: -1 } });
  }

  test("a payment that was declined is not still being confirmed when the bank's page fails after it", async () => {
    const { shop, pay } = await aboutToRetry(WITH_EVENTS, { PaymentChallengeScreen });
    await shop.does(() => pay(ASKS_BANK), 1000);
    // Events stop only now, because the challenge had to come by one to open the bank's page
    // within a second.
    await shop.steer('silence', { on: true });
    // Five minutes run out the challenge that nobody approved. The order is then declined while
    // the app has heard nothing, so the broken page has to look it up.
    await shop.steer('clock', { advanceMs: 5 * 60_000 });
    await shop.does(breakOffTheBanksPage, 2000);
    expect(shop.sees()).toMatchObject({ page: 'Home', params: { failed: true }, ...FREE, toast: undefined });
  });

  test("a service that hangs keeps nobody on a bank's page that has failed", async () => {
    const { shop, pay } = await aboutToRetry(WITH_EVENTS, { PaymentChallengeScreen });
    await shop.does(() => pay(ASKS_BANK), 1000);
    // This answer is not delivered, so the look-up that follows the broken page has to give up by
    // itself within eight seconds.
    shop.backend.holdNext('/orders/groups');
    await shop.does(breakOffTheBanksPage, 8000);
    expect(shop.sees()).toMatchObject({ page: 'Home', ...FREE, toast: "We're still confirming your payment." });
  });

  test.each([
    [PAYS, 'Home', 0],
    [ASKS_BANK, 'PaymentChallengeScreen', 1],
  ])('an order that is slow to come keeps nobody from what follows card %s', async (card, page, unpaid) => {
    const { shop, pay } = await aboutToRetry(WITH_EVENTS);
    // Nine holds rather than one, so that repeated loads of the order hang as well as the first.
    for (let calls = 0; calls < 9; calls++) shop.backend.holdNext('/orders/groups');
    await shop.does(() => pay(card), 7000);
    expect(shop.sees()).toMatchObject({ page, ...FREE });
    // The store must reflect the outcome without waiting for a loaded order: card 6789 takes the
    // order off the list of those to pay again, card 3220 leaves it there.
    expect(getRetryPaymentOrderGroups(deliveryState().orders.orderGroups)).toHaveLength(unpaid);
  });

  test("another order's events leave the bank's page and the wait for this payment alone", async () => {
    const { shop, pay } = await aboutToRetry(WITH_EVENTS);
    // Paid before the events are silenced, so that this other order is already settled when its
    // events are sent again below.
    const { orderGroupId: other } = await shop.orders(PAYS);
    await shop.steer('silence', { on: true });
    const answer = shop.backend.holdNext('/retry/');
    await shop.does(() => pay(ASKS_BANK), 100);
    // The wait was given the id of the order being paid, so neither status of another order may
    // end it or move the page.
    for (const status of ['in-progress', 'completed']) {
      await shop.receives({ code: 'payment.order', status, orderGroupId: other });
      expect(shop.sees()).toMatchObject({ ...RETRY_PAGE, ...COVERED });
    }
    // With events silent, the challenge is found when the countdown that follows the answer has
    // run out, inside these 11 seconds.
    await shop.does((await answer).deliver, 11_000);
    await shop.receives({ code: 'payment.order', status: 'completed', orderGroupId: other }, 1000);
    expect(shop.sees()).toMatchObject({ page: 'PaymentChallengeScreen', ...FREE });
  });

  const STATUSES = ['failed', 'challenged', 'in-progress', 'completed'];
  test.each(STATUSES)('a late "%s" changes nothing once the order is paid', async (status) => {
    // Calls that earlier cases left on the same spy are cleared, or their purchases could add to
    // the count of one expected at the end.
    const track = jest.spyOn(analytics, 'logEvent').mockClear();
    const { shop, orderGroupId, pay } = await aboutToRetry(WITH_EVENTS);
    await shop.does(() => pay(PAYS), 1000);
    // Leaves Home first, so that a late event which wrongly navigates there would be noticed.
    await shop.does(() => safeNavigate('kad-module-rushko-MyOrders'));
    const challenge = { challengeCompletionURL: 'https://bank.example/approve' };
    await shop.receives({ code: 'payment.order', status, orderGroupId, challenge }, 1000);
    expect(shop.sees()).toMatchObject({ page: 'MyOrders', toast: undefined, dialog: undefined });
    // The payment itself reported the purchase once; a late "completed" must not report the
    // revenue a second time.
    expect(track.mock.calls.filter(([name]) => name === 'revenue_complete_purchase')).toHaveLength(1);
  });

  test.each([
    ['that is new leads Home once', true, 'Home'],
    ['that is known as paid leads nobody away', false, 'MyOrders'],
  ])('the bank\'s "in-progress" for an order %s', async (_what, isNew, firstPage) => {
    const shop = await openShop(WITH_EVENTS);
    // Silence during the order keeps its result from the app when isNew is true, so the event
    // below is the first news of it. With false, the app already knows the order as paid.
    await shop.steer('silence', { on: isNew });
    const { orderGroupId } = await shop.orders(PAYS);
    await shop.steer('silence', { on: false });
    // The same event is sent twice, each time from MyOrders. A new order gives Home and then
    // MyOrders; a known one gives MyOrders both times.
    for (const page of [firstPage, 'MyOrders']) {
      await shop.does(() => safeNavigate('kad-module-rushko-MyOrders'));
      await shop.receives({ code: 'payment.order', status: 'in-progress', orderGroupId }, 1000);
      expect(shop.sees().page).toBe(page);
    }
  });

  test('an order that another phone has paid is neither offered for payment any more nor cancelled', async () => {
    const { shop, orderGroupId, pay } = await aboutToRetry(WITH_EVENTS);
    const dialog = () => shop.store.getState().ui.modal.config;
    // The offer to pay again does not open over the page that pays, so that page is left first.
    await shop.does(() => navigationRef.goBack());
    await shop.receives({ code: 'payment.order', status: 'failed', orderGroupId }, 1000);
    expect(shop.sees().dialog).toBe('Order Payment Failed');
    // Kept from the open dialog, so that it can be pressed after the order has been paid, like a
    // button on a dialog that is out of date.
    const cancel = dialog().secondaryAction;

    // Without events the app is not told that the payment below went through, which puts it in the
    // position of a phone that did not pay.
    await shop.steer('silence', { on: true });
    await shop.does(() => pay(PAYS), 500);
    await shop.does(() => cancel?.(), 2000);
    expect(shop.sees()).toMatchObject({ dialog: undefined, toast: expect.stringContaining('not cancelled') });
    // The order has to be checked before anything is sent: the toast alone would not show that no
    // cancel request went out.
    expect(shop.backend.callsTo('/cancel')).toEqual([]);
  });

  test('a decline whose last event is lost after "in-progress" is still told', async () => {
    const { shop, orderGroupId, pay } = await aboutToRetry(WITH_EVENTS);
    await shop.steer('silence', { on: true });
    await shop.does(() => pay(DECLINED));
    // This event ends the covered wait and leads Home, although the result is still open.
    await shop.receives({ code: 'payment.order', status: 'in-progress', orderGroupId });
    expect(shop.sees()).toMatchObject({ page: 'Home', params: undefined, ...FREE });

    // The order must still be followed after the cover has gone. Within 11 seconds the look-up
    // finds the decline and adds failed: true to Home.
    await shop.pass(11_000);
    expect(shop.sees().params).toEqual({ failed: true });
  });

  test("at each visit to Home, the driver's map waits for the offer to pay again", async () => {
    const { shop, orderGroupId } = await aboutToRetry(WITH_EVENTS, { Home });
    await shop.orders(PAYS);
    await shop.steer('advance', { what: 'order', to: 'departed' });
    await shop.pass(2000);
    // Asks for the driver's map while the page that pays is open; it has to stay closed there, and
    // also while Home shows its offer.
    await shop.does(goToTrackingScreenWhenDriverDeparts);
    expect(shop.sees()).toMatchObject(RETRY_PAGE);

    const OFFER = { page: 'Home', dialog: 'Order Payment Failed' };
    // Read from the store at each press, so the action belongs to the dialog that is open at that
    // moment.
    const dialog = () => shop.store.getState().ui.modal.config;
    await shop.receives({ code: 'payment.order', status: 'failed', orderGroupId }, 1000);
    expect(shop.sees()).toMatchObject(RETRY_PAGE);
    await shop.does(() => navigationRef.goBack(), 1000);
    expect(shop.sees()).toMatchObject(OFFER);
    // Accepting leads to the page that pays. Going back from there is a new visit to Home, so the
    // offer comes once more, still ahead of the map.
    await shop.does(() => dialog().primaryAction?.(), 1000);
    expect(shop.sees()).toMatchObject(RETRY_PAGE);
    await shop.does(() => navigationRef.goBack(), 1000);
    expect(shop.sees()).toMatchObject(OFFER);
    // Turning the offer down is what lets the waiting map open.
    await shop.does(() => dialog().secondaryAction?.(), 2000);
    expect(shop.sees()).toMatchObject({ page: 'TrackDriverScreen', dialog: undefined });
  });

  test('an offer that opens before Home has rendered does not come again over the page that pays', async () => {
    const { shop } = await aboutToRetry(WITH_EVENTS, { Home });
    const route = jest.spyOn(navigationRef, 'getCurrentRoute');
    // Makes the app take Home for the current page before Home has rendered, so the offer opens
    // earlier than Home's own hook could bring it.
    route.mockReturnValue({ key: 'home', name: 'kad-module-rushko-Home' });
    await shop.does(() => goHomeAfterPayment({ failed: true }), 500);
    expect(shop.sees()).toMatchObject({ page: 'Home', dialog: 'Order Payment Failed' });
    // The route is restored right after the press, so what follows runs on the true one. The offer
    // already shown has to count for this visit, or the hook would repeat it over the page that
    // pays.
    await shop.does(() => {
      shop.store.getState().ui.modal.config.primaryAction?.();
      route.mockRestore();
    }, 1000);
    expect(shop.sees()).toMatchObject({ ...RETRY_PAGE, dialog: undefined });
  });

  test('a late decline takes nobody away from another form', async () => {
    const shop = await openShop(WITH_EVENTS);
    const { orderGroupId } = await shop.orders(DECLINED);
    await shop.does(() => safeNavigate('kad-module-rushko-FindAddressScreen'));
    // Neither the progress nor the decline may close a form the customer is filling in.
    for (const status of ['in-progress', 'failed']) {
      await shop.receives({ code: 'payment.order', status, orderGroupId }, 1000);
      expect(shop.sees()).toMatchObject({ page: 'FindAddressScreen', ...FREE });
    }
    await shop.does(() => safeNavigate('kad-module-rushko-MyOrders'), 1000);
    expect(shop.sees().page).toBe('MyOrders');
    // The decline has waited through the form and MyOrders; reaching Home is what brings up the
    // result and the offer.
    await shop.does(() => navigationRef.dispatch(StackActions.popToTop()), 1000);
    expect(shop.sees()).toMatchObject({ page: 'Home', params: { failed: true }, dialog: 'Order Payment Failed' });
  });

  // The second case goes Home with a success but no order, so the later decline must be worded as
  // an earlier one even if the app cannot name what was paid for.
  test.each([
    ['an order', ({ orders }: Shop) => orders(PAYS)],
    [
      'what is no order, or has yet to be loaded',
      ({ does }: Shop) => does(() => goHomeAfterPayment({ failed: false })),
    ],
  ])(
    'once %s has been paid for, the decline of an earlier order says which one it is about',
    async (_what, paysFor) => {
      const shop = await openShop(WITH_EVENTS);
      // The decline is kept quiet while it happens, so that the event sent after the next payment
      // is the first to tell of it.
      await shop.steer('silence', { on: true });
      const { orderGroupId } = await shop.orders(DECLINED);
      await shop.steer('silence', { on: false });
      await shop.does(() => OrderService.loadOrderGroupsNow());
      await paysFor(shop);
      await shop.receives({ code: 'payment.order', status: 'failed', orderGroupId }, 1000);
      expect(shop.sees()).toMatchObject({ page: 'Home', params: { isExternal: false, failed: true } });
      // The amount needs two decimals: "R120.50" matches, "R120.5" does not.
      expect(shop.store.getState().ui.modal.config.message).toMatch(
        /^Your earlier order of R\d+\.\d\d has not been paid\./,
      );
    },
  );

  test.each([
    ['at once', DECLINED],
    ['after a while', ASKS_BANK],
  ])('an order that is paid again and declined %s is not called an earlier one', async (_when, card) => {
    const { shop, orderGroupId, pay } = await aboutToRetry(WITH_EVENTS);
    dropLaterSteps();
    // payOnce calls markAsLatest before it sends anything, so the order counts as the latest again
    // and its decline opens with the reason.
    await shop.does(() => pay(card), 1000);
    // Card 3220 stops at the bank's page, so this goes Home with the order still unpaid. The five
    // minutes below then let the challenge run out.
    if (card === ASKS_BANK) await shop.does(() => goHomeWithResultOf(storedGroup(orderGroupId)));
    await shop.steer('clock', { advanceMs: 5 * 60_000 });
    await shop.pass(1000);
    expect(shop.sees().dialog).toBe('Order Payment Failed');
    expect(shop.store.getState().ui.modal.config.message).toMatch(/^Reason: /);
  });

  test('no page gets ahead of the offer before Home has rendered', async () => {
    const { shop } = await aboutToRetry(WITH_EVENTS);
    let mayOpenPage: boolean | undefined;
    await shop.does(() => {
      goHomeAfterPayment({ failed: true });
      // Asked in the same turn as the navigation, before Home can render and open its offer.
      // Another page must already be held back at this point, or it would get in first.
      mayOpenPage = isScreenFree({ opensPage: true });
    });
    expect(mayOpenPage).toBe(false);
  });

  test('a completed return is announced after the offer that waited for the same dialog', async () => {
    const shop = await openShop(WITH_EVENTS);
    const { orderGroupId } = await shop.orders(DECLINED);
    const { hideModal } = shop.store.getActions().ui.modal;
    // Occupies the dialog, so that both the decline and the completed return have to wait behind
    // it.
    await shop.does(() => ask({ title: 'A question', primary: ['Okay'] }));
    await shop.receives({ code: 'payment.order', status: 'failed', orderGroupId }, 1000);
    await shop.does(() => showReturnComplete('a return'));
    // Closing the question lets the offer through first. The return follows when the offer is
    // closed in turn, so neither is lost and they do not overlap.
    await shop.does(hideModal, 1000);
    expect(shop.sees()).toMatchObject({ params: { failed: true }, dialog: 'Order Payment Failed' });
    await shop.does(hideModal, 1000);
    expect(shop.sees()).toMatchObject({ params: { returnId: 'a return' }, dialog: undefined });
  });

  test('a sign-out ends the wait', async () => {
    const { shop, pay } = await aboutToRetry(WITH_EVENTS);
    shop.backend.holdNext('/retry/');
    await shop.does(() => pay(PAYS), 100);
    expect(shop.sees()).toMatchObject(COVERED);

    // The held answer is still open here, so the sign-out itself has to end the wait, and without
    // a toast for whoever sees the app next.
    await shop.does(signOut);
    expect(shop.sees()).toMatchObject({ ...FREE, toast: undefined });
  });
});

// Here the calls themselves carry the result: initiatePayment starts the payment, then authorise
// charges it if bypass3DSecure is set, and otherwise SecureScreen opens.
describe('paying again, with an authorisation', () => {
  test.each([
    [PAYS, undefined, { page: 'Home', params: { failed: false } }, 1],
    [DECLINED, undefined, { page: 'Home', params: { failed: true } }, 0],
    [ASKS_BANK, undefined, { page: 'SecureScreen', params: { cvv: '123' } }, 0],
    [PAYS, '/process/', { page: 'Home', params: { failed: false } }, 1],
    [PAYS, '/payments$', { page: 'Home', params: { failed: false } }, 1],
  ])('card %s, with the answer of %s lost', async (card, path, result, charges) => {
    const { shop, pay, chargeCount } = await aboutToRetry(OLDER_FLOW);
    // Silence shows that this flow gets its result without help from events.
    await shop.steer('silence', { on: true });
    // The loss happens once. When it hits the start of the payment, payAgain sends the start
    // again, which is harmless because starting takes no money, and the card is still charged
    // once.
    if (path) await shop.fails({ path, loseAnswer: true, times: 1 });
    await shop.does(() => pay(card), 1000);

    expect(shop.sees()).toMatchObject({ ...result, ...FREE, toast: undefined });
    expect(await chargeCount()).toBe(charges);
  });

  test.each([
    ['before a call whose answer is lost', PAYS],
    ["while the bank's page is open", ASKS_BANK],
  ])('an order that is cancelled %s is called cancelled', async (_when, card) => {
    const { shop, orderGroupId, pay } = await aboutToRetry(OLDER_FLOW, { SecureScreen });
    const steps = [() => cancelOrderGroup(orderGroupId), () => pay(card)];
    // No limit is set here, so the repeated start loses its answer as well and payAgain ends in
    // findOutAndGoHome, not in a refusal.
    if (card === PAYS) await shop.fails({ path: '/payments$', loseAnswer: true });
    else steps.reverse();
    for (const step of steps) await shop.does(step, 1500);
    expect(shop.sees()).toMatchObject({ page: 'Home', ...FREE, toast: 'This order was cancelled.' });
  });
});

test.each([
  ['by event', WITH_EVENTS],
  ['with an authorisation', OLDER_FLOW],
])('paying %s is refused for an order that another phone has cancelled, and says so', async (_how, mobile) => {
  const { shop, orderGroupId, pay } = await aboutToRetry(mobile);
  await shop.does(() => cancelOrderGroup(orderGroupId));
  // Here the answer does arrive, as a refusal. In both flows tellRefusal then loads the group,
  // which is how a cancelled order is told from an ordinary refusal.
  await shop.does(() => pay(PAYS), 1000);
  expect(shop.sees()).toMatchObject({ page: 'Home', ...FREE, toast: 'This order was cancelled.' });
});

test.each([
  ['by event', WITH_EVENTS],
  ['with an authorisation', OLDER_FLOW],
])("a payment %s that has gone well is not followed by another order's decline that waited", async (_how, mobile) => {
  const { shop, pay } = await aboutToRetry(mobile);
  const { orderGroupId: other } = await shop.orders(DECLINED);
  // This decline cannot show its offer over the page that pays, so it waits for Home.
  await shop.receives({ code: 'payment.order', status: 'failed', orderGroupId: other }, 1000);
  expect(shop.sees()).toMatchObject(RETRY_PAGE);
  // The good result leads Home, where the waiting offer would otherwise open straight after it and
  // look like a failure of this payment.
  await shop.does(() => pay(PAYS), 2000);
  expect(shop.sees()).toMatchObject({ page: 'Home', params: { failed: false }, dialog: undefined });
});

describe('a tip', () => {
  const { DriverTip } = PaymentsFallbackTimerKey;

  async function aboutToTip(card = PAYS) {
    const shop = await openShop(WITH_EVENTS);
    const { orderGroupId, orderId } = await shop.orders(card);
    await shop.does(() => safeNavigate('kad-module-rushko-OrderDetail', { orderGroupId }));
    const reloadTip = jest.fn();
    async function send() {
      const { tipOk } = await handleDriverTipV2AndRating({ orderId, currentTipAmount: 0, nextTipAmount: 2000 });
      // A lost answer still has to count as tipOk, since the countdown started here is what calls
      // reloadTip when neither answer nor event arrives.
      if (tipOk) initiateFallbackCountdown(DriverTip, orderGroupId, reloadTip);
    }
    const tip = () => withPaymentWait(DriverTip, send, { ids: [orderGroupId] });
    return { shop, orderGroupId, tip, reloadTip };
  }

  test('whose result overtakes the answer does not cover the page again', async () => {
    const { shop, tip } = await aboutToTip();
    const answer = shop.backend.holdNext('/payments/tip/');
    await shop.does(tip, 1000);
    // The handler now goes on to initiateFallbackCountdown although the result has been told. That
    // must start nothing, or the page would be covered with no event left to free it.
    await shop.does((await answer).deliver);
    expect(shop.sees()).toMatchObject({ page: 'OrderDetail', ...FREE, toast: 'Your tip amount has been updated' });
  });

  test('whose result comes with the sign-out is told to nobody', async () => {
    const { shop, orderGroupId } = await aboutToTip();
    const order = shop.backend.holdNext('/orders/groups');
    await shop.receives({ code: 'payment.tip', status: 'completed', orderGroupId });
    // Waits until the event has set off its load of the order, so that the sign-out falls between
    // the event and its toast.
    await order;
    await shop.does(signOut);
    expect(shop.sees().toast).toBeUndefined();
  });

  test.each(['in-progress', 'failed'])('that was charged stays so after a late "%s"', async (status) => {
    const { shop, orderGroupId, tip } = await aboutToTip();
    await shop.does(tip, 1000);
    // The tip is already charged, so a late progress must not cover the page, nor a late failure
    // open its dialog.
    await shop.receives({ code: 'payment.tip', status, orderGroupId, title: 'Tip declined' }, 1000);
    expect(shop.sees()).toMatchObject({ dialog: undefined, ...FREE });
  });

  test('without answer or event is looked up, not called a failure', async () => {
    const { shop, tip, reloadTip } = await aboutToTip();
    await shop.steer('silence', { on: true });
    await shop.fails({ path: '/payments/tip/', loseAnswer: true });
    await shop.does(tip, 9000);
    expect(shop.sees()).toMatchObject(COVERED);

    // Two more seconds make 11, past the countdown. The tip is then loaded once and the page is
    // freed without any claim of failure.
    await shop.pass(2000);
    expect(reloadTip).toHaveBeenCalledTimes(1);
    expect(shop.sees()).toMatchObject(FREE);
  });

  test("goes through the bank's page and back, and its progress covers the app for ten seconds at most", async () => {
    const { shop, orderGroupId, tip } = await aboutToTip(ASKS_BANK);
    const event = { code: 'payment.tip', orderGroupId };
    const challenge = (challengeCompletionURL: string) =>
      shop.receives({ ...event, status: 'challenged', challenge: { challengeCompletionURL } });
    await shop.steer('silence', { on: true });
    await shop.does(tip, 1000);

    // A challenge whose address is not accepted leaves the customer on the order.
    await challenge('http://elsewhere.example/bank');
    expect(shop.sees().page).toBe('OrderDetail');
    await challenge('https://bank.example/approve');
    expect(shop.sees()).toMatchObject({ page: 'PaymentChallengeScreen', params: { paidFor: 'tip' } });

    // Progress takes over from the bank's page and covers the app while the result is awaited.
    await shop.receives({ ...event, status: 'in-progress' });
    expect(shop.sees()).toMatchObject(COVERED);
    // Eleven seconds pass the ten that this cover may last, though no result has come.
    await shop.pass(11_000);
    expect(shop.sees()).toMatchObject(FREE);

    await shop.steer('clock', { advanceMs: 5 * 60_000 });
    // The end of the cover does not end the interest in the tip: a failure minutes later is still
    // told, on the order's page.
    await shop.receives({ ...event, status: 'failed', title: 'Tip declined' });
    expect(shop.sees()).toMatchObject({ page: 'OrderDetail', dialog: 'Tip declined', ...FREE });
  });
});

test("a screen's countdown ends when the screen is left, and none starts from behind another", async () => {
  let countDown = () => {};
  function Checkout() {
    const { initiateFallbackCountdown } = usePaymentsFallbackCountdown();
    // Without a dependency list the effect runs after each render, so countDown holds the function
    // from the latest one.
    useEffect(() => {
      countDown = () => initiateFallbackCountdown(PaymentsFallbackTimerKey.PlaceOrder, 'group');
    });
    return null;
  }
  const shop = await openShop(WITH_EVENTS, { About: Checkout });
  await shop.does(() => safeNavigate('kad-module-rushko-About'));
  await shop.does(countDown);
  expect(shop.sees()).toMatchObject(COVERED);

  // Opening another page has to end the countdown, or its cover would lie over a page that awaits
  // no payment.
  await shop.does(() => safeNavigate('kad-module-rushko-MyOrders'));
  expect(shop.sees()).toMatchObject(FREE);
  // Called again from the screen that now lies behind MyOrders, as a slow answer might do; no
  // countdown may start from there.
  await shop.does(countDown);
  expect(shop.sees()).toMatchObject(FREE);
});
