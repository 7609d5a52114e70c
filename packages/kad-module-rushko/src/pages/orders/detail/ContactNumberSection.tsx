import type { OrderGroup } from 'kad-contracts/orders';
import { mayHaveBeenCarriedOut, useSendOnce, withLoader } from 'kad-engine';
import { parsePhoneNumber } from 'kad-ui-library';
import { useState } from 'react';
import { updateOrderGroupContactNumber } from '../../../customer/orders/api';
import { tellChangeFailed } from '../../../customer/orders/changeFailed';
import { DisplayOptions } from '../../../customer/orders/constants';
import { refreshOrderGroup } from '../../../customer/orders/loading/refreshOrderGroup';
import { displayOptionOfGroup } from '../../../customer/orders/rules/display';
import { PhoneIcon } from '../../../icons/checkoutIcons';
import { UpdateContactNumberModal } from '../sheets/UpdateContactNumberModal';
import { OrderInfoSection } from '../ui/OrderInfoSection';

export function ContactNumberSection({ orderGroup }: { orderGroup: OrderGroup }) {
  const contactNumber = orderGroup.contactDetails?.phoneNumber ?? '';
  const [isEditing, setIsEditing] = useState(false);
  const { send: update } = useSendOnce(async (_attempt, number: string) => {
    if (number === contactNumber) return;
    if (!(await withLoader(() => saveContactNumber(orderGroup.id, number)))) tellChangeFailed();
  });
  const display = displayOptionOfGroup(orderGroup, 'deliveryContact');
  if (display === DisplayOptions.DontShow) return null;
  const isEditable = display === DisplayOptions.ShowAndEdit;

  return (
    <>
      <OrderInfoSection
        headerText={isEditable ? 'Update contact number' : 'Contact number'}
        bodyText={parsePhoneNumber(contactNumber)?.formatInternational()}
        leftIcon={<PhoneIcon />}
        hideRightIcon={!isEditable}
        onPress={isEditable ? () => setIsEditing(true) : undefined}
      />
      <UpdateContactNumberModal
        visible={isEditing}
        contactNumber={contactNumber}
        onUpdateButtonPress={update}
        onCloseButtonPress={() => setIsEditing(false)}
      />
    </>
  );
}

/** True when the order has the number. Without an answer, the order itself tells. */
async function saveContactNumber(orderGroupId: string, contactNumber: string) {
  const response = await updateOrderGroupContactNumber(orderGroupId, { contactNumber });
  const isConfirmed = !!response.result?.success;
  if (!isConfirmed && !mayHaveBeenCarriedOut(response)) return false;
  const group = await refreshOrderGroup(orderGroupId);
  return isConfirmed || group?.contactDetails?.phoneNumber === contactNumber;
}
