export type Direction = 'left' | 'right' | 'up' | 'down';

/** A card that left the deck: upwards it was dismissed, downwards it went into the basket. */
export interface GestureRecord {
  direction: 'up' | 'down';
  fromIndex: number;
  toIndex: number;
  /** What the product's basket line held before the swipe. */
  quantityBefore: number;
}

const SWIPE_THRESHOLD = 120;
/** Points per second. */
const VELOCITY_THRESHOLD = 900;
export const BACKGROUND_CARDS = 4;

interface Release {
  translationX: number;
  translationY: number;
  velocityX: number;
  velocityY: number;
}

/** The longer travel chooses the axis. Undefined when the drag was neither far nor fast enough on it. */
export function swipeOf({ translationX, translationY, velocityX, velocityY }: Release): Direction | undefined {
  const isSwipe = (travel: number, velocity: number) =>
    Math.abs(travel) > SWIPE_THRESHOLD || Math.abs(velocity) > VELOCITY_THRESHOLD;
  if (Math.abs(translationX) > Math.abs(translationY)) {
    if (!isSwipe(translationX, velocityX)) return undefined;
    return translationX > 0 ? 'right' : 'left';
  }
  if (!isSwipe(translationY, velocityY)) return undefined;
  return translationY > 0 ? 'down' : 'up';
}

export const getHiddenIndicesFromHistory = (history: GestureRecord[]) => history.map(({ fromIndex }) => fromIndex);

const visibleIndices = (count: number, hidden: number[]) =>
  Array.from({ length: count }, (_, index) => index).filter((index) => !hidden.includes(index));

export const findNextVisible = (index: number, count: number, hidden: number[]) =>
  visibleIndices(count, hidden).find((each) => each > index);

export const findPrevVisible = (index: number, hidden: number[]) => visibleIndices(index, hidden).at(-1);

/** The card at the index, or the first visible one when that has left the deck. */
export const findTopCard = (index: number, count: number, hidden: number[]) =>
  index < count && !hidden.includes(index) ? index : findNextVisible(-1, count, hidden);

/** The nearest card first. */
export const findBackgroundStack = (index: number, count: number, hidden: number[]) =>
  visibleIndices(count, hidden)
    .filter((each) => each > index)
    .slice(0, BACKGROUND_CARDS);

/** The place of a card among those that were not swiped away, from 1: the service resumes by it. */
export const positionOf = (index: number, hidden: number[]) => visibleIndices(index, hidden).length + 1;

export const getSmartCartDeckScale = (width: number, height: number) =>
  Math.min(width, height) <= 360 && Math.max(width, height) <= 700 ? 0.65 : 1;
