import type { ProductListSource } from 'kad-contracts/catalogue';
import { useEffect, useRef, useState } from 'react';
import { PRODUCT_LIST_PAGE_PATH } from '../../../shop/catalogue/api';
import { MACRO_FILTER_OPTION } from '../../../shop/catalogue/constants';
import { toServiceOptionFilters } from '../../../shop/catalogue/filters/filterItems';
import type { ProductListParams } from '../../../shop/catalogue/filters/listParams';
import { loadProductPage } from '../../../shop/catalogue/filters/loadProductPage';
import { DEFAULT_PRODUCTS_CAROUSEL_COUNT } from '../../../shop/catalogue/merchandising';
import {
  determineSectionProductCarouselListSource,
  type FilledSection,
  isRail,
  linksToPersonalOffers,
  toListParams,
} from '../../../shop/catalogue/pageSections';
import { getPromotions, untilOffersAreKnown } from '../../../shop/catalogue/usePromotions';
import { deliveryState } from '../../../store';

/** More would keep the uppermost rail waiting for the ones that nobody sees yet. */
const RAILS_AT_ONCE = 4;

type Filled = ReadonlyMap<FilledSection, FilledSection>;
const NONE: Filled = new Map();

/** The sections of a page, their rails with products as these come, from the top down. */
export function useFilledRails(sections: FilledSection[]): FilledSection[] {
  const [filled, setFilled] = useState(NONE);
  const asked = useRef(new WeakSet<FilledSection>());
  const page = useRef(new AbortController());

  useEffect(() => {
    const rails = sections.filter((section) => isRail(section) && !asked.current.has(section));
    for (const rail of rails) asked.current.add(rail);
    fillInOrder(rails, page.current.signal, (rail, withProducts) =>
      setFilled((before) => new Map(before).set(rail, withProducts)),
    );
  }, [sections]);

  const [first] = sections;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another first section is another page
  useEffect(() => {
    return () => {
      page.current.abort();
      page.current = new AbortController();
      setFilled(NONE);
    };
  }, [first]);

  return sections.map((section) => filled.get(section) ?? section);
}

/** Several load at once, but none shows before the ones above it. */
async function fillInOrder(
  rails: FilledSection[],
  signal: AbortSignal,
  onFilled: (rail: FilledSection, filled: FilledSection) => void,
) {
  const waiting = [...rails];
  const running: Promise<FilledSection>[] = [];
  const loadNext = () => {
    const rail = waiting.shift();
    if (rail) running.push(fillRail(rail, signal));
  };
  for (let count = 0; count < RAILS_AT_ONCE; count++) loadNext();
  for (const [index, rail] of rails.entries()) {
    const filled = await running[index];
    if (signal.aborted) return;
    if (filled) onFilled(rail, filled);
    loadNext();
  }
}

/** Without products when its link names none or the request fails. */
async function fillRail(section: FilledSection, signal: AbortSignal): Promise<FilledSection> {
  const components = section.components.map((component) => ({ ...component, items: [] }));
  const [rail] = components;
  if (!rail) return section;
  if (linksToPersonalOffers(rail.link) && !deliveryState().catalogue.promotions) await getPromotions();
  await untilOffersAreKnown();

  const { catalogue, user } = deliveryState();
  const source = determineSectionProductCarouselListSource(rail.link, catalogue.promotions, catalogue.storeContexts);
  if (!source || !user.user) return { ...section, components };
  const { result } = await loadProductPage(listFor(section, source), { signal });
  if (!result?.products.length) return { ...section, components };
  return { ...section, components: [{ ...rail, items: result.products, productListSource: source }] };
}

const listFor = ({ components: [rail], componentsToShow }: FilledSection, source: ProductListSource) => ({
  ...toListParams(source),
  limit: componentsToShow || DEFAULT_PRODUCTS_CAROUSEL_COUNT,
  selectedFilters: [
    ...toServiceOptionFilters(deliveryState().catalogue.serviceOptions),
    ...(rail?.macroFilterIds ?? []).map((filterId) => ({ key: MACRO_FILTER_OPTION, filterId })),
  ],
  url: PRODUCT_LIST_PAGE_PATH,
  isCarousel: true,
});

/** The list of the uppermost products that are shown. */
export function findFirstList(sections: FilledSection[]): ProductListParams | undefined {
  const rail = sections.find(isRail);
  const source = rail?.components[0]?.productListSource;
  return source && listFor(rail, source);
}
