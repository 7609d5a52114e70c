/*
 * Declares which parameters each list screen takes and registers the screens with their loading
 * and navigation settings. The route map is used twice: merged into the engine's route types,
 * where it types navigation and screen props, and as the type of the table of screens. A new
 * screen therefore needs an entry in both the map and the table.
 */
import type { MyList } from 'kad-contracts/lists';
import type { Order } from 'kad-contracts/orders';
import { BottomTabId, lazyScreen, optionalText, type RoutesOf, type ScreenRows } from 'kad-engine';
import type { CreateListJourneyType } from '../../analytics/constants';
import type { MODULE_ID } from '../../constants';
import type { ProductListParams } from '../../shop/catalogue/filters/listParams';
import type { Product } from '../../shop/catalogue/product';
import type { GridOptions } from '../product-cards/grid/GridCard';
import type { ScreenToShow } from './products/openListScreen';

/**
 * The fields are picked from the request and grid types, so a change of type there carries over to
 * this route. With no `products` the screen makes the first request itself.
 */
export interface MyShopProductListParams
  extends Pick<
      ProductListParams,
      'searchTerm' | 'productFilterId' | 'productListId' | 'displayCategory' | 'productIds'
    >,
    Pick<GridOptions, 'addToBasketJourney' | 'component' | 'originalProduct' | 'isMyListAddProduct' | 'isEditMyList'> {
  /** Shown at once, as the first page. */
  products?: Product[];
  /**
   * The total, which may exceed the number of `products` handed in; the screen compares it with
   * the page size to decide whether there is a second page. Counts as 0 if left out.
   */
  productCount?: number;
  /**
   * Decides only whether a heading appears; the text shown is the product count.
   */
  heading?: string;
}

/**
 * A union with `undefined` lets a screen open with or without parameters, while plain `undefined`
 * means that it takes none.
 */
interface ListRoutes {
  /** `list` and `listId` name a list that the customer is invited to. */
  MyShop: { list?: string; listId?: string; navigateToMyFavourites?: boolean } | undefined;
  /**
   * The screen uses `screen` to choose the list and `headerColor` for the banner's background, and
   * passes the three texts on to the banner.
   */
  ListScreen: {
    screen: ScreenToShow;
    headerColor: string;
    headingLineOne: string;
    headingLineTwo: string;
    body: string;
  };
  /**
   * Carries the whole list, not just its id.
   */
  ViewMyList: { myList: MyList };
  /**
   * Optional, so the screen has to cope with an unknown journey.
   */
  CreateNewList: { journey?: CreateListJourneyType } | undefined;
  EditMyList: undefined;
  /** Without a list, the current one. */
  InviteFriendsScreen: { myList?: MyList } | undefined;
  ListsAreEvenBetterWithFriendsScreen: undefined;
  MyShopProductListScreen: MyShopProductListParams;
  RapidReorder: undefined;
  /**
   * The order supplies weights and quantities, the ids drive the request. Without ids the screen
   * falls back to an empty array.
   */
  RapidReorderProductListScreen: { order?: Order; productIds?: string[] };
}

/**
 * Interfaces of the same name merge, so this adds to the routes that others declare and does not
 * replace them.
 */
declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, ListRoutes> {}
}

/**
 * Each page is imported inside a function, so its code is not loaded along with this table; a
 * static import would pull in every page at once. `fromOutside` is false where a screen needs
 * objects, such as `ViewMyList` with its list, and names the accepted parameters for `MyShop`,
 * both as optional text.
 */
export const screens: ScreenRows<ListRoutes> = {
  MyShop: {
    component: lazyScreen(async () => (await import('./my-shop/MyShop')).MyShop),
    fromOutside: { list: optionalText, listId: optionalText },
    tab: BottomTabId.MyShop,
    options: { title: 'MyShop' },
  },
  ListScreen: {
    component: lazyScreen(async () => (await import('./products/ListScreen')).ListScreen),
    fromOutside: false,
    tab: BottomTabId.MyShop,
  },
  ViewMyList: {
    component: lazyScreen(async () => (await import('./view/ViewMyList')).ViewMyList),
    fromOutside: false,
    options: { title: 'ViewMyList' },
  },
  CreateNewList: {
    component: lazyScreen(async () => (await import('./editing/CreateNewList')).CreateNewList),
    fromOutside: true,
    options: { title: 'Create New List' },
    isForm: true,
  },
  EditMyList: {
    component: lazyScreen(async () => (await import('./editing/EditMyList')).EditMyList),
    fromOutside: false,
    options: { title: 'Edit My List' },
    isForm: true,
  },
  InviteFriendsScreen: {
    component: lazyScreen(async () => (await import('./invite/InviteFriendsScreen')).InviteFriendsScreen),
    fromOutside: false,
    options: { title: 'Invite Friends' },
  },
  ListsAreEvenBetterWithFriendsScreen: {
    component: lazyScreen(
      async () => (await import('./invite/ListsAreEvenBetterWithFriendsScreen')).ListsAreEvenBetterWithFriendsScreen,
    ),
    fromOutside: true,
    options: { title: '', animation: 'slide_from_bottom' },
  },
  MyShopProductListScreen: {
    component: lazyScreen(async () => (await import('./products/MyShopProductListScreen')).MyShopProductListScreen),
    fromOutside: false,
  },
  RapidReorder: {
    component: lazyScreen(async () => (await import('./reorder/RapidReorder')).RapidReorder),
    fromOutside: true,
    tab: BottomTabId.MyShop,
  },
  RapidReorderProductListScreen: {
    component: lazyScreen(
      async () => (await import('./reorder/RapidReorderProductListScreen')).RapidReorderProductListScreen,
    ),
    fromOutside: false,
    tab: BottomTabId.MyShop,
  },
};
