/*
 * Shows how and when an order is delivered, in one of two designs chosen by a feature flag. With
 * the flag on, the text is made from `label` and `legacySlot` is not used; with it off, the pill
 * is built here from `legacySlot` and `label` is not used. Callers should therefore pass both. An
 * inactive delivery is grey in either design.
 */
import type { DeliverySlot, DeliverySlotTime } from 'kad-contracts/capacity';
import { useStoreState } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { DeliverySlotText, serviceOptionId } from '../../serviceOptions';
import { FeatureFlagKey } from '../../session/flags';
import { selectUserFeatureFlag } from '../../session/selectors';
import { ServiceOptionIndicator } from '../../shop/slots/badges/ServiceOptionIndicator';
import { lookOf } from '../../shop/slots/serviceOptionConfig';
import { formatDeliveryPillDate, getOrderDeliverySlotLabel } from '../../shop/slots/slotText';

interface DeliveryPillComponentProps {
  serviceOption?: serviceOptionId;
  /** The order's `deliverySlot`. */
  legacySlot?: DeliverySlot | DeliverySlotTime | null;
  /** The order's `slot.displayName`. */
  label?: string | null;
  /** False for a delivery that failed or was cancelled. */
  isActive?: boolean;
}

/** An order's delivery option and slot. */
export function DeliveryPillComponent({
  serviceOption,
  legacySlot,
  label,
  isActive = true,
}: DeliveryPillComponentProps) {
  const showsLabel = useStoreState(selectUserFeatureFlag(FeatureFlagKey.EnableSlotDisplayV2));
  // Undefined means no override, so an active delivery keeps the colour of its own option.
  const grey = isActive ? undefined : theme.colors.skyDark;

  if (showsLabel) {
    // Without a text nothing is drawn, not even an empty badge.
    const text = getOrderDeliverySlotLabel({ label, serviceOption });
    return text ? (
      <ServiceOptionIndicator serviceOption={serviceOption} textOverride={text} colorOverride={grey} />
    ) : null;
  }

  // One-day delivery keeps its own icon and colour; the other options, and a missing one, share
  // the look that `lookOf` gives for null.
  const { icon: Icon, color: ownColor } = lookOf(serviceOption === serviceOptionId.OneDay ? serviceOption : null);
  const color = grey ?? ownColor;
  // A sixty-minute order without a slot has no date to format, so it gets the fixed text. With a
  // slot it is formatted like the rest.
  const isImmediate = serviceOption === serviceOptionId.SixtyMinute && !legacySlot;
  return (
    <View style={[styles.pill, { borderColor: color }]}>
      <Icon size={24} color={color} />
      <CustomText
        value={isImmediate ? DeliverySlotText.sixtyMin : formatDeliveryPillDate(legacySlot, serviceOption)}
        fontSize={16}
        fontFamily={Fonts.OpenSansBold700}
        fontColor={color}
        textTransform="uppercase"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    height: 40,
    paddingHorizontal: 12,
    borderWidth: 2,
    borderRadius: 40,
  },
});
