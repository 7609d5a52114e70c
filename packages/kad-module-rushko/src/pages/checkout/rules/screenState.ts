import type { OrderTotals } from 'kad-contracts/orders';
import type { PaymentMethod } from 'kad-contracts/payments';
import { type CheckoutCarts, getCheckoutCarts, getTipTotal, type Tips } from '../../../customer/cart/rules/cartsInfo';
import { OrderSummaryScreenState as State } from '../../../customer/orders/constants';
import { getCardType } from '../../../customer/payments/rules/cardType';
import { isCvvComplete } from '../../../customer/payments/rules/cvv';
import { serviceOptionId } from '../../../serviceOptions';
import { needsPaymentMethod } from './paymentChoice';

export interface CheckoutProgress extends CheckoutCarts {
  deliveryAddressConfirmed: boolean;
  totals?: OrderTotals;
  tips: Tips;
  selectedPaymentMethod?: PaymentMethod | null;
  cvv: string;
}

/** The first thing that the order still lacks. */
export function getOrderSummaryScreenState(checkout: CheckoutProgress): State {
  const { totals, tips, selectedPaymentMethod: method, cvv } = checkout;
  if (!checkout.deliveryAddressConfirmed) return State.ConfirmDeliveryAddress;

  for (const { serviceOptionId: option, deliverySlot } of getCheckoutCarts(checkout)) {
    if (deliverySlot?.selectedSlot) continue;
    if (option === serviceOptionId.OneDay) return State.ChooseATimeSlotOneDay;
    if (!deliverySlot?.immediateDeliverySelected) return State.ChooseATimeSlotSixtyMin;
  }

  if (!needsPaymentMethod(totals, getTipTotal(checkout, tips))) return State.MakePayment;
  if (!method) return State.AddPaymentMethod;
  const lacksCvv = method.options?.cvvRequired && !isCvvComplete(cvv, getCardType(method.options.maskedCardNumber));
  return lacksCvv ? State.EnterCVV : State.MakePayment;
}

export function screenStateToServiceOption(state: State): serviceOptionId | undefined {
  if (state === State.ChooseATimeSlotSixtyMin) return serviceOptionId.SixtyMinute;
  return state === State.ChooseATimeSlotOneDay ? serviceOptionId.OneDay : undefined;
}

const BUTTON_TEXTS: Record<State, string> = {
  ConfirmDeliveryAddress: 'Confirm Delivery Address',
  ChooseATimeSlotSixtyMin: 'Choose Timeslot',
  ChooseATimeSlotOneDay: 'Choose Timeslot',
  AddPaymentMethod: 'Add Payment Method',
  EnterCVV: 'Enter CVV',
  MakePayment: 'Make Payment',
};

export const getActionButtonText = (state?: State) => BUTTON_TEXTS[state ?? State.MakePayment];
