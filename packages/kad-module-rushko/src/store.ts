import { type PackageState, packageStore } from 'kad-engine/slices';
import { MODULE_ID } from './constants';

/** Each feature adds its slices where it defines them. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface DeliverySlices {}

declare module 'kad-engine/slices' {
  interface PackageSlices {
    [MODULE_ID]: DeliverySlices;
  }
}

export type DeliveryState = PackageState<typeof MODULE_ID>;

export const {
  useState: useDelivery,
  useActions: useDeliveryActions,
  getState: deliveryState,
  getActions: deliveryActions,
} = packageStore(MODULE_ID);
