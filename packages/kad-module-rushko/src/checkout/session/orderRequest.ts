import type { PlaceOrderResult } from 'kad-contracts/checkout';
import { type APIResponse, handleApiError } from 'kad-engine';
import { kudoSavingsPlusStatus } from '../../cart/freeDelivery';
import { selectDeliveryAddressId } from '../../customer/selectors';
import { getClientDetails } from '../../payments/flow/clientDetails';
import { buildV2Payment } from '../../payments/rules/methods';
import { deliveryState } from '../../store';
import { makeOrder, makeOrderV2 } from '../api';
import { getCartInfo, getTipTotal, toOrderForm } from '../rules/cartsInfo';
import { needsPaymentMethod } from '../rules/paymentChoice';
import { isSecondPaymentFlow } from './paymentMethod';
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
