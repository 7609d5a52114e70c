import type { StoreContext } from 'kad-contracts/catalogue';
import { KudoSavingsPromotionTypes } from './constants';
import { mapProducts } from './mapping';
import type { Product } from './product';
import type { OffersForYou, Promotions } from './slice';

const promotionKeys = new Map<string, keyof Promotions>([
  [KudoSavingsPromotionTypes.OffersForYou, 'offersForYou'],
  [KudoSavingsPromotionTypes.KudoSavingsBundles, 'bundlesKudoSavings'],
  [KudoSavingsPromotionTypes.PricePromotions, 'simplePromotions'],
  [KudoSavingsPromotionTypes.BundleSpecials, 'bundlesAllMembers'],
  [KudoSavingsPromotionTypes.PromotionsOnProductsYouBuy, 'previouslyBought'],
]);

function handleGetPromotionProductsByCategory(
  type: string,
  promotions?: Promotions | null,
  storeContexts?: StoreContext[] | null,
): Product[] | undefined {
  if (!promotions) return undefined;
  const key = promotionKeys.get(type);
  const entry = key && promotions[key];
  return mapProducts(entry?.products, storeContexts, entry?.bonusBuys);
}

export function getKudoSavingsProductIds(
  promotions?: Promotions | null,
  type?: string,
  storeContexts?: StoreContext[] | null,
): string[] | null {
  if (!type) return null;
  return handleGetPromotionProductsByCategory(type, promotions, storeContexts)?.map(({ id }) => id) ?? null;
}

export function getPersonalOfferIds(offers?: OffersForYou | null): string[] {
  return Object.values(offers?.promotions ?? {}).flat();
}
