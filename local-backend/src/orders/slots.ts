/*
 * Lists the delivery slots for an order's stores and writes a chosen one onto the order. Both ways
 * of booking end in setSlot, which keeps the slot, delivery time and promise time in step.
 */
import { slotBetween, slotList } from '../capacity/slots';
import { refuse } from '../core/reply';
import type { Shop } from '../core/shop';
import type { StoredOrder } from './orderGroups';

export const slotsOf = (shop: Shop, { serviceOptionId, stores }: StoredOrder) =>
  slotList(
    shop,
    serviceOptionId,
    stores.map(({ id }) => id),
  );

/** Books "now", or the slot that begins at `start`. */
export function bookSlot(shop: Shop, order: StoredOrder, start: string | 'now') {
  const { allowASAPDelivery, slots } = slotsOf(shop, order);
  const isNow = start === 'now';
  // Slots are matched by instant, not by text, so two notations of one time agree. "now" parses to
  // NaN, which equals nothing, so without ASAP delivery it ends in the refusal.
  const chosen =
    isNow && allowASAPDelivery ? slots[0] : slots.find((slot) => Date.parse(slot.start) === Date.parse(start));
  if (!chosen) refuse(409, { success: false, message: 'delivery-slot-expired' });
  setSlot(order, chosen);
  if (isNow) {
    order.slot = {
      ...order.slot,
      displayName: chosen.displayName,
      displayNameShort: chosen.displayNameShort,
      allowASAPDelivery,
    };
    // Must follow setSlot, which has just filled this field.
    order.deliverySlot = undefined;
  }
}

export function setSlot(order: StoredOrder, { start, end }: { start: string; end: string }) {
  order.slot = slotBetween(new Date(start), new Date(end));
  order.deliverySlot = { start, end, displayName: order.slot.displayName };
  order.deliveryTime = end;
  order.customerPromiseTime = end;
}
