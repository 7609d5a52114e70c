import type { MerchandisedScreen } from 'kad-contracts/pages';
import { type APIResponse, handleApiError, handleApiSuccess, isRequestCanceled } from 'kad-engine';
import { withHeadStart } from '../../../api/headStart';
import { FeatureFlagKey } from '../../../session/flags';
import { isUserFeatureFlagEnabled } from '../../../session/selectors';
import { MerchandisedScreenBanner } from '../../../shop/catalogue/merchandising';
import { type FilledSection, flattenProductCarouselSections } from '../../../shop/catalogue/pageSections';
import { deliveryActions, deliveryState } from '../../../store';
import { pagesApi } from '../api';
import { createMerchandisedScreenError } from './screenError';

const SECTIONS_PER_PAGE = 40;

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

const pages = withHeadStart(pagesApi.getMerchandisedScreen);

const requestFor = ({ screenId, banner, page }: Pick<PageLoad, 'screenId' | 'banner' | 'page'>) => ({
  storeContexts: deliveryState().catalogue.storeContexts ?? [],
  screenId,
  banner,
  page,
  pageSize: SECTIONS_PER_PAGE,
});

/** Before Home opens. */
export const askForHomeAhead = () => pages.askAhead(requestFor({ banner: MerchandisedScreenBanner.Rushko, page: 1 }));

/** One batch of a page's sections, whose rails are still without products. */
export async function loadPage(load: PageLoad): Promise<APIResponse<LoadedPage>> {
  const { screenId, banner, page, signal, previousSectionsLength } = load;
  const response = await pages.ask(requestFor(load), { signal });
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
  return handleApiSuccess({
    screen,
    sections: flattenProductCarouselSections(named),
    hasMoreSections: !!hasMoreSections,
  });
}
