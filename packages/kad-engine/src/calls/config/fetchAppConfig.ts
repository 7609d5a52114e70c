import { addBreadcrumb, captureException, getErrorMessage } from 'kad-platform/crash-reporting';
import { createKeyPair } from 'kad-platform/key-exchange';
import type { KeyPair } from 'kad-platform/key-exchange/payload';
import { FeatureFlags } from '../../constants';
import { logger } from '../../diagnostics/logger';
import { getStore } from '../../store/holder';
import { hasTimedOut } from '../results';
import { AppConfigApi } from './AppConfigApi';

export const APP_CONFIG_LOG_CATEGORY = 'appconfig';
const category = APP_CONFIG_LOG_CATEGORY;

/** One attempt, with a fresh key pair, to load and store the application keys. */
export async function fetchAppConfig(): Promise<'loaded' | 'failed' | 'timed out'> {
  const actions = getStore()?.getActions();
  try {
    const keyPair = await createKeyPair();
    const response = await AppConfigApi.getAppConfig({
      featureFlags: Object.values(FeatureFlags),
      publicKey: keyPair.publicKey,
    });
    if (!response.ok) {
      const errorMessage = response.error?.response?.data?.exception ?? response.warning;
      const errorCode = response.error?.status;
      addBreadcrumb('Error fetching', 'app config', { error: errorMessage });
      captureException(new Error(`App config request failed: ${errorCode ?? response.warning ?? 'network'}`));
      logger.error('fetchAppConfig: App config request failed', { category, errorMessage, errorCode });
      return hasTimedOut(response) ? 'timed out' : 'failed';
    }
    actions?.appConfig.setAppConfigData(response.result);
    const keys = await decryptKeys(response.result.applicationKeys, keyPair.decrypt);
    if (keys) actions?.appKeys.setAppKeys(keys);
    return keys ? 'loaded' : 'failed';
  } catch (error) {
    captureException(error);
    addBreadcrumb('Error fetching', 'app config');
    logger.error('fetchAppConfig: Error fetching app config', { category, errorMessage: getErrorMessage(error) });
    return 'failed';
  }
}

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
