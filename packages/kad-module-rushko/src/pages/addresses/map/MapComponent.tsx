/*
 * Adapts the engine's map to flat props, so that a screen can name a region, markers and a route
 * without knowing the engine's grouped settings. Markers and route default to empty lists, which
 * leaves a plain map.
 */
import type { Coordinates } from 'kad-contracts/common';
import { Map as EngineMap } from 'kad-engine';
import type { MapMarker, MapSettings } from 'kad-platform/map/types';
import { theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';

interface MapComponentProps extends Pick<MapSettings, 'region' | 'scrollEnabled' | 'onMapReady'> {
  mapRef?: MapSettings['ref'];
  /** Called when a movement has come to rest. */
  onRegionChange?: MapSettings['onRegionChangeComplete'];
  markers?: MapMarker[];
  polyline?: Coordinates[];
  lineColor?: string;
}

/** The engine's map over the whole container, with a route on it. */
export function MapComponent({
  mapRef,
  region,
  scrollEnabled,
  onRegionChange,
  markers = [],
  polyline = [],
  lineColor = theme.colors.brindleTeal,
  onMapReady,
}: MapComponentProps) {
  return (
    <View style={styles.map}>
      <EngineMap
        mapViewSettings={{ ref: mapRef, region, scrollEnabled, onMapReady, onRegionChangeComplete: onRegionChange }}
        mapMarkers={markers}
        mapPolyline={{ coordinates: polyline, strokeColor: lineColor, strokeColors: [lineColor], strokeWidth: 5 }}
      />
    </View>
  );
}

/**
 * The map is taken out of the layout and fills its parent, so the parent must get its height from
 * elsewhere; otherwise nothing shows.
 */
const styles = StyleSheet.create({
  map: { position: 'absolute', inset: 0, backgroundColor: theme.colors.skyLighter },
});
