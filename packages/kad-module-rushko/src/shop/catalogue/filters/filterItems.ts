import { serviceOptionId as ServiceOptions } from '../../../serviceOptions';
import { MACRO_FILTER_OPTION, SERVICE_OPTION } from '../constants';
import { handleSelectMacroFilter, isMacroFilter } from './macroFilters';

/** A selected filter, or a value that a filter group offers. */
export interface FilterItem {
  /** The group: brand, department, delivery type, macro filter, or the name of an attribute facet. */
  key: string;
  name?: string;
  value?: string;
  count?: number;
  serviceOptionId?: string;
  displayCategoryId?: string;
  attributeId?: string;
  /** Of a macro filter. */
  filterId?: string;
  id?: string;
  displayName?: string;
}

type FilterState = { selectedFilters?: FilterItem[] } | null | undefined;

export const isServiceOptionFilter = ({ key }: FilterItem) => key === SERVICE_OPTION;

const isSameFilter = (a: FilterItem, b: FilterItem) => a.key === b.key && a.value === b.value;

export const filterExists = (item: FilterItem, selected: FilterItem[] = []) =>
  selected.some((other) => isSameFilter(item, other));

export const removeFilter = (item: FilterItem, selected: FilterItem[] = []) =>
  selected.filter((other) => !isSameFilter(item, other));

const addFilter = (item: FilterItem, selected: FilterItem[] = []) => [...selected, item];

/** The selection after the customer chose a value; null when that changes nothing. */
export function getUpdatedFilterParams(item: FilterItem, selected: FilterItem[] = []): FilterItem[] | null {
  if (isMacroFilter(item)) return handleSelectMacroFilter(item, selected);
  if (filterExists(item, selected)) return null;
  return addFilter(item, isServiceOptionFilter(item) ? removeServiceOptionFilters(selected) : selected);
}

/** Keeps brands, departments and attribute facets. */
export const preserveNonServiceAndMacroFilters = (selected: FilterItem[] = []) =>
  selected.filter(({ key }) => key !== SERVICE_OPTION && key !== MACRO_FILTER_OPTION);

export function createServiceOptionFilterItem(serviceOptionId: string, name: string): FilterItem {
  return { key: SERVICE_OPTION, serviceOptionId, name, value: name };
}

/** These items carry the id as their name: label them with `getFilterDeliveryType`. */
export const toServiceOptionFilters = (ids: string[] = []) => ids.map((id) => createServiceOptionFilterItem(id, id));

export const getFilterDeliveryType = (serviceOptionId?: string) =>
  serviceOptionId === ServiceOptions.OneDay ? 'Hyper' : 'Groceries';

export const getServiceOptionIds = (selected: FilterItem[] = []) =>
  selected.filter(isServiceOptionFilter).flatMap(({ serviceOptionId }) => serviceOptionId || []);

export const removeServiceOptionFilters = (selected: FilterItem[] = []) =>
  selected.filter((item) => !isServiceOptionFilter(item));

/** Changes `state`: its delivery type becomes that of `items`, or none. */
export function applyServiceOptionFilters(items: FilterItem[], state: FilterState) {
  const id = items.find(isServiceOptionFilter)?.serviceOptionId;
  if (id) updateSelectedServiceOption(state, createServiceOptionFilterItem(id, getFilterDeliveryType(id)));
  else removeServiceOptionFilter(state);
}

/** Changes `state`. */
function updateSelectedServiceOption(state: FilterState, item: FilterItem) {
  if (!state?.selectedFilters) return;
  state.selectedFilters = state.selectedFilters.some(isServiceOptionFilter)
    ? state.selectedFilters.map((other) => (isServiceOptionFilter(other) ? item : other))
    : addFilter(item, state.selectedFilters);
}

/** Changes `state`. */
function removeServiceOptionFilter(state: FilterState) {
  if (state?.selectedFilters) state.selectedFilters = removeServiceOptionFilters(state.selectedFilters);
}
