/*
 * Builds the cards and wallet that the service starts with. Dates and expiry years are counted
 * from the shop's clock, so the data keeps its relative age whenever it is seeded. Cards come back
 * keyed by customer uid, while the wallet is returned bare for the caller to assign.
 */
import { DAY_MS } from '../core/durations';
import type { Shop } from '../core/shop';
import { type Customer, seededCustomer } from '../customer/customer';
import { type BankCard, demonstrationCards, newCard } from './cards';
import { book, type CreditKind, emptyWallet } from './wallet';

export function seedCards(shop: Shop) {
  const year = new Date(shop.now()).getUTCFullYear();
  // `years` is an offset from the current year: with 2030 on the clock, 3 gives 2033, and -1 gives
  // 2029, a card that has already expired.
  const card = ({ firstName, lastName }: Customer, number: string, month: string, years: number) =>
    newCard(number, `${firstName[0]} ${lastName}`, { expiryMonth: month, expiryYear: String(year + years) });

  const usualCards = (owner: Customer): BankCard[] => [
    {
      ...card(owner, demonstrationCards.paying, '09', 3),
      isDefault: true,
      mostRecentlyUsed: true,
      cardHasBeenUsed: true,
    },
    card(owner, demonstrationCards.challenged, '03', 2),
    card(owner, demonstrationCards.declined, '11', 4),
  ];

  const [first, second, regular] = [seededCustomer(shop, 1), seededCustomer(shop, 2), seededCustomer(shop, 7)];
  return {
    [first.uid]: usualCards(first),
    [second.uid]: usualCards(second),
    [regular.uid]: [
      ...usualCards(regular),
      card(regular, '3712 345600 01005', '06', 2),
      card(regular, '6090 1900 0000 4471', '01', 5),
      { ...card(regular, '5234 5678 0000 8810', '04', -1), cardHasBeenUsed: true },
    ],
  };
}

/**
 * Oldest first, and within a kind a credit must precede what is spent from it, because `book`
 * throws when a balance would fall below 0. The voucher, for example, goes from 5000 to 2000.
 */
const earlierCredit: [daysAgo: number, kind: CreditKind, amount: number, description: string][] = [
  [75, 'kudo-savings-plus', 9900, 'First month, money back'],
  [48, 'previous-orders-credit', 8000, 'Damaged product'],
  [41, 'previous-orders-credit', -3450, 'Used for an order'],
  [33, 'voucher', 5000, 'Birthday voucher'],
  [27, 'voucher', -3000, 'Used for an order'],
  [16, 'lost-deal', 800, 'Deal lost to a backup'],
  [9, 'purselet', 1250, 'Purselet converted'],
  [6, 'service-guarantee', 3500, 'Late delivery'],
];

/** Some of each kind. */
export function seedWallet(shop: Shop) {
  const wallet = emptyWallet();
  for (const [daysAgo, kind, amount, description] of earlierCredit) {
    // Booking straight into the wallet allows a past date and sends no `credit-updated` event,
    // unlike `moveCredit`.
    book(wallet, { kind, amount, description }, shop.now() - daysAgo * DAY_MS);
  }
  return wallet;
}
