import type { DeliverySlotTime, FirstAvailableSlots } from 'kad-contracts/capacity';
import { useStoreState } from 'kad-engine';
import { selectLineItemServiceOption, selectStoreFirstSlots } from '../../../customer/cart/selectors';
import { selectOrderCartByServiceOptionId, selectOrderLineItems } from '../../../customer/orders/amendment/selectors';
import type { serviceOptionId } from '../../../serviceOptions';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag } from '../../../session/selectors';
import type { Product } from '../../../shop/catalogue/product';
import { useFirstSlotForProduct } from '../../../shop/slots/useDeliverySlots';
import { useDelivery } from '../../../store';

/** How and when a product would come. The flag says which of the two slots is shown. */
export interface CardDelivery {
  lineItemServiceOptionId?: serviceOptionId;
  firstAvailableDeliverySlot?: FirstAvailableSlots | null;
  deliverySlotV2?: DeliverySlotTime | null;
  areSlotsKnown: boolean;
  enableSlotDisplayV2: boolean;
}

export function useCardDelivery(product: Product, quantity: number, amendOrderGroupId?: string): CardDelivery {
  const enableSlotDisplayV2 = !!useStoreState(selectUserFeatureFlag(FeatureFlagKey.EnableSlotDisplayV2));
  const option = useDelivery((state) =>
    amendOrderGroupId
      ? (selectOrderLineItems(state).find(({ productId }) => productId === product.id)?.serviceOptionId ??
        product.serviceOptionId)
      : selectLineItemServiceOption(state, product, quantity),
  );
  const firstAvailableDeliverySlot = useDelivery((state) => selectStoreFirstSlots(state, option, product));
  const slotOfOrder = useDelivery((state) =>
    amendOrderGroupId && option ? selectOrderCartByServiceOptionId(option)(state)?.slot : undefined,
  );
  const firstSlot = useFirstSlotForProduct(product, option);
  const areSlotsKnown = useDelivery(
    ({ catalogue }) => !!(enableSlotDisplayV2 ? catalogue.allFirstAvailableDeliverySlots : catalogue.firstDeliverySlot),
  );
  return {
    lineItemServiceOptionId: option,
    firstAvailableDeliverySlot,
    deliverySlotV2: slotOfOrder ?? firstSlot,
    areSlotsKnown,
    enableSlotDisplayV2,
  };
}
