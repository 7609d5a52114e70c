/*
 * Holds the customer's profile, wallet account and favourites, marked as personal data. Each
 * action replaces its field whole. `updateUserThunk` stores a profile as `updateUser` does, but
 * hands it back in a promise, for callers that go on working with it.
 */
import { type Action, type Thunk, thunk } from 'easy-peasy';
import type { DeliveryAddress } from '../addresses/deliveryAddress';
import { type ServiceRecord, settersOf } from './setters';

/** The customer as the customer service describes them; not the engine's identity profile. */
export interface CustomerProfile {
  /** Names the customer in every call. */
  identifier?: string;
  uuid?: string;
  /** The loyalty member. */
  externalMemberId?: string;
  firstName?: string;
  lastName?: string;
  mobile?: string;
  email?: string;
  whatsAppMobile?: string;
  lastUsedAddress?: DeliveryAddress | null;
  userSegment?: Record<string, unknown>;
  generalPreferences?: ServiceRecord;
  communicationPreferences?: { whatsAppOptIn?: { optIn?: boolean } };
  configValues?: { searchKeystrokes?: number; debounceSearchMs?: number };
}

export interface UserState {
  user: CustomerProfile | null;
  /** The wallet account. */
  userAccount: ServiceRecord;
  /** Ids of the favourite products. */
  userFavourites: string[];
}

export interface UserStoreState {
  isPersisted: boolean;
  isPII: boolean;
  data: UserState;
  /**
   * No merge takes place: a profile with only an `identifier` drops the names and preferences
   * stored before. Null means that no customer is loaded.
   */
  updateUser: Action<UserStoreState, CustomerProfile | null>;
  updateUserAccount: Action<UserStoreState, ServiceRecord>;
  updateUserFavourites: Action<UserStoreState, string[]>;
  updateUserThunk: Thunk<UserStoreState, CustomerProfile, undefined, object, Promise<CustomerProfile>>;
}

export const USER_STORE_INITIAL_STATE: UserState = { user: null, userAccount: {}, userFavourites: [] };

const puts = settersOf<UserStoreState>();

export const userStoreState: UserStoreState = {
  isPersisted: false,
  isPII: true,
  data: USER_STORE_INITIAL_STATE,
  updateUser: puts('user'),
  updateUserAccount: puts('userAccount'),
  updateUserFavourites: puts('userFavourites'),
  updateUserThunk: thunk(async (actions, user) => {
    // The profile is stored before the promise resolves, so code after an `await` already finds it
    // in the state.
    actions.updateUser(user);
    return user;
  }),
};
