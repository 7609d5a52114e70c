import type { PlaceOrderResult } from 'kad-contracts/checkout';
import { type ApiFailure, limitWait, rememberCustomer, safeNavigate, withLoader } from 'kad-engine';
import { addressApi } from '../../../customer/addresses/api';
import { trackCheckoutOutOfStock } from '../../../customer/cart/checkoutEvents';
import { deleteCart, getConfirmedCarts, overwriteCart } from '../../../customer/cart/confirmedCarts';
import { getCheckoutCarts, hasInvalidCartSlots } from '../../../customer/cart/rules/cartsInfo';
import { makeOrder } from '../../../customer/orders/checkoutApi';
import { OrderSummaryScreenState } from '../../../customer/orders/constants';
import { OrderService } from '../../../customer/orders/OrderService';
import { authorise } from '../../../customer/payments/authorise';
import { PaymentsFallbackTimerKey } from '../../../customer/payments/fallbackTimerKey';
import { startPaymentCountdown, withPaymentWait } from '../../../customer/payments/paymentWait';
import { selectDeliveryAddressId } from '../../../session/selectors';
import type { Product } from '../../../shop/catalogue/product';
import { deliveryActions, deliveryState } from '../../../store';
import type { initiateFallbackCountdown } from '../../paying/flow/fallbackCountdown';
import { findOutAndGoHome, goHomeUnconfirmed, handleOrderPaymentFallback } from '../../paying/flow/orderResult';
import { goHomeAfterPayment } from '../../paying/flow/payAgainOffer';
import { isSecondPaymentFlow } from '../../paying/paymentMethod';
import { currentPurchase, reportFailedOrder, trackPaidOrder, trackPurchaseAttempt } from '../../paying/purchaseEvents';
import { getOutOfStockError, getOutOfStockLineItemIds, markCartLineItemsOutOfStock } from '../rules/outOfStock';
import { getOrderSummaryScreenState } from '../rules/screenState';
import {
  ERROR_MESSAGE_KEYS,
  tellAmountChanged,
  tellBasketChanged,
  tellPaymentNotConfirmed,
  tellSlotExpired,
  tellToTryAgain,
} from './messages';
import { orderRequestOf } from './orderRequest';
import { type Pricing, selectPricedContents } from './Pricing';
import { validateCheckoutCarts } from './validateCheckoutCarts';
import type { CheckoutVisit, Quote } from './visit';

const { PlaceOrder } = PaymentsFallbackTimerKey;

const checkoutCarts = () => getCheckoutCarts(deliveryState().cart);
const loadOrderGroups = () => OrderService.loadOrderGroupsNow('kad-module-rushko-OrderSummary');
const amountBeforeTip = (quote?: Quote) => (quote?.totals?.totalPayable ?? 0) - (quote?.tipTotal ?? 0);

/** One press of "Make Payment". However often it is pressed and whichever answer is lost, a basket makes one order. */
export class OrderPlacement {
  private readonly isSameCustomer = rememberCustomer();
  private readonly cartIds = checkoutCarts().map(({ id }) => id);

  constructor(
    private readonly visit: CheckoutVisit,
    private readonly pricing: Pricing,
    private readonly products: Product[],
    private readonly startCountdown: typeof initiateFallbackCountdown,
  ) {}

  async run() {
    const { phase, unauthorisedOrderId } = this.visit.get();
    if (phase === 'placing' || phase === 'ordered') return;
    this.visit.set({ phase: 'placing' });
    try {
      if (unauthorisedOrderId) await withLoader(() => this.authorise(unauthorisedOrderId));
      else if (await withLoader(() => this.isReadyToSend())) {
        await withPaymentWait(
          PlaceOrder,
          (isAwaited) => this.send(isAwaited),
          // The customer may shop on before the answer comes, but no longer in the ordered basket.
          { ids: this.cartIds, onOvertaken: () => isSecondPaymentFlow() && this.clearCheckedOutCarts() },
        );
      }
    } finally {
      const after = this.visit.get();
      if (after.phase === 'placing') this.visit.set({ phase: after.unauthorisedOrderId ? 'unauthorised' : 'idle' });
    }
  }

