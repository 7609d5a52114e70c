import type { HostInstance } from 'react-native';

/** A page can't find out, so it always speaks. */
export const isScreenReaderOn = async () => true;

let region: HTMLElement | undefined;
let forgetting: ReturnType<typeof setTimeout> | undefined;

/** One live region for the whole page, read out whenever its text changes. */
export function announce(text: string, { queue }: { queue: boolean }) {
  region ??= addRegion();
  region.setAttribute('aria-live', queue ? 'polite' : 'assertive');
  // The same text again is no change: a blank at its end makes it one.
  region.textContent = region.textContent === text ? `${text}\u00a0` : text;
  // Whoever reads on through the page later must not come across it.
  clearTimeout(forgetting);
  forgetting = setTimeout(() => region?.replaceChildren(), 5000);
}

function addRegion() {
  const place = document.createElement('div');
  place.style.cssText =
    'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%);white-space:nowrap';
  document.body.append(place);
  // Heard, but no text of the page: most of what is announced stands there already.
  return place.attachShadow({ mode: 'closed' }).appendChild(document.createElement('div'));
}

export function focusScreenReader(view: HostInstance) {
  const element = view as unknown as HTMLElement;
  // Headings and texts take focus only when they carry a tab index.
  if (element.tabIndex < 0 && !element.hasAttribute('tabindex')) element.setAttribute('tabindex', '-1');
  element.focus();
}
