import { type Action, action, type EffectOn, effectOn, type Thunk, thunk } from 'easy-peasy';
import type { LifetimeSavings, LoyaltyEntitlement, User } from 'kad-contracts/gateway';
import type { PaidTier } from 'kad-contracts/plan';
import { marketing } from 'kad-platform/analytics';
import { setCrashReportingUser } from 'kad-platform/crash-reporting';
import { mergeRecords } from './mergeRecords';
import type { StoreModel } from './model';

interface PharmacyInfo {
  hasPharmacyProfile?: boolean;
  isBlockedFromMedicinePurchase?: boolean;
}

/** Each part is undefined until the services have told it once, and stays when a reload fails. */
export interface LoyaltyData {
  /** Without a subscription for a customer who never had the plan. */
  kudoSavingsPlus?: PaidTier;
  entitlements?: LoyaltyEntitlement[];
  lifeTimeSavings?: LifetimeSavings;
}

/** The gateway's user, and what the app and its packages add. */
export interface UserProfile extends User, LoyaltyData {
  userId?: string;
  preferredStoreId?: string;
  pharmacy?: PharmacyInfo;
  featureFlags?: Record<string, unknown>;
  storeContexts?: { storeId: string }[];
  generalPreferences?: Record<string, unknown>;
  communicationPreferences?: Record<string, unknown>;
  lastUsedAddress?: Record<string, unknown> | null;
  pushNotificationToken?: string;
  /** Of this phone; only the sign-in by e-mail stores them. */
  appID?: string;
  deviceId?: string;
  accessToken?: string;
  refreshToken?: string;
  emailVerify?: string;
  mobileNumberVerified?: string;
}

export interface AuthModel {
  uid: string;
  userProfile: UserProfile;
  isAuthenticated: boolean;
  /** The services send this customer's push messages to this phone. Until then it may still get the former one's. */
  isRegisteredForPush: boolean;
  setUserProfile: Action<AuthModel, UserProfile>;
  /** Merges records; lists are replaced whole. */
  updateUserProfile: Action<AuthModel, Partial<UserProfile>>;
  setUid: Action<AuthModel, string>;
  setFeatureFlags: Action<AuthModel, Record<string, unknown>>;
  setUserKudoSavingsPlus: Action<AuthModel, PaidTier>;
  setKudoSavingsEntitlements: Action<AuthModel, LoyaltyEntitlement[]>;
  /** Takes what has loaded. */
  setKSData: Action<AuthModel, LoyaltyData>;
  setLifeTimeSavings: Action<AuthModel, LifetimeSavings>;
  setUserPharmacyInfo: Action<AuthModel, PharmacyInfo>;
  setIsAuthenticated: Action<AuthModel, boolean>;
  setIsRegisteredForPush: Action<AuthModel, boolean>;
  logout: Thunk<AuthModel, void, undefined, StoreModel>;
  onAuthChanged: EffectOn<AuthModel, StoreModel>;
}

export const auth: AuthModel = {
  uid: '',
  userProfile: {},
  isAuthenticated: false,
  isRegisteredForPush: false,
  setUserProfile: action((state, profile) => {
    state.userProfile = profile;
  }),
  updateUserProfile: action((state, changes) => {
    state.userProfile = mergeRecords(state.userProfile, changes);
  }),
  setUid: action((state, uid) => {
    state.uid = uid;
  }),
  setFeatureFlags: action((state, flags) => {
    state.userProfile.featureFlags = flags;
  }),
  setUserKudoSavingsPlus: action((state, kudoSavingsPlus) => {
    state.userProfile.kudoSavingsPlus = kudoSavingsPlus;
  }),
  setKudoSavingsEntitlements: action((state, entitlements) => {
    state.userProfile.entitlements = entitlements;
  }),
  setKSData: action((state, loaded) => {
    Object.assign(state.userProfile, loaded);
  }),
  setLifeTimeSavings: action((state, lifeTimeSavings) => {
    state.userProfile.lifeTimeSavings = lifeTimeSavings;
  }),
  setUserPharmacyInfo: action((state, pharmacy) => {
    state.userProfile.pharmacy = { ...state.userProfile.pharmacy, ...pharmacy };
  }),
  setIsAuthenticated: action((state, isAuthenticated) => {
    state.isAuthenticated = isAuthenticated;
    if (!isAuthenticated) state.userProfile = {};
  }),
  setIsRegisteredForPush: action((state, isRegisteredForPush) => {
    state.isRegisteredForPush = isRegisteredForPush;
  }),
  logout: thunk((actions, _payload, { getStoreActions }) => {
    actions.setIsAuthenticated(false);
    actions.setIsRegisteredForPush(false);
    actions.setUid('');
    getStoreActions().tokens.resetTokens();
  }),
  onAuthChanged: effectOn([(state) => state.userProfile.uid], (_actions, { current: [uid] }) => {
    setCrashReportingUser(uid);
    if (uid) marketing.signIn(uid);
    else marketing.signOut();
  }),
};
