import type { StoreContext } from 'kad-contracts/catalogue';
import type { DeliveryAddress } from 'kad-contracts/customer';
import { lazyScreen, type RoutesOf, type ScreenRows, screenHeader } from 'kad-engine';
import type { MODULE_ID } from '../../constants';

/** What the screens of the add-address flow hand on to one another. */
export interface AddressFlowParams {
  /** The customer's first address: there is nothing yet to go back to. */
  isOnboarding?: boolean;
  /** Of the order whose address is being changed. */
  orderGroupId?: string;
  /** The address in use is being completed. */
  isEnrichingAddress?: boolean;
  /** Of `nextAddressDraft`: the new address that all of these screens are about. */
  draft?: number;
  /** The phone has the services that the map needs. */
  hasGMS?: boolean;
}

export interface AddressFormParams extends AddressFlowParams {
  address: DeliveryAddress;
  isAddingNewAddress?: boolean;
  /** False for a saved address that is only edited. */
  shouldSetAsCurrentAddress?: boolean;
  /** The last of them cannot be removed. */
  userAddresses?: DeliveryAddress[];
}

export interface NoCoverageParams extends AddressFlowParams {
  address: DeliveryAddress;
  /** The stores that sell digital products there, if any. */
  storeContexts: StoreContext[];
}

interface SavedLocationsParams extends Pick<AddressFlowParams, 'orderGroupId'> {
  /** A tap chooses the address; otherwise it opens the form. */
  allowAddressChange?: boolean;
  /** Takes the chosen address in place of the screen. */
  onAddressChange?: (address: DeliveryAddress) => void;
  /** The address in use has just been removed. */
  showDeletePopup?: boolean;
  deletedAddressName?: string;
  previousPageName?: string;
}

interface AddressRoutes {
  ChooseLocation: AddressFlowParams | undefined;
  FindAddressScreen: AddressFlowParams | undefined;
  AddLocationScreen: AddressFlowParams & { address?: DeliveryAddress };
  EnrichYourAddressScreen: AddressFormParams;
  NoCoverageScreen: NoCoverageParams;
  SavedLocations: SavedLocationsParams | undefined;
  DeliveryInfoScreen: undefined;
}

declare module 'kad-engine/routes' {
  interface Routes extends RoutesOf<typeof MODULE_ID, AddressRoutes> {}
}

export const screens: ScreenRows<AddressRoutes> = {
  ChooseLocation: {
    component: lazyScreen(async () => (await import('./new-address/ChooseLocation')).ChooseLocation),
    fromOutside: true,
    options: { title: 'ChooseLocation' },
  },
  FindAddressScreen: {
    component: lazyScreen(async () => (await import('./new-address/FindAddressScreen')).FindAddressScreen),
    fromOutside: true,
    options: { title: 'FindAddressScreen' },
    isForm: true,
  },
  AddLocationScreen: {
    component: lazyScreen(async () => (await import('./new-address/AddLocationScreen')).AddLocationScreen),
    fromOutside: false,
    options: { title: 'AddLocationScreen' },
    isForm: true,
  },
  EnrichYourAddressScreen: {
    component: lazyScreen(async () => (await import('./form/EnrichYourAddressScreen')).EnrichYourAddressScreen),
    fromOutside: false,
    options: { title: 'EnrichYourAddressScreen' },
    isForm: true,
  },
  NoCoverageScreen: {
    component: lazyScreen(async () => (await import('./new-address/NoCoverageScreen')).NoCoverageScreen),
    fromOutside: false,
    options: { title: 'NoCoverageScreen' },
  },
  SavedLocations: {
    component: lazyScreen(async () => (await import('./saved/SavedLocations')).SavedLocations),
    fromOutside: true,
    options: { title: 'SavedLocations', header: screenHeader() },
  },
  DeliveryInfoScreen: {
    component: lazyScreen(async () => (await import('./form/DeliveryInfoScreen')).DeliveryInfoScreen),
    fromOutside: true,
    options: { title: 'Delivery Address', presentation: 'modal' },
  },
};
