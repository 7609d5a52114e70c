import type { DisplayCategory } from 'kad-contracts/catalogue';
import type { MerchandisedComponent } from 'kad-contracts/pages';
import { BottomTabId, lazyScreen, optionalText, type RoutesOf, type ScreenRows } from 'kad-engine';
import type { MODULE_ID } from '../../constants';
import type { SearchContext } from './header/openSearch';
import { type ProductListInitialConfig, readInitialConfig } from './initialConfig';

/** The department page that a list was opened from. */
export interface DepartmentDisplayCategory {
  screenName?: string;
  screenImageId?: string;
  displayCategory?: DisplayCategory;
  departmentCategory?: DisplayCategory;
}

export interface ProductListRouteParams {
  searchTerm?: string;
  productFilterId?: string;
  productListId?: string;
  productIds?: string[];
  displayCategory?: DisplayCategory;
  initialConfig?: ProductListInitialConfig;
  /** Selected when the list opens. */
  macroFilterIds?: string[];
  addToBasketJourney?: string;
  /** The tile or rail that led here. */
  component?: MerchandisedComponent;
  /** A page's title, or "DepartmentPagesScreen" or "DiscoverSubCategories". */
  previousPageName?: string;
  departmentDisplayCategory?: DepartmentDisplayCategory;
  isMyListAddProduct?: boolean;
  isEditMyList?: boolean;
}

export interface ProductSearchRouteParams extends SearchContext {
  /** Searched when the screen opens. */
  popularSearchTerm?: string;
  startVoiceSearchImmediately?: boolean;
  addToBasketJourney?: string;
}

export interface BonusBuyDetailRouteParams {
  bonusBuyId: string;
  /** Of the product that led here. */
  storeId?: string;
  serviceOptionId?: string;
  amendOrderGroupId?: string;
  screenId?: string;
  componentId?: string;
  component?: MerchandisedComponent;
}

interface SearchRoutes {
  ProductListScreen: ProductListRouteParams | undefined;
  ProductListScreenDiscoverTab: ProductListRouteParams | undefined;
  ProductSearchScreen: ProductSearchRouteParams | undefined;
  ProductSearchScreenHomeTab: ProductSearchRouteParams | undefined;
  ProductSearchStandaloneScreen: ProductSearchRouteParams | undefined;
  ViewAllDepartmentsScreen: { departments?: MerchandisedComponent[] } | undefined;
  BonusBuyDetail: BonusBuyDetailRouteParams;
  ProductBarcodeScanner: undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, SearchRoutes> {}
}

const ProductListScreen = lazyScreen(async () => (await import('./list/ProductListScreen')).ProductListScreen);
const ProductSearchScreen = lazyScreen(async () => (await import('./ProductSearchScreen')).ProductSearchScreen);

export const screens: ScreenRows<SearchRoutes> = {
  ProductListScreen: {
    component: ProductListScreen,
    fromOutside: {
      searchTerm: optionalText,
      productFilterId: optionalText,
      productListId: optionalText,
      initialConfig: readInitialConfig,
    },
    tab: BottomTabId.Home,
  },
  ProductListScreenDiscoverTab: {
    component: ProductListScreen,
    fromOutside: true,
    tab: BottomTabId.Discover,
    testID: 'moduleProductListScreen',
  },
  ProductSearchScreen: { component: ProductSearchScreen, fromOutside: true, tab: BottomTabId.Discover },
  ProductSearchScreenHomeTab: {
    component: ProductSearchScreen,
    fromOutside: true,
    tab: BottomTabId.Home,
    isPreloaded: true,
    testID: 'moduleProductSearchScreen',
  },
  ProductSearchStandaloneScreen: {
    component: ProductSearchScreen,
    fromOutside: true,
    testID: 'moduleProductSearchScreen',
  },
  ViewAllDepartmentsScreen: {
    component: lazyScreen(async () => (await import('./ViewAllDepartmentsScreen')).ViewAllDepartmentsScreen),
    fromOutside: false,
    options: { presentation: 'modal' },
  },
  BonusBuyDetail: {
    component: lazyScreen(async () => (await import('./deal/BonusBuyDetail')).BonusBuyDetail),
    fromOutside: false,
    options: { title: '', animation: 'slide_from_bottom' },
  },
  ProductBarcodeScanner: {
    component: lazyScreen(async () => (await import('./ProductBarcodeScanner')).ProductBarcodeScanner),
    fromOutside: true,
    options: { animation: 'slide_from_bottom' },
  },
};
