import type { UserProfile, useDataRefresh, useProfile, useServiceTicket } from 'kad-engine';
import type { useCart } from '../cart/useCart';
import type { useFavourites } from '../catalogue/useFavourites';
import type { usePromotions } from '../catalogue/usePromotions';
import type { usePayments } from '../payments/usePayments';
import type { useDeliverySlots } from '../slots/useDeliverySlots';
import { getIsAuthenticated } from '../store/access';
import type { StartUpNavigation } from './outcomes';

/** What the start-up takes of other state functions. */
type Loads = Pick<ReturnType<typeof useCart>, 'setupCarts'> &
  Pick<ReturnType<typeof usePayments>, 'retrieveUserAccount'> &
  Pick<ReturnType<typeof useFavourites>, 'getUserFavouriteProductsAndCommitToStore'> &
  Pick<ReturnType<typeof usePromotions>, 'getPromotions'> &
  ReturnType<typeof useDeliverySlots> &
  Pick<ReturnType<typeof useDataRefresh>, 'refreshData'> &
  Pick<ReturnType<typeof useServiceTicket>, 'generateServiceTicket'>;

/** One showing of the start-up screen. */
export interface Visit extends Loads {
  /** Aborted when the screen goes away. */
  signal: AbortSignal;
  navigation: StartUpNavigation;
  getIdentityProfile: ReturnType<typeof useProfile>['getUserProfile'];
  /** On its way beside everything else; nothing when it could not be loaded. */
  identity?: Promise<UserProfile | undefined>;
}

/** The customer has signed out or the network is gone: what arrives now is of no use to anyone. */
export const isOver = ({ signal }: Visit) => signal.aborted || !getIsAuthenticated();
