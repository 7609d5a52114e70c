import type { WeightRange } from 'kad-contracts/catalogue';
import type { CartUpdatePayload, DeliveryCart, LineItem } from 'kad-contracts/orders';
import { useMerchandisingTracker } from '../../analytics/merchandisingTracker';
import type { serviceOptionId } from '../../serviceOptions';
import { type OpenPDPParams, openPDP } from '../../shop/catalogue/openPDP';
import type { Product } from '../../shop/catalogue/product';
import { deliveryState } from '../../store';
import { cartApi } from './api';
import { getBasketRecommendations, handleGetReviewBackups } from './cartProducts';
import {
  addProductsToCart,
  addReplacementIdsToLineItems,
  clearCart,
  handleMergeCarts,
  removeLines,
} from './changeManyLines';
import { approveMove, changeQuantity, type QuantityChange, tellLimit } from './changeQuantity';
import {
  deleteCart,
  getShownCarts,
  getStoreContexts,
  refreshCarts,
  refreshPromotions,
  setupCarts,
  takeCarts,
} from './confirmedCarts';
import { getCartById, getCartByServiceOptionId, getCarts } from './fetchCarts';
import {
  getKudoSavingsBannerValues,
  hasActiveKudoSavingsPlus,
  kudoSavingsPlusStatus,
  userQualifiesForKudoPlusFreeDelivery,
} from './freeDelivery';
import { getCartMovementMessage, getToastyMessage, handleShowCartMovementToasty } from './messages/movement';
import { showItemLimitToast } from './messages/toasts';
import { cartsToArray, type MaybeCart, withoutLineElsewhere } from './rules/carts';
import { getFullCartOf, isMaxBasketSizeExceeded } from './rules/limits';
import { handleResult } from './rules/responses';
import {
  selectLineItem,
  selectLineItemServiceOption,
  selectQuantityLimitExceeded,
  selectStoreFirstSlots,
} from './selectors';

interface LineUpdate extends QuantityChange {
  product?: Product | null;
  /** The line's new total; 0 removes it. */
  quantity: number;
}

const cart = {
  // A cart whose promotions could not be worked out stays as it is, without a word to the customer.
  hasCLPEError: false,
  dismissCLPEError() {},

  addProductsToCart,
  removeBrandLineItems: async (lines: LineItem[]) => removeLines(lines),
  clearCart: async (option: serviceOptionId) => clearCart(option),
  deleteCart: async (option: serviceOptionId) => deleteCart(option),
  handleMergeCarts,
  addReplacementIdsToLineItems,

  /** The carts, ready to take the line; null when the change must not go ahead. */
  async getAndConsolidateCarts(
    line: LineItem,
    product: Product,
    isIncrease = false,
    mayOverfill = false,
    isBasket = false,
  ): Promise<DeliveryCart[] | null> {
    const { quantity, selectedWeightRange } = line;
    if (isIncrease && tellLimit(product, quantity, { selectedWeightRange, mayOverfill })) return null;
    return (await approveMove(line, product, isBasket)) ? withoutLineElsewhere(getShownCarts(), line) : null;
  },

  /** Sends carts as they are given and leaves the store alone. Throws a refusal; without a verdict it gives nothing. */
  async handleCartsUpdateToServer(
    payload: Omit<CartUpdatePayload, 'storeContexts'>,
    isOrderCart = false,
    inPlaceEdit = false,
    isNaiveUpdate = false,
  ) {
    const carts = { ...payload, storeContexts: getStoreContexts() };
    const outcome = await cartApi.updateCarts({ payload: carts, isOrderCart, inPlaceEdit, isNaiveUpdate });
    if (outcome === 'signed out' || outcome.state === 'unknown') return undefined;
    if (outcome.state === 'refused') throw outcome.error;
    return handleResult(outcome.result);
  },

  setupCarts,
  async refreshCarts(_failedLineItems?: LineItem[], abortSignal?: AbortSignal): Promise<DeliveryCart[]> {
    return (await refreshCarts(abortSignal)) ? getShownCarts() : [];
  },
  async getAndUpdateCart(option: serviceOptionId): Promise<DeliveryCart | null> {
    return ((await refreshCarts()) && getShownCarts().find((each) => each.serviceOptionId === option)) || null;
  },
  /** Gives two nulls when the carts could not be fetched. */
  async getAndUpdateAllCarts(
    abortSignal?: AbortSignal,
  ): Promise<Record<'sixtyMinCart' | 'oneDayCart', DeliveryCart | null>> {
    if (!(await refreshCarts(abortSignal))) return { sixtyMinCart: null, oneDayCart: null };
    const { sixtyMinCart, oneDayCart } = deliveryState().cart;
    return { sixtyMinCart, oneDayCart };
  },
  /** Takes in the carts that another call has just returned. */
  updateCartsAndGetPromotions(sixtyMinCart?: MaybeCart, oneDayCart?: MaybeCart): void {
    takeCarts(cartsToArray(sixtyMinCart, oneDayCart));
    refreshPromotions();
  },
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
  /** Whether the product's cart is too full for the quantity that it would reach; a toast says so. */
  hasServiceOptionLimitExceeded(product: Product | null | undefined, quantity: number): boolean {
    const fullCart = getFullCartOf(product, quantity, deliveryState().cart);
    if (fullCart) showItemLimitToast(fullCart);
    return !!fullCart;
  },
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
 * The basket as other packages get it from the registry; this package imports the functions themselves. They read the
 * store when they are called, and the hook subscribes to nothing.
 */
export function useCart() {
  const section = useMerchandisingTracker();
  return {
    ...cart,
    async upsertLineItem({ product, quantity, ...change }: LineUpdate) {
      if (!product) return;
      const held = selectLineItem(deliveryState(), product.id, change.selectedWeightRange)?.quantity ?? 0;
      changeQuantity(product, quantity - held, { ...section, ...change });
    },
    openPDP: (params: OpenPDPParams) => openPDP({ ...section, ...params }),
  };
}
