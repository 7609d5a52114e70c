import { engine } from './globalEngine';

/** A view that another package registered, or nothing. */
export function getComponentFromRegistry(id: string) {
  return engine.moduleRegistry?.component(id);
}

export const getNimbiButton = () => getComponentFromRegistry('module-smart-cart-NimbiButton');
export const getSmartCart = () => getComponentFromRegistry('module-smart-cart-SmartCart');
