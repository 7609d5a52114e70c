import type { AppConfiguration } from 'kad-contracts/bff';
import type { FeatureFlags } from '../../constants';
import { getStore } from '../../store/holder';

export function findFeatureFlagValue(list: AppConfiguration['featureFlags'] | null, key: string) {
  return Array.isArray(list) ? list.find((flag) => flag.Key === key)?.Value : undefined;
}

/** For code outside views: the flag as the app configuration gave it last. */
export const lastKnownFlag = (name: FeatureFlags) =>
  findFeatureFlagValue(getStore()?.getState().appConfig.data?.featureFlags, name);
