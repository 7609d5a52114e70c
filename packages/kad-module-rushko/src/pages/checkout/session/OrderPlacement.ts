import type { PlaceOrderResult } from 'kad-contracts/checkout';
import type { OrderGroup } from 'kad-contracts/orders';
import {
  type APIResponse,
  isRequestCanceled,
  mayHaveBeenCarriedOut,
  rememberCustomer,
  safeNavigate,
  withLoader,
} from 'kad-engine';
import { reportFailure } from '../../../api/reportFailure';
import { trackCheckoutOutOfStock } from '../../../customer/cart/checkoutEvents';
import { deleteCart, getConfirmedCarts, overwriteCart, refreshCarts } from '../../../customer/cart/confirmedCarts';
import { getCheckoutCarts, hasInvalidCartSlots } from '../../../customer/cart/rules/cartsInfo';
import { OrderSummaryScreenState } from '../../../customer/orders/constants';
import { OrderService } from '../../../customer/orders/OrderService';
import { authorizePayment } from '../../../customer/payments/api';
import { PaymentsFallbackTimerKey } from '../../../customer/payments/fallbackTimerKey';
import { startPaymentCountdown, withPaymentWait } from '../../../customer/payments/paymentWait';
import type { Product } from '../../../shop/catalogue/product';
import { deliveryActions, deliveryState } from '../../../store';
import type { initiateFallbackCountdown } from '../../paying/flow/fallbackCountdown';
import { findOutAndGoHome, goHomeUnconfirmed, handleOrderPaymentFallback } from '../../paying/flow/orderResult';
import { isSecondPaymentFlow } from '../../paying/paymentMethod';
import { currentPurchase, reportFailedOrder, trackPaidOrder, trackPurchaseAttempt } from '../../paying/purchaseEvents';
import { getOutOfStockError, getOutOfStockLineItemIds, markCartLineItemsOutOfStock } from '../rules/outOfStock';
import { getOrderSummaryScreenState } from '../rules/screenState';
import { findEarlierOrder, noteUnansweredOrder } from './earlierOrder';
import {
  ERROR_MESSAGE_KEYS,
  tellBasketChanged,
  tellPaymentNotConfirmed,
  tellSlotExpired,
  tellToTryAgain,
} from './messages';
import { sendOrderRequest } from './orderRequest';
import type { Pricing } from './Pricing';
import { validateCheckoutCarts } from './validateCheckoutCarts';
import type { CheckoutVisit, Quote } from './visit';

const { PlaceOrder } = PaymentsFallbackTimerKey;

