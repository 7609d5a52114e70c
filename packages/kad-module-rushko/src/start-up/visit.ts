import { type UserProfile, useDataRefresh, useProfile, useServiceTicket } from 'kad-engine';
import { useCart } from '../cart/useCart';
import { useFavourites } from '../catalogue/useFavourites';
import { usePromotions } from '../catalogue/usePromotions';
import type { Route } from '../navigation/resets';
import { usePayments } from '../payments/usePayments';
import { useDeliverySlots } from '../slots/useDeliverySlots';
import { getIsAuthenticated } from '../store/access';

/** What the start-up takes of other state functions. */
export function useLoads() {
  const { getUserProfile: getIdentityProfile } = useProfile();
  const { generateServiceTicket } = useServiceTicket();
  const { refreshData } = useDataRefresh();
  const { setupCarts } = useCart();
  const { retrieveUserAccount } = usePayments();
  const { getUserFavouriteProductsAndCommitToStore } = useFavourites();
  const { getPromotions } = usePromotions();
  const { fetchFirstDeliverySlots, fetchAndUpdateStoreDeliverySlots } = useDeliverySlots();
  return {
    getIdentityProfile,
    generateServiceTicket,
    refreshData,
    setupCarts,
    retrieveUserAccount,
    getUserFavouriteProductsAndCommitToStore,
    getPromotions,
    fetchFirstDeliverySlots,
    fetchAndUpdateStoreDeliverySlots,
  };
}

/** One showing of the start-up screen. */
export interface Visit extends ReturnType<typeof useLoads> {
  /** Aborted when the screen goes away. */
  signal: AbortSignal;
  /** The screen's own: it works from the first moment, and nobody goes back to the start-up. */
  navigation: { reset(state: { index: number; routes: Route[] }): void };
  /** On its way beside everything else; nothing when it could not be loaded. */
  identity?: Promise<UserProfile | undefined>;
  /** The customer's first page is open. */
  hasArrived?: boolean;
}

/** The customer has signed out or the network is gone: what arrives now is of no use to anyone. */
export const isOver = ({ signal }: Visit) => signal.aborted || !getIsAuthenticated();
