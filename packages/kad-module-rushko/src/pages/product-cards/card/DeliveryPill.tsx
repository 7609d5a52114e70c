import { ServiceOptionIndicator } from '../../../shop/slots/badges/ServiceOptionIndicator';
import { ShippingMethodIndicator } from '../../../shop/slots/badges/ShippingMethodIndicator';
import { getFirstDeliverySlot } from '../../../shop/slots/firstSlots';
import { formatDeliveryPillDate } from '../../../shop/slots/slotText';
import { getShippingIndicatorProps } from './cardSizes';
import type { CardDelivery } from './useCardDelivery';

/** The way of delivery and its first slot. */
export function DeliveryPill({ variant, ...delivery }: CardDelivery & { variant?: string }) {
  const option = delivery.lineItemServiceOptionId;
  const sizes = getShippingIndicatorProps(variant);
  if (!option) return null;
  if (delivery.enableSlotDisplayV2) {
    return (
      <ServiceOptionIndicator {...sizes} serviceOption={option} timeslot={delivery.deliverySlotV2} variant="card" />
    );
  }
  return (
    <ShippingMethodIndicator {...sizes} serviceOption={option} withTimeslot timeslot={getFirstSlotText(delivery)} />
  );
}

/** Empty until the slots have come. */
export function getFirstSlotText({ lineItemServiceOptionId: option, firstAvailableDeliverySlot: slots }: CardDelivery) {
  return slots ? formatDeliveryPillDate(getFirstDeliverySlot(option, slots), option) : '';
}
