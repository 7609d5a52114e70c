import type { StoreContext } from 'kad-contracts/catalogue';
import { logger, showFailure, type WriteOutcome } from 'kad-engine';
import { useState } from 'react';
import { UNKNOWN_COMPONENT_TYPE } from '../../../analytics/constants';
import { catalogueApi } from '../../../shop/catalogue/api';
import { mapProducts } from '../../../shop/catalogue/mapping';
import type { Product } from '../../../shop/catalogue/product';
import { addProductDataToRecentSearches, createRecentSearchItem, type RecentSearchItem } from './recentSearches';

interface RecentSearchesOptions {
  userId: string;
  storeContext?: StoreContext[] | null;
  addToBasketJourney?: string;
  /** A deletion that fails is only logged, and its searches stay off the list. */
  deletesQuietly?: boolean;
  handleSearchChange(term: string): void;
  openPDP(page: {
    product: Product;
    componentTypeId: string;
    componentDisplayName: string;
    previousJourney?: string;
  }): void;
}

/** The customer's search history. Changes show at once, before the service has them. */
export function useRecentSearches(options: RecentSearchesOptions) {
  const { userId, storeContext, addToBasketJourney, handleSearchChange, openPDP } = options;
  const [recentSearches, setRecentSearches] = useState<RecentSearchItem[]>([]);

  async function fetchRecentSearches() {
    const response = await catalogueApi.getRecentSearches(userId);
    if (!response.ok)
      return logger.warn('Recent searches could not be loaded', { errorMessage: response.error?.message });
    const terms = response.result.terms ?? [];
    const productIds = terms.flatMap(({ productId }) => productId || []);
    const found = productIds.length ? await catalogueApi.searchForProductById(storeContext, productIds) : undefined;
    const items = terms.map(({ term, productId }) => ({
      ...createRecentSearchItem(term),
      productId: productId ?? null,
    }));
    const products = mapProducts(found?.result?.items, storeContext, found?.result?.bonusBuys);
    setRecentSearches(addProductDataToRecentSearches(items, products));
  }

  async function addRecentSearch(term: string, product?: Product) {
    if (!term) return;
    const added = createRecentSearchItem(term, product);
    setRecentSearches((items) => (hasTerm(items, term) ? items : [added, ...items]));
    await catalogueApi.addRecentSearchItem(userId, term);
  }

  /** What the service could not delete comes back, in its former place. */
  async function remove(isRemoved: (item: RecentSearchItem) => boolean, deletion: Promise<WriteOutcome>) {
    const before = recentSearches;
    setRecentSearches((items) => items.filter((item) => !isRemoved(item)));
    const outcome = await deletion;
    if (outcome === 'signed out' || outcome.state === 'done') return;
    if (options.deletesQuietly) return logger.warn('Recent searches could not be deleted', { state: outcome.state });
    setRecentSearches((items) => [
      ...items.filter(({ term }) => !hasTerm(before, term)),
      ...before.filter((item) => isRemoved(item) || hasTerm(items, item.term)),
    ]);
    showFailure(outcome);
  }

  function handleRecentSearchItemSelection({ term, product }: RecentSearchItem) {
    if (product) {
      openPDP({
        product,
        componentTypeId: UNKNOWN_COMPONENT_TYPE,
        componentDisplayName: 'Search Item',
        previousJourney: addToBasketJourney,
      });
    } else {
      handleSearchChange(term);
    }
  }

  return {
    recentSearches,
    fetchRecentSearches,
    addRecentSearch,
    deleteRecentSearch: (term: string) =>
      remove((item) => item.term === term, catalogueApi.deleteRecentSearchTerm({ userId, query: term })),
    clearRecentSearches: () => remove(() => true, catalogueApi.deleteAllRecentSearches(userId)),
    handleRecentSearchItemSelection,
  };
}

const hasTerm = (items: RecentSearchItem[], term: string) => items.some((item) => item.term === term);
