import type { PlaceOrderResult } from 'kad-contracts/checkout';
import { type APIResponse, handleApiError } from 'kad-engine';
import { kudoSavingsPlusStatus } from '../../../customer/cart/freeDelivery';
import { getCartInfo, getTipTotal, toOrderForm } from '../../../customer/cart/rules/cartsInfo';
import { makeOrder, makeOrderV2 } from '../../../customer/orders/checkoutApi';
import { getClientDetails } from '../../../customer/payments/clientDetails';
import { buildV2Payment } from '../../../customer/payments/rules/methods';
import { selectDeliveryAddressId } from '../../../session/selectors';
import { deliveryState } from '../../../store';
import { isSecondPaymentFlow } from '../../paying/paymentMethod';
import { needsPaymentMethod } from '../rules/paymentChoice';
import type { CheckoutVisitState } from './visit';

export async function sendOrderRequest({
  tips,
  quote,
  contactDetails,
  cvv,
}: CheckoutVisitState): Promise<APIResponse<PlaceOrderResult>> {
  const { cart: basket } = deliveryState();
  const method = basket.selectedPaymentMethod;
  const isCharged = needsPaymentMethod(quote?.totals, getTipTotal(basket, tips));
  if (isCharged && !method) return handleApiError({ message: 'No Payment Card Selected', code: 'ERR_NOT_SENT' });

  const order = {
    ksPlusMemberStatus: kudoSavingsPlusStatus(),
    cartsInfo: getCartInfo(basket, tips).map(toOrderForm),
    deliveryAddressId: selectDeliveryAddressId(deliveryState()),
    contactDetails,
  };
  const clientDetails = getClientDetails();
  if (isSecondPaymentFlow()) {
    return makeOrderV2({
      ...order,
      paymentMethods: isCharged && method ? buildV2Payment(method, cvv) : {},
      clientDetails,
    });
  }
  const paymentCard = { cardToken: method?.options?.token ?? '', cardSecurityCode: cvv };
  return makeOrder({ ...order, paymentCard, clientDetails });
}
