import type { Order } from 'kad-contracts/orders';
import { unbuilt } from 'kad-engine';
import type { ReturnTrackingStatus } from './slice';

/** Loads the return's tracking record into the store. */
export async function getReturnTrackingStatus(_returnId?: string): Promise<void> {
  unbuilt('returns/getReturnTrackingStatus');
}

/** True when it opened the driver's map. */
export function goToReturnTrackingScreenWhenDriverDepartsFromWebsocket(_code: string, _returnId?: string): boolean {
  return unbuilt('returns/goToReturnTrackingScreenWhenDriverDepartsFromWebsocket').ok;
}

/** True when it opened the driver's map. */
export function goToReturnTrackingScreenWhenDriverDeparts(_code?: string): boolean {
  return unbuilt('returns/goToReturnTrackingScreenWhenDriverDeparts').ok;
}

/** Loads the return that is under way, or has Home show one that was completed. */
export async function getCurrentInProgressReturn(): Promise<void> {
  unbuilt('returns/getCurrentInProgressReturn');
}

/** A return under way, in the shape in which Home's banner shows orders. */
export interface ActiveReturn extends Pick<Order, 'id' | 'serviceOptionId' | 'deliveryTime' | 'status'> {
  returnGroupId: string;
}

export function getActiveReturnTrackingStatus(_tracking: ReturnTrackingStatus): ActiveReturn | undefined {
  unbuilt('returns/getActiveReturnTrackingStatus');
  return undefined;
}
