import { useIsFocused } from '@react-navigation/native';
import { safeNavigate } from 'kad-engine';
import { useObserved } from 'kad-engine/slices';
import { useEffect, useEffectEvent, useState } from 'react';
import { getCheckoutCarts, getTipTotal, hasInvalidCartSlots } from '../../../customer/cart/rules/cartsInfo';
import { OrderSummaryScreenState } from '../../../customer/orders/constants';
import { useDelivery } from '../../../store';
import { usePurselet } from '../../paying/purselet/usePurselet';
import { getOrderSummaryScreenState } from '../rules/screenState';
import { CheckoutSession } from './CheckoutSession';
import { selectPricedContents } from './Pricing';

/** Ties a checkout session to its screen, and gives what the screen shows. */
export function useCheckout() {
  const [session] = useState(() => new CheckoutSession());
  const visit = useObserved(session.visit, (visit) => visit);
  const isFocused = useIsFocused();
  const purselet = usePurselet(() => session.pricing.run());

  const sixtyMinCart = useDelivery(({ cart }) => cart.sixtyMinCart);
  const oneDayCart = useDelivery(({ cart }) => cart.oneDayCart);
  const checkoutServiceOption = useDelivery(({ cart }) => cart.checkoutServiceOption);
  const selectedPaymentMethod = useDelivery(({ cart }) => cart.selectedPaymentMethod);
  const contents = useDelivery(selectPricedContents);

  const basket = visit.orderedBasket ?? { sixtyMinCart, oneDayCart, checkoutServiceOption, selectedPaymentMethod };
  const carts = getCheckoutCarts(basket);
  const isOpen = isFocused && visit.phase === 'idle';
  const isEmpty = carts.length === 0;
  const cardToken = selectedPaymentMethod?.options?.token;

  const open = useEffectEvent(() => session.open(purselet.getPurseletBalance));
  useEffect(() => {
    open();
  }, []);

  useEffect(() => {
    if (isFocused) session.onFocus();
  }, [session, isFocused]);

  useEffect(() => {
    if (isOpen && isEmpty) safeNavigate('kad-module-rushko-Home');
    else if (isOpen && contents) session.pricing.runIfChanged();
  }, [session, isOpen, isEmpty, contents]);

  useEffect(() => {
    if (isOpen && cardToken) session.pricing.checkSelectedCard();
  }, [session, isOpen, cardToken]);

  const isSending = visit.phase === 'placing' || visit.phase === 'ordered';
  return {
    session,
    visit,
    basket,
    carts,
    purselet,
    isFocused,
    tipTotal: getTipTotal(basket, visit.tips),
    step:
      visit.phase === 'idle'
        ? getOrderSummaryScreenState({ ...basket, ...visit, totals: visit.quote?.totals })
        : OrderSummaryScreenState.MakePayment,
    isDisabled: isSending || hasInvalidCartSlots(visit.quote?.deliverySlots, carts),
  };
}

export type Checkout = ReturnType<typeof useCheckout>;
