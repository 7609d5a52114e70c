/*
 * Registers the catalogue's slice, its provider and its hook with the engine. The registry names
 * stand twice, once for their types and once for their values, and both places must agree.
 */
import type { Feature } from 'kad-engine';
import { ActiveProductProvider, useActiveProduct } from './activeProduct';
import { catalogueStoreState } from './slice';

declare module 'kad-engine/registry' {
  interface RegistryComponents {
    'kad-module-rushko-ActiveProductProvider': typeof ActiveProductProvider;
  }
  interface RegistryMethods {
    'kad-module-rushko-useActiveProduct': typeof useActiveProduct;
  }
}

export const catalogueFeature: Feature = {
  slices: { catalogueStoreState },
  components: { 'kad-module-rushko-ActiveProductProvider': ActiveProductProvider },
  methods: { 'kad-module-rushko-useActiveProduct': useActiveProduct },
};
