import { addHold, type BackLevel, isScreenCovered, pressBack } from './holds';
import type { BackNavigation } from './types';

/*
 * The browser's Back works like Android's back key. A page cannot refuse it, so the app puts spare entries into the
 * history: a step back through them is one press, after which the app returns to the last. It goes forward instead of
 * pushing anew, because browsers skip entries that were pushed without a gesture of the user.
 */

/** The second one catches a press that comes before the return. */
const SPARE_ENTRIES = 2;

let navigation: BackNavigation | undefined;
let hasSpareEntries = false;
let isReturning = false;
let lastPosition = 0;

/** 0 is the entry with which the app was opened. */
const position = (): number => history.state?.spareEntry ?? 0;

function catchNextBack() {
  if (!hasSpareEntries) {
    hasSpareEntries = true;
    for (let spareEntry = position() + 1; spareEntry <= SPARE_ENTRIES; spareEntry++) {
      history.pushState({ spareEntry }, '');
    }
    lastPosition = SPARE_ENTRIES;
    addEventListener('popstate', handleStep);
  } else if (position() < SPARE_ENTRIES && !isReturning) {
    isReturning = true;
    history.go(SPARE_ENTRIES - position());
  }
}

function handleStep() {
  const isBack = position() < lastPosition;
  lastPosition = position();
  isReturning = false;
  if (!isBack || pressBack() || goBack()) catchNextBack();
  else leaveApp();
}

function goBack() {
  if (!navigation?.canGoBack()) return false;
  navigation.goBack();
  return true;
}

function leaveApp() {
  lastPosition = 0;
  history.go(-position() - 1);
}

/** Leaves no page. An open dialog or sheet keeps its Escape from the window. */
function handleKey({ key }: KeyboardEvent) {
  const canClose = isScreenCovered() || navigation?.isSheetInFront();
  if (key === 'Escape' && canClose && !pressBack()) goBack();
}

/** Until the returned function is called, the browser's Back runs `onBack` and leaves no screen. */
export function holdBack(level: BackLevel, onBack = () => {}): () => void {
  catchNextBack();
  return addHold(level, onBack);
}

/** A press that nothing holds goes one screen back, and from the first screen out of the app. */
export function connectBackButton(connected: BackNavigation): () => void {
  navigation = connected;
  // A reload must not follow the link that opened the app once more.
  history.replaceState(history.state, '', location.pathname);
  if (position() > 0) catchNextBack();
  addEventListener('keyup', handleKey);
  const stop = connected.subscribe(() => {
    if (connected.canGoBack()) catchNextBack();
  });
  return () => {
    stop();
    removeEventListener('keyup', handleKey);
    navigation = undefined;
  };
}
