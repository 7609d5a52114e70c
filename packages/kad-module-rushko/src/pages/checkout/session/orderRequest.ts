import type { MakeOrderRequest } from 'kad-contracts/checkout';
import { kudoSavingsPlusStatus } from '../../../customer/cart/freeDelivery';
import { getCartInfo, getTipTotal, toOrderForm } from '../../../customer/cart/rules/cartsInfo';
import { getClientDetails } from '../../../customer/payments/clientDetails';
import { buildV2Payment } from '../../../customer/payments/rules/methods';
import { selectDeliveryAddressId } from '../../../session/selectors';
import { deliveryState } from '../../../store';
import { isSecondPaymentFlow } from '../../paying/paymentMethod';
import { needsPaymentMethod } from '../rules/paymentChoice';
import type { CheckoutVisitState } from './visit';

/** Nothing while a card is needed and none is chosen. */
export function orderRequestOf({ tips, quote, contactDetails, cvv }: CheckoutVisitState): MakeOrderRequest | undefined {
  const { cart: basket } = deliveryState();
  const method = basket.selectedPaymentMethod;
  const isCharged = needsPaymentMethod(quote?.totals, getTipTotal(basket, tips));
  if (isCharged && !method) return undefined;

  const order = {
    ksPlusMemberStatus: kudoSavingsPlusStatus(),
    cartsInfo: getCartInfo(basket, tips).map(toOrderForm),
    deliveryAddressId: selectDeliveryAddressId(deliveryState()),
    contactDetails,
    clientDetails: getClientDetails(),
  };
  return isSecondPaymentFlow()
    ? { ...order, paymentMethods: isCharged && method ? buildV2Payment(method, cvv) : {} }
    : { ...order, paymentCard: { cardToken: method?.options?.token ?? '', cardSecurityCode: cvv } };
}
