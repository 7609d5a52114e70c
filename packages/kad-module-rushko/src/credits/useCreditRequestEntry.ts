import type { Order, OrderGroup } from 'kad-contracts/orders';
import { unbuilt } from 'kad-engine';
import { useState } from 'react';

/** Every way into a credit request, or into the report of a delivery that never came. */
export function useCreditRequestEntry() {
  const [showMissingSomethingModal, setShowMissingSomethingModal] = useState(false);
  return {
    showMissingSomethingModal,
    setShowMissingSomethingModal,
    onRequestCredit(_subject: { order: Order } | { orderGroup: OrderGroup }) {
      unbuilt('credits/onRequestCredit');
    },
    onLogDeliveryNotReceived(_order: Order) {
      unbuilt('credits/onLogDeliveryNotReceived');
    },
    showLateDnrRequestModal(_windowEnd: number, _buttonText: string, _onPress?: () => void, _onClose?: () => void) {
      unbuilt('credits/showLateDnrRequestModal');
    },
  };
}
