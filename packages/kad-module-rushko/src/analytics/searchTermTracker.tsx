import { createContext, type ReactNode, useContext } from 'react';

const SearchTermContext = createContext<{ searchTerm?: string }>({});

interface Props {
  initialSearchTerm?: string;
  children: ReactNode;
}

/** Names the search to which additions to the basket below it are owed. */
export function SearchTermTrackerProvider({ initialSearchTerm, children }: Props) {
  return <SearchTermContext value={{ searchTerm: initialSearchTerm }}>{children}</SearchTermContext>;
}

export const useSearchTermTracker = () => useContext(SearchTermContext);
