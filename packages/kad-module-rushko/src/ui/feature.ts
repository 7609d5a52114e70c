import { type Feature, lazyScreen } from 'kad-engine';
import { screens } from './screens';

const ScreenContainer = lazyScreen(async () => (await import('./ScreenContainer')).ScreenContainer);

declare module 'kad-engine/registry' {
  interface RegistryComponents {
    'kad-module-rushko-ScreenContainer': typeof ScreenContainer;
  }
}

export const uiFeature: Feature = { screens, components: { 'kad-module-rushko-ScreenContainer': ScreenContainer } };
