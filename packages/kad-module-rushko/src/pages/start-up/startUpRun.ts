import { type Route, type UserProfile, useDataRefresh, useServiceTicket } from 'kad-engine';
import type { OrderService } from '../../customer/orders/OrderService';
import { getIsAuthenticated } from '../../session/signedIn';
import type { getPromotions } from '../../shop/catalogue/promotions';
import { useFavourites } from '../../shop/catalogue/useFavourites';

/** The loads that the start-up takes from other features' hooks. */
export function useStartUpLoads() {
  const { generateServiceTicket } = useServiceTicket();
  const { refreshData } = useDataRefresh();
  const { getUserFavouriteProductsAndCommitToStore } = useFavourites();
  return {
    generateServiceTicket,
    refreshData,
    getUserFavouriteProductsAndCommitToStore,
  };
}

/** One run of the start-up; it lasts as long as the splash screen is mounted. */
export interface StartUpRun extends ReturnType<typeof useStartUpLoads> {
  /** Aborted when the screen goes away. */
  signal: AbortSignal;
  /** The screen's navigation prop, which works before the root navigator is ready. */
  navigation: { reset(state: { index: number; routes: Route[] }): void };
  /** The identity profile, loading in parallel; undefined when it failed. */
  identity?: Promise<UserProfile | undefined>;
  /** The order groups and the customer's offers, when the last visit was enough to ask for them. */
  orders?: ReturnType<typeof OrderService.getOrderGroupsAndCommitToStore>;
  offers?: ReturnType<typeof getPromotions>;
  /** Ends the start-up's task of the loader. */
  endLoaderTask?: () => void;
  /** The customer's first page is open. */
  hasRouted?: boolean;
}

/** The customer has signed out or the network is gone: responses that arrive now are dropped. */
export const isAbandoned = ({ signal }: StartUpRun) => signal.aborted || !getIsAuthenticated();
