import { safeNavigate } from 'kad-engine';
import type { Product } from '../catalogue/product';
import type { ProductDisplayRouteParams } from './screens';

export interface OpenPDPParams extends Omit<ProductDisplayRouteParams, 'trackSponsored'> {
  addProductToRecentSearches?: (product: Product) => void;
}

/** Opens a product's page. Views take it from `useCart`, which adds the merchandised section that they stand in. */
export function openPDP({ addProductToRecentSearches, ...params }: OpenPDPParams): void {
  if (params.product) addProductToRecentSearches?.(params.product);
  safeNavigate('kad-module-rushko-ProductDisplayScreen', { ...params, trackSponsored: params.product?.isSponsored });
}
