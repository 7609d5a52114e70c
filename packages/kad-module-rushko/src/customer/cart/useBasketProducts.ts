import type { StoreContext } from 'kad-contracts/catalogue';
import type { Coordinates } from 'kad-contracts/common';
import type { LineItem } from 'kad-contracts/orders';
import { getMethodFromRegistry, handleApiSuccess, useLoad } from 'kad-engine';
import { useEffect, useState } from 'react';
import { useStoresKey } from '../../session/selectors';
import { PRODUCT_LIST_PAGE_PATH } from '../../shop/catalogue/api';
import { loadProductPage } from '../../shop/catalogue/filters/loadProductPage';
import { isDispensed, type Product } from '../../shop/catalogue/product';

/** By product id; null for a product that the catalogue doesn't know. */
export type ProductRecords = Record<string, Product | null | undefined>;

/** Where a placed order goes, which need not be the address in use. */
interface Destination {
  storeContexts: StoreContext[];
  location?: Coordinates;
}

/** The catalogue's records of the lines. A change of quantity or a removal asks for nothing. */
export function useBasketProducts(lines: LineItem[], isFocused: boolean, destination?: Destination) {
  const ids = [...new Set(lines.map(({ productId }) => productId))];
  const [wantedIds, setWantedIds] = useState(ids);
  if (ids.some((id) => !wantedIds.includes(id))) setWantedIds(ids);

  const { data, isLoading, isRefreshing, failure, reload } = useLoad(
    ['basket-products', wantedIds, useStoresKey(), destination],
    ({ signal }) => loadRecords(wantedIds, signal, destination),
    { enabled: isFocused && ids.length > 0, keepPrevious: true },
  );
  const records = data ?? {};
  const hasRecords = ids.every((id) => records[id] !== undefined);
  const isOverdue = useIsOverdue(isRefreshing);
  return {
    records,
    products: ids.flatMap((id) => records[id] ?? []),
    /** Also while the records of an earlier visit show. */
    isLoading: isLoading || (isRefreshing && !(isOverdue && hasRecords)),
    /** A failure matters only while a line is left without its record. */
    hasFailed: !!failure && !hasRecords,
    reload,
  };
}

/** A catalogue that hangs must not keep the customer from the checkout, but a slow one may tell that a line was dropped. */
const LONGEST_REFRESH_MS = 10_000;

function useIsOverdue(isRefreshing: boolean) {
  const [isOverdue, setIsOverdue] = useState(false);
  useEffect(() => {
    if (!isRefreshing) return;
    const timer = setTimeout(setIsOverdue, LONGEST_REFRESH_MS, true);
    return () => {
      clearTimeout(timer);
      setIsOverdue(false);
    };
  }, [isRefreshing]);
  return isOverdue;
}

async function loadRecords(productIds: string[], signal: AbortSignal, destination?: Destination) {
  const ofOrder = destination && {
    customStoreContext: destination.storeContexts,
    url: PRODUCT_LIST_PAGE_PATH,
    isCarousel: true,
  };
  const response = await loadProductPage(
    { productIds, limit: productIds.length, showNotRangedProducts: true, showAllDisplayVariants: true, ...ofOrder },
    { signal, location: destination?.location },
  );
  if (!response.ok) return response;
  const found = new Map((await limitMedicine(response.result.products)).map((product) => [product.id, product]));
  return handleApiSuccess<ProductRecords>(Object.fromEntries(productIds.map((id) => [id, found.get(id) ?? null])));
}

/** The basket takes no more of a medicine than a script prescribes. */
async function limitMedicine(products: Product[]): Promise<Product[]> {
  if (!products.some(isDispensed)) return products;
  const prescribed = await getMethodFromRegistry('module-curavo-getPrescribedQuantities')?.();
  return products.map((product) => {
    const maxItemThreshold = prescribed?.[product.id];
    if (!maxItemThreshold) return product;
    const options = product.productServiceOptions?.map((option) => ({ ...option, maxItemThreshold }));
    return { ...product, productServiceOptions: options };
  });
}
