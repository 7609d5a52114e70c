import { useFocusEffect } from '@react-navigation/native';
import { createContext, type ReactNode, use, useState, useSyncExternalStore } from 'react';

/** The id of the one card on a screen whose stepper is open. A store, so that a change renders only two cards. */
function createActiveProduct() {
  let activeId = '';
  const listeners = new Set<() => void>();
  function set(id: string) {
    activeId = id;
    for (const listener of listeners) listener();
  }
  return {
    get: () => activeId,
    set,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** A stepper closes when its screen goes to the background, and stays closed on return. */
    whileFocused() {
      set('');
      return () => set('');
    },
  };
}

const ActiveProductContext = createContext({ ...createActiveProduct(), set(_id: string) {} });

export function ActiveProductProvider({ children }: { children?: ReactNode }) {
  const [active] = useState(createActiveProduct);
  useFocusEffect(active.whileFocused);
  return <ActiveProductContext value={active}>{children}</ActiveProductContext>;
}

/** The id is empty while no card is active. */
export function useActiveProduct() {
  const { get, set, subscribe } = use(ActiveProductContext);
  return { currentlyActiveProductId: useSyncExternalStore(subscribe, get), setCurrentlyActiveProductId: set };
}

/** For one card: it renders again only when its own answer changes. */
export function useActiveCard(id: string) {
  const { get, set, subscribe } = use(ActiveProductContext);
  const isActive = useSyncExternalStore(subscribe, () => get() === id);
  return { isActive, activate: () => set(id), deactivate: () => set('') };
}
