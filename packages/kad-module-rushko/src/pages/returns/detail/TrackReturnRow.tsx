import type { ReturnTrackingStatus } from 'kad-contracts/returns';
import { safeNavigate } from 'kad-engine';
import { truckLine } from 'kad-ui-library/artwork';
import { useState } from 'react';
import {
  isReturnCalledOff,
  isReturnStatusTrackable,
  shouldShowReturnTrackingStatusModal,
} from '../../../customer/returns/status';
import { LineIcon } from '../../../icons/LineIcon';
import { deliveryActions } from '../../../store';
import { OrderInfoSection } from '../../orders/ui/OrderInfoSection';
import { CancelledReturnTrackingModal, FailedReturnTrackingModal } from '../tracking/EndedReturnTrackingModal';
import { ReturnTrackingModal } from '../tracking/ReturnTrackingModal';

const SHEETS = new Map([
  ['cancelled', CancelledReturnTrackingModal],
  ['failed', FailedReturnTrackingModal],
]);

/** Opens the steps or, while the driver is on the way, the map. */
export function TrackReturnRow({ status, tracking }: { status: string; tracking?: ReturnTrackingStatus }) {
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const code = tracking?.currentStatus?.statusCode ?? '';
  const Sheet = SHEETS.get(code) ?? ReturnTrackingModal;
  const hasMap = isReturnStatusTrackable(code);
  const canTrack = hasMap || isReturnCalledOff(code) || shouldShowReturnTrackingStatusModal(code);

  function track() {
    if (tracking && hasMap) {
      deliveryActions().creditAndReturns.updateReturnTrackingStatus(tracking);
      safeNavigate('kad-module-rushko-ReturnTrackDriverScreen', { returnId: tracking.returnId });
    } else setIsSheetOpen(true);
  }

  return (
    <>
      <OrderInfoSection
        headerText="Track return"
        bodyText={status}
        leftIcon={<LineIcon line={truckLine} size={24} />}
        hideRightIcon={!canTrack}
        onPress={canTrack ? track : undefined}
      />
      {isSheetOpen && <Sheet visible trackingStatus={tracking} onCloseButtonPress={() => setIsSheetOpen(false)} />}
    </>
  );
}
