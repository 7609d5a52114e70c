import { safeNavigate } from 'kad-engine';
import { AddToBasketJourney, AnalyticsEventTypes } from '../../../analytics/constants';
import { customerOfEvent } from '../../../analytics/identity';
import { handleSearchEventTracking } from '../../../shop/catalogue/screenEvents';

/** What the page with the search box hands on to the search screen. */
export interface SearchContext {
  /** The placed order that is being changed. */
  amendOrderGroupId?: string;
  /** Products are chosen for a shopping list, not for the basket. */
  isMyListAddProduct?: boolean;
  isEditMyList?: boolean;
  previousPageName?: string;
  showDeliveryServiceOptions?: boolean;
  trackSelectedMacroFilters?: boolean;
}

export interface SearchOrigin extends SearchContext {
  isNavigationFromHome?: boolean;
}

export function trackSearchBarTap() {
  handleSearchEventTracking(AnalyticsEventTypes.SEARCH_BAR_TAP, { uuid: customerOfEvent().uuid });
}

export function openSearch(origin: SearchOrigin, startVoiceSearchImmediately: boolean) {
  trackSearchBarTap();
  safeNavigate(searchScreenFor(origin), {
    addToBasketJourney: AddToBasketJourney.SearchResults,
    startVoiceSearchImmediately,
    amendOrderGroupId: origin.amendOrderGroupId,
    isMyListAddProduct: origin.isMyListAddProduct,
    isEditMyList: origin.isEditMyList,
    previousPageName: origin.previousPageName,
    showDeliveryServiceOptions: origin.showDeliveryServiceOptions,
    trackSelectedMacroFilters: origin.trackSelectedMacroFilters,
  });
}

/** The search lies over the order or the list that it fills: "back" leads to it. */
export const isSearchOverTabs = ({ amendOrderGroupId, isMyListAddProduct }: SearchContext) =>
  !!amendOrderGroupId || !!isMyListAddProduct;

function searchScreenFor({ isNavigationFromHome, ...context }: SearchOrigin) {
  if (isNavigationFromHome) return 'kad-module-rushko-ProductSearchScreenHomeTab';
  return isSearchOverTabs(context)
    ? 'kad-module-rushko-ProductSearchStandaloneScreen'
    : 'kad-module-rushko-ProductSearchScreen';
}
