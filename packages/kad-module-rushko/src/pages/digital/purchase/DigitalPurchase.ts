import type { DigitalPaymentSelection } from 'kad-contracts/digital';
import type { OrderTotals } from 'kad-contracts/orders';
import type { SavedRecipient } from 'kad-contracts/recipients';
import { isRequestCanceled, mayHaveBeenCarriedOut } from 'kad-engine';
import { Dimensions } from 'react-native';
import { AnalyticsEventTypes } from '../../../analytics/constants';
import { trackDigitalCheckoutAttempt } from '../../../customer/cart/checkoutEvents';
import { getClientDetails } from '../../../customer/payments/clientDetails';
import { PaymentsFallbackTimerKey } from '../../../customer/payments/fallbackTimerKey';
import { withPaymentWait } from '../../../customer/payments/paymentWait';
import { resetToHome } from '../../../navigation/resets';
import { serviceOptionId } from '../../../serviceOptions';
import { selectDeliveryAddressId, selectUserIdentifier } from '../../../session/selectors';
import type { Product } from '../../../shop/catalogue/product';
import { type DeliveryState, deliveryState } from '../../../store';
import { orderFullyPaidWithCredit } from '../../checkout/rules/paymentChoice';
import { chooseOfferedMethod } from '../../paying/paymentMethod';
import { fetchDigitalOrderHistory, fetchPreCheckout, makePurchase } from '../api';
import { awaitDigitalOrder, handleDigitalOrderPaymentFallback } from '../result/orderProgress';
import { forgetWait, knownOrderIds, waitOf } from '../result/orderWait';
import { buildPaymentSelection } from './paymentSelection';
import { findPurchaseOf, type Press } from './unansweredPurchase';

/** "changed": it costs more or less than was shown. "unconfirmed": nobody can say whether it went through. */
export type PurchaseFailure = 'failed' | 'changed' | 'unavailable' | 'unconfirmed';

type Outcome = { id: string } | PurchaseFailure | 'canceled';

/** Buys one product for one recipient, once, however often it is pressed: the service does not recognise a repeat. */
export class DigitalPurchase {
  private unanswered?: Press;

  constructor(
    private readonly product: Product,
    private readonly recipient?: SavedRecipient,
  ) {}

  /** Prices the product, and keeps the selected payment method one that can pay for it. */
  async fetchPreCheckoutData() {
    const response = await this.price();
    if (response.ok) {
      const { paymentOptions, enabledPaymentMethods } = response.result.preCheckoutOptions ?? {};
      await chooseOfferedMethod({ paymentOptions, enabledPaymentMethods: enabledPaymentMethods ?? [] });
    }
    return response;
  }

  /** Buys under the loader, and hands over to the wait for the result. */
  onMakePayment(totals: OrderTotals, cvv: string): Promise<PurchaseFailure | 'over'> {
    const pressedAt = Date.now();
    return withPaymentWait(PaymentsFallbackTimerKey.DigitalPurchase, async (isAwaited) => {
      const earlier = this.unanswered ? await this.lookFor(this.unanswered) : 'failed';
      const outcome = earlier === 'failed' ? await this.buy(totals, cvv) : earlier;
      // The purchase's own event may have been faster than its answer.
      if (outcome === 'canceled' || !isAwaited()) return 'over';
      if (typeof outcome === 'string') return outcome;
      if (outcome === earlier) resume(outcome.id, pressedAt);
      else awaitDigitalOrder(outcome.id, pressedAt);
      return 'over';
    });
  }

  private async buy(totals: OrderTotals, cvv: string): Promise<Outcome> {
    const priced = await this.price();
    if (isRequestCanceled(priced.error)) return 'canceled';
    if (!priced.ok) return mayHaveBeenCarriedOut(priced) ? 'failed' : 'unavailable';
    if (!isSamePrice(priced.result.preCheckoutOptions?.totals, totals)) return 'changed';

    const { product, recipient } = this;
    const press = {
      productId: product.id,
      recipientMobile: recipient?.mobile,
      time: Date.now(),
      knownIds: knownOrderIds(),
    };
    trackDigitalCheckoutAttempt(AnalyticsEventTypes.REVENUE_MADE_A_PURCHASE, product);
    const isPaidByCredit = orderFullyPaidWithCredit(totals.creditApplied, totals.totalOwing);
    const response = await makePurchase({
      ...this.subject(),
      selectedPaymentMethod: isPaidByCredit ? undefined : selectedPayment(cvv),
    });
    if (isRequestCanceled(response.error)) return 'canceled';
    const id = response.result?.digitalSubOrderId;
    if (id) return { id };
    if (!response.ok && !mayHaveBeenCarriedOut(response)) return 'failed';
    this.unanswered = press;
    return this.lookFor(press);
  }

  private async lookFor(press: Press): Promise<Outcome> {
    const { ok, result, error } = await fetchDigitalOrderHistory(customerId());
    if (!ok) return isRequestCanceled(error) ? 'canceled' : 'unconfirmed';
    return findPurchaseOf(press, result.data?.orders ?? []) ?? 'failed';
  }

  private price() {
    return fetchPreCheckout({ ...this.subject(), customerId: customerId() });
  }

  private subject() {
    const delivery = deliveryState();
    return {
      productId: this.product.id,
      storeId: selectDigitalStoreId(delivery),
      addressId: selectDeliveryAddressId(delivery),
      recipientId: this.recipient?.id,
    };
  }
}

const isSamePrice = (now: OrderTotals | undefined, shown: OrderTotals) =>
  now?.totalOwing === shown.totalOwing && now?.totalPayable === shown.totalPayable;

/** Takes up a purchase that an earlier press has made, and of which the customer may have heard since. */
function resume(id: string, since: number) {
  if (waitOf(id).told === 'result') return resetToHome();
  forgetWait(id);
  awaitDigitalOrder(id, since);
  handleDigitalOrderPaymentFallback(id);
}

const customerId = () => selectUserIdentifier(deliveryState()) ?? '';

const selectDigitalStoreId = ({ catalogue }: DeliveryState) =>
  catalogue.storeContexts?.find(({ serviceOptionIds }) => serviceOptionIds?.includes(serviceOptionId.Digital))
    ?.storeId ?? '';

function selectedPayment(cvv: string): DigitalPaymentSelection {
  const { width, height } = Dimensions.get('window');
  const deviceDetails = { screenHeight: Math.round(height), screenWidth: Math.round(width), ...getClientDetails() };
  return buildPaymentSelection(deliveryState().cart.selectedPaymentMethod, cvv, { deviceDetails, lookUpId: '' });
}
