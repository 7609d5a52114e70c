import { handleApiSuccess, useLoad, withLoader } from 'kad-engine';
import { useEffect, useState } from 'react';
import { getBasketRecommendations } from '../../customer/cart/cartProducts';
import { getStoreContexts, refreshCarts } from '../../customer/cart/confirmedCarts';
import { getKudoSavingsBannerValues, hasActiveKudoSavingsPlus } from '../../customer/cart/freeDelivery';
import { getCartIds } from '../../customer/cart/rules/carts';
import { getStoreIds } from '../../session/storeContexts';
import { useDelivery } from '../../store';

/** The stores that serve the address, as one text that changes only when they do. */
export const useStoresKey = () => useDelivery(({ catalogue }) => getStoreIds(catalogue.storeContexts ?? []).join());

async function refreshBasket() {
  if (hasActiveKudoSavingsPlus()) getKudoSavingsBannerValues();
  await withLoader(refreshCarts);
}

/** Fetches the carts whenever the Basket comes to the front, and when its stores change there. */
export function useBasketRefresh(isFocused: boolean) {
  const stores = useStoresKey();
  const [refreshedFor, setRefreshedFor] = useState<string>();
  useEffect(() => {
    if (isFocused) refreshBasket().then(() => setRefreshedFor(stores));
  }, [isFocused, stores]);
  return { hasTried: refreshedFor === stores, refresh: refreshBasket };
}

/** What the customer might have left out. It is asked for at each visit, not at each tap. */
export function useRecommendations(isFocused: boolean) {
  const cartIds = useDelivery(({ cart }) => getCartIds(cart).join());
  const { data } = useLoad(
    ['basket-recommendations', cartIds, useStoresKey()],
    async () => handleApiSuccess(await getBasketRecommendations(getStoreContexts(), cartIds.split(','))),
    { enabled: isFocused && !!cartIds, keepPrevious: true },
  );
  return data ?? [];
}