  /** False when the order is not the one on the screen, or exists already. The customer has then been told or led on. */
  private async isReadyToSend(): Promise<boolean> {
    const shown = this.visit.get().quote;
    const request = orderRequestOf(this.visit.get());
    const earlier = request && (await makeOrder.lookBack(request));
    if (earlier) {
      if (earlier === 'signed out') return false;
      if (earlier.state === 'done') await this.continueWith(earlier.result.orderGroupId);
      else this.tell(tellToTryAgain);
      return false;
    }
    if (!(await this.isPricedAsShown(shown))) return false;

    trackPurchaseAttempt(currentPurchase(this.products));
    const verdict = await validateCheckoutCarts(checkoutCarts());
    if (verdict === 'changed') await this.priceAgainAndTell(tellBasketChanged);
    return verdict === 'same';
  }

  private async isPricedAsShown(shown?: Quote): Promise<boolean> {
    const contents = selectPricedContents(deliveryState());
    await this.pricing.settled();
    if (!this.pricing.isQuoteCurrent && !(await this.pricing.run())) {
      this.tell(tellToTryAgain);
      return false;
    }
    const { quote, ...entries } = this.visit.get();
    if (amountBeforeTip(quote) !== amountBeforeTip(shown)) {
      this.tell(contents === selectPricedContents(deliveryState()) ? tellAmountChanged : tellBasketChanged);
      return false;
    }
    // The newer answer may have taken the slots away, or ask for a CVV: the button then says so.
    const step = getOrderSummaryScreenState({ ...deliveryState().cart, ...entries, totals: quote?.totals });
    return step === OrderSummaryScreenState.MakePayment && !hasInvalidCartSlots(quote?.deliverySlots, checkoutCarts());
  }

  /** `isAwaited` turns false when the payment's event comes first, which has led the customer on already. */
  private async send(isAwaited: () => boolean) {
    const request = orderRequestOf(this.visit.get());
    if (!request) return this.showRefusal();
    const outcome = await makeOrder(request);
    if (outcome === 'signed out') return;
    if (outcome.state === 'refused') await this.showRefusal(outcome.error);
    else if (outcome.state === 'done') {
      if (isSecondPaymentFlow()) this.awaitPayment(outcome.result.orderGroupId);
      else await this.pay(outcome.result);
    } else if (isAwaited()) {
      if (outcome.isMissing) await this.showRefusal();
      else this.tell(tellToTryAgain);
    }
  }

  /** An earlier press has made the order. */
  private async continueWith(orderGroupId = '') {
    this.clearCheckedOutCarts();
    if (!isSecondPaymentFlow()) {
      await loadOrderGroups();
      goHomeAfterPayment({ failed: true });
    } else if (!(await handleOrderPaymentFallback(orderGroupId))) this.startCountdown(PlaceOrder, orderGroupId);
  }

  /** The second payment flow: the result comes by event. */
  private awaitPayment(orderGroupId?: string) {
    this.clearCheckedOutCarts();
    if (orderGroupId) this.startCountdown(PlaceOrder, orderGroupId);
    else startPaymentCountdown(PlaceOrder, goHomeUnconfirmed, this.cartIds);
  }

  /** The first payment flow: at once, or through the bank's page. */
  private async pay({ orderGroupId, item, order }: PlaceOrderResult) {
    if (!item) return this.continueWith(orderGroupId);
    const orderId = item.orderId ?? '';
    if (item.bypass3DSecure) return this.authorise(orderId, !!order?.id);
    const params = { ...currentPurchase(this.products), orderId, cvv: this.visit.get().cvv };
    this.clearCheckedOutCarts();
    safeNavigate('kad-module-rushko-SecureScreen', params);
  }

