import type { GlobalStoreConfiguration } from 'kad-engine';
import type { PackageEntry } from 'kad-engine/store-model';
import { MODULE_ID } from '../constants';
import { type FixedValuesState, fixedValuesState } from './fixedValues';
import { type OnboardingState, onboardingState } from './onboarding';
import { type WelcomeState, welcomeState } from './welcome';

export interface OnboardingSlices {
  onboardingState: OnboardingState;
  fixedValuesState: FixedValuesState;
  welcomeState: WelcomeState;
}

declare module 'kad-engine/store-model' {
  interface PackageEntries {
    'module-onboarding': PackageEntry<OnboardingSlices>;
  }
}

export const storeConfiguration = {
  moduleId: MODULE_ID,
  permissions: { modulesWithWriteAccess: [MODULE_ID] },
  data: { onboardingState, fixedValuesState, welcomeState } satisfies OnboardingSlices,
} satisfies GlobalStoreConfiguration;
