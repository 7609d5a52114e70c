import { engine } from './globalEngine';
import { registerMethod } from './registry';
import type { RegistryComponents, RegistryMethods } from './registryEntries';

/** A component that another package registered; nothing while that package is missing. */
export const getComponentFromRegistry = <Id extends keyof RegistryComponents>(id: Id) =>
  engine.moduleRegistry?.component(id);

/** A function or hook that another package registered; nothing while that package is missing. */
export const getMethodFromRegistry = <Id extends keyof RegistryMethods>(id: Id) => engine.moduleRegistry?.invoke(id);

/** For functions whose code loads after the start. Those that are there from the start stand in a `feature.ts`. */
export function registerMethods(methods: Partial<RegistryMethods>) {
  for (const [id, method] of Object.entries(methods)) registerMethod(id, () => () => method);
}

export const getNimbiButton = () => getComponentFromRegistry('module-smart-cart-NimbiButton');
export const getSmartCart = () => getComponentFromRegistry('module-smart-cart-SmartCart');
