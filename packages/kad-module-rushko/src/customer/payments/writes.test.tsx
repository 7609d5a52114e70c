import type { PaymentCard } from 'kad-contracts/payments';
import { testDeliveryWrites } from '../../api/testing';
import * as api from './api';
import { loadPaymentCards } from './methods';

type Account = { cards: PaymentCard[] };

const endings = (cards: PaymentCard[]) => cards.map(({ maskedCardNumber }) => maskedCardNumber?.slice(-4));

async function secondCard() {
  const { result: cards } = await loadPaymentCards();
  return cards?.[1]?.token ?? '';
}

testDeliveryWrites(api, {
  deletePaymentCard: {
    args: secondCard,
    held: ({ cards }: Account) => endings(cards),
    becomes: ['6789', '0002'],
  },
  setDefaultPaymentCard: {
    args: secondCard,
    held: ({ cards }: Account) => endings(cards.filter(({ isDefault }) => isDefault)),
    becomes: ['3220'],
  },
});
