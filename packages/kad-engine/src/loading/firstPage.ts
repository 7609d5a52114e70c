import { useEffect, useState } from 'react';
import { whenSigningOut } from '../customer/signOut';

// A phone sends only a few calls at a time, and a browser six. Until the customer's first page has its content, what it
// does not show waits here.

/** A page that never gets its content must not keep the rest of the app without theirs. */
const MAX_WAIT_MS = 5000;

let waiting: (() => unknown)[] | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

/** For the start-up of a signed-in customer. */
export function awaitFirstPage() {
  waiting ??= [];
  clearTimeout(timer);
  timer = setTimeout(reportFirstPage, MAX_WAIT_MS);
}

/** For the page that the start-up has opened. */
export function reportFirstPage() {
  clearTimeout(timer);
  const loads = waiting ?? [];
  waiting = undefined;
  for (const load of loads) load();
}

/** Runs a load that the first page does not show: at once, unless that page is still on its way. */
export function afterFirstPage(load: () => unknown) {
  if (waiting) waiting.push(load);
  else load();
}

/** For a part of the first page that nobody misses, or sees, before the page has its content. */
export function useIsFirstPageShown() {
  const [isShown, setIsShown] = useState(() => !waiting);
  useEffect(() => {
    if (!isShown) afterFirstPage(() => setIsShown(true));
  }, [isShown]);
  return isShown;
}

whenSigningOut(() => {
  clearTimeout(timer);
  waiting = undefined;
});
