/*
 * Fetches the app's configuration and answers whether its flag `EnableBFF` is on. `getAppConfig`
 * posts the names of the wanted flags; `isBFFEnabled` calls it up to three times and turns to
 * `lastKnownFlag` when no answer holds a value.
 */
import { ENGINE_MODULE_ID, FeatureFlags } from '../constants';
import { logger } from '../diagnostics/logger';
import type { AppConfiguration } from '../store/appConfig';
import { APP_CONFIG_URL } from './endpoints';
import { findFeatureFlagValue, lastKnownFlag } from './featureFlags';
import { makeApiCall } from './makeApiCall';
import { shareRunning } from './shareRunning';

const category = 'BFF feature flag';
const ATTEMPTS = 3;

export const AppConfigApi = {
  getAppConfig: (data: { featureFlags: string[]; publicKey?: string }) =>
    makeApiCall<AppConfiguration>({ method: 'post', url: APP_CONFIG_URL, moduleId: ENGINE_MODULE_ID, data }),

  /** Whether tokens come from the back end for the front end: asked afresh each time, else as it was known last. */
  isBFFEnabled: shareRunning(async (): Promise<boolean> => {
    // Attempts follow each other without a pause. An answer with neither value nor error uses one
    // up too, but isn't logged.
    for (let attempt = 1; attempt <= ATTEMPTS; attempt++) {
      const answer = await AppConfigApi.getAppConfig({ featureFlags: [FeatureFlags.EnableBFF] });
      const value = findFeatureFlagValue(answer.result?.featureFlags, FeatureFlags.EnableBFF);
      // `false` is an answer as well; a test for truth would ask again whenever the flag is off.
      if (value != null) return value;
      if (answer.error) {
        const errorMessage = answer.error.response?.data?.exception;
        logger.error('isBFFEnabled: Error fetching BFF feature flag', {
          category,
          errorMessage,
          attempt,
          error: answer.error,
        });
      }
    }
    const cached = lastKnownFlag(FeatureFlags.EnableBFF);
    logger.warn('isBFFEnabled: Using cached value for BFF feature flag', { category, cached });
    return cached ?? false;
  }),
};
