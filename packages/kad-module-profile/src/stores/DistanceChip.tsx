/*
 * Shows a location icon and a distance in a small pill.
 */
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { CurrentLocation } from '../icons/location';

/**
 * A missing or empty distance leaves the icon alone in the chip.
 */
export function DistanceChip({ distance }: { distance?: string }) {
  return (
    <View style={styles.chip}>
      <CurrentLocation />
      {distance ? <CustomText value={distance} fontSize={12} fontFamily={Fonts.OpenSansBold700} /> : null}
    </View>
  );
}

/**
 * The radius is half the height of 24, which makes the ends fully round.
 */
const styles = StyleSheet.create({
  chip: {
    minWidth: 72,
    height: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: theme.colors.brindleLight,
  },
});
