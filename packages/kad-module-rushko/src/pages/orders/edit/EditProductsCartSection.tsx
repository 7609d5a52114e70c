import type { DeliveryCart, LineItem } from 'kad-contracts/orders';
import { getBasketSize } from '../../../customer/cart/lineItems';
import { getMaxBasketSize } from '../../../customer/cart/rules/limits';
import { getLineItemTotals } from '../../../customer/cart/totals';
import type { ProductRecords } from '../../../customer/cart/useBasketProducts';
import { DeliverySlotText } from '../../../serviceOptions';
import { ServiceOptionIndicator } from '../../../shop/slots/badges/ServiceOptionIndicator';
import { ShippingMethodIndicator } from '../../../shop/slots/badges/ShippingMethodIndicator';
import { formatDeliveryPillDate } from '../../../shop/slots/slotText';
import { LinesByDeal } from '../../basket/line/LinesByDeal';
import { WaitingLine } from '../../basket/line/lineParts';
import { DeliveryCard } from '../DeliveryCard';
import { EditProductsLineItem } from './EditProductsLineItem';

interface EditProductsCartSectionProps {
  cart: DeliveryCart;
  records: ProductRecords;
  orderGroupId: string;
  enableSlotDisplayV2: boolean;
}

export function EditProductsCartSection({
  cart,
  records,
  orderGroupId,
  enableSlotDisplayV2,
}: EditProductsCartSectionProps) {
  const renderLine = (line: LineItem) => {
    const product = records[line.productId];
    if (product === undefined) return <WaitingLine />;
    return product && <EditProductsLineItem lineItem={line} product={product} orderGroupId={orderGroupId} />;
  };
  return (
    <DeliveryCard
      badge={<Badge cart={cart} enableSlotDisplayV2={enableSlotDisplayV2} />}
      itemCount={getBasketSize(cart)}
      maximum={getMaxBasketSize(cart)}
      subTotalCents={getLineItemTotals(cart.lineItems).cartTotalAfterDiscounts}
    >
      <LinesByDeal lines={cart.lineItems ?? []} renderLine={renderLine} orderGroupId={orderGroupId} />
    </DeliveryCard>
  );
}

function Badge({ cart, enableSlotDisplayV2 }: Pick<EditProductsCartSectionProps, 'cart' | 'enableSlotDisplayV2'>) {
  const { serviceOptionId: option, slot, deliverySlot } = cart;
  if (enableSlotDisplayV2 && slot) return <ServiceOptionIndicator serviceOption={option} timeslot={slot} />;
  const timeslot = deliverySlot?.selectedSlot
    ? formatDeliveryPillDate(deliverySlot.selectedSlot, option)
    : DeliverySlotText.sixtyMin;
  return <ShippingMethodIndicator serviceOption={option} timeslot={timeslot} withTimeslot height={35} />;
}
