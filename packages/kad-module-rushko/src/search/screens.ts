/*
 * Lists the product list, search and related screens, with the parameters of each route in
 * `SearchRoutes` and its component, tab, options and `fromOutside` setting in `screens`. Several
 * routes share one component, so that the same page can open in different tabs under different
 * names. The route types are merged into the engine's, so a change to a route's parameters reaches
 * the code that navigates to it.
 */
import { BottomTabId, lazyScreen, optionalText, type RoutesOf, type ScreenRows, unbuilt } from 'kad-engine';
import type { MODULE_ID } from '../constants';
import { type ProductListInitialConfig, readInitialConfig } from './initialConfig';

/**
 * All fields are optional, and both product list routes may also be opened with no parameters at
 * all, so the page cannot count on a search term, filter or list being there.
 */
export interface ProductListRouteParams {
  searchTerm?: string;
  productFilterId?: string;
  productListId?: string;
  initialConfig?: ProductListInitialConfig;
  heading?: string;
  previousPageName?: string;
}

/**
 * Routes that need an object here, such as `BonusBuyDetail`, are the ones marked `fromOutside:
 * false` in the table; those that also allow `undefined` can be opened from outside.
 */
interface SearchRoutes {
  ProductListScreen: ProductListRouteParams | undefined;
  ProductListScreenDiscoverTab: ProductListRouteParams | undefined;
  ProductSearchScreen: object | undefined;
  ProductSearchScreenHomeTab: object | undefined;
  ProductSearchStandaloneScreen: object | undefined;
  DiscoverSubCategories: object;
  ViewAllDepartmentsScreen: object | undefined;
  BonusBuyDetail: object;
  ProductBarcodeScanner: object | undefined;
  BackupSearchScreen: object;
}

/**
 * Adds to the engine's `Routes` by declaration merging, for type checking only; the returns
 * screens join the same interface in this way.
 */
declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, SearchRoutes> {}
}

/**
 * Made once and reused in the table: two routes share this one and three share the search screen.
 * They differ in tab and name, and the variants carry a common `testID`.
 */
const ProductListScreen = lazyScreen(() => unbuilt('search/ProductListScreen'));
const ProductSearchScreen = lazyScreen(() => unbuilt('search/ProductSearchScreen'));

/**
 * `fromOutside` is either a plain yes or no or, for `ProductListScreen`, a reader for each
 * accepted parameter. `heading` and `previousPageName` have no reader there, although the route's
 * type allows them.
 */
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
    testID: 'moduleProductSearchScreen',
  },
  ProductSearchStandaloneScreen: {
    component: ProductSearchScreen,
    fromOutside: true,
    testID: 'moduleProductSearchScreen',
  },
  DiscoverSubCategories: {
    component: lazyScreen(() => unbuilt('search/DiscoverSubCategories')),
    fromOutside: false,
    tab: BottomTabId.Discover,
  },
  ViewAllDepartmentsScreen: {
    component: lazyScreen(() => unbuilt('search/ViewAllDepartmentsScreen')),
    fromOutside: true,
    options: { presentation: 'modal' },
  },
  BonusBuyDetail: {
    component: lazyScreen(() => unbuilt('search/BonusBuyDetail')),
    fromOutside: false,
    options: { title: '', animation: 'slide_from_bottom' },
  },
  ProductBarcodeScanner: {
    component: lazyScreen(() => unbuilt('search/ProductBarcodeScanner')),
    fromOutside: true,
    options: { animation: 'slide_from_bottom' },
  },
  BackupSearchScreen: { component: lazyScreen(() => unbuilt('search/BackupSearchScreen')), fromOutside: false },
};
