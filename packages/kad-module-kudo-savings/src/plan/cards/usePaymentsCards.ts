import { ask, handleApiError, handleApiSuccess, startLoaderTask, useLoad } from 'kad-engine';
import { useEffect, useEffectEvent } from 'react';
import { PaymentCards } from '../api';

/** Loads the saved cards under the loader, when the screen opens and when asked. */
export function usePaymentsCards() {
  const { data, isLoading, isRefreshing, failure, reload } = useLoad(['plan cards'], loadCards);

  const isWaiting = isLoading || isRefreshing;
  useEffect(() => (isWaiting ? startLoaderTask() : undefined), [isWaiting]);

  const offerRetry = useEffectEvent(() =>
    ask({
      title: 'There was an error fetching your cards.',
      message: 'We’re having trouble completing your request right now. Please try again.',
      primary: ['Retry', reload],
      secondary: ['Cancel'],
    }),
  );
  useEffect(() => {
    if (failure) offerRetry();
  }, [failure]);

  return {
    paymentCards: data?.cards ?? [],
    mongoUserId: data?.userId ?? '',
    isLoading,
    getUserKudoSavingsPaymentCards: reload,
  };
}

async function loadCards() {
  const response = await PaymentCards.getPaymentCards();
  if (!response.ok) return response;
  const list = response.result.response;
  return list ? handleApiSuccess(list) : handleApiError({ message: 'The answer holds no cards' });
}
