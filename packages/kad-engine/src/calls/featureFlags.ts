/*
 * Finds a feature flag's value by exact key; undefined without a list or match.
 */
import type { AppConfiguration } from '../store/appConfig';

export function findFeatureFlagValue(list: AppConfiguration['featureFlags'] | null, key: string) {
  return Array.isArray(list) ? list.find((flag) => flag.Key === key)?.Value : undefined;
}
