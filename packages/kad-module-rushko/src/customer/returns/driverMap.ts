/*
 * Opens the driver's map for a return, either from a tracking status or from a websocket event.
 * Both ways end in openOnce, which turns down a missing id, a map already in front and a return
 * already claimed in the store. When the screen is taken, it leaves a wait behind instead.
 */
import { getCurrentRouteName, isScreenFree, safeNavigate, whenScreenIsFree } from 'kad-engine';
import { deliveryState } from '../../store';
import { ReturnStatusUpdates } from '../orders/trackingStates';
import { claimReturnTrackingAutoLaunch } from './slice';
import { isReturnStatusTrackable } from './status';

// The driver's map opens by itself, once for each return. Both functions return true when they have opened it.

const MAP = 'kad-module-rushko-ReturnTrackDriverScreen';

const { DRIVER_DEPARTED, RETURN_ARRIVED, LOCATION_UPDATED } = ReturnStatusUpdates;
const OPENING_EVENTS: string[] = [DRIVER_DEPARTED, RETURN_ARRIVED, LOCATION_UPDATED];

const followedReturn = () => deliveryState().creditAndReturns.returnTrackingStatus;

export const goToReturnTrackingScreenWhenDriverDeparts = (statusCode?: string) =>
  isReturnStatusTrackable(statusCode) && openOnce(followedReturn().returnId);

/**
 * An event without a return id is taken to be about the followed return.
 */
export const goToReturnTrackingScreenWhenDriverDepartsFromWebsocket = (code: string, returnId?: string) =>
  OPENING_EVENTS.includes(code) && openOnce(returnId ?? followedReturn().returnId);

let stopWaiting: (() => void) | undefined;

function openOnce(returnId?: string): boolean {
  if (!returnId || getCurrentRouteName() === MAP) return false;
  if (deliveryState().creditAndReturns.autoLaunchedReturnTrackingIds.includes(returnId)) return false;
  if (!isScreenFree({ opensPage: true })) {
    // Only one wait is kept, and a later call replaces it. Nothing is claimed yet, so the wait's
    // own call can still open the map.
    stopWaiting?.();
    // By then the driver may have come and gone.
    stopWaiting = whenScreenIsFree(
      () => goToReturnTrackingScreenWhenDriverDeparts(followedReturn().currentStatus?.statusCode),
      { opensPage: true },
    );
    return false;
  }
  // Claimed before navigating, so the next event for this return stops at the check above.
  claimReturnTrackingAutoLaunch(returnId);
  safeNavigate(MAP, { returnId });
  return true;
}
