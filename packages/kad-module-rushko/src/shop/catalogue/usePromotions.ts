import { rememberCustomer } from 'kad-engine';
import { getStoreIds } from '../../session/storeContexts';
import { deliveryActions, deliveryState } from '../../store';
import { catalogueApi } from './api';
import { PromotionCategories } from './constants';
import { getDisplayCategories, getMissedDiscountProducts, getProductById, getRelatedProducts } from './lookups';
import { getPersonalOfferIds } from './promotionProducts';
import type { Promotions } from './slice';
import { viewBonusBuyDetail } from './viewBonusBuyDetail';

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

let running: { key: string; promotions: Promise<Promotions | undefined> } | undefined;

/** Loads the customer's own offers. Every mounted screen asks at the same moment, so they share one run. */
export async function getPromotions(): Promise<Promotions | undefined> {
  const { user, catalogue } = deliveryState();
  const userId = user.user?.identifier;
  if (!userId || !catalogue.storeContexts) return undefined;
  const storeIds = getStoreIds(catalogue.storeContexts);
  const key = [userId, ...storeIds].join();
  if (running?.key === key) return running.promotions;

  const isSameCustomer = rememberCustomer();
  const isNewest = () => running === run && isSameCustomer();
  const run = { key, promotions: loadPromotions(userId, storeIds, !!user.user?.externalMemberId, isNewest) };
  running = run;
  const promotions = await run.promotions;
  if (running === run) running = undefined;
  return promotions;
}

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
  if (!forYou && stored) return { offersForYou: stored.offersForYou };
  const promotions = { offersForYou: { products: forYou?.items ?? [], bonusBuys: forYou?.bonusBuys ?? [] } };
  updatePromotions(promotions);
  return promotions;
}
