import { lazyScreen, type RoutesOf, type ScreenRows, screenHeader, unbuilt } from 'kad-engine';
import type { MODULE_ID } from '../constants';

/** What the screens of the add-address flow hand on to one another. */
export interface AddressFlowParams {
  /** The customer's first address: there is nothing yet to go back to. */
  isOnboarding?: boolean;
  /** Of the order whose address is being changed. */
  orderGroupId?: string;
  /** The address in use is being completed. */
  isEnrichingAddress?: boolean;
  /** The phone has the services that the map needs. */
  hasGMS?: boolean;
}

interface AddressRoutes {
  ChooseLocation: AddressFlowParams | undefined;
  FindAddressScreen: AddressFlowParams | undefined;
  AddLocationScreen: AddressFlowParams | undefined;
  EnrichYourAddressScreen: object;
  NoCoverageScreen: AddressFlowParams | undefined;
  SavedLocations: object | undefined;
  DeliveryInfoScreen: undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, AddressRoutes> {}
}

export const screens: ScreenRows<AddressRoutes> = {
  ChooseLocation: {
    component: lazyScreen(async () => (await import('./ChooseLocation')).ChooseLocation),
    fromOutside: true,
    options: { title: 'ChooseLocation' },
  },
  FindAddressScreen: {
    component: lazyScreen(() => unbuilt('addresses/FindAddressScreen')),
    fromOutside: true,
    options: { title: 'FindAddressScreen' },
  },
  AddLocationScreen: {
    component: lazyScreen(() => unbuilt('addresses/AddLocationScreen')),
    fromOutside: true,
    options: { title: 'AddLocationScreen' },
  },
  EnrichYourAddressScreen: {
    component: lazyScreen(() => unbuilt('addresses/EnrichYourAddressScreen')),
    fromOutside: false,
    options: { title: 'EnrichYourAddressScreen' },
  },
  NoCoverageScreen: {
    component: lazyScreen(() => unbuilt('addresses/NoCoverageScreen')),
    fromOutside: true,
    options: { title: 'NoCoverageScreen' },
  },
  SavedLocations: {
    component: lazyScreen(() => unbuilt('addresses/SavedLocations')),
    fromOutside: true,
    options: { title: 'SavedLocations', header: screenHeader() },
  },
  DeliveryInfoScreen: {
    component: lazyScreen(async () => (await import('./DeliveryInfoScreen')).DeliveryInfoScreen),
    fromOutside: true,
    options: { title: 'Delivery Address', presentation: 'modal' },
  },
};
