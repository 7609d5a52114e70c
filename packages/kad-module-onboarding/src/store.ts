import { packageStore } from 'kad-engine/slices';
import { MODULE_ID } from './constants';

/** Each feature adds its slices where it defines them. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface OnboardingSlices {}

declare module 'kad-engine/slices' {
  interface PackageSlices {
    [MODULE_ID]: OnboardingSlices;
  }
}

export const { useState: useOnboarding, useActions: useOnboardingActions } = packageStore(MODULE_ID);
