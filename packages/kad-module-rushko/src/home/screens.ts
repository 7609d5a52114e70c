import {
  BottomTabId,
  lazyScreen,
  optionalText,
  type RoutesOf,
  requiredText,
  type ScreenRows,
  unbuilt,
} from 'kad-engine';
import type { MODULE_ID } from '../constants';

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
}

export interface PagesScreenRouteParams {
  /** The page to load. */
  screenId: string;
  screenName?: string;
  screenImageId?: string;
  screenType?: string;
  displayNameFontColor?: string;
  previousPageName?: string;
  macroFilterIds?: string[];
}

interface HomeRoutes {
  Home: HomeRouteParams | undefined;
  Discover: undefined;
  PagesScreen: PagesScreenRouteParams;
  DepartmentPagesScreen: object;
  ViewAllComponentsScreen: object;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, HomeRoutes> {}
}

export const screens: ScreenRows<HomeRoutes> = {
  Home: {
    component: lazyScreen(() => unbuilt('home/Home')),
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
    component: lazyScreen(() => unbuilt('home/Discover')),
    fromOutside: true,
    tab: BottomTabId.Discover,
    options: { title: 'Discover' },
  },
  PagesScreen: {
    component: lazyScreen(() => unbuilt('home/PagesScreen')),
    fromOutside: { screenId: requiredText },
    tab: BottomTabId.Home,
  },
  DepartmentPagesScreen: {
    component: lazyScreen(() => unbuilt('home/DepartmentPagesScreen')),
    fromOutside: false,
    tab: BottomTabId.Discover,
  },
  ViewAllComponentsScreen: {
    component: lazyScreen(() => unbuilt('home/ViewAllComponentsScreen')),
    fromOutside: false,
    options: { presentation: 'fullScreenModal' },
  },
};
