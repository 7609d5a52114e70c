import type { Store } from 'kad-contracts/stores';
import { useState } from 'react';
import { childBrandsOf } from '../storeRules';
import { BrandTradingHours } from './BrandTradingHours';
import { AvailableAtStore, StoreFacilities } from './serviceCards';

/** The cards that fold open: each brand's hours, the facilities and the counters. */
export function StoreDetailsSections({ store }: { store: Store }) {
  const [openCards, setOpenCards] = useState<string[]>([]);
  const dropdown = (card: string) => ({
    isOpen: openCards.includes(card),
    toggleDropdown: () =>
      setOpenCards((open) => (open.includes(card) ? open.filter((other) => other !== card) : [...open, card])),
  });
  const { facilities, departments, availableInStore } = store;
  return (
    <>
      {[store, ...childBrandsOf(store)].map((entry) => (
        <BrandTradingHours key={`${entry.brand} ${entry.name}`} store={entry} {...dropdown(`hours of ${entry.name}`)} />
      ))}
      {facilities?.length ? (
        <StoreFacilities facilities={facilities} departments={departments ?? []} {...dropdown('facilities')} />
      ) : null}
      {availableInStore?.length ? (
        <AvailableAtStore availableInStore={availableInStore} {...dropdown('counters')} />
      ) : null}
    </>
  );
}
