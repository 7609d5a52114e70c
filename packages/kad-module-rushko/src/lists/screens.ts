import { BottomTabId, lazyScreen, optionalText, type RoutesOf, type ScreenRows, unbuilt } from 'kad-engine';
import type { MODULE_ID } from '../constants';
import { listHeader } from './CreateListScreenHeader';

interface ListRoutes {
  MyShop: { list?: string; listId?: string; navigateToMyFavourites?: boolean } | undefined;
  ListScreen: object;
  ViewMyList: object;
  CreateNewList: object | undefined;
  EditMyList: object | undefined;
  InviteFriendsScreen: object | undefined;
  ListsAreEvenBetterWithFriendsScreen: undefined;
  MyShopProductListScreen: object;
  RapidReorder: object | undefined;
  RapidReorderProductListScreen: object;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, ListRoutes> {}
}

const closeWarning = {
  modalWaitHeader: 'Are you sure you want to close this screen?',
  modalWaitMessage: 'Closing this screen means you’ll lose all unsaved information about this list.',
};

export const screens: ScreenRows<ListRoutes> = {
  MyShop: {
    component: lazyScreen(() => unbuilt('lists/MyShop')),
    fromOutside: { list: optionalText, listId: optionalText },
    tab: BottomTabId.MyShop,
    options: { title: 'MyShop' },
  },
  ListScreen: { component: lazyScreen(() => unbuilt('lists/ListScreen')), fromOutside: false, tab: BottomTabId.MyShop },
  ViewMyList: {
    component: lazyScreen(() => unbuilt('lists/ViewMyList')),
    fromOutside: false,
    options: { title: 'ViewMyList' },
  },
  CreateNewList: {
    component: lazyScreen(() => unbuilt('lists/CreateNewList')),
    fromOutside: true,
    options: { title: 'Create New List', header: listHeader({ ...closeWarning, isEditMyList: false }) },
  },
  EditMyList: {
    component: lazyScreen(() => unbuilt('lists/EditMyList')),
    fromOutside: false,
    options: { title: 'Edit My List', header: listHeader({ ...closeWarning, isEditMyList: true }) },
  },
  InviteFriendsScreen: {
    component: lazyScreen(() => unbuilt('lists/InviteFriendsScreen')),
    fromOutside: false,
    options: { title: 'Invite Friends', header: listHeader() },
  },
  ListsAreEvenBetterWithFriendsScreen: {
    component: lazyScreen(() => unbuilt('lists/ListsAreEvenBetterWithFriendsScreen')),
    fromOutside: true,
    options: { title: '', animation: 'slide_from_bottom' },
  },
  MyShopProductListScreen: {
    component: lazyScreen(() => unbuilt('lists/MyShopProductListScreen')),
    fromOutside: false,
  },
  RapidReorder: {
    component: lazyScreen(() => unbuilt('lists/RapidReorder')),
    fromOutside: true,
    tab: BottomTabId.MyShop,
  },
  RapidReorderProductListScreen: {
    component: lazyScreen(() => unbuilt('lists/RapidReorderProductListScreen')),
    fromOutside: false,
    tab: BottomTabId.MyShop,
  },
};
