import type { Action, Thunk, ThunkOn } from 'easy-peasy';
import type { StoreModel } from './model';

export interface LoyaltyCard {
  cardNumber: string;
  theme?: string;
  active?: boolean;
}

export interface UserProfile {
  uuid?: string;
  uid?: string;
  customerId?: string;
  userId?: string;
  title?: string;
  firstName?: string;
  lastName?: string;
  email?: string;
  /** International form, with the plus sign. */
  mobileNumber?: string;
  saIdNumber?: string;
  passportNumber?: string;
  /** YYYY-MM-DD from the services; compare calendar days, never the text. */
  birthDate?: string;
  preferredStoreId?: string;
  loyaltyCards?: { cards: LoyaltyCard[] };
  kudoSavingsPlus?: Record<string, unknown>;
  entitlements?: LoyaltyEntitlement[];
  lifeTimeSavings?: Record<string, unknown>;
  pharmacy?: Record<string, unknown>;
  featureFlags?: Record<string, unknown>;
  storeContexts?: { storeId: string }[];
  generalPreferences?: Record<string, unknown>;
  communicationPreferences?: Record<string, unknown>;
  lastUsedAddress?: Record<string, unknown> | null;
  pushNotificationToken?: string;
  accessToken?: string;
  refreshToken?: string;
  emailVerify?: string;
  mobileNumberVerified?: string;
}

export interface LoyaltyEntitlement {
  entitlementName: string;
  enable: boolean;
}

export interface AuthModel {
  uid: string;
  userProfile: UserProfile;
  isAuthenticated: boolean;
  setUserProfile: Action<AuthModel, UserProfile>;
  /** Merges records; lists are replaced whole. */
  updateUserProfile: Action<AuthModel, Partial<UserProfile>>;
  setUid: Action<AuthModel, string>;
  setFeatureFlags: Action<AuthModel, Record<string, unknown>>;
  setUserKudoSavingsPlus: Action<AuthModel, Record<string, unknown> | undefined>;
  setKudoSavingsEntitlements: Action<AuthModel, LoyaltyEntitlement[] | undefined>;
  setKSData: Action<AuthModel, Pick<UserProfile, 'kudoSavingsPlus' | 'entitlements' | 'lifeTimeSavings'>>;
  setLifeTimeSavings: Action<AuthModel, Record<string, unknown> | undefined>;
  setUserPharmacyInfo: Action<AuthModel, Record<string, unknown>>;
  setIsAuthenticated: Action<AuthModel, boolean>;
  logout: Thunk<AuthModel, void, undefined, StoreModel>;
  onAuthChanged: ThunkOn<AuthModel, undefined, StoreModel>;
}
