import { createContext, type ReactNode, useContext } from 'react';

interface Section {
  screenId?: string;
  componentId?: string;
}

const SectionContext = createContext<Section>({});

interface Props {
  initialScreenId?: string;
  initialComponentId?: string;
  children: ReactNode;
}

/** Names the section of a merchandised page to which additions to the basket below it are owed. */
export function MerchandisingTrackerProvider({ initialScreenId, initialComponentId, children }: Props) {
  const section = { screenId: initialScreenId, componentId: initialComponentId };
  return <SectionContext value={section}>{children}</SectionContext>;
}

export const useMerchandisingTracker = () => useContext(SectionContext);
