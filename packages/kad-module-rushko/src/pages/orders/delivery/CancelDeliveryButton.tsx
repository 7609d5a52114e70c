import type { Order } from 'kad-contracts/orders';
import { generateTestId, rememberCustomer, showToast, ToastyType, useSendOnce, useStoreState } from 'kad-engine';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { cancelDelivery } from '../../../customer/orders/changes';
import { refreshOrder } from '../../../customer/orders/loading/refreshOrderGroup';
import { trackCanceledOrder } from '../../../customer/orders/orderEvents';
import { getDeliveryType } from '../../../customer/orders/rules/display';
import { DeleteIcon } from '../../../icons/basketIcons';
import { serviceOptionId } from '../../../serviceOptions';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag } from '../../../session/selectors';
import { lookOf } from '../../../shop/slots/serviceOptionConfig';
import { getOrderDeliverySlotLabel } from '../../../shop/slots/slotText';
import { GenericPopup } from '../../../ui/modals/GenericPopup';
import { DeliveryRemovalPopup, DeliveryRemovalPopupVariant } from '../../basket/pop-ups/DeliveryRemovalPopup';

export function CancelDeliveryButton({ order }: { order: Order }) {
  const namesSlot = useStoreState(selectUserFeatureFlag(FeatureFlagKey.EnableSlotDisplayV2));
  const [isAsking, setIsAsking] = useState(false);
  const ignore = () => setIsAsking(false);
  const { send: confirm } = useSendOnce(async () => {
    const isCancelled = await confirmCancelDelivery(order);
    setIsAsking(false);
    return isCancelled;
  });
  const serviceOption = order.serviceOptionId;
  const delivery = [getDeliveryType(serviceOption), 'delivery'].filter(Boolean).join(' ');

  return (
    <>
      <TouchableOpacity
        testID={generateTestId('dustbinIcon')}
        accessibilityRole="button"
        accessibilityLabel="Cancel this delivery"
        onPress={() => setIsAsking(true)}
        style={styles.button}
      >
        <DeleteIcon size={23} />
      </TouchableOpacity>
      {namesSlot ? (
        <DeliveryRemovalPopup
          showPopup={isAsking}
          variant={DeliveryRemovalPopupVariant.Cancel}
          serviceOption={serviceOption}
          textOverride={getOrderDeliverySlotLabel({ label: order.slot?.displayName, serviceOption })}
          primaryButtonLabel="Cancel Delivery"
          onPrimaryButtonClick={confirm}
          secondaryButtonLabel="Ignore"
          onSecondaryButtonClick={ignore}
        />
      ) : (
        <GenericPopup
          visible={isAsking}
          onRequestClose={ignore}
          body={`Are you sure you want to cancel your ${delivery}?`}
          primaryButtonText="Cancel Delivery"
          primaryButtonOnSelected={confirm}
          secondaryButtonText="Ignore"
          secondaryButtonOnSelected={ignore}
        />
      )}
    </>
  );
}

async function confirmCancelDelivery(order: Order) {
  const isSameCustomer = rememberCustomer();
  trackCanceledOrder(order);
  const isCancelled = await cancelDelivery(order.id);
  if (!isSameCustomer()) return false;
  if (isCancelled) refreshOrder(order);

  const name = order.serviceOptionId === serviceOptionId.SixtyMinute ? '60 MIN' : 'Express';
  const outcome = isCancelled ? "has been cancelled and we've credited your wallet" : 'could not be cancelled';
  const Icon = lookOf(order.serviceOptionId).icon;
  showToast({
    type: isCancelled ? ToastyType.Success : ToastyType.Error,
    message: `Your ${name} grocery delivery ${outcome}.`,
    hasDismissButton: true,
    customIcon: <Icon size={24} />,
  });
  return isCancelled;
}

const styles = StyleSheet.create({
  button: { width: 48, height: 48, marginRight: -12, alignItems: 'center', justifyContent: 'center' },
});
