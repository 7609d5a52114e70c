const DRAG_DISTANCE = 6;
/** A mouse that went further between press and release has dragged, wherever that was. Unsteady hands stay below. */
const PRESS_ROOM = 20;
/** How far a shelf coasts when it is let go, as the time for which it would keep its speed. */
const COAST_MS = 180;

interface Drag {
  shelf: HTMLElement;
  x: number;
  y: number;
  scrollLeft: number;
  hasBegun: boolean;
  /** Points per millisecond, and when it was last measured. */
  speed: number;
  time: number;
}

/**
 * Browsers scroll sideways for a finger, but not for a mouse that drags. With this a shelf follows both, and a press
 * that became a drag opens nothing. Call it once, before the first render.
 */
export function letMouseDragShelves() {
  let drag: Drag | undefined;
  let isClickOfDrag = false;
  let pressed: MouseEvent | undefined;

  const begin = (event: MouseEvent) => {
    pressed = event;
    isClickOfDrag = false;
    const shelf = event.button === 0 && shelfUnder(event.target);
    if (!shelf) return;
    const { clientX: x, clientY: y, timeStamp: time } = event;
    drag = { shelf, x, y, scrollLeft: shelf.scrollLeft, hasBegun: false, speed: 0, time };
  };

  const move = (event: MouseEvent) => {
    if (!drag) return;
    // The button was let go outside the window.
    if (!event.buttons) return end();
    const { shelf } = drag;
    const dx = event.clientX - drag.x;
    if (!drag.hasBegun) {
      const dy = event.clientY - drag.y;
      if (Math.hypot(dx, dy) < DRAG_DISTANCE) return;
      if (Math.abs(dy) > Math.abs(dx)) {
        drag = undefined;
        return;
      }
      drag.hasBegun = true;
    }
    // Snapping would hold the shelf at its page.
    shelf.style.scrollSnapType = 'none';
    const before = shelf.scrollLeft;
    shelf.scrollLeft = drag.scrollLeft - dx;
    const elapsed = Math.max(1, event.timeStamp - drag.time);
    drag.speed = (drag.speed + (shelf.scrollLeft - before) / elapsed) / 2;
    drag.time = event.timeStamp;
  };

  const end = (event?: MouseEvent) => {
    if (drag?.hasBegun) {
      isClickOfDrag = true;
      const isMoving = event !== undefined && event.timeStamp - drag.time < 100;
      coast(drag, isMoving ? drag.speed : 0);
    }
    drag = undefined;
  };

  const dropClick = (event: MouseEvent) => {
    // A press of a key comes as a click too, without a place.
    const travel =
      pressed && event.detail ? Math.hypot(event.clientX - pressed.clientX, event.clientY - pressed.clientY) : 0;
    if (!isClickOfDrag && travel <= PRESS_ROOM) return;
    isClickOfDrag = false;
    event.stopPropagation();
    event.preventDefault();
  };

  addEventListener('mousedown', begin, { capture: true });
  addEventListener('mousemove', move, { capture: true });
  addEventListener('mouseup', end, { capture: true });
  addEventListener('click', dropClick, { capture: true });
}

/** The nearest element around the target that can be scrolled sideways, unless one on the way keeps drags for itself. */
function shelfUnder(target: EventTarget | null): HTMLElement | undefined {
  if (!(target instanceof Element) || target.closest('input, textarea')) return undefined;
  for (let element: Element | null = target; element; element = element.parentElement) {
    const { overflowX, touchAction } = getComputedStyle(element);
    if (touchAction === 'none') return undefined;
    const scrollsSideways = element.scrollWidth > element.clientWidth + 1 && /auto|scroll/.test(overflowX);
    if (scrollsSideways && element instanceof HTMLElement) return element;
  }
  return undefined;
}

/** Lets the shelf run out, or turns it to the next page, if it has pages. */
function coast({ shelf, scrollLeft: start }: Drag, speed: number) {
  const rest = shelf.scrollLeft + speed * COAST_MS;
  shelf.style.scrollSnapType = '';
  const hasPages = getComputedStyle(shelf).scrollSnapType !== 'none';
  const left = hasPages ? nextPage(start, rest, shelf.clientWidth) : rest;
  if (Math.abs(left - shelf.scrollLeft) < 1) return;

  if (hasPages) {
    // Until it has arrived, or it would jump there.
    shelf.style.scrollSnapType = 'none';
    shelf.addEventListener('scrollend', () => shelf.style.removeProperty('scroll-snap-type'), { once: true });
  }
  const isCalm = matchMedia('(prefers-reduced-motion: reduce)').matches;
  // React Native for Web puts its own `scrollTo` on scroll views.
  shelf.scrollBy({ left: left - shelf.scrollLeft, behavior: isCalm ? 'instant' : 'smooth' });
}

function nextPage(start: number, rest: number, width: number) {
  const page = Math.round(start / width);
  return width * Math.min(page + 1, Math.max(page - 1, Math.round(rest / width)));
}
