import { useSendOnce } from 'kad-engine';
import { useState } from 'react';
import { logMissingDelivery, showLateDnrRequestModal } from './missing-delivery/logMissingDelivery';
import { onRequestCredit } from './request/startCreditRequest';

/** Every way into a credit request, or into the report of a delivery that never came. */
export function useCreditRequestEntry() {
  const [showMissingSomethingModal, setShowMissingSomethingModal] = useState(false);
  const { send: onLogDeliveryNotReceived } = useSendOnce(logMissingDelivery);
  return {
    showMissingSomethingModal,
    setShowMissingSomethingModal,
    onRequestCredit,
    onLogDeliveryNotReceived,
    showLateDnrRequestModal,
  };
}
