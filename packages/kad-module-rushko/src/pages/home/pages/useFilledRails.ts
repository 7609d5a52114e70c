import type { ProductListSource } from 'kad-contracts/catalogue';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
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
import { getPromotions, untilOffersAreKnown } from '../../../shop/catalogue/promotions';
import { deliveryState } from '../../../store';

/** More would keep the uppermost rail waiting for the ones that nobody sees yet. */
const RAILS_AT_ONCE = 4;

type Outcome = FilledSection | 'failed';
type Outcomes = ReadonlyMap<FilledSection, Outcome>;
const NONE: Outcomes = new Map();

/** The sections of a page, their rails with products as these come, from the top down. */
export function useFilledRails(sections: FilledSection[]): FilledSection[] {
  const [outcomes, setOutcomes] = useState(NONE);
  const asked = useRef(new WeakSet<FilledSection>());
  const page = useRef(new AbortController());

  const fill = (rails: FilledSection[]) =>
    fillInOrder(rails, page.current.signal, (rail, outcome) =>
      setOutcomes((before) => new Map(before).set(rail, outcome)),
    );
  const fillNew = useEffectEvent((all: FilledSection[]) => {
    const rails = all.filter((section) => isRail(section) && !asked.current.has(section));
    for (const rail of rails) asked.current.add(rail);
    fill(rails);
  });
  useEffect(() => {
    fillNew(sections);
  }, [sections]);

  const [first] = sections;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another first section is another page
  useEffect(() => {
    return () => {
      page.current.abort();
      page.current = new AbortController();
      setOutcomes(NONE);
    };
  }, [first]);

  const retry = () => {
    const failed = sections.filter((rail) => outcomes.get(rail) === 'failed');
    setOutcomes((before) => new Map([...before].filter(([, outcome]) => outcome !== 'failed')));
    fill(failed);
  };
  const firstFailed = sections.find((section) => outcomes.get(section) === 'failed');
  return sections.map((section) => {
    const outcome = outcomes.get(section) ?? section;
    if (outcome !== 'failed') return outcome;
    // One retry loads all that failed: the first rail offers it, and the others wait unseen.
    const shown = section === firstFailed ? { retry } : { items: [] };
    return { ...section, components: section.components.map((component) => ({ ...component, ...shown })) };
  });
}

/** Several load at once, but none shows before the ones above it. */
async function fillInOrder(
  rails: FilledSection[],
  signal: AbortSignal,
  onEnd: (rail: FilledSection, outcome: Outcome) => void,
) {
  const waiting = [...rails];
  const running: Promise<Outcome>[] = [];
  const loadNext = () => {
    const rail = waiting.shift();
    if (rail) running.push(fillRail(rail, signal));
  };
  for (let count = 0; count < RAILS_AT_ONCE; count++) loadNext();
  for (const [index, rail] of rails.entries()) {
    const outcome = await running[index];
    if (signal.aborted) return;
    if (outcome) onEnd(rail, outcome);
    loadNext();
  }
}

/** Without products when its link names none. */
async function fillRail(section: FilledSection, signal: AbortSignal): Promise<Outcome> {
  const components = section.components.map((component) => ({ ...component, items: [] }));
  const [rail] = components;
  if (!rail) return section;
  const needsOffers = linksToPersonalOffers(rail.link);
  if (needsOffers && !deliveryState().catalogue.promotions?.offersForYou) await getPromotions();
  await untilOffersAreKnown();

  const { catalogue, user } = deliveryState();
  if (needsOffers && !catalogue.promotions?.offersForYou) return 'failed';
  const source = determineSectionProductCarouselListSource(rail.link, catalogue.promotions, catalogue.storeContexts);
  if (!source || !user.user) return { ...section, components };
  const { ok, result } = await loadProductPage(listFor(section, source), { signal });
  if (!ok) return 'failed';
  if (!result.products.length) return { ...section, components };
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
