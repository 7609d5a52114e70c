/*
 * Gathers the package's slices into one model, hands it to the engine with the module id and write
 * permission, and adds its type to the engine's store model. Afterwards each slice changes through
 * its own actions. The exception is a sign-out: the `clearStore` listener here reacts to the
 * engine's action of that name and puts the slices it lists back to their initial data in one
 * step.
 */
import { type ActionOn, actionOn } from 'easy-peasy';
import type { GlobalStoreConfiguration } from 'kad-engine';
import type { PackageEntry, StoreModel } from 'kad-engine/store-model';
import { MODULE_ID } from '../constants';
import { ANALYTICS_STORE_INITIAL_STATE, type AnalyticsStoreState, analyticsStoreState } from './analytics';
import { APP_STORE_INITIAL_STATE, type AppStoreState, appStoreState } from './app';
import { CART_STORE_INITIAL_STATE, type CartStoreState, cartStoreState } from './cart';
import { CATALOGUE_STORE_INITIAL_STATE, type CatalogueStoreState, catalogueStoreState } from './catalogue';
import { type CreditAndReturns, creditAndReturns, RETURNS_STORE_INITIAL_STATE } from './creditAndReturns';
import {
  CREDIT_REQUEST_STORE_INITIAL_STATE,
  type CreditRequestStoreState,
  creditRequestStoreState,
} from './creditRequest';
import { type DeliveredOrderStoreState, deliveredOrderStoreState } from './deliveredOrder';
import {
  DELIVERY_ADDRESS_STORE_INITIAL_STATE,
  type DeliveryAddressStoreState,
  deliveryAddressStoreState,
} from './deliveryAddress';
import { type MultiCartStoreState, multiCartStoreState } from './multiCart';
import { MY_LIST_STORE_INITIAL_STATE, type MyListStoreState, myListStoreState } from './myList';
import { ORDER_CART_STORE_INITIAL_STATE, type OrderCartStoreState, orderCartStoreState } from './orderCart';
import { ORDER_STORE_INITIAL_STATE, type OrdersStoreState, ordersStoreState } from './orders';
import { USER_STORE_INITIAL_STATE, type UserStoreState, userStoreState } from './user';

export interface RushkoSlices {
  appStoreState: AppStoreState;
  cartStoreState: CartStoreState;
  orderCartStoreState: OrderCartStoreState;
  catalogueStoreState: CatalogueStoreState;
  creditRequestStoreState: CreditRequestStoreState;
  deliveryAddressStoreState: DeliveryAddressStoreState;
  myListStoreState: MyListStoreState;
  analyticsStoreState: AnalyticsStoreState;
  ordersStoreState: OrdersStoreState;
  deliveredOrderStoreState: DeliveredOrderStoreState;
  userStoreState: UserStoreState;
  multiCartStoreState: MultiCartStoreState;
  creditAndReturns: CreditAndReturns;
  /**
   * A listener, not an action: easy-peasy runs it in answer to the engine's `clearStore`, and it
   * isn't among the actions that callers get.
   */
  clearStore: ActionOn<RushkoSlices, StoreModel>;
}

/**
 * Merges into the engine's interface for the compiler alone and leaves nothing at run time. It
 * lets code such as the selectors read this package's state with its types.
 */
declare module 'kad-engine/store-model' {
  interface PackageEntries {
    'kad-module-rushko': PackageEntry<RushkoSlices>;
  }
}

const slices: RushkoSlices = {
  appStoreState,
  cartStoreState,
  orderCartStoreState,
  catalogueStoreState,
  creditRequestStoreState,
  deliveryAddressStoreState,
  myListStoreState,
  analyticsStoreState,
  ordersStoreState,
  deliveredOrderStoreState,
  userStoreState,
  multiCartStoreState,
  creditAndReturns,

  // Two slices stay as they are: the next sign-in doesn't show an old delivery or explain the two carts again.
  clearStore: actionOn(
    (_actions, engine) => engine.clearStore,
    (state) => {
      // The reset goes by this list: a new slice that holds customer data has to be added by hand,
      // or its data outlives the sign-out. Only `data` is replaced, so flags and actions stay. The
      // initial records can be used again and again because actions write to drafts and leave the
      // originals unchanged.
      state.orderCartStoreState.data = ORDER_CART_STORE_INITIAL_STATE;
      state.cartStoreState.data = CART_STORE_INITIAL_STATE;
      state.userStoreState.data = USER_STORE_INITIAL_STATE;
      state.deliveryAddressStoreState.data = DELIVERY_ADDRESS_STORE_INITIAL_STATE;
      state.appStoreState.data = APP_STORE_INITIAL_STATE;
      // The initial record has no `serviceOptions`, so the customer's service filter goes too.
      state.catalogueStoreState.data = CATALOGUE_STORE_INITIAL_STATE;
      state.ordersStoreState.data = ORDER_STORE_INITIAL_STATE;
      state.creditRequestStoreState.data = CREDIT_REQUEST_STORE_INITIAL_STATE;
      state.myListStoreState.data = MY_LIST_STORE_INITIAL_STATE;
      state.analyticsStoreState.data = ANALYTICS_STORE_INITIAL_STATE;
      // This also forgets which returns have opened their map, so after the next sign-in the same
      // return can be claimed again.
      state.creditAndReturns.data = RETURNS_STORE_INITIAL_STATE;
    },
  ),
};

/**
 * `satisfies` checks the shape against the engine's type, yet keeps the exact type of `data` for
 * users of this constant.
 */
export const storeConfiguration = {
  moduleId: MODULE_ID,
  permissions: { modulesWithWriteAccess: [MODULE_ID] },
  data: slices,
} satisfies GlobalStoreConfiguration;
