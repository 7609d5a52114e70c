import { useFocusEffect } from '@react-navigation/native';
import { createContext, type ReactNode, useCallback, useContext, useState } from 'react';

const ActiveProductContext = createContext({
  /** Of the one product card on the screen whose quantity setter is open; empty for none. */
  currentlyActiveProductId: '',
  setCurrentlyActiveProductId: (_id: string) => {},
});

export const useActiveProduct = () => useContext(ActiveProductContext);

export function ActiveProductProvider({ children }: { children?: ReactNode }) {
  const [currentlyActiveProductId, setCurrentlyActiveProductId] = useState('');
  // A card that was left open is closed when the customer comes back.
  useFocusEffect(useCallback(() => setCurrentlyActiveProductId(''), []));
  const active = { currentlyActiveProductId, setCurrentlyActiveProductId };
  return <ActiveProductContext value={active}>{children}</ActiveProductContext>;
}
