import { type Routes, safeNavigate } from 'kad-engine';
import { useMerchandisingTracker } from '../../analytics/merchandisingTracker';
import type { Product } from './product';

type PageParams = Routes['kad-module-rushko-ProductDisplayScreen'];

export interface OpenPDPParams extends Omit<PageParams, 'trackSponsored'> {
  addProductToRecentSearches?: (product: Product) => void;
}

/** Opens a product's page. */
export function openPDP({ addProductToRecentSearches, ...params }: OpenPDPParams): void {
  if (params.product) addProductToRecentSearches?.(params.product);
  safeNavigate('kad-module-rushko-ProductDisplayScreen', { ...params, trackSponsored: params.product?.isSponsored });
}

/** For views: names the merchandised section that they stand in. */
export function useOpenPDP() {
  const section = useMerchandisingTracker();
  return (params: OpenPDPParams) => openPDP({ ...section, ...params });
}
