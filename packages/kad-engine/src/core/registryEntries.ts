import type { ComponentType } from 'react';

/**
 * What packages offer one another, by registry id. The feature that registers an entry declares it in its `feature.ts`:
 * `declare module 'kad-engine/registry' { interface RegistryComponents { 'module-curavo-Bars': typeof Bars } }`
 */
export interface RegistryComponents {
  /** The app's root draws these two beside the navigator. */
  'module-smart-cart-NimbiButton': ComponentType;
  'module-smart-cart-SmartCart': ComponentType;
}

/** Registry id to the function that `invoke` hands out for it, declared in the same way. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the packages
export interface RegistryMethods {}
