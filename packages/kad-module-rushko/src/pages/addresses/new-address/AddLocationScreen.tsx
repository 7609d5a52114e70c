/*
 * Lets the customer pick a place by moving a map under a fixed pin. `useLocationMap` holds the
 * state: it supplies the region and the address shown, and takes back the map's movements and the
 * presses on the controls. The button hands over to its `selectInitialAddress`. Without Google
 * services the map and its controls are left out, while the address bar and the button stay.
 */
import type { ScreenProps } from 'kad-engine';
import { Button, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { LineIcon } from '../../../icons/LineIcon';
import { BackButton } from '../../../ui/controls/BackButton';
import { AddressPage, AddressTitle } from '../AddressPage';
import { AddressStaticBar } from '../AddressStaticBar';
import { locateLine } from '../icons';
import { MapCentrePin } from '../map/MapCentrePin';
import { MapComponent } from '../map/MapComponent';
import { useLocationMap } from './useLocationMap';

const { colors } = theme;

/** The pin stays in the middle, and the customer moves the map under it. */
export function AddLocationScreen(props: ScreenProps<'kad-module-rushko-AddLocationScreen'>) {
  // Counts as supported unless the params say otherwise, so a caller that knows the phone can't
  // show maps has to pass false.
  const { isOnboarding, hasGMS = true } = props.route.params;
  const map = useLocationMap(props);
  // Later children lie on top: the pin covers the map, and the back button and controls cover
  // both. Pin and map fill the same container, which keeps the pin's tip on the map's centre;
  // giving one of them other bounds would make the customer choose a different point from the one
  // shown.
  return (
    <AddressPage heading="Add a new address" isOnboarding={isOnboarding} isNotScrollView>
      <View style={styles.map}>
        {hasGMS && <MapComponent region={map.region} onRegionChange={map.onChangeValue} scrollEnabled />}
        <MapCentrePin />
        {isOnboarding && (
          <View style={styles.back}>
            <BackButton />
          </View>
        )}
        {hasGMS && (
          <View style={styles.controls}>
            <MapControl label="Current location" line={locateLine} onPress={map.onPressCurrentLocation} />
            <MapControl label="Zoom in" line="M5 12h14M12 5v14" onPress={map.onPressZoomIn} />
            <MapControl label="Zoom out" line="M5 12h14" onPress={map.onPressZoomOut} />
          </View>
        )}
      </View>
      <View style={styles.sheet}>
        <AddressTitle value="Let’s find your address" />
        <AddressStaticBar address={map.myLocation} />
        <Button title="Use This Address" variant="primary" onPress={() => map.selectInitialAddress()} />
      </View>
    </AddressPage>
  );
}

function MapControl({ label, line, onPress }: { label: string; line: string; onPress: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="button" accessibilityLabel={label} onPress={onPress} style={styles.control}>
      <LineIcon line={line} size={22} />
    </TouchableOpacity>
  );
}

/**
 * Used for the corners and for the overlap, so that the map shows behind the rounded corners. The
 * overlap counts in the controls' position too: 50 from the map's bottom is 30 above the sheet.
 */
const SHEET_RADIUS = 20;

const styles = StyleSheet.create({
  map: { flex: 1, marginBottom: -SHEET_RADIUS, backgroundColor: 'rgba(56, 168, 174, 0.3)' },
  back: { position: 'absolute', top: theme.margin, left: theme.margin },
  controls: { position: 'absolute', right: 20, bottom: 50, gap: 10 },
  control: {
    width: 45,
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 23,
    backgroundColor: colors.white,
    boxShadow: '0px 1px 6px rgba(22, 28, 35, 0.25)',
  },
  sheet: {
    padding: 20,
    borderTopLeftRadius: SHEET_RADIUS,
    borderTopRightRadius: SHEET_RADIUS,
    backgroundColor: colors.white,
    boxShadow: '0px -3px 10px rgba(22, 28, 35, 0.12)',
  },
});
