import type { DeliveryCart, LineItem } from 'kad-contracts/orders';

/** The server says that no slot is left. A cart that it has not answered for yet has no `slot` at all. */
export const hasUnavailableCartSlot = ({ slot }: DeliveryCart) => !!slot && !slot.startTime && !slot.endTime;

export const hasOutOfStockLineItemsInCart = ({ lineItems }: DeliveryCart) =>
  !!lineItems?.some(({ quantity, isStockAvailable }) => quantity > 0 && isStockAvailable === false);

export const isLineItemUnavailableForDelivery = (line: LineItem, enableSlotDisplayV2: boolean) =>
  line.isUnavailableForDelivery === true || (enableSlotDisplayV2 && line.availableForDelivery === false);

export const hasUnavailableLineItemsInCart = ({ lineItems }: DeliveryCart, enableSlotDisplayV2: boolean) =>
  enableSlotDisplayV2 && !!lineItems?.some((line) => isLineItemUnavailableForDelivery(line, true));
