import type { DigitalPaymentSelection } from 'kad-contracts/digital';
import type { OrderTotals } from 'kad-contracts/orders';
import type { SavedRecipient } from 'kad-contracts/recipients';
import { isRequestCanceled, type WriteFailure } from 'kad-engine';
import { Dimensions } from 'react-native';
import { AnalyticsEventTypes } from '../../../analytics/constants';
import { reportFailedWrite } from '../../../api/reportFailure';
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
import { fetchPreCheckout, listPurchases, makePurchase } from '../api';
import { DigitalOrderStatus } from '../constants';
import { awaitDigitalOrder, handleDigitalOrderPaymentFallback } from '../result/orderProgress';
import { findWait, forgetWait, waitOf } from '../result/orderWait';
import { buildPaymentSelection } from './paymentSelection';
import type { PurchaseAttempt } from './purchaseAttempt';

/** "changed": it costs more or less than was shown. "unconfirmed": nobody can say whether it went through. */
export type PurchaseFailure = 'failed' | 'changed' | 'unavailable' | 'unconfirmed';

/** One product for one recipient. */
export class DigitalPurchase {
  constructor(
    private readonly product: Product,
    private readonly recipient?: SavedRecipient,
  ) {}

  private boughtBefore?: PurchaseAttempt['boughtBefore'];

  /** While the summary is open: on a slow network the history may not come in time for the payment. */
  readHistory(signal?: AbortSignal) {
    this.boughtBefore = listPurchases(signal).then(({ result }) => {
      const purchases = result || undefined;
      // Met before the payment, one that waits for the bank is not taken for the purchase made here.
      const waiting = purchases?.filter(({ status }) => status === DigitalOrderStatus.Created);
      for (const { id, productId } of waiting ?? []) waitOf(id, productId);
      return purchases?.map(({ id }) => id);
    });
  }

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
  onMakePayment(totals: OrderTotals, cvv: string) {
    const send = async (isAwaited: () => boolean): Promise<PurchaseFailure | 'over'> => {
      const pressedAt = Date.now();
      const attempt = { ...this.attempt(totals, cvv), hasResult: () => !isAwaited() };
      const outcome = (await makePurchase.lookBack(attempt)) ?? (await this.buy(attempt, totals));
      // The purchase's own event may have been faster than its answer.
      if (outcome === 'signed out' || !isAwaited()) return 'over';
      if (typeof outcome === 'string') return outcome;
      if (outcome.state !== 'done') {
        reportFailedWrite(outcome, 'makePurchase failed');
        return hasFailed(outcome) ? 'failed' : 'unconfirmed';
      }
      const id = outcome.result.digitalSubOrderId;
      if (!id) return 'unconfirmed';
      const wait = findWait(id);
      // The late answer to the purchase before, of which the customer has heard already: this one begins only now.
      if (!outcome.isFound && wait?.told) return this.onMakePayment(totals, cvv);
      // What was found is an earlier purchase, and says nothing of this one.
      if (outcome.isFound && (wait?.toldAt ?? pressedAt) < pressedAt) return 'unconfirmed';
      if (outcome.isFound) resume(id, pressedAt);
      else awaitDigitalOrder(id, pressedAt);
      return 'over';
    };
    return withPaymentWait(PaymentsFallbackTimerKey.DigitalPurchase, send, { ids: [this.product.id] });
  }

  /** The price and the stock may have changed since the customer read them. */
  private async buy(attempt: PurchaseAttempt, totals: OrderTotals) {
    const priced = await this.price();
    if (isRequestCanceled(priced.error)) return 'signed out';
    if (!priced.ok) return (priced.error?.status ?? 500) < 500 ? 'unavailable' : 'failed';
    if (!isSamePrice(priced.result.preCheckoutOptions?.totals, totals)) return 'changed';
    trackDigitalCheckoutAttempt(AnalyticsEventTypes.REVENUE_MADE_A_PURCHASE, this.product);
    return makePurchase({ ...attempt, boughtBefore: this.boughtBefore });
  }

  private attempt(totals: OrderTotals, cvv: string): PurchaseAttempt {
    const isPaidByCredit = orderFullyPaidWithCredit(totals.creditApplied, totals.totalOwing);
    return {
      request: { ...this.subject(), selectedPaymentMethod: isPaidByCredit ? undefined : selectedPayment(cvv) },
      recipientMobile: this.recipient?.mobile,
    };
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

/** The service may still carry out a call that timed out, in the app or at a gateway. */
const hasFailed = (failure: WriteFailure) =>
  failure.state === 'refused' || (failure.isMissing && !!failure.error && failure.error.status !== 504);

/** Takes up a purchase that was made without an answer, and of which the customer may have heard since. */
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
