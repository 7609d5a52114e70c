/*
 * Sorts return status codes into groups, each a test that `oneOf` builds from its codes, and picks
 * a button text for a code. Groups may overlap: 'awaiting-trip' is a request, can be cancelled and
 * shows the modal.
 */
import { oneOf, type StatusCode } from '../orders/status';

export const isReturnStatusRequest = oneOf(
  'return-request',
  'return-approved',
  'awaiting-trip',
  'return-ready-to-collect',
);
/**
 * The request codes without 'return-ready-to-collect'.
 */
export const isReturnCancellable = oneOf('return-request', 'return-approved', 'awaiting-trip');
export const isReturnStatusOnWay = oneOf('driver-departed', 'return-arrived');
/**
 * The same function under a second name, so a code added to the on-way group also gets the 'Track
 * Driver' button.
 */
export const isReturnStatusTrackable = isReturnStatusOnWay;
export const isReturnStatusReturning = oneOf(
  'return-handover',
  'return-received',
  'return-delivered',
  'return-receiving-accepted',
  'return-processing-accepted',
  'return-receiving-in-progress',
  'return-processing-in-progress',
);
export const isReturnStatusFailed = oneOf('failed', 'return-declined');
export const shouldShowReturnTrackingStatusModal = oneOf(
  'awaiting-trip',
  'return-ready-to-collect',
  'driver-assigned',
  'return-collected',
  'return-receiving-in-progress',
  'return-delivered',
  'return-handover',
  'return-received',
  'return-processing-accepted',
  'return-processing-in-progress',
  'return-complete',
);

/** Of the current tracking step; without a text there is no button. */
export function returnStatusButtonText(code: StatusCode): string {
  // The two failed codes part here: 'failed' gives 'View', 'return-declined' gives 'Returns
  // Policy'.
  if (code === 'failed' || code === 'driver-assigned') return 'View';
  if (code === 'return-declined') return 'Returns Policy';
  return isReturnStatusTrackable(code) ? 'Track Driver' : '';
}
