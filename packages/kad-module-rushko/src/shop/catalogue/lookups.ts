import { type APIResponse, handleApiSuccess, logger } from 'kad-engine';
import { deliveryState } from '../../store';
import { catalogueApi } from './api';
import { mapProducts } from './mapping';
import { getMerchandisedBanner } from './merchandisedBanner';
import type { Product } from './product';

const MAX_RELATED_PRODUCTS = 20;

/** The products of one deal, for a page that must tell a failure from an empty deal. */
export async function loadDealProducts(
  ...deal: Parameters<typeof catalogueApi.getMissedPromotions>
): Promise<APIResponse<Product[]>> {
  const response = await catalogueApi.getMissedPromotions(...deal);
  if (!response.ok) return response;
  const { items, bonusBuy } = response.result;
  return handleApiSuccess(mapProducts(items, deliveryState().catalogue.storeContexts, bonusBuy && [bonusBuy]));
}

export async function getMissedDiscountProducts(...deal: Parameters<typeof loadDealProducts>): Promise<Product[]> {
  return (await loadDealProducts(...deal)).result ?? [];
}

export async function getDisplayCategories() {
  return (await catalogueApi.getDisplayCategoryTree()).result?.displayCategoryTree ?? null;
}

export async function getProductById(productId: string): Promise<Product | undefined> {
  const { storeContexts } = deliveryState().catalogue;
  if (!storeContexts) return undefined;
  const { result } = await catalogueApi.searchForProductById(storeContexts, [productId]);
  return mapProducts(result?.items, storeContexts, result?.bonusBuys)[0];
}

export async function getRelatedProducts(productId: string): Promise<Product[]> {
  const { storeContexts } = deliveryState().catalogue;
  if (!storeContexts?.length) return [];
  const { result, error } = await catalogueApi.getRelatedProductsRequest(
    productId,
    storeContexts,
    getMerchandisedBanner(),
  );
  if (!result) logger.warn('Failed to fetch related products:', { error: error?.message });
  return mapProducts(result?.items?.slice(0, MAX_RELATED_PRODUCTS), storeContexts, result?.bonusBuys);
}
