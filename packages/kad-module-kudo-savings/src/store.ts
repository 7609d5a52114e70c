/*
 * Gives the package its state hook and action getter under `MODULE_ID`, typed by merging its slice
 * into `PackageSlices`.
 */
import { packageStore } from 'kad-engine/slices';
import { MODULE_ID } from './constants';
import type { checkoutPromo } from './plan/slice';

declare module 'kad-engine/slices' {
  interface PackageSlices {
    [MODULE_ID]: { checkoutPromo: typeof checkoutPromo };
  }
}

export const { useState: useLoyalty, getActions: loyaltyActions } = packageStore(MODULE_ID);
