import type { DeliverySlot, DeliverySlotList as SlotList } from 'kad-contracts/capacity';
import { announceMessage, formatDateAs, hour, isToday } from 'kad-engine';
import { CustomText, Fonts, selectedState, Touchable, theme } from 'kad-ui-library';
import { useRef } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet } from 'react-native';
import type { serviceOptionId } from '../../serviceOptions';
import { SCREEN_HEIGHT } from '../../ui/screenSize';
import { isFirstSlotForTheDay, offersImmediateDelivery } from './firstSlots';

const { colors } = theme;

export interface SlotChoiceProps {
  deliverySlots?: SlotList | null;
  serviceOption?: serviceOptionId;
  selectedDeliverySlot?: DeliverySlot | null;
  onDeliverySlotSelected: (slot: DeliverySlot) => void;
  immediateDeliveryIsSelected?: boolean;
  onImmediateDeliverySelected?: (slot: DeliverySlot) => void;
}

interface DeliverySlotListProps extends SlotChoiceProps {
  height?: number;
}

export function DeliverySlotList({ deliverySlots, serviceOption, height, ...choice }: DeliverySlotListProps) {
  const offersNow = offersImmediateDelivery(deliverySlots, serviceOption);
  const scroller = useRef<ScrollView>(null);
  // The present choice may lie days below the first slot.
  const showFromAbove = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    scroller.current?.scrollTo({ y: layout.y - 2 * layout.height, animated: false });
  return (
    <ScrollView ref={scroller} style={{ height: height ?? SCREEN_HEIGHT / 2 }}>
      {deliverySlots?.slots?.map((slot, index) => {
        const isNow = offersNow && index === 0;
        const isSelected = isNow
          ? !!choice.immediateDeliveryIsSelected
          : choice.selectedDeliverySlot?.start === slot.start;
        return (
          <DeliverySlotListItem
            // Two stores may offer the same hour.
            key={index}
            slot={slot}
            isImmediateDeliverySlot={isNow}
            isFirstSlotOfTheDay={isNow || isFirstSlotForTheDay(index, deliverySlots, serviceOption)}
            isSelected={isSelected}
            onLayout={isSelected ? showFromAbove : undefined}
            onSelected={isNow ? choice.onImmediateDeliverySelected : choice.onDeliverySlotSelected}
          />
        );
      })}
    </ScrollView>
  );
}

interface DeliverySlotListItemProps {
  slot: DeliverySlot;
  isImmediateDeliverySlot: boolean;
  isFirstSlotOfTheDay: boolean;
  isSelected: boolean;
  onSelected?: (slot: DeliverySlot) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
}

function DeliverySlotListItem({
  slot,
  isImmediateDeliverySlot,
  isFirstSlotOfTheDay,
  isSelected,
  onSelected,
  onLayout,
}: DeliverySlotListItemProps) {
  const day = isToday(slot.start) ? 'Today' : formatDateAs(slot.start, 'EEE, d MMM');
  const time = isImmediateDeliverySlot ? 'Now' : `${hour(slot.start)}-${formatDateAs(slot.end, 'haaa')}`;
  const label = `${day}, ${time}`;
  const text = {
    fontFamily: isSelected ? Fonts.OpenSansBold700 : Fonts.OpenSansRegular400,
    fontSize: 16,
    fontColor: colors.charcoalDark,
    style: styles.half,
  };
  const select = () => {
    announceMessage(`Selected: ${label}`);
    onSelected?.(slot);
  };
  return (
    <Touchable
      accessibilityLabel={label}
      {...selectedState(isSelected)}
      onPress={select}
      onLayout={onLayout}
      style={[styles.row, isSelected && styles.selectedRow]}
    >
      <CustomText {...text} value={isFirstSlotOfTheDay || isSelected ? day : ''} textAlign="right" />
      <CustomText {...text} value={time} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: theme.padding * 2,
    padding: theme.padding,
    // Every row has the borders, so that choosing one moves nothing.
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.white,
    backgroundColor: colors.white,
  },
  selectedRow: { borderColor: colors.brindleTeal },
  half: { flex: 1 },
});
