import { useCart } from '../../customer/cart/useCart';
import { catalogueApi } from '../../shop/catalogue/api';
import { handleProductResponseMapping, mapProductResponseItemToProduct } from '../../shop/catalogue/mapping';
import { calculateWeightedPrice } from '../../shop/catalogue/prices';
import { usePagesScreen } from '../home/pages/usePagesScreen';

/**
 * What other packages call through the registry. The start-up registers it before any of their screens can open;
 * listed in a `feature.ts`, basket and catalogue would load with the sign-in page.
 */
export const sharedMethods = {
  'kad-module-rushko-useCart': useCart,
  'kad-module-rushko-mapProductResponseItemToProduct': mapProductResponseItemToProduct,
  'kad-module-rushko-handleProductResponseMapping': handleProductResponseMapping,
  'kad-module-rushko-calculateWeightedPrice': calculateWeightedPrice,
  'kad-module-rushko-getProductsFilter': catalogueApi.getProductsFilter,
  'kad-module-rushko-usePagesScreen': usePagesScreen,
};

type SharedMethods = typeof sharedMethods;

declare module 'kad-engine/registry' {
  interface RegistryMethods extends SharedMethods {}
}
