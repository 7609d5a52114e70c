/*
 * Lists the store pages twice from one route table: as types for their params and as rows with
 * component, header and reachability. The same table is merged into the engine's routes, so a
 * page's name and params are described in one place. The components sit behind dynamic imports,
 * which keeps their modules unloaded until the loader is called.
 */
import type { Coordinates } from 'kad-contracts/common';
import type { Store } from 'kad-contracts/stores';
import { lazyScreen, type RoutesOf, type ScreenRows, screenHeader } from 'kad-engine';
import type { MODULE_ID } from '../constants';

/**
 * A route that allows undefined can be opened without params; the others need a store or leaflet
 * from the page before.
 */
interface StoreRoutes {
  StoreAndLeaflets: { coordinates?: Coordinates; address?: string } | undefined;
  StoreLeaflets: { storeId: Store['identifier']; storeName: string };
  ViewStoreLeaflet: { leafletName: string; leafletUrl: string };
  StoreDetails: { store: Store; searchedCoordinates?: Coordinates };
  StoreLocator: undefined;
}

/**
 * This merges into the engine's interface instead of replacing it, and exists for the type checker
 * only. MODULE_ID can therefore be a type import.
 */
declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, StoreRoutes> {}
}

/**
 * Each loader picks the named export out of the imported module, so renaming a page's export means
 * changing its row too.
 */
export const screens: ScreenRows<StoreRoutes> = {
  StoreAndLeaflets: {
    component: lazyScreen(async () => (await import('./nearby/StoreAndLeaflets')).StoreAndLeaflets),
    fromOutside: true,
    options: { title: 'My Profiles', header: screenHeader() },
  },
  StoreLeaflets: {
    component: lazyScreen(async () => (await import('./leaflets/StoreLeaflets')).StoreLeaflets),
    fromOutside: false,
    options: { title: 'Stores & Leaflets', header: screenHeader({ back: null }) },
  },
  ViewStoreLeaflet: {
    component: lazyScreen(async () => (await import('./leaflets/ViewStoreLeaflet')).ViewStoreLeaflet),
    fromOutside: false,
    options: { title: 'Stores & Leaflets', header: screenHeader({ back: null }) },
  },
  StoreDetails: {
    component: lazyScreen(async () => (await import('./details/StoreDetails')).StoreDetails),
    fromOutside: false,
    options: { title: 'Stores & Leaflets', header: screenHeader({ back: { title: 'Stores & Leaflets' } }) },
  },
  StoreLocator: {
    component: lazyScreen(async () => (await import('./nearby/StoreLocator')).StoreLocator),
    fromOutside: false,
    options: { title: 'Stores & Leaflets', header: screenHeader({ back: { title: 'Stores & Leaflets' } }) },
  },
};
