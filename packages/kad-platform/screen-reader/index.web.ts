import type { HostInstance } from 'react-native';

/** A browser does not tell whether a screen reader runs, so it is assumed. */
export const isScreenReaderOn = async () => true;

let region: HTMLElement | undefined;
let forgetting: ReturnType<typeof setTimeout> | undefined;

/** One live region for the whole page, read out whenever its text changes. */
export function announce(text: string, { queue }: { queue: boolean }) {
  region ??= addRegion();
  region.setAttribute('aria-live', queue ? 'polite' : 'assertive');
  // A repeated text is announced only when it differs, so it gets a trailing space.
  region.textContent = region.textContent === text ? `${text}\u00a0` : text;
  // Clear the region afterwards, or a screen reader finds the old text when it reads the page.
  clearTimeout(forgetting);
  forgetting = setTimeout(() => region?.replaceChildren(), 5000);
}

function addRegion() {
  const place = document.createElement('div');
  // At the top: below the app it would lengthen the page by a point, and the app could be scrolled by it.
  place.style.cssText =
    'position:absolute;top:0;width:1px;height:1px;overflow:hidden;clip-path:inset(50%);white-space:nowrap';
  document.body.append(place);
  // The region is announced but not shown: most of its texts are on the page already.
  return place.attachShadow({ mode: 'closed' }).appendChild(document.createElement('div'));
}

export function focusScreenReader(view: HostInstance) {
  const element = view as unknown as HTMLElement;
  // Headings and texts take focus only when they carry a tab index.
  if (element.tabIndex < 0 && !element.hasAttribute('tabindex')) element.setAttribute('tabindex', '-1');
  element.focus();
}
