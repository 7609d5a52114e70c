/*
 * Shows a dustbin button that cancels one delivery of an order after a question. A feature flag
 * picks one of two popups, and both share the same open state and the same two answers. Confirming
 * sends the cancellation through useWrite, whose callbacks close the popup and report the outcome
 * in a toast. After a success the order is also refreshed.
 */
import type { Order } from 'kad-contracts/orders';
import {
  generateTestId,
  showToast,
  ToastyType,
  useStoreState,
  useWrite,
  type WriteFailure,
  writeFailureText,
} from 'kad-engine';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { cancelOrder } from '../../../customer/orders/api';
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
  // When on, the popup names the delivery by its slot label. Otherwise a general popup names it by
  // its type.
  const namesSlot = useStoreState(selectUserFeatureFlag(FeatureFlagKey.EnableSlotDisplayV2));
  const [isAsking, setIsAsking] = useState(false);
  const ignore = () => setIsAsking(false);
  const cancel = () => {
    // Tracked before the request is sent, so the event also counts cancellations that then fail.
    trackCanceledOrder(order);
    return cancelOrder(order.id);
  };
  // Confirming doesn't close the popup itself. It stays open until one of the two callbacks runs.
  const { send: confirm } = useWrite(cancel, {
    done() {
      setIsAsking(false);
      // Only a success refreshes the order; the failure branch leaves it as it was.
      refreshOrder(order);
      tellOutcome(order);
      return true;
    },
    failed(failure) {
      setIsAsking(false);
      tellOutcome(order, failure);
    },
  });
  const serviceOption = order.serviceOptionId;
  // Without a delivery type the filter drops the gap, so the question says "your delivery" with no
  // double space. With the type "Express" it says "your Express delivery".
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

/**
 * Without a failure this reports success.
 */
function tellOutcome({ serviceOptionId: option }: Order, failure?: WriteFailure) {
  // Every option other than SixtyMinute is called Express here.
  const delivery = `Your ${option === serviceOptionId.SixtyMinute ? '60 MIN' : 'Express'} grocery delivery`;
  // Needs the capital letter, because JSX takes a lower-case name for a built-in element.
  const Icon = lookOf(option).icon;
  showToast({
    type: failure ? ToastyType.Error : ToastyType.Success,
    message: failure
      ? writeFailureText(failure, `${delivery} could not be cancelled.`)
      : `${delivery} has been cancelled and we've credited your wallet.`,
    hasDismissButton: true,
    customIcon: <Icon size={24} />,
  });
}

/**
 * The 23-point icon leaves 12.5 points free on either side of the 48-point touch area. The margin
 * of -12 takes back nearly all of that on the right, so the icon itself lines up with the edge.
 */
const styles = StyleSheet.create({
  button: { width: 48, height: 48, marginRight: -12, alignItems: 'center', justifyContent: 'center' },
});
