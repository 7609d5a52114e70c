import { useIsFocused } from '@react-navigation/native';
import type { SavedRecipient } from 'kad-contracts/recipients';
import { useLoad, usePageLoader, useSendOnce } from 'kad-engine';
import { useEffect, useEffectEvent, useState } from 'react';
import { showListFailure } from '../../../customer/lists/showListFailure';
import { OrderSummaryScreenState as Step } from '../../../customer/orders/constants';
import { canRetryPayment } from '../../../customer/payments/rules/methods';
import type { Product } from '../../../shop/catalogue/product';
import { useDelivery } from '../../../store';
import { orderFullyPaidWithCredit } from '../../checkout/rules/paymentChoice';
import { DigitalPurchase, type PurchaseFailure } from './DigitalPurchase';

/** The state of the summary. Each return to that screen prices the product again and clears the CVV. */
export function useDigitalPurchase(product: Product, recipient?: SavedRecipient) {
  const isFocused = useIsFocused();
  const method = useDelivery(({ cart }) => cart.selectedPaymentMethod);
  const [purchase] = useState(() => new DigitalPurchase(product, recipient));
  const [cvv, setCvv] = useState('');
  const [failure, setFailure] = useState<PurchaseFailure>();
  if (!isFocused && cvv) setCvv('');

  const pricing = useLoad(['digital pre-checkout', product.id, recipient?.id], () => purchase.fetchPreCheckoutData(), {
    enabled: isFocused,
  });
  const offerRetry = useEffectEvent(() => showListFailure(pricing.reload));
  useEffect(() => {
    if (pricing.failure) offerRetry();
  }, [pricing.failure]);
  const isPricing = pricing.isLoading || pricing.isRefreshing;
  usePageLoader(isPricing);

  const options = pricing.data?.preCheckoutOptions;
  const totals = options?.totals;
  // The price goes first: a browser has six connections.
  const hasPrice = !!totals;
  useEffect(() => {
    if (!hasPrice) return;
    const visit = new AbortController();
    purchase.readHistory(visit.signal);
    return () => visit.abort();
  }, [purchase, hasPrice]);
  const needsMethod = !!totals && !orderFullyPaidWithCredit(totals.creditApplied, totals.totalOwing);

  const { send: onMakePayment } = useSendOnce(async () => {
    if (!totals) return false;
    const outcome = await purchase.onMakePayment(totals, cvv);
    if (outcome === 'over') return true;
    setFailure(outcome);
    if (outcome === 'changed') pricing.reload();
    return false;
  });

  function nextStep() {
    if (!needsMethod) return Step.MakePayment;
    if (!method) return Step.AddPaymentMethod;
    return method.options?.cvvRequired && !canRetryPayment(method, cvv) ? Step.EnterCVV : Step.MakePayment;
  }

  return {
    options,
    totals,
    needsMethod,
    method,
    cvv,
    setCvv,
    step: nextStep(),
    priceAgain: pricing.reload,
    onMakePayment,
    failure,
    dismissFailure: () => setFailure(undefined),
  };
}
