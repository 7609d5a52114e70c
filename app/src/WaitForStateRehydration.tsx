import { useStoreState } from 'kad-engine';
import type { ReactNode } from 'react';

/** Nothing runs on a state that still lacks what the last launch has left. */
export function WaitForStateRehydration({ children }: { children: ReactNode }) {
  const isRehydrated = useStoreState((state) => state.isRehydrated);
  return isRehydrated ? children : null;
}
