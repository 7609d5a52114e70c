import { handleApiSuccess, limitWait, loadPaidTier, useLoad, useStoreState, withLoader } from 'kad-engine';
import { useEffect, useState } from 'react';
import { getBasketRecommendations } from '../../customer/cart/cartProducts';
import { getStoreContexts, refreshCarts, waitForCarts } from '../../customer/cart/confirmedCarts';
import { getKudoSavingsBannerValues, selectHasActiveKudoSavingsPlus } from '../../customer/cart/freeDelivery';
import { getCartIds } from '../../customer/cart/rules/carts';
import { useStoresKey } from '../../session/selectors';
import { getStoreIds } from '../../session/storeContexts';
import { loadFirstSlots } from '../../shop/slots/DeliverySlotService';
import { deliveryState, useDelivery } from '../../store';

/** Shorter than "Checkout" waits, since the customer can do nothing else meanwhile. */
const waitUnderLoader = limitWait();

/** Carts that the app holds show at once, unless their prices are other stores' or on their way. */
async function refreshBasket() {
  loadFirstSlots.ifMissing();
  loadPaidTier.ifMissing();
  const { cart, catalogue } = deliveryState();
  const canShow = cart.pricedFor === getStoreIds(catalogue.storeContexts).join();
  let onNoNews: (() => void) | undefined;
  const noNews = new Promise<void>((resolve) => {
    onNoNews = resolve;
  });
  const refresh = refreshCarts(undefined, onNoNews);
  const inTime = waitForCarts(refresh);
  if (!canShow) await withLoader(() => waitUnderLoader(refresh));
  await Promise.race([noNews, inTime]);
  // News and discounts may follow, but carts that have not come yet are neither empty nor lost.
  if (!deliveryState().cart.haveCartsLoaded) await refresh;
}

/** Fetches the carts whenever the Basket comes to the front, and when its stores change there. `retry` begins anew. */
export function useBasketRefresh(isFocused: boolean) {
  const stores = useStoresKey();
  const isMember = useStoreState(selectHasActiveKudoSavingsPlus);
  const [hasTried, setHasTried] = useState(false);
  const [retries, setRetries] = useState(0);
  useEffect(() => {
    if (isFocused && isMember) getKudoSavingsBannerValues();
  }, [isFocused, isMember]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other stores have other prices
  useEffect(() => {
    if (!isFocused) return;
    let isInFront = true;
    refreshBasket().then(() => isInFront && setHasTried(true));
    return () => {
      isInFront = false;
      setHasTried(false);
    };
  }, [isFocused, stores, retries]);
  return { hasTried, retry: () => setRetries(retries + 1) };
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
