import type { FeatureFlags } from '../../constants';
import { useStoreState } from '../../store/hooks';
import { findFeatureFlagValue } from './featureFlags';

/** A flag of the app configuration; off until it has loaded. */
export function useFeatureFlag(name: FeatureFlags) {
  return useStoreState((state) => findFeatureFlagValue(state.appConfig.data?.featureFlags, name)) ?? false;
}
