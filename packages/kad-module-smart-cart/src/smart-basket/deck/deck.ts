import type { CardSetType } from 'kad-contracts/suggestions';
import type { NimbiDeckCard } from '../cards/mapping';
import {
  type Direction,
  findNextVisible,
  findPrevVisible,
  findTopCard,
  type GestureRecord,
  getHiddenIndicesFromHistory,
} from './rules';

/** One deal of suggestions and the customer's way through it. Cards are only ever appended. */
export interface Deck {
  products: NimbiDeckCard[];
  cardSetType?: CardSetType;
  cardsRemaining: number;
  /** The last page that brought cards. */
  pageNumber: number;
  /** Of the page after that one. "ended" and "failed" hold until the smart basket closes. */
  nextPage: 'unasked' | 'loading' | 'ended' | 'failed';
  gestureHistory: GestureRecord[];
  /** Of the top card. */
  index: number;
  /** A swipe found no further card. */
  isFinished: boolean;
  /** The swipe that was just undone: its card comes back the way it left. */
  undone?: GestureRecord;
}

export interface Page {
  cards: NimbiDeckCard[];
  cardsRemaining: number;
}

export type DeckEvent =
  | { type: 'dealt anew' }
  | { type: 'next page asked' }
  | { type: 'page came'; page: Page | 'failed' }
  | { type: 'swiped'; direction: Direction; quantityBefore: number }
  | { type: 'undone' }
  | { type: 'closed' }
  | { type: 'returned from product'; productId: string };

/** Waits for its first page. */
export const NEW_DECK: Deck = {
  products: [],
  cardsRemaining: 0,
  pageNumber: 0,
  nextPage: 'loading',
  gestureHistory: [],
  index: 0,
  isFinished: false,
};

/** With no more than this many cards behind the top one, the next page is asked for. */
const PREFETCH_AT = 6;

export const hiddenIn = (deck: Deck) => getHiddenIndicesFromHistory(deck.gestureHistory);

export const needsNextPage = ({ nextPage, products, index, isFinished }: Deck) =>
  nextPage === 'unasked' && (isFinished || products.length - index - 1 <= PREFETCH_AT);

/** The first page failed before the last closing, or every card has been swiped away and more may be had. */
export const needsNewDeal = (deck: Deck) =>
  deck.nextPage === 'unasked' && deck.gestureHistory.length === deck.products.length;

/** The end of a quality set closes the smart basket, once no further card can come. */
export const closesByItself = ({ isFinished, cardSetType, nextPage }: Deck) =>
  isFinished && cardSetType === 'QUALITY_SET' && (nextPage === 'ended' || nextPage === 'failed');

export function deckAfter(deck: Deck, event: DeckEvent): Deck {
  switch (event.type) {
    case 'dealt anew':
      return NEW_DECK;
    case 'next page asked':
      return { ...deck, nextPage: 'loading' };
    case 'page came':
      return withPage(deck, event.page);
    case 'swiped':
      return afterSwipe({ ...deck, undone: undefined }, event.direction, event.quantityBefore);
    case 'undone': {
      const undone = deck.gestureHistory.at(-1);
      if (!undone) return deck;
      const gestureHistory = deck.gestureHistory.slice(0, -1);
      return { ...deck, gestureHistory, index: undone.fromIndex, isFinished: false, undone };
    }
    case 'closed':
      return closed(deck);
    case 'returned from product': {
      const index = deck.products.findIndex(({ id }) => id === event.productId);
      return closed(index < 0 ? deck : { ...deck, index });
    }
  }
}

function withPage(deck: Deck, page: Page | 'failed'): Deck {
  if (page === 'failed') return { ...deck, nextPage: 'failed' };
  const { cards, cardsRemaining } = page;
  const cardSetType = deck.cardSetType ?? cards[0]?.cardSetType ?? 'SETS_DEPLETED';
  if (cards.length === 0) return { ...deck, cardSetType, nextPage: 'ended' };
  return {
    ...deck,
    products: [...deck.products, ...cards],
    cardSetType,
    cardsRemaining,
    pageNumber: deck.pageNumber + 1,
    nextPage: cardSetType === 'SETS_DEPLETED' ? 'ended' : 'unasked',
    index: deck.isFinished ? deck.products.length : deck.index,
    isFinished: false,
  };
}

function afterSwipe(deck: Deck, direction: Direction, quantityBefore: number): Deck {
  const { index, products, gestureHistory } = deck;
  if (direction === 'right') return { ...deck, index: findPrevVisible(index, hiddenIn(deck)) ?? index };
  const next = findNextVisible(index, products.length, hiddenIn(deck));
  const moved = { ...deck, index: next ?? index, isFinished: next === undefined };
  if (direction === 'left') return moved;
  const record = { direction, fromIndex: index, toIndex: moved.index, quantityBefore };
  return { ...moved, gestureHistory: [...gestureHistory, record] };
}

/** The next opening shows a card again, and asks again for what did not come. A day without cards stays so. */
function closed(deck: Deck): Deck {
  const keepsWaiting = deck.nextPage === 'loading' || deck.cardSetType === 'SETS_DEPLETED';
  const top = findTopCard(deck.index, deck.products.length, hiddenIn(deck));
  return {
    ...deck,
    nextPage: keepsWaiting ? deck.nextPage : 'unasked',
    index: top ?? deck.index,
    isFinished: deck.isFinished && top === undefined,
    undone: undefined,
  };
}
