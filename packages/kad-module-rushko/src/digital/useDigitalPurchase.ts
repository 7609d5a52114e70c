import { unbuilt } from 'kad-engine';
import type { Product } from '../catalogue/product';

export function useDigitalPurchase() {
  return { navigateDigitalProduct };
}

/** Opens the purchase of a digital product. False for any other product, and for one that is no longer available. */
function navigateDigitalProduct(_product: Product): boolean {
  unbuilt('navigateDigitalProduct');
  return false;
}
