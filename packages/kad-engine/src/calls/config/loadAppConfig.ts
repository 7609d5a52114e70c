import type { AppKeys } from '../../constants';
import { logger } from '../../diagnostics/logger';
import { getStore } from '../../store/holder';
import { getAppKey, getAuthApiKey } from './appKeys';
import { APP_CONFIG_LOG_CATEGORY, fetchAppConfig } from './fetchAppConfig';
import { singleFlight } from './singleFlight';

export const APP_CONFIG_MAX_RETRIES = 3;
export const APP_CONFIG_RETRY_DELAY_MS = 2000;
const category = APP_CONFIG_LOG_CATEGORY;

/** Loads the app configuration; true when there are application keys afterwards, old ones included. */
export const loadAppConfig = singleFlight(async (): Promise<boolean> => {
  let outcome = await fetchAppConfig();
  for (let retry = 1; outcome === 'failed' && retry <= APP_CONFIG_MAX_RETRIES; retry++) {
    logger.warn('loadAppConfig: Retrying app config after a failed attempt', { category, retry });
    await new Promise((resolve) => setTimeout(resolve, APP_CONFIG_RETRY_DELAY_MS));
    outcome = await fetchAppConfig();
  }
  if (outcome !== 'loaded' && hasAppKeys()) {
    logger.warn('loadAppConfig: Using application keys from secure storage', { category });
  } else if (outcome !== 'loaded') {
    logger.error('loadAppConfig: No application keys available', { category });
  }
  return hasAppKeys();
});

/** Every service call waits here while the application keys are still loading. */
export async function waitForAppConfig(): Promise<void> {
  if (getStore() && !hasAppKeys()) await loadAppConfig();
}

const hasAppKeys = () => Boolean(getStore()?.getState().appKeys.keys);

export async function getAppKeyWhenReady(name: AppKeys): Promise<string | undefined> {
  await waitForAppConfig();
  return getAppKey(name);
}

export async function getAuthApiKeyWhenReady(): Promise<string | undefined> {
  await waitForAppConfig();
  return getAuthApiKey();
}
