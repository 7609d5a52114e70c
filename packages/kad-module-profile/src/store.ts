import { packageStore } from 'kad-engine/slices';
import { MODULE_ID } from './constants';

/** Each feature adds its slices where it defines them. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface ProfileSlices {}

declare module 'kad-engine/slices' {
  interface PackageSlices {
    [MODULE_ID]: ProfileSlices;
  }
}

export const { getState: profileState, getActions: profileActions } = packageStore(MODULE_ID);
