/*
 * Draws a pill with the icon, title and description of a delivery mechanism. The pattern id is
 * looked up in DELIVERY_MECHANISM_CONFIG, and the entry found there supplies all three.
 */
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import type { DigitalFulfilmentPatternId } from './constants';
import { DELIVERY_MECHANISM_CONFIG } from './deliveryMechanisms';

interface DeliveryMechanismIndicatorProps {
  /**
   * The property has the same name as its type, so the component renames it to pattern.
   */
  DigitalFulfilmentPatternId?: DigitalFulfilmentPatternId;
}

/** How a digital product reaches the customer; nothing for any other product. */
export function DeliveryMechanismIndicator({ DigitalFulfilmentPatternId: pattern }: DeliveryMechanismIndicatorProps) {
  const mechanism = pattern && DELIVERY_MECHANISM_CONFIG[pattern];
  // Covers a missing pattern as well as one that the partial table has no entry for.
  if (!mechanism) return null;
  return (
    <View style={styles.pill}>
      <mechanism.Icon />
      <View>
        <CustomText
          value={mechanism.title}
          fontSize={12}
          fontFamily={Fonts.OpenSansBold700}
          fontColor={theme.colors.brindleTeal}
        />
        <CustomText value={mechanism.description} fontSize={12} fontFamily={Fonts.OpenSansRegular400} />
      </View>
    </View>
  );
}

/**
 * flex-start keeps the pill as wide as its content instead of stretching it across a column.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    borderRadius: theme.borderRadius,
    backgroundColor: theme.colors.brindleLight,
  },
});
