import type { DeliverySlot } from 'kad-contracts/capacity';
import { KadModal } from 'kad-engine';
import { Button, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { serviceOptionId } from '../../serviceOptions';
import { deliveryActions } from '../../store';
import { DeliverySlotList, type SlotChoiceProps } from './DeliverySlotList';

const { colors } = theme;

interface DeliverySlotModalProps extends SlotChoiceProps {
  visible: boolean;
  /** The selection is what the order has already. */
  isUnchanged?: boolean;
  onCloseButtonPress: () => void;
  /** Without it the choice goes into the cart of the option. */
  onConfirmButtonPress?: (slot: DeliverySlot) => void;
}

/** The timeslot chooser. Its caller holds the selection. */
export function DeliverySlotModal({
  visible,
  isUnchanged,
  onCloseButtonPress,
  onConfirmButtonPress,
  ...choice
}: DeliverySlotModalProps) {
  const slot = choice.selectedDeliverySlot;
  // An order's own slot may have left the list meanwhile.
  const isOffered = choice.deliverySlots?.slots?.some(({ start }) => start === slot?.start);
  const confirm = () => {
    if (slot && onConfirmButtonPress) onConfirmButtonPress(slot);
    else if (slot) keepInCart(slot, choice);
    onCloseButtonPress();
  };
  return (
    <KadModal
      title="Choose Timeslot"
      isModalVisible={visible}
      isModalTransparent
      disableDragDownToClose
      borderTopLeftRadius={30}
      borderTopRightRadius={30}
      handleCloseButton={onCloseButtonPress}
    >
      <DeliverySlotList {...choice} />
      <View style={styles.buttons}>
        <Button
          {...BUTTON}
          title="Choose Timeslot"
          testID="confirm-timeslot-button"
          height={56}
          titleColor={colors.white}
          buttonColor={colors.brindleTeal}
          disabled={!isOffered || isUnchanged}
          onPress={confirm}
        />
        <Button
          {...BUTTON}
          title="Cancel"
          testID="cancel-timeslot-button"
          titleColor={colors.charcoalDark}
          buttonColor={colors.white}
          onPress={onCloseButtonPress}
        />
      </View>
    </KadModal>
  );
}

export function keepInCart(
  { start, end, displayName, displayNameShort }: DeliverySlot,
  choice: Pick<SlotChoiceProps, 'serviceOption' | 'immediateDeliveryIsSelected'>,
) {
  const selectedSlot = { start, end, displayName, displayNameShort };
  const { cart } = deliveryActions();
  if (choice.serviceOption === serviceOptionId.OneDay) {
    cart.updateOneDayCartDeliverySlot({ selectedSlot, immediateDeliverySelected: false });
  } else {
    cart.updateSixtyMinCartDeliverySlot({
      selectedSlot,
      immediateDeliverySelected: !!choice.immediateDeliveryIsSelected,
    });
  }
}

const BUTTON = { width: '100%', borderRadius: 15, fontFamily: Fonts.OpenSansBold700 } as const;

const styles = StyleSheet.create({
  buttons: { gap: 8, paddingHorizontal: 20, paddingVertical: 12 },
});
