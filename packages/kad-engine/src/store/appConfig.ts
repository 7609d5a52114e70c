import { type Action, action, type Computed, computed } from 'easy-peasy';
import type { AppConfiguration } from 'kad-contracts/bff';

export interface AppConfigModel {
  data: AppConfiguration | null;
  setAppConfigData: Action<AppConfigModel, AppConfiguration>;
}

export interface AppKeysModel {
  keys: Record<string, string> | null;
  getKey: Computed<AppKeysModel, (name: string) => string | undefined>;
  setAppKeys: Action<AppKeysModel, Record<string, string>>;
  clearAppKeys: Action<AppKeysModel>;
}

export const appKeys: AppKeysModel = {
  keys: null,
  getKey: computed((state) => (name) => state.keys?.[name]),
  setAppKeys: action((state, keys) => {
    state.keys = keys;
  }),
  clearAppKeys: action((state) => {
    state.keys = null;
  }),
};

export const appConfig: AppConfigModel = {
  data: null,
  setAppConfigData: action((state, data) => {
    state.data = data;
  }),
};
