/*
 * Lays out the sheet that lists the steps of a return, shared by the running, cancelled and failed
 * variants. Each variant picks its record with useShownReturn, then passes it in with its own
 * times and a function that adjusts the rows. The sheet turns the record's statuses into rows and
 * adds the slot badge and the buttons.
 */
import type { ReturnTrackingStatus } from 'kad-contracts/returns';
import { safeNavigate } from 'kad-engine';
import type { ReactNode } from 'react';
import { useDelivery } from '../../../store';
import { GenericModal } from '../../../ui/modals/GenericModal';
import { TrackingSheetBody } from '../../tracking/sheets/TrackingSheetBody';
import { normalizeCollectionSlot } from '../collectionTimes';
import { ReturnCollectionSlotBadge } from './ReturnCollectionSlotBadge';
import { ReturnTrackingStatusRow, type ReturnTrackingStatusRowProps } from './ReturnTrackingStatusRow';

export interface ReturnSheetProps {
  visible: boolean;
  /**
   * Also called after the customer opens the details or presses the button of a step, so the owner
   * must hide the sheet here.
   */
  onCloseButtonPress: () => void;
  /** Without it the sheet shows the return that the store follows. */
  trackingStatus?: ReturnTrackingStatus;
}

/**
 * A given record wins over the store. Changes to the followed return then leave the sheet as it
 * is.
 */
export const useShownReturn = (given?: ReturnTrackingStatus) =>
  useDelivery(({ creditAndReturns }) => given ?? creditAndReturns.returnTrackingStatus);

interface ReturnStepsSheetProps extends Omit<ReturnSheetProps, 'trackingStatus'> {
  /**
   * Already resolved by the caller, which is why trackingStatus is omitted from the props above.
   */
  tracking: ReturnTrackingStatus;
  times: ReactNode;
  /** Overrides for the step at this index. */
  stepLook: (index: number) => Partial<ReturnTrackingStatusRowProps>;
}

/** "TRACK MY RETURN", for running and ended returns alike. */
export function ReturnStepsSheet(props: ReturnStepsSheetProps) {
  // The result of stepLook is spread last onto each row, so a key it contains wins even when its
  // value is undefined. An undefined connector color thus leaves the row to pick its own.
  const { visible, onCloseButtonPress: close, tracking, times, stepLook } = props;
  const { returnId = '', returnGroupId } = tracking;
  // A record without statuses gives a sheet without rows. In that case, or when no step is
  // current, findIndex passes -1 as currentStep.
  const steps = tracking.statuses ?? [];

  const openDetails = () => {
    safeNavigate('kad-module-rushko-ReturnDetail', { returnId, returnGroupId });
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
        times={times}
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
            closeModal={close}
            {...stepLook(index)}
          />
        ))}
      </TrackingSheetBody>
    </GenericModal>
  );
}
