import { type Feature, lazyView } from 'kad-engine';
import { ActiveProductProvider, useActiveProduct } from '../../ui/activeProduct';

const Card = lazyView(async () => (await import('./card/ProductCard')).MemoizedProductCard);

declare module 'kad-engine/registry' {
  interface RegistryComponents {
    'kad-module-rushko-ActiveProductProvider': typeof ActiveProductProvider;
    'kad-module-rushko-Card': typeof Card;
  }
  interface RegistryMethods {
    'kad-module-rushko-useActiveProduct': typeof useActiveProduct;
  }
}

export const productCardsFeature: Feature = {
  components: { 'kad-module-rushko-ActiveProductProvider': ActiveProductProvider, 'kad-module-rushko-Card': Card },
  methods: { 'kad-module-rushko-useActiveProduct': useActiveProduct },
};
