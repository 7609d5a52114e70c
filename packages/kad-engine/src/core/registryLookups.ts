import { engine } from './globalEngine';
import type { RegistryComponents, RegistryMethods } from './registryEntries';

/** A component that another package registered; nothing while that package is missing. */
export const getComponentFromRegistry = <Id extends keyof RegistryComponents>(id: Id) =>
  engine.moduleRegistry?.component(id);

/** A function or hook that another package registered; nothing while that package is missing. */
export const getMethodFromRegistry = <Id extends keyof RegistryMethods>(id: Id) => engine.moduleRegistry?.invoke(id);

export const getNimbiButton = () => getComponentFromRegistry('module-smart-cart-NimbiButton');
export const getSmartCart = () => getComponentFromRegistry('module-smart-cart-SmartCart');
