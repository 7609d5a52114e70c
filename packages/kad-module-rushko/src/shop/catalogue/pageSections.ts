import type { ProductListSource, StoreContext } from 'kad-contracts/catalogue';
import type { ComponentLink, MerchandisedComponent, MerchandisedSection } from 'kad-contracts/pages';
import { spaceToCamelCase } from '../../analytics/journeyKey';
import { KudoSavingsPromotionTypes } from './constants';
import { ComponentLinkTypes, ComponentTypes } from './merchandising';
import type { Product } from './product';
import { getKudoSavingsProductIds } from './promotionProducts';
import type { Promotions } from './slice';

/** A component with what the page loader adds to it. */
export interface FilledComponent extends MerchandisedComponent {
  /** The internal name of the page that holds it. */
  screenName?: string;
  /** Of a product rail; undefined while they are on their way. */
  items?: Product[];
  productListSource?: ProductListSource;
  /** Of a rail whose products could not be loaded: asks again for all such rails of its page. */
  retry?: () => void;
}

export interface FilledSection extends MerchandisedSection {
  components: FilledComponent[];
}

export const isRail = ({ componentTypeId }: MerchandisedSection) => componentTypeId === ComponentTypes.ProductCarousel;

export const isEmptyRail = (section: FilledSection) =>
  isRail(section) && section.components.every(({ items }) => items?.length === 0);

/** The products of the uppermost rail are still on their way. */
export const lacksFirstProducts = (sections: FilledSection[]) =>
  !!sections.find(isRail)?.components.some(({ items, retry }) => !items && !retry);

/** Gives each rail a section of its own. The heading stays with the first. */
export function flattenProductCarouselSections(sections: FilledSection[]): FilledSection[] {
  return sections.flatMap((section) =>
    isRail(section)
      ? section.components.map((component, index) => ({
          ...section,
          showDisplayName: index === 0 && section.showDisplayName,
          components: [component],
        }))
      : section,
  );
}

export const linksToPersonalOffers = (link?: ComponentLink) =>
  link?.linkType === ComponentLinkTypes.KudoSavings &&
  link.kudoSavingsPromotion === KudoSavingsPromotionTypes.OffersForYou;

/** Null for a link that names no products. Of the loyalty promotions only the personal offers fill a rail. */
export function determineSectionProductCarouselListSource(
  link?: ComponentLink,
  promotions?: Promotions | null,
  storeContexts?: StoreContext[] | null,
): ProductListSource | null {
  if (link?.linkType === ComponentLinkTypes.ManualProductSelection && link.productListId) {
    return { productList: { id: link.productListId } };
  }
  if (link?.linkType === ComponentLinkTypes.DynamicProductQuery && link.productFilterId) {
    return { productFilter: { id: link.productFilterId } };
  }
  if (!linksToPersonalOffers(link)) return null;
  const productIds = getKudoSavingsProductIds(promotions, KudoSavingsPromotionTypes.OffersForYou, storeContexts);
  return productIds?.length ? { productIds } : null;
}

/** The same source in the words of a list request and of the list screen. */
export const toListParams = ({ productIds, productList, productFilter }: ProductListSource) => ({
  productIds,
  productListId: productList?.id,
  productFilterId: productFilter?.id,
});

/** What analytics calls an addition to the basket that is owed to this component. */
export const journeyOf = ({ name }: MerchandisedComponent) => `page_${spaceToCamelCase(name ?? '')}`;
