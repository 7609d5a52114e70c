import { handleApiError, handleApiSuccess } from 'kad-engine';
import { useLoadWithRetry } from '../../ui/useLoadWithRetry';
import { PaymentCards } from '../api';

/** The saved cards, loaded when the screen opens and when asked. */
export function usePaymentsCards() {
  const { data, isLoading, reload } = useLoadWithRetry(
    'plan cards',
    loadCards,
    'There was an error fetching your cards.',
  );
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
