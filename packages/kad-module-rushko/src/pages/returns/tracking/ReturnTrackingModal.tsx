/*
 * Shows the steps of a return under way, together with its expected or actual collection time. The
 * record comes from the props or the store and goes to the shared sheet, with overrides that mark
 * failure and cancellation. The block of times is exported because the sheet for cancelled returns
 * shows it too.
 */
import type { ReturnTrackingStatus } from 'kad-contracts/returns';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { getReturnEndReason, isReturnStatusFailed } from '../../../customer/returns/status';
import { formatReturnTimestamp, normalizeCollectionSlot, resolveReturnEtaTimestamp } from '../collectionTimes';
import { type ReturnSheetProps, ReturnStepsSheet, useShownReturn } from './ReturnStepsSheet';

const { colors } = theme;

/** The steps of a return under way. It loads nothing itself. */
export function ReturnTrackingModal({ trackingStatus, ...sheet }: ReturnSheetProps) {
  const tracking = useShownReturn(trackingStatus);
  const code = tracking.currentStatus?.statusCode;
  // The line between two rows is drawn in two halves, so each row asks for its own index above and
  // the next one below. With a failed step at index 1, the lower half of row 0 and the upper half
  // of row 1 both turn red. Undefined, also past the last step, leaves the color to the row.
  const lineInto = (index: number) =>
    isReturnStatusFailed(tracking.statuses?.[index]?.statusCode) ? colors.errorBase : undefined;
  return (
    <ReturnStepsSheet
      {...sheet}
      tracking={tracking}
      times={!!code && code !== 'failed' && code !== 'cancelled' && <ReturnTimes tracking={tracking} />}
      stepLook={(index) => ({
        failedStatusReason: code === 'failed' ? getReturnEndReason(tracking) : undefined,
        isCancelled: code === 'cancelled',
        topConnectorColor: lineInto(index),
        bottomConnectorColor: lineInto(index + 1),
      })}
    />
  );
}

export function ReturnTimes({ tracking }: { tracking: ReturnTrackingStatus }) {
  const isCollected = tracking.currentStatus?.statusCode === 'return-collected';
  // Without an ETA the time is taken from the slot: one from 09:00 to 11:00 on Tuesday gives 'ETA
  // Tue, 11:00 AM'.
  const eta = resolveReturnEtaTimestamp(tracking.ETA, normalizeCollectionSlot(tracking.collectionSlot));
  // Once collected, the actual time replaces the estimate, so the two never stand side by side.
  const time = isCollected
    ? formatReturnTimestamp(tracking.delivery?.collectedTime, { prefix: 'Collected' })
    : formatReturnTimestamp(eta, { prefix: 'ETA' });
  // Left out when the record has no promise. It is printed lighter in color but heavier in weight
  // until the return is collected.
  const promise = formatReturnTimestamp(tracking.collectionPromise, { prefix: 'Collection promise' });
  return (
    <>
      <CustomText
        value={time}
        fontSize={16}
        fontFamily={Fonts.OpenSansBold700}
        fontColor={colors.charcoalbase}
        textAlign="right"
      />
      {!!promise && (
        <CustomText
          value={promise}
          fontSize={14}
          fontFamily={isCollected ? Fonts.OpenSansRegular400 : Fonts.OpenSansSemiBold600}
          fontColor={isCollected ? colors.charcoalbase : colors.greyLighter}
          textAlign="right"
        />
      )}
    </>
  );
}
