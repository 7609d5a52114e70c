import { type Routes, safeNavigate } from 'kad-engine';
import type { Product } from './product';

type PageParams = Routes['kad-module-rushko-ProductDisplayScreen'];

export interface OpenPDPParams extends Omit<PageParams, 'trackSponsored'> {
  addProductToRecentSearches?: (product: Product) => void;
}

/** Opens a product's page. Views take it from `useCart`, which adds the merchandised section that they stand in. */
export function openPDP({ addProductToRecentSearches, ...params }: OpenPDPParams): void {
  if (params.product) addProductToRecentSearches?.(params.product);
  safeNavigate('kad-module-rushko-ProductDisplayScreen', { ...params, trackSponsored: params.product?.isSponsored });
}
