import type { DeliverySlotTime } from 'kad-contracts/capacity';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { lookOf } from '../serviceOptionConfig';
import { getDeliverySlotDisplayParts, isFull, splitDeliverySlotTextByWeekdays } from '../slotText';
import { type BadgeOption, getServiceOptionPillColors } from './colors';

interface Variant {
  box: { height: number; borderWidth: number; borderRadius: number; paddingHorizontal: number; gap: number };
  iconSize: number;
  /** Of a slot on one line, and of the two lines of a slot with a weekday. */
  fontSize: { single: number; weekday: number; time: number };
  usesShortName?: boolean;
  textColor?: string;
}

const VARIANTS: Record<'standard' | 'card' | 'appHeader' | 'pdp', Variant> = {
  standard: {
    box: { height: 40, borderWidth: 2, borderRadius: 40, paddingHorizontal: 12, gap: 6 },
    iconSize: 24,
    fontSize: { single: 16, weekday: 12, time: 14 },
  },
  card: {
    box: { height: 22, borderWidth: 1.5, borderRadius: 22, paddingHorizontal: 8, gap: 4 },
    iconSize: 14,
    fontSize: { single: 9, weekday: 9, time: 9 },
    usesShortName: true,
  },
  appHeader: {
    box: { height: 30, borderWidth: 1, borderRadius: 30, paddingHorizontal: 8, gap: 4 },
    iconSize: 20,
    fontSize: { single: 11, weekday: 9, time: 11 },
    textColor: theme.colors.white,
  },
  pdp: {
    box: { height: 32, borderWidth: 1.5, borderRadius: 32, paddingHorizontal: 10, gap: 5.5 },
    iconSize: 19,
    fontSize: { single: 12, weekday: 10, time: 11 },
  },
};

export interface ServiceOptionPillProps {
  serviceOption?: BadgeOption;
  timeslot?: DeliverySlotTime | null;
  selected?: boolean;
  variant?: keyof typeof VARIANTS;
  /** In place of the slot's own name. */
  textOverride?: string | null;
  /** For everything but the fill. */
  colorOverride?: string;
}

export function ServiceOptionPill({
  serviceOption,
  timeslot,
  selected = false,
  variant = 'standard',
  textOverride,
  colorOverride,
}: ServiceOptionPillProps) {
  const { icon: Icon } = lookOf(serviceOption);
  const { box, iconSize, fontSize, usesShortName, textColor } = VARIANTS[variant];
  const hasSlot = !!textOverride || !isFull(timeslot);
  const colors = getServiceOptionPillColors({ serviceOption, selected, hasSlot, textColorOverride: textColor });
  const { deliverySlotText, weekday } = textOverride
    ? splitDeliverySlotTextByWeekdays(textOverride)
    : getDeliverySlotDisplayParts(timeslot, usesShortName);

  return (
    <View
      style={[styles.pill, box, { borderColor: colorOverride ?? colors.border, backgroundColor: colors.background }]}
    >
      <Icon size={iconSize} color={colorOverride ?? colors.primary} />
      {!!deliverySlotText && (
        <View style={styles.texts}>
          {!!weekday && (
            <CustomText
              value={weekday}
              fontFamily={Fonts.OpenSansBold700}
              fontSize={fontSize.weekday}
              fontColor={colorOverride ?? colors.primary}
              style={styles.weekday}
            />
          )}
          <CustomText
            value={deliverySlotText}
            numberOfLines={1}
            fontFamily={Fonts.OpenSansBold700}
            fontSize={weekday ? fontSize.time : fontSize.single}
            fontColor={colorOverride ?? colors.text}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  texts: { alignItems: 'flex-end' },
  weekday: { marginBottom: -3 },
});
