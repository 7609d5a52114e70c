import { theme } from '../theme';
import { focusRing } from './focusRing';

const PRESSED_BY_SPACE = ['checkbox', 'radio', 'switch', 'tab'];

/** Gives every control of the page the focus ring and the space bar. Call it once, before the first render. */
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
  document.addEventListener('keydown', pressOnSpace);
}

/** React Native for Web presses only buttons on Space. */
function pressOnSpace(event: KeyboardEvent) {
  const control = event.target;
  if (event.key !== ' ' || !(control instanceof HTMLDivElement)) return;
  if (!PRESSED_BY_SPACE.includes(control.getAttribute('role') ?? '')) return;
  event.preventDefault();
  if (!event.repeat) control.click();
}
