import type { FilterOptionsResponse } from 'kad-contracts/catalogue';
import { BRAND, DEPARTMENT, SortOptionTypes } from '../../../shop/catalogue/constants';
import type { FilterItem } from '../../../shop/catalogue/filters/filterItems';
import type { ProductListParams } from '../../../shop/catalogue/filters/listParams';
import type { ProductListInitialConfig } from '../initialConfig';

const isSameName = (one: string | undefined, other: string) => one?.trim().toLowerCase() === other.trim().toLowerCase();
const filterItem = (key: string, value: string): FilterItem => ({ key, name: value, value });

/** A link names its filters in words; those that the list's filter options don't know are dropped. */
export function mapInitialConfigToFilterParams(
  config?: ProductListInitialConfig,
  reply?: FilterOptionsResponse,
): ProductListParams {
  const selectedOption = Object.values(SortOptionTypes).find((option) => isSameName(config?.sort, option));
  const brands = (config?.brands ?? []).map((brand) => filterItem(BRAND, brand));
  const departments = (config?.departments ?? []).flatMap((name) => {
    const displayCategoryId = getDepartmentDisplayCategoryId(reply, name);
    return displayCategoryId ? { ...filterItem(DEPARTMENT, name), displayCategoryId } : [];
  });
  const selectedFilters = [...brands, ...departments, ...mapInitialFacetOptionsToSelectedFilters(config, reply)];
  return {
    ...(selectedOption && { selectedOption }),
    ...(config?.showDealsOnly && { showDealsOnly: true }),
    ...(selectedFilters.length > 0 && { selectedFilters }),
  };
}

function getDepartmentDisplayCategoryId(reply: FilterOptionsResponse | undefined, name: string) {
  return reply?.filterOptions?.departmentOptions?.find((option) => name && isSameName(option.name, name))
    ?.displayCategoryId;
}

function mapInitialFacetOptionsToSelectedFilters(config?: ProductListInitialConfig, reply?: FilterOptionsResponse) {
  return (config?.facetOptions ?? []).flatMap(({ name, values }) => {
    const facet = reply?.filterOptions?.facetOptions?.find(
      (option) => option.attributeId && isSameName(option.name, name),
    );
    return facet ? values.map((value) => ({ ...filterItem(facet.name, value), attributeId: facet.attributeId })) : [];
  });
}
