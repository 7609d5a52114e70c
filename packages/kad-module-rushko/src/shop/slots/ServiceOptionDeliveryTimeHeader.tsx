import type { DeliverySlotTime } from 'kad-contracts/capacity';
import { useStoreState } from 'kad-engine';
import { selectedState, Touchable, theme } from 'kad-ui-library';
import { useRef } from 'react';
import { type LayoutRectangle, ScrollView, StyleSheet } from 'react-native';
import { serviceOptionId } from '../../serviceOptions';
import { FeatureFlagKey } from '../../session/flags';
import { selectUserFeatureFlag } from '../../session/selectors';
import { useDelivery } from '../../store';
import { ServiceOptionIndicator } from './badges/ServiceOptionIndicator';
import { ShippingMethodIndicator } from './badges/ShippingMethodIndicator';
import { lookOf } from './serviceOptionConfig';
import { firstSlotOfOption } from './serviceOptions';
import { formatDeliveryPillDate, getDeliverySlotWeekDay } from './slotText';

/** Where a pill stands within the row. */
export interface PillLayout {
  serviceOption: serviceOptionId;
  x: number;
  width: number;
}

interface ServiceOptionDeliveryTimeHeaderProps {
  onPress: (serviceOption: serviceOptionId) => void;
  selectedServiceOption?: serviceOptionId[];
  showDeliveryServiceOptions?: boolean;
  onPillLayout?: (pills: PillLayout[]) => void;
}

/** One pill for each delivery, with its first slot. The pills are the switches of the delivery filter too. */
export function ServiceOptionDeliveryTimeHeader({
  onPress,
  selectedServiceOption,
  showDeliveryServiceOptions,
  onPillLayout,
}: ServiceOptionDeliveryTimeHeaderProps) {
  const isV2 = !!useStoreState(selectUserFeatureFlag(FeatureFlagKey.EnableSlotDisplayV2));
  const slotsV1 = useDelivery(({ catalogue }) => catalogue.firstDeliverySlot);
  const slotsV2 = useDelivery(({ catalogue }) => catalogue.allFirstAvailableDeliverySlots?.main);
  const layouts = useRef(new Map<serviceOptionId, PillLayout>());

  const reportLayout = (serviceOption: serviceOptionId, { x, width }: LayoutRectangle) => {
    layouts.current.set(serviceOption, { serviceOption, x, width });
    onPillLayout?.([...layouts.current.values()]);
  };

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.scroll}
      contentContainerStyle={styles.row}
    >
      {[serviceOptionId.SixtyMinute, serviceOptionId.OneDay].map((option) => {
        const slot = isV2 ? slotsV2?.[option] : firstSlotOfOption(slotsV1, option);
        if (!slot) return null;
        const selected = !!selectedServiceOption?.includes(option);
        const pill = { serviceOption: option, timeslot: slot, selected };
        return (
          <Touchable
            key={option}
            accessibilityLabel={`${lookOf(option).defaultText}, ${spokenSlot(slot, option)}`}
            {...selectedState(selected)}
            onPress={() => onPress(option)}
            onLayout={({ nativeEvent }) => reportLayout(option, nativeEvent.layout)}
            style={styles.section}
          >
            {isV2 ? (
              <ServiceOptionIndicator {...pill} variant="appHeader" />
            ) : (
              <ShippingMethodIndicator
                {...pill}
                {...V1_LOOK}
                withTimeslot
                timeslot={formatDeliveryPillDate(slot, option)}
                deliverySlotWeekday={getDeliverySlotWeekDay(slot.startTime)}
                showDeliveryServiceOptions={showDeliveryServiceOptions}
              />
            )}
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const spokenSlot = (slot: DeliverySlotTime, option: serviceOptionId) =>
  slot.startTime ? slot.displayName || formatDeliveryPillDate(slot, option) : 'slots full';

const FOCUS_RING = 4;

const V1_LOOK = {
  timeSlotTextColor: theme.colors.white,
  fontSize: 11,
  height: 30,
  size: 20,
  border: 1,
  borderRadius: 30,
};

const styles = StyleSheet.create({
  // Room for the focus ring, which the scroll view would cut off.
  scroll: { marginVertical: -FOCUS_RING },
  row: { alignItems: 'center', justifyContent: 'center', gap: theme.margin / 2, paddingVertical: FOCUS_RING },
  section: { minHeight: 44, justifyContent: 'center', borderRadius: 22 },
});
