import type { PaymentCard } from 'kad-contracts/payments';
import { newObjectId } from '../core/objectId';
import { refuse } from '../core/reply';
import type { Shop } from '../core/shop';
import { entryOf } from '../core/stored';
import type { Customer } from '../customer/customer';

export type BankCard = Required<PaymentCard>;

type Expiry = Pick<BankCard, 'expiryMonth' | 'expiryYear'>;

/** A card behaves by its last four digits; any other card pays at once. */
export const demonstrationCards = {
  paying: '4123 4567 0000 6789',
  challenged: '5412 3456 0000 3220',
  declined: '4987 6543 0000 0002',
};

const endsLike = (card: BankCard, number: string) => card.maskedCardNumber.endsWith(number.slice(-4));

/** Such a card asks for its CVV and then for the customer's approval on the bank's page. */
export const isChallenged = (card: BankCard) => endsLike(card, demonstrationCards.challenged);

export const hasNoFunds = (card: BankCard) => endsLike(card, demonstrationCards.declined);

/** A card holds to the end of its month. */
export const hasExpired = (shop: Shop, { expiryMonth, expiryYear }: Expiry) =>
  shop.now() >= Date.UTC(Number(expiryYear), Number(expiryMonth));

/** Newest first. */
export const cardsOf = ({ state }: Shop, { uid }: Customer) => state.payments.cards[uid] ?? [];

export const findCard = (shop: Shop, customer: Customer, token?: string) =>
  cardsOf(shop, customer).find((card) => card.token === token);

export const cardWithToken = (shop: Shop, customer: Customer, token: string) =>
  findCard(shop, customer, token) ?? refuse(403, 'This is not one of the customer’s cards');

export const defaultCardOf = (shop: Shop, customer: Customer) =>
  cardsOf(shop, customer).find(({ isDefault }) => isDefault);

/** Only the first eight and the last four digits are kept. */
export function newCard(number: string, cardholderName: string, expiry: Expiry): BankCard {
  const digits = number.replaceAll(' ', '');
  return {
    token: newObjectId(),
    maskedCardNumber: digits.slice(0, 8).padEnd(digits.length - 4, '*') + digits.slice(-4),
    cardholderName,
    ...expiry,
    isDefault: false,
    mostRecentlyUsed: false,
    cardHasBeenUsed: false,
  };
}

export function addCard(shop: Shop, { uid }: Customer, card: BankCard) {
  const cards = entryOf(shop.state.payments.cards, uid, () => []);
  cards.unshift({ ...card, isDefault: cards.length === 0 });
}

/** The newest of the other cards takes the place of a default card. */
export function removeCard(shop: Shop, customer: Customer, removed: BankCard) {
  const others = cardsOf(shop, customer).filter((card) => card !== removed);
  if (removed.isDefault && others[0]) others[0].isDefault = true;
  shop.state.payments.cards[customer.uid] = others;
}
