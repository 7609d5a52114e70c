import { handleApiError, handleApiSuccess } from 'kad-engine';
import { useLoadUnderLoader } from '../../ui/useLoadUnderLoader';
import { useRetryQuestion } from '../../ui/useRetryQuestion';
import { PaymentCards } from '../api';

/** The saved cards, loaded when the screen opens and when asked. */
export function usePaymentsCards() {
  const load = useLoadUnderLoader('plan cards', loadCardsOfCustomer);
  useRetryQuestion(load, 'There was an error fetching your cards.');
  return load;
}

async function loadCardsOfCustomer() {
  const response = await PaymentCards.getPaymentCards();
  if (!response.ok) return response;
  const { cards = [], userId } = response.result.response ?? {};
  return userId ? handleApiSuccess({ cards, userId }) : handleApiError({ message: 'The answer names no customer' });
}

export async function loadCards() {
  const response = await loadCardsOfCustomer();
  return response.ok ? handleApiSuccess(response.result.cards) : response;
}
