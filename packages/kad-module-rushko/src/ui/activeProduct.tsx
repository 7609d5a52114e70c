import { useFocusEffect } from '@react-navigation/native';
import { createObservable, useObserved } from 'kad-engine/slices';
import { createContext, type ReactNode, use, useState } from 'react';

/** The id of the one card on a screen whose stepper is open. A store, so that a change renders only two cards. */
function createActiveProduct() {
  const active = createObservable('');
  return {
    ...active,
    /** A stepper closes when its screen goes to the background, and stays closed on return. */
    whileFocused() {
      active.set('');
      return () => active.set('');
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
  const active = use(ActiveProductContext);
  return { currentlyActiveProductId: useObserved(active, (id) => id), setCurrentlyActiveProductId: active.set };
}

/** For one card: it renders again only when its own answer changes. */
export function useActiveCard(id: string) {
  const active = use(ActiveProductContext);
  const isActive = useObserved(active, (activeId) => activeId === id);
  return { isActive, activate: () => active.set(id), deactivate: () => active.set('') };
}
