/*
 * Shows the contact number of an order group and lets the customer change it in a modal when the
 * display options allow it. The modal hands back a number, which is written to the group, and the
 * group is then loaded again. The number on screen is read from the group, not kept in state here.
 */
import type { OrderGroup } from 'kad-contracts/orders';
import { useWrite, withLoader } from 'kad-engine';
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
  // Both steps run under the loader: first the update, then the reload that brings the new number
  // into the group. A failed update skips the reload and goes to the shared failure message.
  const { send } = useWrite(
    (number: string) =>
      withLoader(() => updateOrderGroupContactNumber({ orderGroupId: orderGroup.id, contactNumber: number })),
    { done: () => withLoader(() => refreshOrderGroup(orderGroup.id)), failed: tellChangeFailed },
  );
  // An unchanged number is not sent. The comparison is between plain strings, with '' standing for
  // a group that has no number yet.
  const update = (number: string) => number !== contactNumber && send(number);
  const display = displayOptionOfGroup(orderGroup, 'deliveryContact');
  if (display === DisplayOptions.DontShow) return null;
  const isEditable = display === DisplayOptions.ShowAndEdit;

  // If parsing yields nothing, as it may for an empty number, the row gets no body text.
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
