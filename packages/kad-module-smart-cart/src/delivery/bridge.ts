import { getComponentFromRegistry, getMethodFromRegistry } from 'kad-engine';
import type { RegistryMethods } from 'kad-engine/registry';
import { Fragment } from 'react';
import type { Product } from './products';

type Cart = ReturnType<RegistryMethods['kad-module-rushko-useCart']>;
type UsedOfCart = Pick<Cart, 'addProductsToCart' | 'updateCartsAndGetPromotions' | 'getAndUpdateAllCarts'>;

const useNoCart = (): UsedOfCart => ({
  addProductsToCart: async () => undefined,
  updateCartsAndGetPromotions: () => {},
  getAndUpdateAllCarts: async () => ({ sixtyMinCart: null, oneDayCart: null }),
});

/** The start-up registers the real hook: a view that is mounted before the sign-in must not call this one. */
export const useRushkoCart = (): UsedOfCart => (getMethodFromRegistry('kad-module-rushko-useCart') ?? useNoCart)();

/** Around a list of product cards, so that one stepper is open at a time. */
export const getRushkoActiveProductProvider = () =>
  getComponentFromRegistry('kad-module-rushko-ActiveProductProvider') ?? Fragment;

/** In rands, as the delivery package's card shows it: with the product's deal. */
export const shownPriceOf = (product: Product) =>
  getMethodFromRegistry('kad-module-rushko-calculateWeightedPrice')?.(product) ?? product.price;

export const resolveProductResponseMapping = () =>
  getMethodFromRegistry('kad-module-rushko-handleProductResponseMapping');
