import type { DeliveryAddress } from 'kad-contracts/customer';
import { withLoader } from 'kad-engine';
import { getSingleOrderGroupAndCommitToStore } from '../../../customer/orders/loading/singleGroup';
import { selectOrderGroupById } from '../../../customer/orders/selectors';
import { deliveryState } from '../../../store';
import { attemptOrderAddressChange } from './changeOrderAddress';
import { tellMoveFailed } from './dialogs';

/** Moves a placed order to the address. The delivery address and the basket stay, also when the order is not found. */
export async function moveOrder(orderGroupId: string, address: DeliveryAddress) {
  const group =
    selectOrderGroupById(orderGroupId)(deliveryState()) ??
    (await withLoader(() => getSingleOrderGroupAndCommitToStore(orderGroupId, 'AddressChange', true)));
  if (group) await attemptOrderAddressChange(address, group);
  else await tellMoveFailed();
}