  private async authorise(orderId: string, showNotificationsOptInModals = true) {
    const answer = await authorise({ id: orderId, cvv: this.visit.get().cvv });
    if (answer === 'signed out') return;
    if (answer === 'unknown') {
      // The basket is renewed with the orders, and the page goes on showing what has yet to be paid.
      this.visit.set({ unauthorisedOrderId: orderId, orderedBasket: this.basket });
      tellPaymentNotConfirmed();
      // Should the customer leave now, Home knows the order and offers its payment.
      loadOrderGroups();
      return;
    }

    if (answer !== 'refused' && answer.success)
      trackPaidOrder(orderId, { ...currentPurchase(this.products), ...this.visit.get().orderedBasket });
    this.clearCheckedOutCarts();
    if (answer === 'refused') return findOutAndGoHome(orderId);
    const { success, isExternal } = answer;
    const load = loadOrderGroups();
    // Home offers to pay a declined order again, and needs it for that.
    await (success ? limitWait()(load) : load);
    if (this.isSameCustomer()) goHomeAfterPayment({ showNotificationsOptInModals, isExternal, failed: !success });
  }

  /** Without an error the order was not sent, or has not arrived. */
  private async showRefusal(error?: ApiFailure) {
    const body = error?.response?.data as Partial<PlaceOrderResult> | undefined;
    const outOfStock = getOutOfStockError(body);
    if (outOfStock) return this.showOutOfStock(getOutOfStockLineItemIds(outOfStock));

    const message = body?.message ?? error?.message;
    const hasSlotExpired = message === ERROR_MESSAGE_KEYS.slotExpired;
    if (!hasSlotExpired) {
      reportFailedOrder(error, message);
      await this.checkAddress();
    }
    deliveryActions().cart.updateSixtyMinCartDeliverySlot(null);
    deliveryActions().cart.updateOneDayCartDeliverySlot(null);
    await this.priceAgainAndTell(hasSlotExpired ? tellSlotExpired : tellToTryAgain);
  }

  /** One that was deleted on another phone has to be replaced, or every order is refused. */
  private async checkAddress() {
    const addressId = selectDeliveryAddressId(deliveryState());
    // One that was never saved has no id.
    const { result } = addressId ? await addressApi.getUserAddresses() : {};
    const isDeleted = result?.items?.every(({ identifier }) => identifier !== addressId);
    if (!isDeleted || addressId !== selectDeliveryAddressId(deliveryState())) return;
    deliveryActions().deliveryAddress.markAsDeleted();
    this.visit.set({ deliveryAddressConfirmed: false });
  }

  private showOutOfStock(outOfStockLineItemIds: string[]) {
    const { sixtyMinCart, oneDayCart, checkoutServiceOption: cartServiceOption } = deliveryState().cart;
    trackCheckoutOutOfStock({
      outOfStockLineItemIds,
      sixtyMinCart,
      oneDayCart,
      products: this.products,
      cartServiceOption,
    });
    for (const cart of getConfirmedCarts()) {
      const marked = markCartLineItemsOutOfStock(cart, outOfStockLineItemIds);
      if (marked) overwriteCart(marked);
    }
    this.visit.set({ isOutOfStock: true });
  }

  /** The carts have become an order. */
  private clearCheckedOutCarts() {
    if (this.visit.get().phase === 'ordered') return;
    this.visit.set({ phase: 'ordered', orderedBasket: this.basket, cvv: '' });
    deliveryActions().cart.updateSelectedPaymentMethod(null);
    // After a late answer the store may hold the customer's next basket already.
    for (const cart of getConfirmedCarts()) {
      if (this.cartIds.includes(cart.id)) deleteCart(cart.serviceOptionId);
    }
  }

  private get basket() {
    const { sixtyMinCart, oneDayCart, checkoutServiceOption, selectedPaymentMethod } = deliveryState().cart;
    return this.visit.get().orderedBasket ?? { sixtyMinCart, oneDayCart, checkoutServiceOption, selectedPaymentMethod };
  }

  private async priceAgainAndTell(message: () => void) {
    await this.pricing.run();
    this.tell(message);
  }

  private tell(message: () => void) {
    if (this.isSameCustomer()) message();
  }
}
