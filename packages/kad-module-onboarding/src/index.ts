import type { IModuleContract } from 'kad-engine';
import { MODULE_ID } from './constants';
import { screens } from './screens';
import { storeConfiguration } from './store/configuration';

/** Signs a customer in. */
export class OnboardingPackage implements IModuleContract {
  prefix = () => MODULE_ID;
  screens = screens;
  globalStoreConfiguration = () => storeConfiguration;
}
