import type { Coordinates } from 'kad-contracts/common';
import type { MapHandle, MapMarker } from 'kad-platform/map/types';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MapComponent } from '../../addresses/map/MapComponent';
import { checkGmsSupport } from '../../addresses/map/useGmsSupport';
import { useRoadAhead } from './useRoadAhead';

const EDGE_PADDING = { top: 55, right: 55, bottom: 55, left: 55 };

interface DriverMapProps {
  origin: Coordinates;
  destination: Coordinates;
  markers: MapMarker[];
  lineColor: string;
  showPolyline?: boolean;
  /** Drawn over the map. */
  children?: ReactNode;
}

/** The driver's way, kept in view. */
export function DriverMap(props: DriverMapProps) {
  const [hasGMS, setHasGMS] = useState<boolean>();
  useEffect(() => {
    checkGmsSupport().then(setHasGMS);
  }, []);

  return (
    <View style={styles.frame}>
      {hasGMS && <FollowingMap {...props} />}
      {hasGMS === false && (
        <CustomText
          value="A map to track your driver cannot be displayed as your device does not support Google location services."
          fontSize={14}
          fontFamily={Fonts.OpenSansBold700}
          textAlign="center"
          style={styles.message}
        />
      )}
    </View>
  );
}

function FollowingMap({ origin, destination, markers, lineColor, showPolyline = true, children }: DriverMapProps) {
  const map = useRef<MapHandle>(null);
  const [isReady, setIsReady] = useState(false);
  const road = useRoadAhead(origin, destination);

  useLayoutEffect(() => {
    if (!isReady) return;
    const inView = road.length ? road : [origin, destination];
    map.current?.fitToCoordinates(inView, { edgePadding: EDGE_PADDING, animated: true });
  }, [isReady, road, origin, destination]);

  return (
    <>
      <MapComponent
        mapRef={map}
        scrollEnabled
        markers={markers}
        polyline={showPolyline ? road : undefined}
        lineColor={lineColor}
        onMapReady={() => setIsReady(true)}
      />
      {children}
    </>
  );
}

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 20,
    backgroundColor: theme.colors.skyLighter,
  },
  message: { padding: theme.margin },
});
