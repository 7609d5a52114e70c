import type { NimbiInteraction } from 'kad-contracts/suggestions';
import type { Shop } from '../core/shop';
import { entryOf } from '../core/stored';
import { type Customer, seededCustomer } from '../customer/customer';
import { type Card, cards } from './suggestionCards';

type Action = NimbiInteraction['action'];

const PAGE_SIZE = 10;

/** A customer's cards of one day, by their ids. */
export interface Suggestions {
  /** UTC. */
  day: string;
  /** All cards, in the order of dealing. */
  order: string[];
  /** Dismissed or added. */
  swiped: string[];
  /** The list that the last first page began. Later pages are cut from it, so that swipes shift nothing. */
  served: string[];
  /** The position that this list began at, until the phone has gone on with it. */
  resumedAt?: number;
  interactions: Action[];
}

const dayOf = (shop: Shop) => new Date(shop.now()).toISOString().slice(0, 10);

export function suggestionsOf(shop: Shop, customer: Customer): Suggestions {
  const hasNone = customer.uid === seededCustomer(shop, 8).uid;
  const newDay = () => ({
    day: dayOf(shop),
    order: hasNone ? [] : cards.map(({ cardId }) => cardId),
    swiped: [],
    served: [],
    resumedAt: undefined,
  });
  const suggestions = entryOf(shop.state.assistant.suggestions, customer.uid, () => ({
    ...newDay(),
    interactions: [],
  }));
  return suggestions.day === dayOf(shop) ? suggestions : Object.assign(suggestions, newDay());
}

const cardsWithIds = (ids: string[]): Card[] => ids.flatMap((id) => cards.find(({ cardId }) => cardId === id) ?? []);

const unswiped = ({ swiped }: Suggestions, ids: string[]) => ids.filter((id) => !swiped.includes(id));

export const cardsLeft = (suggestions: Suggestions) => cardsWithIds(unswiped(suggestions, suggestions.order));

/** Begins a new list at the card where the customer left the last one; the cards before it go to the end. */
export function dealFrom(suggestions: Suggestions, lastCardPos: number) {
  const { order, served, resumedAt } = suggestions;
  // A phone asks again with the same position when its offers arrive, and at each start until the deck is opened.
  const first = lastCardPos === resumedAt ? undefined : unswiped(suggestions, served)[lastCardPos - 1];
  const start = first ? order.indexOf(first) : 0;
  suggestions.order = [...order.slice(start), ...order.slice(0, start)];
  suggestions.served = unswiped(suggestions, suggestions.order);
  suggestions.resumedAt = lastCardPos;
}

export function servePage(suggestions: Suggestions, pageNumber: number) {
  if (pageNumber > 1) suggestions.resumedAt = undefined;
  const end = pageNumber * PAGE_SIZE;
  return {
    page: cardsWithIds(suggestions.served.slice(end - PAGE_SIZE, end)),
    cardsRemaining: Math.max(suggestions.served.length - end, 0),
  };
}

export function interact(suggestions: Suggestions, action: Action) {
  const others = suggestions.swiped.filter((id) => id !== action.cardId);
  suggestions.swiped = action.type === 'UNDO' ? others : [...others, action.cardId];
  suggestions.resumedAt = undefined;
  suggestions.interactions.push(action);
}
