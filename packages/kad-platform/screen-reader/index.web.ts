import type { HostInstance } from 'react-native';

/** A page can't find out, so it always speaks. */
export const isScreenReaderOn = async () => true;

let region: HTMLElement | undefined;

/** One live region for the whole page, read out whenever its text changes. */
export function announce(text: string, { queue }: { queue: boolean }) {
  region ??= addRegion();
  region.setAttribute('aria-live', queue ? 'polite' : 'assertive');
  // The same text again is no change: a blank at its end makes it one.
  region.textContent = region.textContent === text ? `${text}\u00a0` : text;
}

function addRegion() {
  const element = document.createElement('div');
  element.dataset.testid = 'announcements';
  element.style.cssText =
    'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%);white-space:nowrap';
  document.body.append(element);
  return element;
}

export function focusScreenReader(view: HostInstance) {
  const element = view as unknown as HTMLElement;
  // Headings and texts take focus only when they carry a tab index.
  if (element.tabIndex < 0 && !element.hasAttribute('tabindex')) element.setAttribute('tabindex', '-1');
  element.focus();
}
