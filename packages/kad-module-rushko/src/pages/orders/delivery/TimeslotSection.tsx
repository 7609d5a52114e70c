/*
 * Shows the timeslot of a delivery and, where the display options allow editing, lets the customer
 * move it to another slot. Pressing the row loads the slots on offer and puts them in the choice
 * state, whose presence is what mounts the modal. Picks in the modal replace that state,
 * confirming sends the slot, and a successful write refreshes the order. Closing the modal clears
 * the choice.
 */
import type { DeliverySlot, DeliverySlotList } from 'kad-contracts/capacity';
import type { Order } from 'kad-contracts/orders';
import { useWrite, withLoader } from 'kad-engine';
import { useState } from 'react';
import { updateOrderDeliverySlots } from '../../../customer/orders/api';
import { tellChangeFailed } from '../../../customer/orders/changeFailed';
import { getOrderDeliverySlots } from '../../../customer/orders/changes';
import { DisplayOptions } from '../../../customer/orders/constants';
import { refreshOrder } from '../../../customer/orders/loading/refreshOrderGroup';
import { formattedTimeSlotOrderETA } from '../../../customer/orders/rules/times';
import { ClockIcon } from '../../../icons/checkoutIcons';
import { DeliverySlotModal } from '../../../shop/slots/DeliverySlotModal';
import { getDeliverySlotFromDeliveryTime } from '../../../shop/slots/firstSlots';
import { OrderInfoSection } from '../ui/OrderInfoSection';

interface Choice {
  offer: DeliverySlotList;
  /**
   * The slot that the order has now. The pick is compared with it by start time, not by object, to
   * tell whether anything would change.
   */
  own?: DeliverySlot;
  slot?: DeliverySlot;
  /**
   * An immediate pick counts as a change even if its slot starts when the order's own slot does.
   */
  isImmediate?: boolean;
}

export function TimeslotSection({ order }: { order: Order }) {
  const [choice, setChoice] = useState<Choice>();
  const { send: move } = useWrite(
    (selectedSlot: DeliverySlot) =>
      updateOrderDeliverySlots({ orderId: order.id, selectedSlot, reasonCode: 'customer-change' }),
    { done: () => void refreshOrder(order), failed: tellChangeFailed },
  );
  const display = order.displayOptions?.timeSlot;
  // This return must stay below useState and useWrite, because React needs the same hooks to run
  // on each render.
  if (display === DisplayOptions.DontShow) return null;
  const isEditable = display === DisplayOptions.ShowAndEdit;

  // Slots fill up while the page is open, so they are loaded for each opening of the chooser.
  async function openChooser() {
    const storeIds = order.stores?.map(({ id }) => id) ?? [];
    const offer = await withLoader(() => getOrderDeliverySlots(order.id, order.serviceOptionId, storeIds));
    // No result and an offer without slots end the same way: the customer is told, and the modal
    // does not open because the choice stays unset.
    if (!offer?.slots?.length) return tellChangeFailed();
    // A delivery is promised for the end of its slot, and an edge is outside a slot.
    const withinSlot = new Date(Date.parse(order.deliveryTime ?? '') - 1);
    // The order's own slot goes first; otherwise it is looked up by the moment one millisecond
    // before the promised time. A delivery promised for 10:00 is looked up at 09:59:59.999, which
    // falls in the slot from 09:00 to 10:00 and not in the next one.
    const own = order.deliverySlot ?? getDeliverySlotFromDeliveryTime(offer.slots, withinSlot);
    setChoice({ offer, own, slot: own });
  }

  return (
    <>
      <OrderInfoSection
        headerText={isEditable ? 'Change timeslot' : 'Timeslot'}
        bodyText={formattedTimeSlotOrderETA(order)}
        leftIcon={<ClockIcon />}
        hideRightIcon={!isEditable}
        onPress={isEditable ? openChooser : undefined}
      />
      {choice && (
        <DeliverySlotModal
          visible
          deliverySlots={choice.offer}
          serviceOption={order.serviceOptionId}
          selectedDeliverySlot={choice.slot}
          immediateDeliveryIsSelected={choice.isImmediate}
          isUnchanged={!choice.isImmediate && choice.slot?.start === choice.own?.start}
          onDeliverySlotSelected={(slot) => setChoice({ ...choice, slot, isImmediate: false })}
          onImmediateDeliverySelected={(slot) => setChoice({ ...choice, slot, isImmediate: true })}
          onConfirmButtonPress={move}
          onCloseButtonPress={() => setChoice(undefined)}
        />
      )}
    </>
  );
}
