import { type IStoreState, ProfileFeatureFlags } from 'kad-engine';

export const FeatureFlagKey = {
  EnableCuravo: ProfileFeatureFlags.EnableCuravo,
} as const;
export type FeatureFlagKey = (typeof FeatureFlagKey)[keyof typeof FeatureFlagKey];

export const selectFeatureFlag = (key: FeatureFlagKey) => (state: IStoreState) =>
  state.auth.userProfile.featureFlags?.[key] ?? false;
