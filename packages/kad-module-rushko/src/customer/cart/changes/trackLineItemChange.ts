/*
 * Reports one change of a cart line to two analytics paths: the marketing call for an added or
 * removed item, then the line-item event. Both take their step from the same direction-dependent
 * field, and the second also carries the customer's ids and facts about the product.
 */
import {
  type AddToBasketType,
  NO_PRODUCT_TYPE_FOUND,
  UNKNOWN_COMPONENT_NAME,
  UNKNOWN_COMPONENT_TYPE,
} from '../../../analytics/constants';
import { itemAddedToCart, itemRemovedFromCart } from '../../../shop/catalogue/marketing';
import { calculateWeightedPrice } from '../../../shop/catalogue/prices';
import { deliveryState } from '../../../store';
import { trackCartLineItemChange } from '../basketEvents';
import type { LineChange } from '../rules/newLineItem';

/** A change of a line, with what analytics want to know of its place and size. */
export interface TrackedLineChange extends LineChange {
  isIncrease?: boolean;
  addToBasketType?: AddToBasketType;
  componentTypeId?: string;
  componentDisplayName?: string;
  /** The step of this change; 1 unless given. */
  quantityIncreaseChange?: number;
  quantityDecreaseChange?: number;
  trackingSearchTerm?: string;
  macroFilters?: string[];
  position?: number;
  /** The merchandised section; `useCart` fills them in. */
  screenId?: string;
  componentId?: string;
}

export function trackLineItemChange(change: TrackedLineChange) {
  const { product, isIncrease = false, componentTypeId, componentDisplayName } = change;
  // Only the field of the matching direction counts: an increase with `quantityIncreaseChange` 3
  // gives 3, and a decrease without its own field gives 1. A given 0 is kept.
  const step = (isIncrease ? change.quantityIncreaseChange : change.quantityDecreaseChange) ?? 1;
  // An empty string falls back to the unknown constants too. The type comes first, the name
  // second.
  const taxonomy = [componentTypeId || UNKNOWN_COMPONENT_TYPE, componentDisplayName || UNKNOWN_COMPONENT_NAME];
  if (isIncrease) itemAddedToCart(product, { quantity: step, taxonomy });
  else itemRemovedFromCart(product, step);

  const { user } = deliveryState().user;
  // `isIncrease` follows the spread so that an omitted one arrives as false, not undefined.
  trackCartLineItemChange({
    ...change,
    isIncrease,
    userUuid: user?.uuid,
    externalMemberId: user?.externalMemberId,
    fields: {
      productId: product.id,
      productName: product.name,
      serviceOption: product.serviceOptionId,
      currency: product.currency,
      price: calculateWeightedPrice(product, change.selectedWeightRange) ?? 0,
      productType: product.displayCategories ?? NO_PRODUCT_TYPE_FOUND,
      isSponsored: product.isSponsored,
      positionFallback: product.position,
      quantityAdded: step,
      quantityRemoved: isIncrease ? 0 : (change.quantityDecreaseChange ?? -1),
    },
  });
}
