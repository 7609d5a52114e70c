import type { DeliveryAddress } from 'kad-contracts/customer';
import type { Order } from 'kad-contracts/orders';
import { showToast, ToastyType, type WriteOutcome, withLoader, writeFailureText } from 'kad-engine';
import { updateDeliveryInstructions } from '../../../customer/orders/api';
import { refreshOrder } from '../../../customer/orders/loading/refreshOrderGroup';
import { updateSavedAddress } from '../../addresses/saveAddress';

// Both resolve to whether the note was saved, and tell the customer when it was not.

export const saveOrderNote = (order: Order, note: string) =>
  withLoader(async () => {
    const isSaved = isNoteSaved(await updateDeliveryInstructions({ orderId: order.id, message: note }));
    if (isSaved) await refreshOrder(order);
    return isSaved;
  });

export const saveAddressInstruction = async (address: DeliveryAddress) =>
  isNoteSaved(await updateSavedAddress(address));

function isNoteSaved(outcome: WriteOutcome): boolean {
  if (outcome === 'signed out') return false;
  if (outcome.state === 'done') return true;
  const message = writeFailureText(outcome, "We couldn't save your note. Please try again.");
  showToast({ type: ToastyType.Error, message });
  return false;
}
