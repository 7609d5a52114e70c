import type { DeliverySlotTime } from 'kad-contracts/capacity';
import type { serviceOptionId } from '../../../serviceOptions';
import { ServiceOptionIndicator } from '../../../shop/slots/badges/ServiceOptionIndicator';
import { GenericPopup } from '../../../ui/modals/GenericPopup';

/** A delivery is removed from the basket; that of a placed order is cancelled. */
export const DeliveryRemovalPopupVariant = { Remove: 'remove', Cancel: 'cancel' } as const;
export type DeliveryRemovalPopupVariant =
  (typeof DeliveryRemovalPopupVariant)[keyof typeof DeliveryRemovalPopupVariant];

interface DeliveryRemovalPopupProps {
  showPopup: boolean;
  serviceOption?: serviceOptionId;
  deliverySlot?: DeliverySlotTime | null;
  /** The slot's name, where there is no slot record. */
  textOverride?: string;
  variant?: DeliveryRemovalPopupVariant;
  primaryButtonLabel?: string;
  secondaryButtonLabel?: string;
  onPrimaryButtonClick: () => void;
  onSecondaryButtonClick?: () => void;
}

/** Asks before a delivery goes. Neither button hides it: the caller does. */
export function DeliveryRemovalPopup({
  showPopup,
  serviceOption,
  deliverySlot,
  textOverride,
  variant = DeliveryRemovalPopupVariant.Remove,
  primaryButtonLabel = 'Remove Delivery',
  secondaryButtonLabel = 'Cancel',
  onPrimaryButtonClick,
  onSecondaryButtonClick,
}: DeliveryRemovalPopupProps) {
  const hasSlot = !!((deliverySlot?.startTime && deliverySlot.endTime && deliverySlot.displayName) || textOverride);
  const name = deliverySlot?.displayName ?? textOverride;
  const delivery = hasSlot && name ? `${name} delivery` : 'delivery';
  return (
    <GenericPopup
      visible={showPopup}
      topComponent={
        hasSlot &&
        serviceOption && (
          <ServiceOptionIndicator serviceOption={serviceOption} timeslot={deliverySlot} textOverride={textOverride} />
        )
      }
      heading={
        variant === DeliveryRemovalPopupVariant.Cancel
          ? `Are you sure you want to cancel your ${delivery}?`
          : `This will remove your ${delivery} from the basket`
      }
      headingStyle={{ fontSize: 18, lineHeight: 22 }}
      primaryButtonText={primaryButtonLabel}
      primaryButtonOnSelected={onPrimaryButtonClick}
      secondaryButtonText={secondaryButtonLabel}
      secondaryButtonOnSelected={onSecondaryButtonClick}
      onRequestClose={onSecondaryButtonClick}
    />
  );
}