const checkoutCarts = () => getCheckoutCarts(deliveryState().cart);
const loadOrderGroups = () => OrderService.doGetOrderGroupsAndCommitToStore('kad-module-rushko-OrderSummary');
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
        await withPaymentWait(PlaceOrder, (isAwaited) => this.send(isAwaited));
      }
    } finally {
      const after = this.visit.get();
      if (after.phase === 'placing') this.visit.set({ phase: after.unauthorisedOrderId ? 'unauthorised' : 'idle' });
    }
  }

  /** False when the order is not the one on the screen, or exists already. The customer has then been told or led on. */
  private async isReadyToSend(): Promise<boolean> {
    const shown = this.visit.get().quote;
    const earlier = await findEarlierOrder(this.cartIds);
    if (earlier !== 'none') {
      if (earlier === 'unknown') this.tell(tellToTryAgain);
      else await this.continueWith(earlier);
      return false;
    }
    if (!(await this.isPricedAsShown(shown))) return false;

    trackPurchaseAttempt(currentPurchase(this.products));
    const verdict = await validateCheckoutCarts(checkoutCarts());
    if (verdict === 'changed') await this.priceAgainAndTell(tellBasketChanged);
    return verdict === 'same';
  }

  private async isPricedAsShown(shown?: Quote): Promise<boolean> {
    await this.pricing.settled();
    if (!this.pricing.isQuoteCurrent && !(await this.pricing.run())) {
      this.tell(tellToTryAgain);
      return false;
    }
    const { quote, ...entries } = this.visit.get();
    if (amountBeforeTip(quote) !== amountBeforeTip(shown)) {
      this.tell(tellBasketChanged);
      return false;
    }
    // The newer answer may have taken the slots away, or ask for a CVV: the button then says so.
    const step = getOrderSummaryScreenState({ ...deliveryState().cart, ...entries, totals: quote?.totals });
    return step === OrderSummaryScreenState.MakePayment && !hasInvalidCartSlots(quote?.deliverySlots, checkoutCarts());
  }

  /** `isAwaited` turns false when the payment's event comes first, which has led the customer on already. */
  private async send(isAwaited: () => boolean) {
    const response = await sendOrderRequest(this.visit.get());
    if (isRequestCanceled(response.error)) return;
    if (response.ok && response.result.success !== false) {
      return isSecondPaymentFlow() ? this.awaitPayment(response.result.orderGroupId) : this.pay(response.result);
    }
    if (!mayHaveBeenCarriedOut(response)) return this.showRefusal(response);

    noteUnansweredOrder(this.cartIds);
    const placed = await findEarlierOrder(this.cartIds);
    if (typeof placed === 'object') {
      // Its payment has only just begun.
      if (isSecondPaymentFlow()) this.awaitPayment(placed.id);
      else await this.continueWith(placed);
    } else if (!isAwaited()) refreshCarts();
    else if (placed === 'none') await this.showRefusal(response);
    else this.tell(tellToTryAgain);
  }

  private async continueWith({ id }: OrderGroup) {
    this.clearCheckedOutCarts();
    if (!isSecondPaymentFlow()) safeNavigate('kad-module-rushko-Home', { failed: true });
    else if (!(await handleOrderPaymentFallback(id))) this.startCountdown(PlaceOrder, id);
  }

  /** The second payment flow: the result comes by event. */
  private awaitPayment(orderGroupId?: string) {
    this.clearCheckedOutCarts();
    if (orderGroupId) this.startCountdown(PlaceOrder, orderGroupId);
    else startPaymentCountdown(PlaceOrder, goHomeUnconfirmed);
  }

  /** The first payment flow: at once, or through the bank's page. */
  private async pay({ item, order }: PlaceOrderResult) {
    const orderId = item?.orderId ?? '';
    if (item?.bypass3DSecure) return this.authorise(orderId, !!order?.id);
    const params = { ...currentPurchase(this.products), orderId, cvv: this.visit.get().cvv };
    this.clearCheckedOutCarts();
    safeNavigate('kad-module-rushko-SecureScreen', params);
  }

  private async authorise(orderId: string, showNotificationsOptInModals = true) {
    const response = await authorizePayment(orderId, this.visit.get().cvv);
    if (isRequestCanceled(response.error)) return;
    reportFailure(response, 'Failed to complete order payment');
    if (mayHaveBeenCarriedOut(response)) {
      this.visit.set({ unauthorisedOrderId: orderId });
      tellPaymentNotConfirmed();
      // Should the customer leave now, Home knows the order and offers its payment.
      loadOrderGroups();
      return;
    }

    if (response.result?.success) trackPaidOrder(orderId, currentPurchase(this.products));
    this.clearCheckedOutCarts();
    if (!response.ok) return findOutAndGoHome(orderId);
    const { success, isExternal } = response.result;
    await loadOrderGroups();
    if (this.isSameCustomer())
      safeNavigate('kad-module-rushko-Home', { showNotificationsOptInModals, isExternal, failed: !success });
  }

  private async showRefusal(response: APIResponse<PlaceOrderResult>) {
    const outOfStock = getOutOfStockError(response.result);
    if (outOfStock) return this.showOutOfStock(getOutOfStockLineItemIds(outOfStock));

    const { error } = response;
    const message = (error?.response?.data as { message?: string } | undefined)?.message ?? error?.message;
    const hasSlotExpired = message === ERROR_MESSAGE_KEYS.slotExpired;
    if (!hasSlotExpired) reportFailedOrder(response, message);
    deliveryActions().cart.updateSixtyMinCartDeliverySlot(null);
    deliveryActions().cart.updateOneDayCartDeliverySlot(null);
    await this.priceAgainAndTell(hasSlotExpired ? tellSlotExpired : tellToTryAgain);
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
    const { sixtyMinCart, oneDayCart, checkoutServiceOption, selectedPaymentMethod } = deliveryState().cart;
    const orderedBasket = { sixtyMinCart, oneDayCart, checkoutServiceOption, selectedPaymentMethod };
    this.visit.set({ phase: 'ordered', orderedBasket, cvv: '' });
    deliveryActions().cart.updateSelectedPaymentMethod(null);
    // After a late answer the store may hold the customer's next basket already.
    for (const cart of getConfirmedCarts()) {
      if (this.cartIds.includes(cart.id)) deleteCart(cart.serviceOptionId);
    }
  }

  private async priceAgainAndTell(message: () => void) {
    await this.pricing.run();
    this.tell(message);
  }

  private tell(message: () => void) {
    if (this.isSameCustomer()) message();
  }
}
