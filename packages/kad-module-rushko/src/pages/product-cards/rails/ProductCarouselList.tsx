// No screen uses this yet.

import type { MerchandisedComponent } from 'kad-contracts/pages';
import { getDealFlags } from '../../../shop/catalogue/bonusBuy';
import { journeyOf } from '../../../shop/catalogue/pageSections';
import { checkProductAvailability, type Product } from '../../../shop/catalogue/product';
import { ProductCarousel } from './ProductCarousel';

interface ProductCarouselListProps {
  components: MerchandisedComponent[];
  numberOfComponentsToShow?: number;
}

/** The rails of a section, each loading its own products. */
export function ProductCarouselList({ components, numberOfComponentsToShow }: ProductCarouselListProps) {
  return components.map((component) => (
    <ProductCarousel
      key={component.id}
      component={component}
      carouselHeading={component.showDisplayName ? component.displayName : undefined}
      {...component.link}
      numberOfComponentsToShow={numberOfComponentsToShow}
      addToBasketJourney={journeyOf(component)}
    />
  ));
}

export const mapCarouselProducts = (products: Product[]) =>
  products.map((product, position) => ({
    product: { ...product, position },
    isProductAvailable: checkProductAvailability(product),
    ...getDealFlags(product),
  }));
