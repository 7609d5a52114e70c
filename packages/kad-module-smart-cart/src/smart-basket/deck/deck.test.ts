/*
 * Runs lists of events through deckAfter, starting from a new deck, and checks the resulting state
 * or the questions asked of it. The helpers build the events, so that a case reads as the story of
 * one customer. No state is shared between cases, since each run folds its own list.
 */
import type { CardSetType } from 'kad-contracts/suggestions';
import type { NimbiDeckCard } from '../cards/mapping';
import { closesByItself, type DeckEvent, deckAfter, NEW_DECK, needsNewDeal, needsNextPage } from './deck';
import type { Direction } from './rules';

/**
 * The cards carry only their set type, the one field of a card that these events read.
 */
function page(count: number, cardSetType: CardSetType = 'FOLLOW_UP_SET'): DeckEvent {
  const cards = Array.from({ length: count }, () => ({ cardSetType }) as NimbiDeckCard);
  return { type: 'page came', page: { cards, cardsRemaining: 0 } };
}
const swipes = (...directions: Direction[]) =>
  directions.map((direction): DeckEvent => ({ type: 'swiped', direction, quantityBefore: 0 }));
const asked: DeckEvent = { type: 'next page asked' };
const failed: DeckEvent = { type: 'page came', page: 'failed' };
const closed: DeckEvent = { type: 'closed' };
const undone: DeckEvent = { type: 'undone' };
/**
 * A new deck is already loading, so a first page can come without being asked for.
 */
const after = (...events: DeckEvent[]) => events.reduce(deckAfter, NEW_DECK);

// The swipes lead from 0 to 1, to 2, to 3, and then back past the removed 2 and 1 to 0. Only "up"
// and "down" are recorded, so two undos empty the history.
test('browsing steps over removed cards, and undo brings them back newest first', () => {
  const events = [page(5), ...swipes('left', 'up', 'down', 'right')];
  expect(after(...events).index).toBe(0);
  expect(after(...events, ...swipes('left')).index).toBe(3);
  expect(after(...events, undone)).toMatchObject({ index: 2, undone: { direction: 'down' } });
  expect(after(...events, undone, undone)).toMatchObject({ index: 1, gestureHistory: [] });
});

// Ten cards with the top one at index 2 leave 10 - 2 - 1 = 7 behind it; at index 3 there are 6,
// which reaches the limit.
test.each<[string, boolean, DeckEvent[]]>([
  ['seven cards are left', false, [page(10), ...swipes('left', 'left')]],
  ['six are left', true, [page(10), ...swipes('left', 'left', 'left')]],
  ['one is on its way, also after a closing', false, [page(3), asked, closed]],
  ['the last one failed', false, [page(3), asked, failed]],
  ['the last one failed before a closing', true, [page(3), asked, failed, closed]],
  ['the day has no cards', false, [page(0), closed]],
])('a next page when %s: %s', (_, isNeeded, events) => {
  expect(needsNextPage(after(...events))).toBe(isNeeded);
});

// A new deal needs as many recorded swipes as cards. A swipe to the left records nothing, so the
// last case has one for two cards.
test.each<[string, boolean, DeckEvent[]]>([
  ['the first page failed', false, [failed]],
  ['the first page failed before a closing', true, [failed, closed]],
  ['the day has no cards', false, [page(0), closed]],
  ['all cards were swiped away before a closing', true, [page(1), asked, page(0), ...swipes('up'), closed]],
  ['a card was only browsed past', false, [page(2), asked, page(0), ...swipes('left', 'up'), closed]],
])('a new deal when %s: %s', (_, isNeeded, events) => {
  expect(needsNewDeal(after(...events))).toBe(isNeeded);
});

// The second swipe finds no card and finishes the deck at index 1. The late page then moves the
// index to 2, the first of the new cards.
test('a customer who outruns the next page waits for it, and gets its first card', () => {
  const waiting = [page(2, 'QUALITY_SET'), asked, ...swipes('up', 'left')];
  expect(closesByItself(after(...waiting))).toBe(false);
  expect(after(...waiting, page(10))).toMatchObject({ index: 2, isFinished: false });
  expect(closesByItself(after(...waiting, page(0)))).toBe(true);
});

// Cards 0 and 2 are gone and card 1 was only browsed past, so closing goes back to it.
test('a deck that ended with cards left opens on the first of them', () => {
  const ended = [page(3), asked, page(0), ...swipes('up', 'left', 'down')];
  expect(closesByItself(after(...ended))).toBe(false);
  expect(after(...ended, closed)).toMatchObject({ index: 1, isFinished: false });
});
