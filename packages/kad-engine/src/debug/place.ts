interface Place {
  x: number;
  y: number;
}

interface Size {
  width: number;
  height: number;
}

export const DEBUG_FLOATING_BUTTON_SIZE = 52;
const MARGIN = 20;
const MENU_WIDTH = 220;

export const START: Place = { x: MARGIN, y: 100 };

/** Where the button's top left corner may lie: clear of headers and of the tab bar. */
export const buttonBounds = ({ width, height }: Size) => ({
  minX: MARGIN,
  maxX: Math.max(MARGIN, width - DEBUG_FLOATING_BUTTON_SIZE - MARGIN),
  minY: 80,
  maxY: Math.max(MARGIN, height - DEBUG_FLOATING_BUTTON_SIZE - 100),
});

/** Above the button, or below it where there is no room. */
export function menuPlace({ x, y }: Place, { width }: Size) {
  const centred = x + (DEBUG_FLOATING_BUTTON_SIZE - MENU_WIDTH) / 2;
  const above = y - 110;
  return {
    left: Math.max(MARGIN, Math.min(centred, width - MENU_WIDTH - MARGIN)),
    top: above < MARGIN ? y + DEBUG_FLOATING_BUTTON_SIZE + 10 : above,
    minWidth: MENU_WIDTH,
  };
}
