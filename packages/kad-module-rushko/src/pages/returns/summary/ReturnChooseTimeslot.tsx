/*
 * Lets the customer pick a collection slot from those passed in the route and returns it to the
 * summary. The choice stays local until it is confirmed; cancelling goes back without passing
 * anything on.
 */
import { generateTestId, type ScreenProps, safeNavigate } from 'kad-engine';
import { Button, ScreenBodyTitle, ScreenWrapper } from 'kad-ui-library';
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { DeliverySlotList } from '../../../shop/slots/DeliverySlotList';
import { stepStyles } from '../ui/StepFrame';
import type { OfferedSlot } from './collectionSlots';

export function ReturnChooseTimeslot({ route, navigation }: ScreenProps<'kad-module-rushko-ReturnChooseTimeslot'>) {
  // The orders and group data are not used here, but the summary needs them again along with the
  // slot.
  const { timeslots, selectedOrders, orderGroupData } = route.params;
  // Starts empty on every mount, so the confirm button stays disabled until a slot is pressed. The
  // pressed slot is looked up by identity among the offered ones: a copy with equal fields would
  // not match and would clear the choice.
  const [selectedSlot, setSelectedSlot] = useState<OfferedSlot>();
  const { height } = useWindowDimensions();
  return (
    <ScreenWrapper>
      <ScreenBodyTitle title="CHOOSE TIMESLOT" marginLeft={11} />
      <DeliverySlotList
        height={height}
        serviceOption="one-day-collection"
        deliverySlots={timeslots}
        selectedDeliverySlot={selectedSlot}
        onDeliverySlotSelected={(pressed) => setSelectedSlot(timeslots.slots.find((slot) => slot === pressed))}
      />
      <View style={stepStyles.footer}>
        <Button
          variant="primary"
          title="Choose Collection Time"
          testID={generateTestId('confirm-timeslot-button')}
          disabled={!selectedSlot}
          onPress={() =>
            safeNavigate('kad-module-rushko-ReturnAndCreditSummary', { selectedOrders, selectedSlot, orderGroupData })
          }
        />
        <Button
          variant="secondary"
          negative
          title="Cancel"
          testID={generateTestId('cancel-timeslot-button')}
          onPress={() => navigation.goBack()}
        />
      </View>
    </ScreenWrapper>
  );
}
