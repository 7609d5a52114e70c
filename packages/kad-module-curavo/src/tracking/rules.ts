const ADD_TO_BASKET_STATE_KEYWORDS = ['order', 'ready'];

export const isAddToBasketState = (state?: string | null) =>
  ADD_TO_BASKET_STATE_KEYWORDS.some((keyword) => state?.toLowerCase().includes(keyword));

export type RowEvent = { kind: 'openChange'; id: string; open: boolean } | { kind: 'swipeStart'; id: string };

/** At most one row shows its Dismiss chip, and touching another closes it. */
export function nextOpenScriptId(current: string | null, event: RowEvent) {
  if (event.kind === 'swipeStart') return current === event.id ? current : null;
  if (event.open) return event.id;
  return current === event.id ? null : current;
}

/** How far an open row stands to the left, until its chip has been measured. */
export const REVEAL_WIDTH = 132;
const REVEAL_MIDPOINT = 66;
const CLOSE_DRAG_TRAVEL = 36;
const FLICK_VELOCITY_THRESHOLD = 800;
const FLICK_MIN_TRAVEL = 132;

/** Offsets and the velocity are negative to the left. */
interface Release {
  releaseOffsetX: number;
  offsetAtDragStart: number;
  releaseVelocityX: number;
  autoDismissThreshold: number;
}

export function resolveSwipeOutcome(release: Release): 'dismiss' | 'open' | 'closed' {
  'worklet';
  const travel = -release.releaseOffsetX;
  const isFlickLeft = release.releaseVelocityX < -FLICK_VELOCITY_THRESHOLD;
  if (travel > release.autoDismissThreshold || (isFlickLeft && travel > FLICK_MIN_TRAVEL)) return 'dismiss';
  if (isFlickLeft) return 'open';
  if (release.releaseVelocityX > FLICK_VELOCITY_THRESHOLD) return 'closed';
  const startedOpen = release.offsetAtDragStart < -REVEAL_MIDPOINT;
  return travel > (startedOpen ? REVEAL_WIDTH - CLOSE_DRAG_TRAVEL : REVEAL_MIDPOINT) ? 'open' : 'closed';
}
