/*
 * Shows the note for the driver and lets the customer change it in a modal. The order's display
 * option decides whether the row is hidden, read-only or editable.
 */
import type { Order } from 'kad-contracts/orders';
import { showToast, ToastyType } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DisplayOptions } from '../../../customer/orders/constants';
import { getOrderDeliveryInstruction } from '../../../customer/orders/rules/items';
import { NoteIcon } from '../../../icons/checkoutIcons';
import { DeliveryInstructionsModal } from '../sheets/DeliveryInstructionsModal';
import { OrderInfoSection } from '../ui/OrderInfoSection';

export function DeliveryNoteSection({ order }: { order: Order }) {
  // The modal is mounted only while this is true, so its own state starts afresh each time it
  // opens.
  const [isEditing, setIsEditing] = useState(false);
  const display = order.displayOptions?.deliveryInstructions;
  if (display === DisplayOptions.DontShow) return null;
  // Anything but ShowAndEdit, a missing option included, leaves the row without its arrow and
  // without a press action.
  const isEditable = display === DisplayOptions.ShowAndEdit;
  // A missing or empty note drops the header and turns the body into the invitation to add one.
  const note = getOrderDeliveryInstruction(order.orderDelivery)?.orderDeliveryMessage;

  return (
    <>
      <OrderInfoSection
        headerText={note && 'Update delivery note'}
        bodyText={note || 'Add delivery note'}
        leftIcon={<NoteIcon />}
        hideRightIcon={!isEditable}
        onPress={isEditable ? () => setIsEditing(true) : undefined}
      />
      {isEditing && (
        <DeliveryInstructionsModal
          visible
          order={order}
          onCloseButtonPress={() => setIsEditing(false)}
          onUpdateComplete={tellNoteUpdated}
        />
      )}
    </>
  );
}

/**
 * Only tells the customer. The text in the row comes from the order prop, so it changes when a new
 * order is passed in.
 */
function tellNoteUpdated() {
  showToast({
    type: ToastyType.None,
    message: 'We’ve updated your delivery note',
    hasDismissButton: true,
    customIcon: (
      <View style={styles.disc}>
        <NoteIcon color={theme.colors.black} />
      </View>
    ),
  });
}

const styles = StyleSheet.create({
  disc: { padding: 6, borderRadius: 18, backgroundColor: theme.colors.white },
});
