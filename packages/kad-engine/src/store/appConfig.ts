import { type Action, action, type Computed, computed, type Thunk, thunk } from 'easy-peasy';
import { addBreadcrumb, captureException, getErrorMessage } from 'kad-platform/crash-reporting';
import { createKeyPair } from 'kad-platform/key-exchange';
import type { KeyPair } from 'kad-platform/key-exchange/payload';
import { AppConfigApi } from '../calls/AppConfigApi';
import { APP_CONFIG_LOG_CATEGORY } from '../calls/appKeys';
import { FeatureFlags } from '../constants';
import { logger } from '../diagnostics/logger';
import type { StoreModel } from './model';

export interface AppConfiguration {
  featureFlags?: { Key: string; Value: boolean }[];
  callCenterNumbers?: Record<string, string>;
  /** Encrypted for the key pair of the request. */
  applicationKeys?: string;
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

const category = APP_CONFIG_LOG_CATEGORY;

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
  fetchAppConfig: thunk(async (actions, _payload, { getStoreActions }) => {
    try {
      const keyPair = await createKeyPair();
      const answer = await AppConfigApi.getAppConfig({
        featureFlags: Object.values(FeatureFlags),
        publicKey: keyPair.publicKey,
      });
      if (!answer.ok) {
        const errorMessage = answer.error?.response?.data?.exception ?? answer.warning;
        const errorCode = answer.error?.status;
        addBreadcrumb('Error fetching', 'app config', { error: errorMessage });
        captureException(new Error(`App config request failed: ${errorCode ?? answer.warning ?? 'network'}`));
        logger.error('fetchAppConfig: App config request failed', { category, errorMessage, errorCode });
        return false;
      }
      actions.setAppConfigData(answer.result);
      const keys = await decryptKeys(answer.result.applicationKeys, keyPair.decrypt);
      if (keys) getStoreActions().appKeys.setAppKeys(keys);
      return Boolean(keys);
    } catch (error) {
      captureException(error);
      addBreadcrumb('Error fetching', 'app config');
      logger.error('fetchAppConfig: Error fetching app config', { category, errorMessage: getErrorMessage(error) });
      return false;
    }
  }),
};

async function decryptKeys(payload: string | undefined, decrypt: KeyPair['decrypt']) {
  if (!payload) {
    captureException(new Error('App config response has no application keys'));
    logger.error('fetchAppConfig: App config response has no application keys', { category });
    return undefined;
  }
  try {
    const keys = await decrypt(payload);
    logger.info('fetchAppConfig: Application keys refreshed', { category });
    return keys;
  } catch (error) {
    const errorMessage = getErrorMessage(error);
    captureException(error);
    addBreadcrumb('Error decrypting application keys', 'app config', { error: errorMessage });
    logger.error('fetchAppConfig: Failed to decrypt application keys', { category, errorMessage });
    return undefined;
  }
}
