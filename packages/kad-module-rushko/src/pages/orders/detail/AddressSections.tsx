/*
 * Draws two rows for the address of an order group: the address itself, and the instruction that
 * goes with it. The group's display options decide whether each row can be pressed. Changing the
 * address leads to the page of saved locations, while the instruction is edited in a sheet on this
 * page and then posted, after which the group is loaded again.
 */
import type { DeliveryAddress } from 'kad-contracts/customer';
import type { OrderGroup } from 'kad-contracts/orders';
import { safeNavigate, withLoader } from 'kad-engine';
import { mapPinLine } from 'kad-ui-library/artwork';
import { useState } from 'react';
import { getShortAddress } from '../../../customer/addresses/address';
import { addressApi } from '../../../customer/addresses/api';
import { tellChangeFailed } from '../../../customer/orders/changeFailed';
import { canUpdateOrderAddress } from '../../../customer/orders/changes';
import { DisplayOptions } from '../../../customer/orders/constants';
import { refreshOrderGroup } from '../../../customer/orders/loading/refreshOrderGroup';
import { displayOptionOfGroup } from '../../../customer/orders/rules/display';
import { InstructionIcon } from '../../../icons/checkoutIcons';
import { LineIcon } from '../../../icons/LineIcon';
import { tellMoveFailed } from '../address/dialogs';
import { AddressInstructionModal } from '../sheets/AddressInstructionModal';
import { OrderInfoSection } from '../ui/OrderInfoSection';

export function AddressSection({ orderGroup }: { orderGroup: OrderGroup }) {
  const isEditable = displayOptionOfGroup(orderGroup, 'deliveryAddress') === DisplayOptions.ShowAndEdit;

  // The display option of the loaded group only makes the row pressable. Whether the address may
  // be changed is asked again at each press, and a refusal leads to a dialog instead of the
  // address list.
  async function chooseAddress() {
    const orderGroupId = orderGroup.id;
    if (await withLoader(() => canUpdateOrderAddress(orderGroupId))) {
      safeNavigate('kad-module-rushko-SavedLocations', {
        allowAddressChange: true,
        previousPageName: 'ORDER SUMMARY',
        orderGroupId,
      });
    } else await tellMoveFailed(orderGroup);
  }

  return (
    <OrderInfoSection
      headerText={isEditable ? 'Change delivery address' : 'Delivery address'}
      bodyText={getShortAddress(orderGroup.address)}
      leftIcon={<LineIcon line={mapPinLine} size={24} />}
      hideRightIcon={!isEditable}
      onPress={isEditable ? chooseAddress : undefined}
    />
  );
}

export function AddressInstructionsSection({ orderGroup }: { orderGroup: OrderGroup }) {
  const [isEditing, setIsEditing] = useState(false);
  const display = displayOptionOfGroup(orderGroup, 'addressDeliveryInstructions');
  if (display === DisplayOptions.DontShow) return null;
  const isEditable = display === DisplayOptions.ShowAndEdit;
  // An empty instruction is treated like a missing one: the row then has no heading and its body
  // offers to add one.
  const instruction = orderGroup.address?.addressInstruction;

  // The sheet has saved the address; placed orders learn of it only when it is posted as well.
  const tellOrders = (address: DeliveryAddress) =>
    withLoader(async () => {
      const outcome = await addressApi.postSavedAddress(address);
      // The group is loaded whatever the post gave, so that the check below can compare against
      // fresh data.
      const group = await refreshOrderGroup(orderGroup.id);
      // The outcome is either the text 'signed out' or an object with a state, so the text has to
      // be ruled out before state is read. Neither being signed out nor a finished post calls for
      // a message.
      if (outcome === 'signed out' || outcome.state === 'done') return;
      // A post that did not finish as done is judged by the reloaded group. If that group already
      // carries the new instruction the change has arrived and nothing is said; if it still has
      // the old one, the customer is told.
      if (group?.address?.addressInstruction !== address.addressInstruction) tellChangeFailed(outcome);
    });

  return (
    <>
      <OrderInfoSection
        headerText={instruction ? 'Update address instruction' : undefined}
        bodyText={instruction || 'Add address instruction'}
        leftIcon={<InstructionIcon />}
        hideRightIcon={!isEditable}
        onPress={isEditable ? () => setIsEditing(true) : undefined}
      />
      <AddressInstructionModal
        visible={isEditing}
        address={orderGroup.address}
        onAddressInstructionsUpdated={tellOrders}
        onCloseButtonPress={() => setIsEditing(false)}
      />
    </>
  );
}
