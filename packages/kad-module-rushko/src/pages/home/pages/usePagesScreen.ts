import { safeNavigate, useIsAuthenticated, usePagedLoad } from 'kad-engine';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { MerchandisedScreenBanner } from '../../../shop/catalogue/merchandising';
import { useDelivery } from '../../../store';
import { loadPage } from './loadPage';
import { useFilledRails } from './useFilledRails';

interface PagesScreenOptions {
  /** The page to load; without it, the home page of `banner`. */
  screenId?: string;
  banner?: MerchandisedScreenBanner;
  /** These three stand in for what the page's own heading leaves out. */
  screenDisplayName?: string;
  screenImageId?: string;
  displayNameFontColor?: string;
}

/** A merchandised page, batch by batch. It starts afresh for another page, other stores or another way of delivery. */
export function usePagesScreen({ screenId, banner, ...fallback }: PagesScreenOptions) {
  const stores = useDelivery(({ catalogue }) => catalogue.storeContexts);
  const serviceOptions = useDelivery(({ catalogue }) => catalogue.serviceOptions?.join() ?? '');
  const promotions = useDelivery(({ catalogue }) => catalogue.promotions);
  const hasStores = !!stores?.length;
  const shownCount = useRef(0);

  const { data, items, failure, isLoading, isLoadingMore, loadMore, retry } = usePagedLoad(
    ['merchandised page', screenId, banner, stores, serviceOptions],
    ({ page, signal }) => loadPage({ screenId, banner, page, signal, previousSectionsLength: shownCount.current }),
    {
      // Rails are priced with the customer's own offers. Only a home page does not wait for them.
      enabled: hasStores && (!screenId || !!promotions),
      firstPage: 1,
      nextPage: ({ hasMoreSections }, page) => (hasMoreSections ? page + 1 : undefined),
      itemsOf: ({ sections }) => sections,
    },
  );
  useEffect(() => {
    shownCount.current = items.length;
  }, [items]);

  const loadNextPage = useEffectEvent(loadMore);
  const formerPromotions = useRef(promotions);
  useEffect(() => {
    // The first ones belong to the page that is being shown.
    if (promotions && formerPromotions.current) loadNextPage();
    formerPromotions.current = promotions;
  }, [promotions]);

  const sections = useFilledRails(items);

  useLocationChooser(!hasStores);

  const screen = data?.screen;
  return {
    loading: isLoading || isLoadingMore,
    /** Undefined until the first batch has come. */
    sections: data && sections,
    /** The last load failed. Sections that came before it stay. */
    failed: !!failure,
    loadData: loadMore,
    retry,
    showDisplayName: screen?.showDisplayName,
    displayName: screen?.displayName || fallback.screenDisplayName || '',
    fontColor: screen?.displayNameFontColor || fallback.displayNameFontColor || '',
    imageId: screen?.imageId || fallback.screenImageId || '',
  };
}

/** A sign-out takes the stores away too, and must not open it. */
function useLocationChooser(lacksStores: boolean) {
  const isAuthenticated = useIsAuthenticated();
  const hasCustomer = useDelivery(({ user }) => !!user.user);
  const isNeeded = lacksStores && isAuthenticated && hasCustomer;
  useEffect(() => {
    if (isNeeded) safeNavigate('kad-module-rushko-ChooseLocation');
  }, [isNeeded]);
}
