/*
 * Decides which delivery a product's line goes to, from where the product is now, what it offers,
 * the quantity limits and the first slots. getLineItemServiceOptionUtil tries its rules in order
 * and the first that applies wins: digital products, the move to one-day, the move back to 60
 * minutes, then staying put.
 */
import type { DeliverySlotTime, FirstAvailableSlots } from 'kad-contracts/capacity';
import { serviceOptionId } from '../../../serviceOptions';
import { hasServiceOption } from '../../../shop/catalogue/limits';
import type { Product } from '../../../shop/catalogue/product';
import { cartHasItems, isProductInCart, type MaybeCart } from './carts';
import { exceedsOptionLimit } from './limits';

const { SixtyMinute, OneDay, Digital } = serviceOptionId;

/**
 * Two missing slots don't match, so unknown times never make the van count as early.
 */
export function doDeliveryTimesMatch(slot?: DeliverySlotTime | null, other?: DeliverySlotTime | null): boolean {
  return !!slot && !!other && slot.startTime === other.startTime && slot.endTime === other.endTime;
}

/** The delivery whose cart holds the product now. */
export function getLineItemServiceOptionIdFromCarts(sixtyMinCart: MaybeCart, oneDayCart: MaybeCart, product: Product) {
  // A product in both carts counts as being in the 60-minute one.
  if (isProductInCart(product, sixtyMinCart)) return SixtyMinute;
  return isProductInCart(product, oneDayCart) ? OneDay : null;
}

/** The delivery that the product's line belongs to at this quantity. */
export function getLineItemServiceOptionUtil(
  product: Product | null | undefined,
  quantity: number,
  sixtyMinCart: MaybeCart,
  oneDayCart: MaybeCart,
  firstSlots?: FirstAvailableSlots | null,
): serviceOptionId {
  if (!product) return SixtyMinute;
  const ownOption = product.serviceOptionId ?? SixtyMinute;
  if (ownOption === Digital) return Digital;

  const current = getLineItemServiceOptionIdFromCarts(sixtyMinCart, oneDayCart, product);
  const offersSixtyMin = hasServiceOption(product, SixtyMinute);
  const offersOneDay = hasServiceOption(product, OneDay);
  const fitsSixtyMin = !exceedsOptionLimit(product.productServiceOptions, SixtyMinute, quantity);
  const fitsOneDay = !exceedsOptionLimit(product.productServiceOptions, OneDay, quantity);
  // When the van comes as early as the bike, a delivery by bike is not worth starting.
  const isVanAsEarly =
    !cartHasItems(sixtyMinCart) &&
    doDeliveryTimesMatch(firstSlots?.firstAvailableSlotSixtyMin, firstSlots?.firstAvailableSlotOneDay);

  // Outgrowing the 60-minute limit moves only a product that is already in a cart; a new one falls
  // through to its own option. The early van also applies to new products.
  const shouldUseOneDayServiceOption =
    offersOneDay && fitsOneDay && ((offersSixtyMin && isVanAsEarly) || (!fitsSixtyMin && !!current));
  if (shouldUseOneDayServiceOption) return OneDay;

  // A line that was moved for its size returns once the quantity fits again, unless one-day is the
  // product's primary delivery.
  const shouldSwitchFromOneDayToSixtyMinute =
    current === OneDay && offersSixtyMin && fitsSixtyMin && product.primaryServiceOptionId !== OneDay;
  if (shouldSwitchFromOneDayToSixtyMinute && !isVanAsEarly) return SixtyMinute;

  return current ?? ownOption;
}
