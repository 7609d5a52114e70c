/*
 * Draws a return's progress from the tracking state in the store, as a sheet with one row for each
 * step. The code of the current status steers the rest: it decides whether times are shown,
 * whether the rows get a reason for failure, and whether they are drawn as cancelled. The
 * collection slot is normalized before use, both for the badge and for working out the expected
 * time. Whoever opens the sheet owns its visibility and must close it when asked.
 */
import { safeNavigate } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { routeOf, Screens } from '../../constants';
import {
  formatReturnTimestamp,
  normalizeCollectionSlot,
  resolveReturnEtaTimestamp,
} from '../../returns/collectionTimes';
import type { ReturnTrackingStatus } from '../../returns/slice';
import { isReturnStatusFailed } from '../../returns/status';
import { useDelivery } from '../../store';
import { GenericModal } from '../../ui/modals/GenericModal';
import { ReturnCollectionSlotBadge } from './ReturnCollectionSlotBadge';
import { ReturnTrackingStatusRow } from './ReturnTrackingStatusRow';
import { TrackingSheetBody } from './TrackingSheetBody';

const { colors } = theme;

/**
 * The parent holds the visibility; the sheet only asks to be closed, from the cross, either button
 * or a row.
 */
interface ReturnTrackingModalProps {
  visible: boolean;
  onCloseButtonPress: () => void;
}

/** The steps of the return that the store follows. It loads nothing itself. */
export function ReturnTrackingModal({ visible, onCloseButtonPress: close }: ReturnTrackingModalProps) {
  // Selected live, so the open sheet follows each change in the store.
  const tracking = useDelivery(({ creditAndReturns }) => creditAndReturns.returnTrackingStatus);
  const { returnId = '', returnGroupId, currentStatus } = tracking;
  // Undefined until there is a current status; then no times are shown and no row counts as failed
  // or cancelled.
  const code = currentStatus?.statusCode;
  const steps = tracking.statuses ?? [];
  // Colours the line that leads into a step. Row 1 uses index 2 for its lower half and row 2 uses
  // index 2 for its upper half, so a failure at step 2 turns both halves red. Past the last step
  // the status code is undefined.
  const lineInto = (index: number) => (isReturnStatusFailed(steps[index]?.statusCode) ? colors.errorBase : undefined);

  // The sheet closes as well, so that it doesn't stay open over the details page.
  const openDetails = () => {
    safeNavigate(routeOf(Screens.ReturnDetail), { returnId, returnGroupId });
    close();
  };

  return (
    <GenericModal
      visible={visible}
      heading="TRACK MY RETURN"
      maxHeight={0.9}
      onCloseButtonPress={close}
      primaryButtonText="Return Details"
      primaryButtonOnSelected={openDetails}
      secondaryButtonText="Close"
      secondaryButtonOnSelected={close}
    >
      <TrackingSheetBody
        currentStep={steps.findIndex(({ isCurrent }) => isCurrent)}
        slot={<ReturnCollectionSlotBadge slot={normalizeCollectionSlot(tracking.collectionSlot)} />}
        times={!!code && code !== 'failed' && code !== 'cancelled' && <Times tracking={tracking} />}
      >
        {steps.map((step, index) => (
          <ReturnTrackingStatusRow
            key={step.statusCode}
            returnId={returnId}
            orderStatusCode={step.statusCode}
            statusTitle={step.statusTitle}
            primaryCopy={step.primaryCopy}
            secondaryCopy={step.secondaryCopy}
            hasBeenCompleted={step.isComplete}
            isActiveStatus={step.isCurrent}
            isFirst={index === 0}
            isLast={index === steps.length - 1}
            failedStatusReason={code === 'failed' ? currentStatus?.secondaryCopy : undefined}
            isCancelled={code === 'cancelled'}
            topConnectorColor={lineInto(index)}
            bottomConnectorColor={lineInto(index + 1)}
            closeModal={close}
          />
        ))}
      </TrackingSheetBody>
    </GenericModal>
  );
}

/**
 * Drawn for neither failed nor cancelled returns. Before collection it shows the expected time,
 * afterwards the time of collection.
 */
function Times({ tracking }: { tracking: ReturnTrackingStatus }) {
  const isCollected = tracking.currentStatus?.statusCode === 'return-collected';
  // The slot goes in along with the ETA, so the time shown can draw on either.
  const eta = resolveReturnEtaTimestamp(tracking.ETA, normalizeCollectionSlot(tracking.collectionSlot));
  const time = isCollected
    ? formatReturnTimestamp(tracking.delivery?.collectedTime, { prefix: 'Collected' })
    : formatReturnTimestamp(eta, { prefix: 'ETA' });
  // The promise stays after collection but changes its look: semi-bold and light grey before,
  // regular and dark grey after. Without a text its line is left out.
  const promise = formatReturnTimestamp(tracking.collectionPromise, { prefix: 'Collection promise' });
  return (
    <>
      <CustomText
        value={time}
        fontSize={16}
        fontFamily={Fonts.OpenSansBold700}
        fontColor={colors.charcoalBaseGrey}
        textAlign="right"
      />
      {!!promise && (
        <CustomText
          value={promise}
          fontSize={14}
          fontFamily={isCollected ? Fonts.OpenSansRegular400 : Fonts.OpenSansSemiBold600}
          fontColor={isCollected ? colors.charcoalBaseGrey : colors.greyLighter}
          textAlign="right"
        />
      )}
    </>
  );
}
