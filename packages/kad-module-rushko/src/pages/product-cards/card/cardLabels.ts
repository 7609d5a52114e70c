/*
 * Puts together the sentences a screen reader speaks for a product card and for its quantity
 * control. getCardLabel collects fragments in the order they are spoken and drops those that don't
 * apply. Availability is settled first, because it also decides whether a delivery time is
 * mentioned.
 */
import { formatAccessiblePrice } from 'kad-engine/text';
import { serviceOptionId } from '../../../serviceOptions';
import { getBonusBuyAccessibleHeading } from '../../../shop/catalogue/dealText';
import { calculateWeightedPrice } from '../../../shop/catalogue/prices';
import type { Product } from '../../../shop/catalogue/product';

/** What a screen reader says of a card, also after a quick add or remove. */
export function getCardLabel(
  product: Product,
  quantity: number,
  hasDeliverySlot: boolean,
  isRemoval = false,
  bypassDeliverySlotCheck = false,
): string {
  const { name, price, bonusBuy, serviceOptionId: option } = product;
  // A digital product needs no delivery slot, and a caller can waive the check for others.
  const canBeDelivered = hasDeliverySlot || bypassDeliverySlotCheck || option === serviceOptionId.Digital;
  const unavailability = getUnavailability(product, canBeDelivered);
  // Conditions that fail leave false, undefined or an empty string, which the filter removes
  // before joining. A removal that leaves 1 still says "Quantity: 1" and the plain name; only
  // below 1 is the product called removed.
  return [
    unavailability,
    quantity > 0 && `Quantity: ${quantity}`,
    quantity < 1 && isRemoval ? `${name} is removed from a basket` : name,
    price > 0 && `Price: ${formatAccessiblePrice(calculateWeightedPrice(product))}`,
    (bonusBuy || product.isOnPromotion) && getBonusBuyAccessibleHeading(bonusBuy, price),
    option && !unavailability && (option === serviceOptionId.OneDay ? 'Hyper delivery' : '60-minute delivery'),
    product.displayVariants && 'this product has more options',
    product.forOver18 && 'not available to persons under 18',
    product.isVitalityProduct && 'Vitality product',
  ]
    .filter(Boolean)
    .join(', ');
}

function getUnavailability({ ranged, isStockAvailable }: Product, canBeDelivered: boolean) {
  // Checked before stock, so a product that is both undeliverable and sold out is called
  // unavailable.
  if (!ranged || !canBeDelivered) return 'Product unavailable';
  return isStockAvailable ? undefined : 'Product out of stock';
}

export function getQuantitySetterHint(quantity: number, inStock = true): string {
  // An empty basket comes first, so the hint offers adding whatever inStock says. At 1, sliding
  // down removes the product; at 3 it decreases the quantity.
  if (quantity <= 0) return 'Slide up to add this product to your basket. Double-tap to activate.';
  if (!inStock) return 'Slide down to remove product from basket. Double-tap to activate.';
  const slideDown = quantity > 1 ? 'decrease product quantity' : 'remove product from your basket';
  return `Slide up to increase product quantity. Slide down to ${slideDown}. Double-tap to activate.`;
}
