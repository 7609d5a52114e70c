import { theme } from '../theme';
import { focusRing } from './focusRing';

const PRESSED_BY_SPACE = ['checkbox', 'radio', 'switch', 'tab'];

/** Gives every control of the page the focus ring and its keys. Call it once, before the first render. */
export function installKeyboardSupport() {
  const style = document.createElement('style');
  // Fields and the carousel draw their own ring. The white line inside the ring keeps it visible on dark and teal grounds.
  style.textContent = `
    :focus-visible { outline: none; }
    :focus-visible:not(input, textarea, [tabindex="-1"], [aria-roledescription="carousel"]) {
      outline: ${focusRing.outlineWidth}px ${focusRing.outlineStyle} ${focusRing.outlineColor};
      outline-offset: 2px;
      box-shadow: 0 0 0 2px ${theme.colors.white};
    }
    /* The edge of the screen would cut a ring outside a tab. */
    [role="tab"]:focus-visible { outline-offset: -2px !important; }`;
  document.head.append(style);
  document.addEventListener('keydown', pressByKey, { capture: true });
}

/** React Native for Web presses only buttons on Space, and leaves Enter on a link to the browser, which needs an address. */
function pressByKey(event: KeyboardEvent) {
  const control = event.target;
  if (!(control instanceof HTMLDivElement)) return;
  const role = control.getAttribute('role') ?? '';
  const isPress = event.key === ' ' ? PRESSED_BY_SPACE.includes(role) : event.key === 'Enter' && role === 'link';
  if (!isPress) return;
  event.preventDefault();
  // A key that is held down would otherwise be a long press, too.
  event.stopPropagation();
  if (!event.repeat) control.click();
}
