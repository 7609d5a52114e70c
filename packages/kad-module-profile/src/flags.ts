import type { IStoreState } from 'kad-engine';

export const FeatureFlagKey = {
  EnableCuravo: 'enable-curavo',
} as const;
export type FeatureFlagKey = (typeof FeatureFlagKey)[keyof typeof FeatureFlagKey];

export const selectFeatureFlag = (key: FeatureFlagKey) => (state: IStoreState) =>
  state.auth.userProfile.featureFlags?.[key] ?? false;
