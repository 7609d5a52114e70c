import type { DeliveryAddress } from 'kad-contracts/customer';
import type { Order } from 'kad-contracts/orders';
import { mayHaveBeenCarriedOut, showToast, ToastyType, withLoader } from 'kad-engine';
import { updateDeliveryInstructions } from '../../../customer/orders/api';
import { refreshOrder } from '../../../customer/orders/loading/refreshOrderGroup';
import { getOrderDeliveryInstruction } from '../../../customer/orders/rules/items';
import { getIsAuthenticated } from '../../../session/signedIn';
import { updateSavedAddress } from '../../addresses/saveAddress';

// Both resolve to whether the note was saved, and tell the customer when it was not.

export async function saveOrderNote(order: Order, note: string): Promise<boolean> {
  const isSaved = await withLoader(async () => {
    const response = await updateDeliveryInstructions(order.id, note);
    if (!response.ok && !mayHaveBeenCarriedOut(response)) return false;
    const reloaded = await refreshOrder(order);
    return response.ok || getOrderDeliveryInstruction(reloaded?.orderDelivery)?.orderDeliveryMessage === note;
  });
  if (!isSaved) tellNoteNotSaved();
  return isSaved;
}

export async function saveAddressInstruction(address: DeliveryAddress): Promise<boolean> {
  const isSaved = await updateSavedAddress(address);
  if (!isSaved) tellNoteNotSaved();
  return isSaved;
}

function tellNoteNotSaved() {
  if (getIsAuthenticated())
    showToast({ type: ToastyType.Error, message: "We couldn't save your note. Please try again." });
}
