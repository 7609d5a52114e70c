import type { Order } from 'kad-contracts/orders';
import { useSendOnce } from 'kad-engine';
import { useState } from 'react';
import { getOrderDeliveryInstruction } from '../../../customer/orders/rules/items';
import { serviceOptionId } from '../../../serviceOptions';
import { NoteSheet, type SheetProps } from './NoteSheet';
import { saveOrderNote } from './saveNotes';

/** The note of a placed order, which the sheet saves itself. */
interface OrderNote {
  order: Order;
  /** After the note has been saved. */
  onUpdateComplete?: () => void;
}

/** The note of a cart, which the caller keeps. */
interface CartNote {
  serviceOption: serviceOptionId;
  sixtyMinDeliveryInstruction?: string | null;
  oneDayDeliveryInstruction?: string | null;
  handleOrderInstructionUpdate: (note: string, serviceOption: serviceOptionId) => void;
}

/** The field starts from the note as it is when the sheet is mounted. */
export function DeliveryInstructionsModal({
  visible,
  onCloseButtonPress,
  ...subject
}: SheetProps & (OrderNote | CartNote)) {
  const [note, setNote] = useState(noteOf(subject) ?? '');

  const { send: update } = useSendOnce(async () => {
    onCloseButtonPress();
    if (!('order' in subject)) subject.handleOrderInstructionUpdate(note, subject.serviceOption);
    else if (await saveOrderNote(subject.order, note)) subject.onUpdateComplete?.();
  });

  return (
    <NoteSheet
      visible={visible}
      heading={note ? 'UPDATE DELIVERY NOTE' : 'ADD DELIVERY NOTE'}
      label="Delivery Note"
      text={note}
      onChangeText={setNote}
      onUpdate={update}
      onCloseButtonPress={onCloseButtonPress}
    />
  );
}

function noteOf(subject: OrderNote | CartNote) {
  if ('order' in subject) return getOrderDeliveryInstruction(subject.order.orderDelivery)?.orderDeliveryMessage;
  return subject.serviceOption === serviceOptionId.SixtyMinute
    ? subject.sixtyMinDeliveryInstruction
    : subject.oneDayDeliveryInstruction;
}
