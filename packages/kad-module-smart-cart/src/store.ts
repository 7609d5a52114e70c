/*
 * Registers the two slices under the module's id by declaration merging, which types the hook,
 * getter and actions that packageStore returns for that id.
 */
import { packageStore } from 'kad-engine/slices';
import { MODULE_ID } from './constants';
import type { smartCartConfigs, smartCartStoreState } from './smart-basket/slice';

declare module 'kad-engine/slices' {
  interface PackageSlices {
    [MODULE_ID]: { smartCartStoreState: typeof smartCartStoreState; smartCartConfigs: typeof smartCartConfigs };
  }
}

export const {
  useState: useAssistant,
  getState: assistantState,
  getActions: assistantActions,
} = packageStore(MODULE_ID);
