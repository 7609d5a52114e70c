import { getStoreIds } from '../../../session/storeContexts';
import { buildSelectedFiltersPayload } from '../../../shop/catalogue/filters/facets';
import { type FilterItem, preserveNonServiceAndMacroFilters } from '../../../shop/catalogue/filters/filterItems';
import { getSelectedMacroFilterIds } from '../../../shop/catalogue/filters/macroFilters';
import type { useProductsFilter } from '../../../shop/catalogue/filters/useProductsFilter';
import { deliveryState, useDelivery } from '../../../store';

export type ProductList = ReturnType<typeof useProductsFilter>;

/** What the header selects: its delivery pill, and the chips with these ids. */
export const headerFilters = (macroFilterIds: string[]) =>
  buildSelectedFiltersPayload(deliveryState().catalogue.serviceOptions, [], macroFilterIds);

/** The brands, departments and facets of a selection, followed by what the header selects. */
export const withHeaderFilters = (
  selected: FilterItem[] = [],
  macroFilterIds = getSelectedMacroFilterIds(selected),
) => [...preserveNonServiceAndMacroFilters(selected), ...headerFilters(macroFilterIds)];

/** Changes with the delivery pill and with the stores that serve the customer: an open list then starts again. */
export const useDeliveryKey = () =>
  useDelivery(({ catalogue }) => [...(catalogue.serviceOptions ?? []), ...getStoreIds(catalogue.storeContexts)].join());
