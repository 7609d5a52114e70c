import type { Action, Computed, Thunk } from 'easy-peasy';
import type { StoreModel } from './model';

export interface AppConfiguration {
  featureFlags?: { Key: string; Value: boolean }[];
  callCenterNumbers?: Record<string, string>;
  /** Encrypted for the key pair of the request. */
  applicationKeys?: unknown;
}

export interface AppConfigModel {
  data: AppConfiguration | null;
  setAppConfigData: Action<AppConfigModel, AppConfiguration>;
  fetchAppConfig: Thunk<AppConfigModel, void, undefined, StoreModel, Promise<boolean>>;
}

export interface AppKeysModel {
  keys: Record<string, string> | null;
  getKey: Computed<AppKeysModel, (name: string) => string | undefined>;
  setAppKeys: Action<AppKeysModel, Record<string, string>>;
  clearAppKeys: Action<AppKeysModel>;
}
