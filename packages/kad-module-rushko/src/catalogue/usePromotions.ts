/*
 * Fetches deals and products for the current customer and stores, and opens the page that suits a
 * deal. Only the personal offers are written to the store; the other loaders hand their result to
 * the caller. They read customer and stores from the store at the moment of the call, so these
 * must be loaded first, or several of them return empty-handed without asking the server.
 * `loadDealProducts` passes a failure on, while the other loaders turn it into an empty list, null
 * or undefined.
 */
import { type APIResponse, handleApiSuccess, logger, rememberCustomer, safeNavigate } from 'kad-engine';
import { getStoreIds } from '../addresses/storeContexts';
import { deliveryActions, deliveryState } from '../store';
import { catalogueApi } from './api';
import { isWordedDeal } from './bonusBuy';
import { PromotionCategories } from './constants';
import { mapProducts } from './mapping';
import { getMerchandisedBanner } from './merchandisedBanner';
import type { Product } from './product';
import { getPersonalOfferIds } from './promotionProducts';
import type { Promotions } from './slice';

const MAX_RELATED_PRODUCTS = 20;

export function usePromotions() {
  return {
    getPromotions,
    getMissedDiscountProducts,
    getDisplayCategories,
    getProductById,
    viewBonusBuyDetail,
    getRelatedProducts,
  };
}

/**
 * The run under way, shared by all callers with the same key; undefined when none is.
 */
let running: { key: string; promotions: Promise<Promotions | undefined> } | undefined;

/** Loads the customer's own offers. Every mounted screen asks at the same moment, so they share one run. */
export async function getPromotions(): Promise<Promotions | undefined> {
  const { user, catalogue } = deliveryState();
  const userId = user.user?.identifier;
  if (!userId || !catalogue.storeContexts) return undefined;
  const storeIds = getStoreIds(catalogue.storeContexts);
  // Customer and stores together: a change of either starts a new run instead of joining the old
  // one, which then finds that it isn't the newest and stores nothing more.
  const key = [userId, ...storeIds].join();
  if (running?.key === key) return running.promotions;

  const isSameCustomer = rememberCustomer();
  // Reads `run`, which is declared on the next line. That works because `loadPromotions` first
  // calls this after an await; a call before its first await would throw.
  const isNewest = () => running === run && isSameCustomer();
  const run = { key, promotions: loadPromotions(userId, storeIds, !!user.user?.externalMemberId, isNewest) };
  running = run;
  const promotions = await run.promotions;
  // A newer run may have taken the place meanwhile, and it must stay there for its own callers.
  if (running === run) running = undefined;
  return promotions;
}

/**
 * Two requests in order, because the second needs the offer ids from the first. After each,
 * `isNewest` is asked before anything is stored, so that a late reply can't overwrite the offers
 * of another customer or other stores.
 */
async function loadPromotions(userId: string, storeIds: string[], isMember: boolean, isNewest: () => boolean) {
  const { updateOffersForYou, updatePromotions } = deliveryActions().catalogue;
  const { result: reply } = await catalogueApi.getOffersForYouPromotions(userId, storeIds);
  if (!isNewest()) return undefined;
  const offers = reply?.success ? { endDate: reply.endDate, promotions: reply.promotions } : undefined;
  if (offers) updateOffersForYou(offers);

  const { result } = await catalogueApi.getPromotionsByCategory(
    PromotionCategories.ForYou,
    userId,
    storeIds,
    isMember,
    getPersonalOfferIds(offers),
  );
  if (!isNewest()) return undefined;
  const forYou = result?.success ? result : undefined;
  // After a failure the stored offers stay. Without any, empty lists are stored, because pages wait for them.
  const stored = deliveryState().catalogue.promotions;
  // Returns what was stored earlier and writes nothing.
  if (!forYou && stored) return { offersForYou: stored.offersForYou };
  const promotions = { offersForYou: { products: forYou?.items ?? [], bonusBuys: forYou?.bonusBuys ?? [] } };
  updatePromotions(promotions);
  return promotions;
}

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

/**
 * Undefined covers three cases: no stores yet, a failed call and an unknown product.
 */
export async function getProductById(productId: string): Promise<Product | undefined> {
  const { storeContexts } = deliveryState().catalogue;
  if (!storeContexts) return undefined;
  const { result } = await catalogueApi.searchForProductById(storeContexts, [productId]);
  return mapProducts(result?.items, storeContexts, result?.bonusBuys)[0];
}

export function viewBonusBuyDetail(product: Product, amendOrderGroupId?: string) {
  const { bonusBuy, storeId, serviceOptionId } = product;
  // A product without a deal takes the other branch too and opens its own page.
  if (bonusBuy && isWordedDeal(bonusBuy)) {
    safeNavigate('kad-module-rushko-BonusBuyDetail', {
      bonusBuyId: bonusBuy.id,
      storeId,
      serviceOptionId,
      amendOrderGroupId,
    });
  } else {
    safeNavigate('kad-module-rushko-ProductDisplayScreen', { product });
  }
}

export async function getRelatedProducts(productId: string): Promise<Product[]> {
  const { storeContexts } = deliveryState().catalogue;
  if (!storeContexts?.length) return [];
  const { result } = await catalogueApi.getRelatedProductsRequest(productId, storeContexts, getMerchandisedBanner());
  // Guards the mapping only; the request is awaited before it, and a failed reply simply has no
  // items.
  try {
    return mapProducts(result?.items?.slice(0, MAX_RELATED_PRODUCTS), storeContexts, result?.bonusBuys);
  } catch (error) {
    logger.error('Failed to fetch related products:', { error });
    return [];
  }
}
