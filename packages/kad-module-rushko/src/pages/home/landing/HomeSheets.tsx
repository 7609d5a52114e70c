import { lazyView } from 'kad-engine';
import type { DeliveryNotReceivedData } from '../../credits/missing-delivery/DeliveryNotReceivedModal';
import { PendingOrderModal } from '../../tracking/header/PendingOrderModal';

const DeliveryNotReceivedModal = lazyView(
  async () => (await import('../../credits/missing-delivery/DeliveryNotReceivedModal')).DeliveryNotReceivedModal,
);
const ReturnSubmittedModal = lazyView(
  async () => (await import('../../returns/summary/ReturnSubmittedModal')).ReturnSubmittedModal,
);
const RequestAndReturnSubmittedModal = lazyView(
  async () => (await import('../../returns/summary/RequestAndReturnSubmittedModal')).RequestAndReturnSubmittedModal,
);
const ReturnPeekabooModal = lazyView(
  async () => (await import('../../returns/tracking/ReturnPeekabooModal')).ReturnPeekabooModal,
);

/** Each open sheet with what it shows. */
export interface OpenSheets {
  trackedOrderId?: string;
  deliveryNotReceived?: DeliveryNotReceivedData;
  returnSubmitted?: boolean;
  requestAndReturnSubmitted?: { creditAmount?: string };
  returnComplete?: { returnId?: string; returnGroupId?: string };
}

/** The sheets that other flows ask Home to show. */
export function HomeSheets({ sheets, onClose }: { sheets: OpenSheets; onClose: (sheet: keyof OpenSheets) => void }) {
  const { trackedOrderId, deliveryNotReceived, returnSubmitted, requestAndReturnSubmitted, returnComplete } = sheets;
  return (
    <>
      {!!trackedOrderId && <PendingOrderModal orderId={trackedOrderId} onClose={() => onClose('trackedOrderId')} />}
      {deliveryNotReceived && (
        <DeliveryNotReceivedModal
          visible
          dnrData={deliveryNotReceived}
          onCloseButtonPress={() => onClose('deliveryNotReceived')}
        />
      )}
      {returnSubmitted && (
        <ReturnSubmittedModal isVisible onHomeScreen onDismissModal={() => onClose('returnSubmitted')} />
      )}
      {requestAndReturnSubmitted && (
        <RequestAndReturnSubmittedModal
          isVisible
          {...requestAndReturnSubmitted}
          onDismissModal={() => onClose('requestAndReturnSubmitted')}
        />
      )}
      {returnComplete && (
        <ReturnPeekabooModal isVisible {...returnComplete} onDismiss={() => onClose('returnComplete')} />
      )}
    </>
  );
}
