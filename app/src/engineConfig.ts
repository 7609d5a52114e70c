import type { EngineConfig, ModuleGenerators } from 'kad-engine/root';
import { CuravoModule } from 'kad-module-curavo';
import { KudoSavingsModule } from 'kad-module-kudo-savings';
import { OnboardingPackage } from 'kad-module-onboarding';
import { ProfileModule } from 'kad-module-profile';
import { RushkoModule } from 'kad-module-rushko';
import { SmartCartModule } from 'kad-module-smart-cart';

/** The feature packages in the order in which they are built, started and asked. */
export const engineConfig: EngineConfig = {
  modules: [
    'kad-module-onboarding',
    'kad-module-profile',
    'kad-module-rushko',
    'kad-module-smart-cart',
    'kad-module-kudo-savings',
    'kad-module-curavo',
  ],
};

export const moduleGenerators: ModuleGenerators = {
  'kad-module-onboarding': () => OnboardingPackage,
  'kad-module-profile': () => ProfileModule,
  'kad-module-rushko': () => RushkoModule,
  'kad-module-smart-cart': () => SmartCartModule,
  'kad-module-kudo-savings': () => KudoSavingsModule,
  'kad-module-curavo': () => CuravoModule,
};
