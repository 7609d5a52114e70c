/*
 * Loads one product by id while its screen has focus and falls back to the given record.
 */
import { useIsFocused } from '@react-navigation/native';
import { useLoad } from 'kad-engine';
import { toServiceOptionFilters } from '../../../shop/catalogue/filters/filterItems';
import { loadProductPage } from '../../../shop/catalogue/filters/loadProductPage';
import type { Product } from '../../../shop/catalogue/product';
import { deliveryState } from '../../../store';

/** Reads the product again on every focus, for its stock, deals and backup. Until then the given record shows. */
export function useFreshProduct(given: Product, useOrderContexts: boolean) {
  const { data, isLoading, isRefreshing, failure } = useLoad(
    ['product', given.id, useOrderContexts],
    ({ signal }) => {
      // Read when the request starts and not part of the key, so new options alone do not trigger
      // a load.
      const selectedFilters = toServiceOptionFilters(deliveryState().catalogue.serviceOptions);
      return loadProductPage({ productIds: [given.id], selectedFilters }, { signal, useOrderContexts });
    },
    { enabled: useIsFocused() },
  );
  const fresh = data?.products[0];
  const isWaiting = isLoading || isRefreshing;
  // During a refresh the earlier data still shows, but does not count as fresh.
  return { product: fresh ?? given, isWaiting, isFresh: !!fresh && !isWaiting && !failure };
}
