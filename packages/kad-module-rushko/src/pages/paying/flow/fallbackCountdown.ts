import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { PaymentsFallbackTimerKey } from '../../../customer/payments/fallbackTimerKey';
import { endPaymentWait, startPaymentCountdown } from '../../../customer/payments/paymentWait';
import { awaitOrderPayment } from './orderResult';

/** Keeps the loader up until the payment's event comes, or asks for the result after ten seconds. */
export function initiateFallbackCountdown(
  key: PaymentsFallbackTimerKey,
  orderGroupId?: string,
  reloadTip?: () => unknown,
) {
  if (reloadTip) startPaymentCountdown(key, () => reloadTip(), orderGroupId ? [orderGroupId] : undefined);
  else if (orderGroupId) awaitOrderPayment(key, orderGroupId);
}

/** The same for a screen: its countdown runs only while the screen has the focus. */
export function usePaymentsFallbackCountdown() {
  const navigation = useNavigation();
  const lastKey = useRef<PaymentsFallbackTimerKey>(undefined);

  useEffect(() => {
    const stop = () => {
      if (lastKey.current) endPaymentWait(lastKey.current);
      lastKey.current = undefined;
    };
    const stopListening = navigation.addListener('blur', stop);
    return () => {
      stopListening();
      stop();
    };
  }, [navigation]);

  const initiate: typeof initiateFallbackCountdown = (key, orderGroupId, reloadTip) => {
    if (!navigation.isFocused()) return;
    lastKey.current = key;
    initiateFallbackCountdown(key, orderGroupId, reloadTip);
  };
  return { initiateFallbackCountdown: initiate };
}
