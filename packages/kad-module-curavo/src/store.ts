import { packageStore } from 'kad-engine/slices';
import { MODULE_ID } from './constants';

/** Each feature adds its slices where it defines them. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface PharmacySlices {}

declare module 'kad-engine/slices' {
  interface PackageSlices {
    [MODULE_ID]: PharmacySlices;
  }
}

export const { useState: usePharmacy, getState: pharmacyState, getActions: pharmacyActions } = packageStore(MODULE_ID);
