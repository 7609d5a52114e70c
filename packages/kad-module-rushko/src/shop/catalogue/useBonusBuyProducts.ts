// No screen uses this yet.

import { useEffect, useEffectEvent, useState } from 'react';
import { DEFAULT_PRODUCTS_LIST_COUNT } from '../../constants';
import { loadProductPage } from './filters/loadProductPage';
import type { Product } from './product';

/** Pages through a list of ids. Each page replaces the one before. */
export function useBonusBuyProducts(productIds?: string[]) {
  const [loading, setLoading] = useState(false);
  const [shown, setShown] = useState({ products: [] as Product[], nextPage: 0, hasMore: true });

  async function loadProducts() {
    if (loading || !shown.hasMore || !productIds?.length) return;
    setLoading(true);
    const products = (await loadProductPage({ productIds, page: shown.nextPage })).result?.products;
    if (products?.length) {
      setShown({ products, nextPage: shown.nextPage + 1, hasMore: products.length === DEFAULT_PRODUCTS_LIST_COUNT });
    }
    setLoading(false);
  }

  const loadFirstPage = useEffectEvent(loadProducts);
  useEffect(() => void loadFirstPage(), []);

  return { loadProducts, loading, bonusBuyProducts: shown.products };
}
