import type { DisplayCategory } from 'kad-contracts/catalogue';
import { BottomTabId, lazyScreen, optionalText, type RoutesOf, requiredText, type ScreenRows } from 'kad-engine';
import type { MODULE_ID } from '../../constants';
import type { FilledComponent } from '../../shop/catalogue/pageSections';
import type { DeliveryNotReceivedData } from '../credits/missing-delivery/DeliveryNotReceivedModal';
import type { DepartmentDisplayCategory } from '../search/screens';
import type { OpenSheets } from './landing/HomeSheets';

/** What other flows leave for Home to act on. */
export interface HomeRouteParams {
  /** The id of a product to open. */
  product?: string;
  /** The article-and-unit code of a product to open. */
  productAUoM?: string;
  sponsoredListId?: string;
  digitalOrderId?: string;
  orderId?: string;
  showNotificationsOptInModals?: boolean;
  /** With `failed`: the payment failed on the bank's page. */
  isExternal?: boolean;
  failed?: boolean;
  showCreditUpdatedToasty?: boolean;
  clearCreditRequestState?: boolean;
  showReturnSubmittedModal?: boolean;
  showRequestAndReturnSubmittedModal?: boolean;
  creditAmount?: string;
  showReturnPeekabooModal?: boolean;
  returnId?: string;
  returnGroupId?: string;
  showDeliveryNotReceivedModal?: boolean;
  deliveryNotReceivedData?: DeliveryNotReceivedData;
  /** Those that a lost network has closed. */
  sheets?: OpenSheets;
  /** Home's own mark: it has acted on these parameters. Whoever opens Home replaces them all. */
  isHandled?: boolean;
}

interface PagesScreenRouteParams {
  /** The page to load. */
  screenId: string;
  screenName?: string;
  screenImageId?: string;
  screenType?: string;
  displayNameFontColor?: string;
  previousPageName?: string;
}

export interface ViewAllComponentsRouteParams {
  heading?: string;
  componentTypeId?: string;
  components?: FilledComponent[];
}

interface DepartmentPagesRouteParams extends DepartmentDisplayCategory {
  displayNameFontColor?: string;
  /** "DiscoverSubCategories" or "ProductListScreen". */
  previousPageName?: string;
}

interface HomeRoutes {
  Home: HomeRouteParams | undefined;
  Discover: undefined;
  PagesScreen: PagesScreenRouteParams;
  PagesStandaloneScreen: PagesScreenRouteParams;
  DiscoverSubCategories: { displayCategory: DisplayCategory };
  DepartmentPagesScreen: DepartmentPagesRouteParams;
  ViewAllComponentsScreen: ViewAllComponentsRouteParams;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, HomeRoutes> {}
}

const PagesScreen = lazyScreen(async () => (await import('./pages/PagesScreen')).PagesScreen);

export const screens: ScreenRows<HomeRoutes> = {
  Home: {
    component: lazyScreen(async () => (await import(/* webpackChunkName: "home" */ './Home')).Home),
    fromOutside: {
      product: optionalText,
      productAUoM: optionalText,
      sponsoredListId: optionalText,
      digitalOrderId: optionalText,
      orderId: optionalText,
    },
    tab: BottomTabId.Home,
    options: { title: 'Home' },
    isInitialRoute: true,
  },
  Discover: {
    component: lazyScreen(async () => (await import('./discover/Discover')).Discover),
    fromOutside: true,
    tab: BottomTabId.Discover,
    options: { title: 'Discover' },
  },
  PagesScreen: {
    component: PagesScreen,
    fromOutside: { screenId: requiredText },
    tab: BottomTabId.Home,
  },
  /** Lies over the page that opens it, so that "back" leads there. */
  PagesStandaloneScreen: { component: PagesScreen, fromOutside: false, testID: 'modulePagesScreen' },
  DiscoverSubCategories: {
    component: lazyScreen(async () => (await import('./discover/DiscoverSubCategories')).DiscoverSubCategories),
    fromOutside: false,
    tab: BottomTabId.Discover,
  },
  DepartmentPagesScreen: {
    component: lazyScreen(async () => (await import('./discover/DepartmentPagesScreen')).DepartmentPagesScreen),
    fromOutside: false,
    tab: BottomTabId.Discover,
  },
  ViewAllComponentsScreen: {
    component: lazyScreen(async () => (await import('./pages/ViewAllComponentsScreen')).ViewAllComponentsScreen),
    fromOutside: false,
    options: { presentation: 'fullScreenModal' },
  },
};
