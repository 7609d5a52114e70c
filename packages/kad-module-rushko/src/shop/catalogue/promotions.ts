import { rememberCustomer } from 'kad-engine';
import { getStoreIds } from '../../session/storeContexts';
import { deliveryActions, deliveryState } from '../../store';
import { catalogueApi } from './api';
import { PromotionCategories } from './constants';
import { getDisplayCategories, getMissedDiscountProducts, getProductById, getRelatedProducts } from './lookups';
import { getPersonalOfferIds } from './promotionProducts';
import type { OffersForYou, Promotions } from './slice';
import { viewBonusBuyDetail } from './viewBonusBuyDetail';

/** Nothing uses it yet. */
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

interface Run {
  key: string;
  /** Deal ids, and then the products of these. */
  offers: Promise<OffersForYou | undefined>;
  promotions: Promise<Promotions | undefined>;
}

let running: Run | undefined;

/** Products are priced with the customer's own deals, so they are asked for when these are there. */
export const untilOffersAreKnown = async () => void (await running?.offers);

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
  const offers = loadOffers(userId, storeIds, isNewest);
  const promotions = loadOfferedProducts(offers, userId, storeIds, !!user.user?.externalMemberId, isNewest);
  const run = { key, offers, promotions };
  running = run;
  await promotions;
  if (running === run) running = undefined;
  return promotions;
}

async function loadOffers(userId: string, storeIds: string[], isNewest: () => boolean) {
  const { result } = await catalogueApi.getOffersForYouPromotions(userId, storeIds);
  if (!result?.success || !isNewest()) return undefined;
  const offers = { endDate: result.endDate, promotions: result.promotions };
  deliveryActions().catalogue.updateOffersForYou(offers);
  return offers;
}

async function loadOfferedProducts(
  offers: Run['offers'],
  userId: string,
  storeIds: string[],
  isMember: boolean,
  isNewest: () => boolean,
) {
  const offerIds = getPersonalOfferIds(await offers);
  if (!isNewest()) return undefined;
  const { ForYou } = PromotionCategories;
  const { result } = await catalogueApi.getPromotionsByCategory(ForYou, userId, storeIds, isMember, offerIds);
  if (!isNewest()) return undefined;
  // After a failure the stored offers stay. Without any, a record without them is stored, because pages wait for it.
  const stored = deliveryState().catalogue.promotions;
  if (!result?.success && stored) return stored;
  const promotions = result?.success
    ? { offersForYou: { products: result.items ?? [], bonusBuys: result.bonusBuys ?? [] } }
    : {};
  deliveryActions().catalogue.updatePromotions(promotions);
  return promotions;
}
