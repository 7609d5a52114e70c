import type { Order } from 'kad-contracts/orders';
import type { AmendmentCheckoutRequest } from 'kad-contracts/placedOrders';
import { isRequestCanceled, safeNavigate, showToast, ToastyType, withLoader } from 'kad-engine';
import { AnalyticsEventTypes } from '../../../analytics/constants';
import { reportFailure } from '../../../api/reportFailure';
import { handleWhatCartIsBeingCheckedOut, type PurchasedCarts } from '../../../customer/cart/checkoutEvents';
import { lineItemsWithQuantity } from '../../../customer/cart/lineItems';
import { deriveServiceOptionFromCarts, findCartsByServiceOption } from '../../../customer/cart/rules/carts';
import { checkoutAmendment } from '../../../customer/orders/amendment/payment';
import {
  selectOrderBasketRollingDifference,
  selectOrderCarts,
  selectOrderLineItems,
} from '../../../customer/orders/amendment/selectors';
import { refreshPromotions, sendChanges, tellUpdateFailed } from '../../../customer/orders/amendment/sync';
import { orderAmendmentPreCheckout } from '../../../customer/orders/api';
import { getSingleOrderGroupAndCommitToStore } from '../../../customer/orders/loading/singleGroup';
import { selectOrderById } from '../../../customer/orders/selectors';
import { PaymentType } from '../../../customer/payments/constants';
import { tellPaymentRefused } from '../../../customer/payments/messages';
import { serviceOptionId } from '../../../serviceOptions';
import type { Product } from '../../../shop/catalogue/product';
import { deliveryState } from '../../../store';

type CheckoutCard = NonNullable<AmendmentCheckoutRequest['card']>;

/** Orders the changed carts: at once with the order's card, or by way of the page that asks for its CVV. */
export const updateOrder = (order: Order, productList: Product[]) =>
  withLoader(async () => {
    const { id: orderId, orderGroupId = '' } = order;
    const answer = await preCheckout(orderGroupId);
    if (!answer) return;

    const purchase = describePurchase(productList);
    handleWhatCartIsBeingCheckedOut(AnalyticsEventTypes.AMEND_ORDER_REVENUE_COMPLETE_PURCHASE, purchase);
    if (answer.requiresCardPayment && answer.requiresCVV) {
      safeNavigate('kad-module-rushko-BankCards', {
        previousPageName: 'Edit Products',
        paymentType: PaymentType.AmendOrder,
        cardSelectionModeIsActive: true,
        retryPayment: true,
        cardToken: answer.token,
        pay: (card, cvv) => payWithCard(orderId, { token: card.token, securityCode: cvv }, purchase),
      });
      return;
    }

    const checkout = await checkOut(order, { token: answer.token ?? '', securityCode: '' }, purchase);
    if (!checkout?.requires3DS)
      handleWhatCartIsBeingCheckedOut(AnalyticsEventTypes.AMEND_ORDER_PAYMENT_COMPLETED, purchase);
  });

async function payWithCard(orderId: string, card: CheckoutCard, purchase: PurchasedCarts) {
  const order = selectOrderById(orderId)(deliveryState());
  // It may have left the running orders while the customer looked for the CVV.
  if (order?.orderGroupId) await checkOut(order, card, purchase);
  else showToast({ type: ToastyType.Error, message: 'Something went wrong.' });
}

async function checkOut({ id: orderId, orderGroupId = '' }: Order, card: CheckoutCard, purchase: PurchasedCarts) {
  const checkout = await checkoutAmendment(orderGroupId, card);
  if (checkout?.requires3DS) {
    const payment = { ...purchase, orderId, orderGroupId, cvv: card.securityCode, isAmendOrder: true };
    safeNavigate('kad-module-rushko-SecureScreen', payment);
  }
  return checkout;
}

/** The server checks out its own carts, so they must first be what the screen shows. Tells why it gives nothing. */
async function preCheckout(orderGroupId: string) {
  const shown = describeScreen();
  if (!(await sendChanges())) return undefined;
  if (!(await refreshPromotions())) {
    tellUpdateFailed();
    // The shop may have let the order go on.
    getSingleOrderGroupAndCommitToStore(orderGroupId);
    return undefined;
  }
  if (describeScreen() !== shown) {
    showToast({ type: ToastyType.Info, message: 'Please check your new total before you update your order.' });
    return undefined;
  }

  const response = await orderAmendmentPreCheckout(orderGroupId);
  reportFailure(response, 'Failed to prepare the payment for the change of an order');
  if (!response.ok && !isRequestCanceled(response.error)) {
    tellPaymentRefused();
    // The shop may have let the order go on.
    getSingleOrderGroupAndCommitToStore(orderGroupId);
  }
  return response.result;
}

/** The difference and the quantities, as one text to compare. */
function describeScreen() {
  const delivery = deliveryState();
  const lines = lineItemsWithQuantity(selectOrderLineItems(delivery));
  const quantities = lines.map(({ productId, quantity }) => `${quantity} ${productId}`).sort();
  return [selectOrderBasketRollingDifference(delivery), ...quantities].join();
}

function describePurchase(productList: Product[]) {
  const { sixtyMinCart, oneDayCart } = findCartsByServiceOption(selectOrderCarts(deliveryState()));
  const checkoutServiceOption = deriveServiceOptionFromCarts(sixtyMinCart, oneDayCart);
  return {
    sixtyMinCart,
    oneDayCart,
    productList,
    checkoutServiceOption,
    isSingleCart: checkoutServiceOption !== serviceOptionId.AllDeliveries,
  };
}
