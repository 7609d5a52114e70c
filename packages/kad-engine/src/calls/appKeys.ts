import type { AppKeys } from '../constants';
import { logger } from '../diagnostics/logger';
import { getStore } from '../store/holder';
import { shareRunning } from './shareRunning';

export const APP_CONFIG_MAX_RETRIES = 3;
export const APP_CONFIG_RETRY_DELAY_MS = 2000;
export const APP_CONFIG_LOG_CATEGORY = 'appconfig';
const category = APP_CONFIG_LOG_CATEGORY;

/** Loads the app configuration; true when there are application keys afterwards, old ones included. */
export const loadAppConfig = shareRunning(async (): Promise<boolean> => {
  const fetchAppConfig = async () => (await getStore()?.getActions().appConfig.fetchAppConfig()) ?? false;
  let isLoaded = await fetchAppConfig();
  for (let retry = 1; !isLoaded && retry <= APP_CONFIG_MAX_RETRIES; retry++) {
    logger.warn('loadAppConfig: Retrying app config after a failed attempt', { category, retry });
    await new Promise((resolve) => setTimeout(resolve, APP_CONFIG_RETRY_DELAY_MS));
    isLoaded = await fetchAppConfig();
  }
  if (!isLoaded && hasAppKeys()) {
    logger.warn('loadAppConfig: Using application keys from secure storage', { category });
  } else if (!isLoaded) {
    logger.error('loadAppConfig: No application keys available', { category });
  }
  return hasAppKeys();
});

/** Every service call comes through here, so that none leaves without its keys while they are on their way. */
export async function waitForAppConfig(): Promise<void> {
  if (getStore() && !hasAppKeys()) await loadAppConfig();
}

const hasAppKeys = () => Boolean(getStore()?.getState().appKeys.keys);

export function getAppKey(name: AppKeys): string | undefined {
  return getStore()?.getState().appKeys.getKey(name);
}

export async function getAppKeyWhenReady(name: AppKeys): Promise<string | undefined> {
  await waitForAppConfig();
  return getAppKey(name);
}

/** The key of the identity gateway. */
export function getAuthApiKey(): string | undefined {
  const encoded = getAppKey('TEST_KEY');
  return encoded && atob(encoded);
}

export async function getAuthApiKeyWhenReady(): Promise<string | undefined> {
  await waitForAppConfig();
  return getAuthApiKey();
}
