import type { WeightRange } from 'kad-contracts/catalogue';
import type { serviceOptionId } from '../../serviceOptions';
import type { Product } from '../../shop/catalogue/product';
import { getStoreFirstAvailableDeliverySlot } from '../../shop/slots/firstSlots';
import { type DeliveryState, useDelivery } from '../../store';
import { findExistingLineItem } from './lineItems';
import { getCartByServiceOption } from './rules/carts';
import { getLineItemServiceOptionUtil } from './rules/deliveryChoice';
import { getFullCartOf } from './rules/limits';

// A card or a line reads its own part of the basket, so that a tap on one product renders no other.

export const selectLineItem = ({ cart }: DeliveryState, productId: string, range?: WeightRange | null) =>
  findExistingLineItem(cart.cartLineItems, productId, range);

export const selectLineItemServiceOption = (
  { cart, catalogue }: DeliveryState,
  product: Product | null | undefined,
  quantity: number,
) => getLineItemServiceOptionUtil(product, quantity, cart.sixtyMinCart, cart.oneDayCart, catalogue.firstDeliverySlot);

/** The product's cart has no room for one more than this quantity. */
export const selectQuantityLimitExceeded = (
  { cart }: DeliveryState,
  product: Product | null | undefined,
  quantity: number,
) => !!getFullCartOf(product, quantity + 1, cart);

/** The first slots of the product's own store, unless the product goes by another delivery than its own. */
export function selectStoreFirstSlots(
  { catalogue }: DeliveryState,
  option: serviceOptionId | undefined,
  product: Product,
) {
  if (option !== product.serviceOptionId) return catalogue.firstDeliverySlot;
  return getStoreFirstAvailableDeliverySlot(Object.values(catalogue.storeDeliverySlots), product.storeId ?? '');
}

/** Every response brings the lines as new objects, so they are compared by content. */
const hasSameContent = (one: unknown, other: unknown) => one === other || JSON.stringify(one) === JSON.stringify(other);

export const useLineItemById = (id: string) =>
  useDelivery(({ cart }) => cart.cartLineItems.find((line) => line.id === id), hasSameContent);

export const useCartOf = (option: serviceOptionId) =>
  useDelivery(({ cart }) => getCartByServiceOption(option, cart.sixtyMinCart, cart.oneDayCart));
