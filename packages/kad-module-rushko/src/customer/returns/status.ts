/*
 * Sorts the status codes of a return into groups, each a test that oneOf makes from a list. The
 * groups overlap, so a code can pass several: 'failed' counts as failed, called off and ended.
 * Following a return and opening the driver's map both depend on these tests.
 */
import type { ReturnTrackingStatus } from 'kad-contracts/returns';
import { oneOf, type StatusCode } from '../orders/status';

export const isReturnStatusRequest = oneOf(
  'return-request',
  'return-approved',
  'awaiting-trip',
  'return-ready-to-collect',
);
/**
 * 'return-ready-to-collect' still counts as a request above, but can't be cancelled any more.
 */
export const isReturnCancellable = oneOf('return-request', 'return-approved', 'awaiting-trip');
export const isReturnStatusOnWay = oneOf('driver-departed', 'return-arrived');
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
export const isReturnCalledOff = oneOf('cancelled', 'failed');
/**
 * A code listed here makes the tracking look for another return to follow. 'return-declined' is
 * not listed, so a declined return stays followed.
 */
export const hasReturnEnded = oneOf('return-complete', 'cancelled', 'failed');
/** The store has begun to inspect the items. */
export const isReturnInspected = oneOf(
  'return-processing-accepted',
  'return-processing-in-progress',
  'return-complete',
  'refund-processed',
);
/**
 * 'driver-departed' and 'return-arrived', the codes that open the driver's map, are not in this
 * list.
 */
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
  // 'driver-assigned' gets 'View', since tracking begins only at 'driver-departed'.
  if (code === 'failed' || code === 'driver-assigned') return 'View';
  if (code === 'return-declined') return 'Returns Policy';
  return isReturnStatusTrackable(code) ? 'Track Driver' : '';
}

/** Why a return failed or was cancelled. The step that shows it adds its own "Reason: ". */
export const getReturnEndReason = ({ currentStatus }: ReturnTrackingStatus) =>
  currentStatus?.secondaryCopy?.replace(/^reason:\s*/i, '');
