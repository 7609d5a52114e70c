import type { StoreContext } from 'kad-contracts/catalogue';
import type { ReviewBackupsResponse } from 'kad-contracts/orders';
import { captureException } from 'kad-engine';
import { handleProductResponseMapping } from '../../shop/catalogue/mapping';
import { checkProductAvailability, type Product } from '../../shop/catalogue/product';
import { getPersonalOfferIds } from '../../shop/catalogue/promotionProducts';
import { deliveryState } from '../../store';
import { cartApi } from './api';

const MOST_RECOMMENDATIONS = 10;

/** What the customer may have left out of these carts; none when the call fails. */
export async function getBasketRecommendations(storeContexts: StoreContext[], cartIds: string[]): Promise<Product[]> {
  const { result } = await cartApi.getHaveYouForgettenProducts(cartIds, storeContexts);
  const offers = deliveryState().catalogue.offersForYou;
  const offerIds = offers?.endDate && new Date(offers.endDate) > new Date() ? getPersonalOfferIds(offers) : [];
  return (result?.items ?? [])
    .map((item) => handleProductResponseMapping(item, storeContexts, result?.bonusBuys, offerIds))
    .filter((product) => checkProductAvailability(product))
    .slice(0, MOST_RECOMMENDATIONS);
}

/** The carts' products with their backups. Throws when the call fails. */
export async function handleGetReviewBackups(cartIds: string[]): Promise<ReviewBackupsResponse> {
  const { result, error } = await cartApi.getReviewBackups({ cartIds });
  if (result) return result;
  const failure = error ?? new Error('Unable to fetch review backups');
  captureException(failure);
  throw failure;
}
