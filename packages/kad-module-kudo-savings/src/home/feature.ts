/*
 * Bundles the home's screens, links and component for the engine.
 */
import type { Feature } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { deepLinksConfig } from './links';
import { Home, screens } from './screens';

/**
 * Types the entry registered below under the same key.
 */
declare module 'kad-engine/registry' {
  interface RegistryComponents {
    [MODULE_ID]: typeof Home;
  }
}

export const homeFeature: Feature = { screens, deepLinks: deepLinksConfig, components: { [MODULE_ID]: Home } };
