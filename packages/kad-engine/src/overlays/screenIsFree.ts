import { hasModalLayer, subscribeToLayers } from 'kad-ui-library';
import { whenSigningOut } from '../customer/signOut';
import { areTabsInFront, getCurrentScreen, hasOpenForm, subscribeToRoute } from '../navigation/currentRoute';
import { getStore } from '../store/holder';

/** The app has started, and no loader, dialog, sheet or route with `blocksInterruptions` is in front of the customer. */
export function isScreenFree({ opensPage = false } = {}): boolean {
  const state = getStore()?.getState();
  if (!state?.modules.areAllModulesReady) return false;
  const { loader, modal, blockingModal } = state.ui;
  if (loader.isVisible || modal.config.isVisible || blockingModal.activeCount > 0 || hasModalLayer()) return false;
  const screen = getCurrentScreen();
  return screen !== undefined && !screen.blocksInterruptions && !(opensPage && arePagesHeld());
}

const arePagesHeld = () => hasOpenForm() || [...waiters].some(({ holdsPages, isDue }) => holdsPages && isDue());

function subscribe(listener: () => void) {
  const stops = [getStore()?.subscribe(listener), subscribeToRoute(listener), subscribeToLayers(listener)];
  return () => {
    for (const stop of stops) stop?.();
  };
}

/** How long the screen must stay free: a flow that ends its loader gets to open its next dialog or page first. */
const SETTLE_MS = 100;

interface Waiter {
  open: () => void;
  onlyOnTabs: boolean;
  /** It waits until every form has been sent or left. */
  opensPage: boolean;
  /** Asked again at every change of the store or the route. */
  isDue: () => boolean;
  /** While it is due, pages wait for it. */
  holdsPages: boolean;
  /** Lets all other waiters go first. */
  goesLast: boolean;
}

const waiters = new Set<Waiter>();
let timer: ReturnType<typeof setTimeout> | undefined;
let stopWatching: (() => void) | undefined;

/**
 * For what opens unasked: runs `open` once the screen is free, never at once. Waiters take turns, so none replaces the
 * dialog of another. The returned function ends the wait, and so does a sign-out.
 */
export function whenScreenIsFree(
  open: () => void,
  { onlyOnTabs = false, opensPage = false, isDue = (): boolean => true, holdsPages = false, goesLast = false } = {},
): () => void {
  const waiter = { open, onlyOnTabs, opensPage, isDue, holdsPages, goesLast };
  waiters.add(waiter);
  stopWatching ??= watch();
  schedule();
  return () => {
    waiters.delete(waiter);
    schedule();
  };
}

function watch() {
  const stops = [subscribe(schedule), whenSigningOut(dropWaiters)];
  return () => {
    for (const stop of stops) stop();
  };
}

function dropWaiters() {
  waiters.clear();
  schedule();
}

function nextWaiter() {
  const ready = [...waiters].filter(
    ({ onlyOnTabs, opensPage, isDue }) => isScreenFree({ opensPage }) && (!onlyOnTabs || areTabsInFront()) && isDue(),
  );
  return ready.find(({ goesLast }) => !goesLast) ?? ready[0];
}

function schedule() {
  if (nextWaiter()) {
    timer ??= setTimeout(openNext, SETTLE_MS);
    return;
  }
  clearTimeout(timer);
  timer = undefined;
  if (waiters.size > 0) return;
  stopWatching?.();
  stopWatching = undefined;
}

function openNext() {
  timer = undefined;
  const waiter = nextWaiter();
  if (waiter) waiters.delete(waiter);
  schedule();
  waiter?.open();
}
