/*
 * Shows the step sheet of a return that was cancelled or failed. Two wrappers fix the expected
 * status code, and a shared component compares it with the return's current status to decide on
 * the reason and the times.
 */
import { theme } from 'kad-ui-library';
import { getReturnEndReason } from '../../../customer/returns/status';
import { type ReturnSheetProps, ReturnStepsSheet, useShownReturn } from './ReturnStepsSheet';
import { ReturnTimes } from './ReturnTrackingModal';

export const CancelledReturnTrackingModal = (sheet: ReturnSheetProps) => (
  <EndedReturnTrackingModal {...sheet} failedStatusCode="cancelled" />
);

export const FailedReturnTrackingModal = (sheet: ReturnSheetProps) => (
  <EndedReturnTrackingModal {...sheet} failedStatusCode="failed" />
);

/** The steps of a return that ended without a collection. */
function EndedReturnTrackingModal({
  trackingStatus,
  failedStatusCode,
  ...sheet
}: ReturnSheetProps & { failedStatusCode: 'cancelled' | 'failed' }) {
  const tracking = useShownReturn(trackingStatus);
  const { currentStatus } = tracking;
  if (!currentStatus) return null;
  const isCancelled = failedStatusCode === 'cancelled';
  // On a mismatch, say the cancelled sheet over a return now at 'failed', neither times nor a
  // reason appear, yet the rows still get isCancelled.
  const hasEndedSo = currentStatus.statusCode === failedStatusCode;
  // All rows share one look: completion comes from the current status rather than from the step
  // itself.
  return (
    <ReturnStepsSheet
      {...sheet}
      tracking={tracking}
      times={isCancelled && hasEndedSo && <ReturnTimes tracking={tracking} />}
      stepLook={() => ({
        hasBeenCompleted: currentStatus.isComplete,
        failedStatusReason: hasEndedSo ? getReturnEndReason(tracking) : undefined,
        isCancelled,
        topConnectorColor: theme.colors.skyLighter,
        bottomConnectorColor: theme.colors.skyLighter,
      })}
    />
  );
}
