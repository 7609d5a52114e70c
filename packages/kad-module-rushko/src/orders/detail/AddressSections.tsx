import type { DeliveryAddress } from 'kad-contracts/customer';
import type { OrderGroup } from 'kad-contracts/orders';
import { safeNavigate, withLoader } from 'kad-engine';
import { mapPinLine } from 'kad-ui-library/artwork';
import { useState } from 'react';
import { getShortAddress } from '../../addresses/address';
import { addressApi } from '../../addresses/api';
import { InstructionIcon } from '../../checkout/icons';
import { showAddressChangeNoLongerPossibleModal } from '../../checkout/order-address/dialogs';
import { AddressInstructionModal } from '../../checkout/sheets/AddressInstructionModal';
import { getIsAuthenticated } from '../../customer/signedIn';
import { LineIcon } from '../../icons/LineIcon';
import { tellChangeFailed } from '../changeFailed';
import { canUpdateOrderAddress } from '../changes';
import { DisplayOptions } from '../constants';
import { refreshOrderGroup } from '../loading/refreshOrderGroup';
import { displayOptionOfGroup } from '../rules/display';
import { OrderInfoSection } from '../ui/OrderInfoSection';

export function AddressSection({ orderGroup }: { orderGroup: OrderGroup }) {
  const isEditable = displayOptionOfGroup(orderGroup, 'deliveryAddress') === DisplayOptions.ShowAndEdit;

  async function chooseAddress() {
    const orderGroupId = orderGroup.id;
    if (await withLoader(() => canUpdateOrderAddress(orderGroupId))) {
      safeNavigate('kad-module-rushko-SavedLocations', {
        allowAddressChange: true,
        previousPageName: 'ORDER SUMMARY',
        orderGroupId,
      });
    } else if (getIsAuthenticated()) showAddressChangeNoLongerPossibleModal(orderGroup);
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
  const instruction = orderGroup.address?.addressInstruction;

  // The sheet has saved the address; placed orders learn of it only when it is posted as well.
  const tellOrders = (address: DeliveryAddress) =>
    withLoader(async () => {
      const { ok } = await addressApi.addNewAddress(address);
      const group = await refreshOrderGroup(orderGroup.id);
      if (!ok && group?.address?.addressInstruction !== address.addressInstruction) tellChangeFailed();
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
