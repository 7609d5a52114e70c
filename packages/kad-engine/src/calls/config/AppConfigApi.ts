import type { AppConfiguration } from 'kad-contracts/bff';
import { ENGINE_MODULE_ID, FeatureFlags } from '../../constants';
import { logger } from '../../diagnostics/logger';
import { APP_CONFIG_URL } from '../endpoints';
import { hasTimedOut } from '../results';
import { sendCall } from '../sendCall';
import { findFeatureFlagValue, lastKnownFlag } from './featureFlags';
import { singleFlight } from './singleFlight';

const category = 'BFF feature flag';
const ATTEMPTS = 3;

export const AppConfigApi = {
  getAppConfig: (data: { featureFlags: string[]; publicKey?: string }) =>
    sendCall<AppConfiguration>({
      method: 'post',
      url: APP_CONFIG_URL,
      moduleId: ENGINE_MODULE_ID,
      data,
      outlivesSignOut: true,
    }),

  /** Whether tokens come from the back end for the front end: asks the server, and falls back on the stored flag. */
  isBFFEnabled: singleFlight(async (): Promise<boolean> => {
    for (let attempt = 1; attempt <= ATTEMPTS; attempt++) {
      const answer = await AppConfigApi.getAppConfig({ featureFlags: [FeatureFlags.EnableBFF] });
      const value = findFeatureFlagValue(answer.result?.featureFlags, FeatureFlags.EnableBFF);
      if (value != null) return value;
      if (hasTimedOut(answer)) break;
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
