import type { DeliveryAddress } from 'kad-contracts/customer';
import type { Order } from 'kad-contracts/orders';
import { showToast, ToastyType, withLoader } from 'kad-engine';
import { updateSavedAddress } from '../../addresses/saveAddress';
import { getIsAuthenticated } from '../../customer/signedIn';
import { updateDeliveryInstructions } from '../../orders/api';
import { getSingleOrderGroupAndCommitToStore } from '../../orders/loading/singleGroup';

// Both resolve to whether the note was saved, and tell the customer when it was not.

export async function saveOrderNote({ id, orderGroupId }: Order, note: string): Promise<boolean> {
  const isSaved = await withLoader(async () => {
    const { ok } = await updateDeliveryInstructions(id, note);
    if (ok && orderGroupId) await getSingleOrderGroupAndCommitToStore(orderGroupId, undefined, true);
    return ok;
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
