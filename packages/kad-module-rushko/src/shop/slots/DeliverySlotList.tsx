import type { DeliverySlot, DeliverySlotList as SlotList } from 'kad-contracts/capacity';
import { announceMessage, formatDateAs, hour, isToday } from 'kad-engine';
import { CustomText, Fonts, selectedState, Touchable, theme } from 'kad-ui-library';
import { ScrollView, StyleSheet } from 'react-native';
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
  return (
    <ScrollView style={{ height: height ?? SCREEN_HEIGHT / 2 }}>
      {deliverySlots?.slots?.map((slot, index) => {
        const isNow = offersNow && index === 0;
        return (
          <DeliverySlotListItem
            // Two stores may offer the same hour.
            key={index}
            slot={slot}
            isImmediateDeliverySlot={isNow}
            isFirstSlotOfTheDay={isNow || isFirstSlotForTheDay(index, deliverySlots, serviceOption)}
            isSelected={
              isNow ? !!choice.immediateDeliveryIsSelected : choice.selectedDeliverySlot?.start === slot.start
            }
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
}

function DeliverySlotListItem({
  slot,
  isImmediateDeliverySlot,
  isFirstSlotOfTheDay,
  isSelected,
  onSelected,
}: DeliverySlotListItemProps) {
  const day = isToday(slot.start) ? 'Today' : formatDateAs(slot.start, 'EEE, d MMM');
  const time = isImmediateDeliverySlot ? 'Now' : `${hour(slot.start)}-${formatDateAs(slot.end, 'haaa')}`;
  const label = `${day}, ${time}`;
  const text = {
    fontFamily: isSelected ? Fonts.OpenSansBold700 : Fonts.OpenSansRegular400,
    fontSize: 16,
    fontColor: colors.charcoalBaseBlack,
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
