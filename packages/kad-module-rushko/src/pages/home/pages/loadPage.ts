import type { MerchandisedScreen } from 'kad-contracts/pages';
import { type APIResponse, handleApiError, handleApiSuccess, isRequestCanceled } from 'kad-engine';
import { FeatureFlagKey } from '../../../session/flags';
import { isUserFeatureFlagEnabled } from '../../../session/selectors';
import { PRODUCT_LIST_PAGE_PATH } from '../../../shop/catalogue/api';
import { MACRO_FILTER_OPTION } from '../../../shop/catalogue/constants';
import { toServiceOptionFilters } from '../../../shop/catalogue/filters/filterItems';
import { loadProductPage } from '../../../shop/catalogue/filters/loadProductPage';
import type { MerchandisedScreenBanner } from '../../../shop/catalogue/merchandising';
import { DEFAULT_PRODUCTS_CAROUSEL_COUNT } from '../../../shop/catalogue/merchandising';
import {
  determineSectionProductCarouselListSource,
  type FilledSection,
  flattenProductCarouselSections,
  isRail,
  linksToPersonalOffers,
  toListParams,
} from '../../../shop/catalogue/pageSections';
import { getPromotions } from '../../../shop/catalogue/usePromotions';
import { deliveryActions, deliveryState } from '../../../store';
import { pagesApi } from '../api';
import { createMerchandisedScreenError } from './screenError';

const SECTIONS_PER_PAGE = 40;
const MAX_WAIT_FOR_OFFERS_MS = 2000;

interface PageLoad {
  screenId?: string;
  banner?: MerchandisedScreenBanner;
  page: number;
  signal: AbortSignal;
  /** For the report of a failure. */
  previousSectionsLength: number;
}

interface LoadedPage {
  screen: MerchandisedScreen;
  sections: FilledSection[];
  hasMoreSections: boolean;
}

/** One batch of a page's sections. It answers when all rails have their products, so that nothing shifts later. */
export async function loadPage({ previousSectionsLength, ...request }: PageLoad): Promise<APIResponse<LoadedPage>> {
  const { screenId, banner, page } = request;
  const response = await pagesApi.getMerchandisedScreen({
    ...request,
    storeContexts: deliveryState().catalogue.storeContexts ?? [],
    pageSize: SECTIONS_PER_PAGE,
  });
  if (!response.ok && isRequestCanceled(response.error)) return response;

  const { screen, hasMoreSections } = response.result?.item ?? {};
  if (!screen?.sections) {
    const { message } = createMerchandisedScreenError({
      errorType: screen ? 'missing_sections' : 'request_failed',
      requestPage: page,
      screenId,
      previousSectionsLength,
      error: response.error,
    });
    return response.ok ? handleApiError({ message }) : response;
  }

  if (banner && screen.bannerMacroFilterId && isUserFeatureFlagEnabled(FeatureFlagKey.EnableBannerMacroFilter)) {
    deliveryActions().catalogue.updateBannerMacroFilterId({ banner, id: screen.bannerMacroFilterId });
  }
  const named = screen.sections.map((section) => ({
    ...section,
    components: (section.components ?? []).map((component) => ({ ...component, screenName: screen.name })),
  }));
  const sections = await Promise.all(flattenProductCarouselSections(named).map(fillSection));
  return handleApiSuccess({ screen, sections, hasMoreSections: !!hasMoreSections });
}

/** A rail whose request fails stays empty and is not drawn. */
async function fillSection(section: FilledSection): Promise<FilledSection> {
  const [rail] = section.components;
  if (!isRail(section) || !rail) return section;
  if (linksToPersonalOffers(rail.link)) await waitForOffers();

  const { catalogue, user } = deliveryState();
  const source = determineSectionProductCarouselListSource(rail.link, catalogue.promotions, catalogue.storeContexts);
  if (!source || !user.user) return section;
  const { result } = await loadProductPage({
    ...toListParams(source),
    limit: section.componentsToShow || DEFAULT_PRODUCTS_CAROUSEL_COUNT,
    selectedFilters: [
      ...toServiceOptionFilters(catalogue.serviceOptions),
      ...(rail.macroFilterIds ?? []).map((filterId) => ({ key: MACRO_FILTER_OPTION, filterId })),
    ],
    url: PRODUCT_LIST_PAGE_PATH,
    isCarousel: true,
  });
  if (!result?.products.length) return section;
  return { ...section, components: [{ ...rail, items: result.products, productListSource: source }] };
}

/** After a launch the offers take two calls and the page one. Joins their run, but not for long. */
function waitForOffers() {
  if (deliveryState().catalogue.promotions) return undefined;
  return new Promise((resolve) => {
    const timer = setTimeout(resolve, MAX_WAIT_FOR_OFFERS_MS);
    getPromotions()
      .then(resolve, resolve)
      .finally(() => clearTimeout(timer));
  });
}
