import { useEffect, useEffectEvent } from 'react';
import { getProductListSource, type ProductListParams } from '../../../shop/catalogue/filters/listParams';
import { getFilterOptionsForProductListSource } from '../../../shop/catalogue/filters/loadProductPage';
import { useProductsFilter } from '../../../shop/catalogue/filters/useProductsFilter';
import type { ProductListInitialConfig } from '../initialConfig';
import { useDeliveryKey, withHeaderFilters } from '../results/headerFilters';
import { mapInitialConfigToFilterParams } from './initialFilters';

/** Loads a list with the filters that its link brings, and again from its first page when the delivery changes. */
export function useProductList(
  source: ProductListParams,
  config?: ProductListInitialConfig,
  macroFilterIds?: string[],
) {
  const list = useProductsFilter(true);
  const deliveryKey = useDeliveryKey();

  const loadFirstPage = useEffectEvent(async (_deliveryKey: string, signal: AbortSignal) => {
    const params = list.activeParams ?? (await initialParams(source, config));
    if (signal.aborted) return;
    const selectedFilters = withHeaderFilters(params.selectedFilters, list.activeParams ? undefined : macroFilterIds);
    list.handleFilter({ ...params, ...source, selectedFilters, page: 0 });
  });
  useEffect(() => {
    const run = new AbortController();
    loadFirstPage(deliveryKey, run.signal);
    return () => run.abort();
  }, [deliveryKey]);

  return list;
}

async function initialParams(source: ProductListParams, config?: ProductListInitialConfig) {
  const listSource = getProductListSource(source);
  const needsOptions = listSource && (config?.departments?.length || config?.facetOptions?.length);
  const reply = needsOptions ? await getFilterOptionsForProductListSource(listSource) : undefined;
  return mapInitialConfigToFilterParams(config, reply);
}
