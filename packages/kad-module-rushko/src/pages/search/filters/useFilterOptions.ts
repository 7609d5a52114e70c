/*
 * Supplies the filter values for a product list from one of two sources, chosen by a feature flag.
 * With the flag on, it passes through what the caller received with its list; otherwise it loads
 * them separately, once the list source has stopped changing. Both ways give the same result
 * shape, so a caller need not know which one applied.
 */
import type { FilterOptions } from 'kad-contracts/catalogue';
import { useDebounced, useLoad, useStoreState } from 'kad-engine';
import { DEFAULT_DEBOUNCE_SEARCH_MS } from '../../../constants';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag } from '../../../session/selectors';
import { getStoreIds } from '../../../session/storeContexts';
import { catalogueApi } from '../../../shop/catalogue/api';
import { getProductListSource, type ProductListParams } from '../../../shop/catalogue/filters/listParams';
import { useMerchandisedBanner } from '../../../shop/catalogue/merchandisedBanner';
import { useDelivery } from '../../../store';

/** The values by which a list can be filtered: those that its own call brought, or else those of a call for them. */
export function useFilterOptions(list: ProductListParams, optionsOfListCall?: FilterOptions) {
  const isSingleCall = useStoreState(selectUserFeatureFlag(FeatureFlagKey.EnableSingleProductListCall));
  const storeContexts = useDelivery(({ catalogue }) => catalogue.storeContexts);
  const userId = useDelivery(({ user }) => user.user?.identifier);
  const banner = useMerchandisedBanner();
  // An empty `productIds` array counts as none: `[]` becomes `undefined` before the source is
  // derived.
  const productListSource = getProductListSource({
    ...list,
    productIds: list.productIds?.length ? list.productIds : undefined,
  });
  // Comparing text means that an equal source in a new object neither restarts the debounce nor
  // changes the load key. The `null` is needed because `JSON.stringify(undefined)` gives
  // `undefined`, not a string.
  const sourceKey = JSON.stringify(productListSource ?? null);
  // True from the render in which the source changes until the debounced copy has caught up with
  // it.
  const isTyping = useDebounced(sourceKey, DEFAULT_DEBOUNCE_SEARCH_MS) !== sourceKey;

  // No separate call is enabled in single-call mode, without a source, or while the source is
  // still changing, which avoids a request per keystroke.
  const { data, failure, reload } = useLoad(
    ['filterOptions', sourceKey, getStoreIds(storeContexts).join(), banner],
    ({ signal }) => catalogueApi.getProductsFilterOptions({ productListSource, storeContexts, userId, banner }, signal),
    { enabled: !isSingleCall && !!productListSource && !isTyping, keepPrevious: true },
  );
  return { options: isSingleCall ? optionsOfListCall : data?.filterOptions, hasFailed: !!failure, reload };
}
