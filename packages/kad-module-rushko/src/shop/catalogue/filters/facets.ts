/*
 * Carries filters between three shapes: the options that the service offers, the items that the
 * sheet shows and a selection holds, and the facets that a request sends. `getFacetOptions` makes
 * the groups, `mapFacetValuesToFilterItems` gives their values a name and a filter id, and
 * `mapFacetOptions` later sends those names. An attribute value that skips the middle step
 * therefore has no name to send.
 */
import type { FacetSelection, FilterOptions, MacroFilterOption } from 'kad-contracts/catalogue';
import {
  BRAND,
  DELIVERY_TYPE,
  DEPARTMENT,
  DESTINATIONS,
  FacetOptionTypes,
  MACRO_FILTER_OPTION,
  SERVICE_OPTION,
} from '../constants';
import { type FilterItem, preserveNonServiceAndMacroFilters, toServiceOptionFilters } from './filterItems';

interface FacetGroup {
  name: string;
  /** Of an attribute facet. */
  rank?: number;
  /** Pass them through `mapFacetValuesToFilterItems` before they go into a selection. */
  values: FilterItem[];
}

/** The groups of the filter sheet, in the order in which the service sent them. */
export function getFacetOptions(options?: FilterOptions | null): FacetGroup[] {
  return options ? Object.keys(options).flatMap((type) => groupsOf(type, options)) : [];
}

function groupsOf(type: string, options: FilterOptions): FacetGroup[] {
  // Returns a list of one group or none, which `flatMap` flattens, so a type without values gets
  // no heading.
  const group = (name: string, values?: FilterItem[]) => (values?.length ? [{ name, values }] : []);
  switch (type) {
    case FacetOptionTypes.BRAND:
      return group(
        'Brand',
        options.brandOptions?.map(({ name, count }) => ({ key: BRAND, value: name, count })),
      );
    case FacetOptionTypes.SERVICE_OPTIONS:
      return group(
        DELIVERY_TYPE,
        options.serviceOptions?.map(({ name, count, serviceOptionId }) => ({
          key: SERVICE_OPTION,
          value: name,
          count,
          serviceOptionId,
        })),
      );
    case FacetOptionTypes.MACRO_FILTER_OPTIONS:
      return group(
        DESTINATIONS,
        options.macroFilterOptions?.map(({ id, displayName, count }) => ({
          key: MACRO_FILTER_OPTION,
          id,
          value: displayName,
          name: displayName,
          displayName,
          count: count ?? 0,
        })),
      );
    case FacetOptionTypes.DEPARTMENT:
      return group(
        'Department',
        options.departmentOptions?.map(({ name, count, displayCategoryId }) => ({
          key: DEPARTMENT,
          value: name,
          count,
          displayCategoryId,
        })),
      );
    // Each attribute facet becomes a group of its own, with its name as the key of its values. The
    // lowest rank comes first, and the sort works on the mapped copy, so the service's answer
    // keeps its order.
    case FacetOptionTypes.FACET_OPTIONS:
      return (options.facetOptions ?? [])
        .map(({ name, rank, attributeId, values }) => ({
          name,
          rank,
          values: values.map(({ value, count }) => ({ key: name, value, count, attributeId })),
        }))
        .sort((a, b) => a.rank - b.rank);
    // A property that the app doesn't know is passed over instead of failing the whole sheet.
    default:
      return [];
  }
}

/**
 * Returns completed copies. The value 'Red' under the facet key 'Colour' gets the name 'Red' and
 * the filter id 'Red'. A macro filter takes its `id` as the filter id, because its value is only
 * display text.
 */
export function mapFacetValuesToFilterItems(
  values: Partial<FilterItem>[],
  facetKey: string,
  isMacroGroup = false,
): FilterItem[] {
  return values.map((item) => ({
    ...item,
    key: item.key || facetKey,
    name: item.displayName || item.name || item.value,
    filterId: isMacroGroup ? item.id : item.value,
  }));
}

/** The selected values of attribute facets as a request carries them. */
export function mapFacetOptions(selected?: FilterItem[]): FacetSelection[] | null {
  const items = preserveNonServiceAndMacroFilters(selected).filter(({ key }) => key !== BRAND && key !== DEPARTMENT);
  // No attribute facets gives null, not an empty list, even if brands or departments are selected.
  if (!items.length) return null;
  // Gathers the values by attribute, in the order in which each was first selected: Red of 1,
  // Large of 2 and Blue of 1 become 1 with Red and Blue, then 2 with Large.
  return [...new Set(items.map(({ attributeId }) => attributeId))].map((id) => ({
    attributeId: String(id),
    values: items.filter(({ attributeId }) => attributeId === id).map(({ name }) => ({ value: name })),
  }));
}

/** The delivery types with these ids, as the filter options offer them. Nothing uses it yet. */
export function serviceOptionFilters(groups: FacetGroup[], ids: string[]): FilterItem[] {
  const values = groups.find(({ name }) => name === DELIVERY_TYPE)?.values ?? [];
  return values
    .filter(({ serviceOptionId }) => ids.some((id) => id === serviceOptionId))
    .map(({ value, count, serviceOptionId, displayCategoryId, attributeId }) => ({
      key: SERVICE_OPTION,
      name: value,
      count,
      serviceOptionId,
      displayCategoryId,
      attributeId,
    }));
}

/** The selection that the delivery pills and the macro-filter chips stand for. */
export function buildSelectedFiltersPayload(
  serviceOptionIds: string[] = [],
  options: MacroFilterOption[] = [],
  macroFilterIds: string[] = [],
): FilterItem[] {
  const macroFilters = macroFilterIds.map((id) => {
    // An id that the options don't hold still yields a filter, with an empty name and a count of
    // 0, so the selection isn't lost.
    const option = options.find((offered) => offered.id === id);
    const name = option?.displayName || option?.name || '';
    return { key: MACRO_FILTER_OPTION, name, value: id, filterId: id, count: option?.count ?? 0 };
  });
  return [...toServiceOptionFilters(serviceOptionIds), ...macroFilters];
}
