import type { DeliveryAddress } from 'kad-contracts/customer';
import { withLoader } from 'kad-engine';
import { attemptOrderAddressChange } from '../checkout/order-address/changeOrderAddress';
import { showAddressChangeNoLongerPossibleModal } from '../checkout/order-address/dialogs';
import { getSingleOrderGroupAndCommitToStore } from '../orders/loading/singleGroup';
import { selectOrderGroupById } from '../orders/selectors';
import { deliveryState } from '../store';

/** Moves a placed order to the address. The delivery address and the basket stay, also when the order is not found. */
export async function moveOrder(orderGroupId: string, address: DeliveryAddress) {
  const group =
    selectOrderGroupById(orderGroupId)(deliveryState()) ??
    (await withLoader(() => getSingleOrderGroupAndCommitToStore(orderGroupId, 'AddressChange', true)));
  if (group) await attemptOrderAddressChange(address, group);
  else showAddressChangeNoLongerPossibleModal();
}
