import type { PaymentCard } from 'kad-contracts/payments';
import { SelectPaymentCardByFilter } from '../constants';

type Expiry = Pick<PaymentCard, 'expiryMonth' | 'expiryYear'>;

/** A card works until the end of its expiry month. A date that cannot be read has not passed. */
export function checkIfPaymentCardExpired({ expiryMonth, expiryYear }: Expiry): boolean {
  const today = new Date();
  const year = Number.parseInt(expiryYear ?? '', 10);
  if (year !== today.getFullYear()) return year < today.getFullYear();
  return Number.parseInt(expiryMonth ?? '', 10) < today.getMonth() + 1;
}

export const formatCardExpirationDate = (card: Expiry) =>
  checkIfPaymentCardExpired(card)
    ? 'Expired'
    : `Expires ${card.expiryMonth ?? ''}/${card.expiryYear?.slice(2, 4) ?? ''}`;

export function getCardToAutoSelect(cards: PaymentCard[], rule?: SelectPaymentCardByFilter): PaymentCard | undefined {
  const isPreferred = (card: PaymentCard) =>
    (rule === SelectPaymentCardByFilter.IsDefault && card.isDefault) ||
    (rule === SelectPaymentCardByFilter.IsMostRecent && card.mostRecentlyUsed);
  return cards.find(isPreferred) ?? cards[0];
}

/** The paid plan names its card by a path that ends in the card's token. */
export const isKsPlusPaymentMethodCard = (card: Partial<Pick<PaymentCard, 'token'>>, planToken?: string | null) =>
  !!card.token && card.token === planToken?.split('/').filter(Boolean).at(-1);

/** The default card first; for an order, only the card that has paid for it. */
export const cardsToShow = (cards: PaymentCard[], onlyToken?: string) =>
  cards
    .filter(({ token }) => !onlyToken || token === onlyToken)
    .sort((one, other) => Number(!!other.isDefault) - Number(!!one.isDefault));
