import type { WeightRange } from 'kad-contracts/catalogue';
import { useMerchandisingTracker } from '../../analytics/merchandisingTracker';
import type { serviceOptionId } from '../../serviceOptions';
import { type OpenPDPParams, openPDP } from '../../shop/catalogue/openPDP';
import type { Product } from '../../shop/catalogue/product';
import { deliveryState } from '../../store';
import { getBasketRecommendations, handleGetReviewBackups } from './cartProducts';
import {
  addProductsToCart,
  removeBrandLineItems,
  type UpsertLineItemProps,
  upsertLineItem,
} from './changes/changeLines';
import { getAndConsolidateCarts, hasServiceOptionLimitExceeded } from './changes/checks';
import { addReplacementIdsToLineItems, clearCart, deleteCart, handleMergeCarts } from './changes/wholeCarts';
import {
  getKudoSavingsBannerValues,
  hasActiveKudoSavingsPlus,
  kudoSavingsPlusStatus,
  userQualifiesForKudoPlusFreeDelivery,
} from './freeDelivery';
import { getCartMovementMessage, getToastyMessage, handleShowCartMovementToasty } from './messages/movement';
import { isMaxBasketSizeExceeded } from './rules/limits';
import {
  selectLineItem,
  selectLineItemServiceOption,
  selectQuantityLimitExceeded,
  selectStoreFirstSlots,
} from './selectors';
import { getCartById, getCartByServiceOptionId, getCarts } from './sync/fetchCarts';
import {
  getAndUpdateAllCarts,
  getAndUpdateCart,
  refreshCarts,
  setupCarts,
  updateCartsAndGetPromotions,
} from './sync/refresh';
import { handleCartsUpdateToServer } from './sync/sendCartUpdate';

const cart = {
  // A cart whose promotions could not be worked out stays as it is, without a word to the customer.
  hasCLPEError: false,
  dismissCLPEError() {},

  addProductsToCart,
  removeBrandLineItems,
  clearCart,
  deleteCart,
  handleMergeCarts,
  addReplacementIdsToLineItems,
  getAndConsolidateCarts,
  handleCartsUpdateToServer,

  setupCarts,
  refreshCarts,
  getAndUpdateCart,
  getAndUpdateAllCarts,
  updateCartsAndGetPromotions,
  getCarts,
  getCartById,
  getCartByServiceOptionId,
  getBasketRecommendations,
  handleGetReviewBackups,

  getCartMovementMessage,
  getToastyMessage,
  handleShowCartMovementToasty,

  getKudoSavingsBannerValues,
  hasActiveKudoSavingsPlus,
  kudoSavingsPlusStatus,
  userQualifiesForKudoPlusFreeDelivery,

  isMaxBasketSizeExceeded,
  hasServiceOptionLimitExceeded,
  getQuantityLimitExceeded: (product: Product | null | undefined, quantity: number) =>
    selectQuantityLimitExceeded(deliveryState(), product, quantity),

  getExistingLineItems: () => deliveryState().cart.cartLineItems,
  getExistingLineItem: (productId: string, range?: WeightRange | null) =>
    selectLineItem(deliveryState(), productId, range),
  getLineItemServiceOption: (product: Product | null | undefined, quantity: number) =>
    selectLineItemServiceOption(deliveryState(), product, quantity),

  getStoreFirstAvailableDeliverySlotForProduct: (option: serviceOptionId, product: Product) =>
    selectStoreFirstSlots(deliveryState(), option, product),
};

/**
 * All that can be done with the basket. The functions read the store when they are called, and the hook subscribes to
 * nothing: what a view shows of the basket comes from `selectors.ts`.
 */
export function useCart() {
  const section = useMerchandisingTracker();
  return {
    ...cart,
    upsertLineItem: (props: UpsertLineItemProps) => upsertLineItem({ ...section, ...props }),
    openPDP: (params: OpenPDPParams) => openPDP({ ...section, ...params }),
  };
}
