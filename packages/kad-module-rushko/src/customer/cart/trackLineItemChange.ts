/*
 * Reports a change of quantity twice: as an item added to or removed from the cart for marketing,
 * and as a line item change for the basket events. The sign of `by` picks the marketing call, and
 * the user's ids come from the store at the moment of the change.
 */
import { NO_PRODUCT_TYPE_FOUND, UNKNOWN_COMPONENT_NAME, UNKNOWN_COMPONENT_TYPE } from '../../analytics/constants';
import { itemAddedToCart, itemRemovedFromCart } from '../../shop/catalogue/marketing';
import { calculateWeightedPrice } from '../../shop/catalogue/prices';
import type { Product } from '../../shop/catalogue/product';
import { deliveryState } from '../../store';
import { trackCartLineItemChange } from './basketEvents';
import type { QuantityChange } from './changeQuantity';

/** `quantity` is what the line comes to. */
export function trackLineItemChange(product: Product, quantity: number, by: number, change: QuantityChange) {
  const { componentTypeId, componentDisplayName, selectedWeightRange } = change;
  const isIncrease = by > 0;
  // Empty strings fall back to the placeholders too.
  const taxonomy = [componentTypeId || UNKNOWN_COMPONENT_TYPE, componentDisplayName || UNKNOWN_COMPONENT_NAME];
  // With `by` at 2 this reports two added; at -2 the other branch reports two removed.
  if (isIncrease) itemAddedToCart(product, { quantity: by, taxonomy });
  else itemRemovedFromCart(product, -by);

  const { user } = deliveryState().user;
  trackCartLineItemChange({
    ...change,
    quantity,
    isIncrease,
    userUuid: user?.uuid,
    externalMemberId: user?.externalMemberId,
    fields: {
      productId: product.id,
      productName: product.name,
      serviceOption: product.serviceOptionId,
      currency: product.currency,
      price: calculateWeightedPrice(product, selectedWeightRange) ?? 0,
      productType: product.displayCategories ?? NO_PRODUCT_TYPE_FOUND,
      isSponsored: product.isSponsored,
      positionFallback: product.position,
      quantityAdded: by,
      quantityRemoved: Math.min(by, 0),
    },
  });
}
