import { useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { checkLocationPermission, getPosition } from '../location';
import { type Point, projectionOf, regionAround } from './projection';
import { Streets } from './Streets.web';
import type { Coordinate, MapMarker, MapPolyline, MapProps } from './types';
import { useMovableRegion } from './useMovableRegion.web';

type ToPoint = (coordinate: Coordinate) => Point;

/** A drawn map with the inputs of the phone's: markers, a route and gestures are real, the streets are not. */
export function MapView({ settings, markers, polyline }: MapProps) {
  const [size, setSize] = useState({ width: 390, height: 390 });
  const { region, moveTo, gestures } = useMovableRegion(settings, size);
  const ownPosition = useOwnPosition(settings.showsUserLocation ?? false);
  const projection = projectionOf(region, size);

  useImperativeHandle(settings.ref, () => ({
    animateToRegion: moveTo,
    fitToCoordinates: (coordinates, options) => {
      if (coordinates.length > 0) moveTo(regionAround(coordinates, size, options?.edgePadding));
    },
  }));

  return (
    <View style={styles.map} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)} testID="map">
      <div {...gestures} style={{ position: 'absolute', inset: 0, touchAction: 'none', cursor: 'grab' }}>
        <svg width={size.width} height={size.height} aria-hidden="true">
          <Streets projection={projection} size={size} />
          {polyline && <Route {...polyline} toPoint={projection.toPoint} />}
          {ownPosition && <OwnPosition {...projection.toPoint(ownPosition)} />}
        </svg>
      </div>
      {markers.map((marker, index) => (
        // Markers have no id, so the index is the key.
        <Marker key={index} marker={marker} point={projection.toPoint(marker.coordinate)} />
      ))}
    </View>
  );
}

function Route({ coordinates, strokeColor, strokeWidth, toPoint }: MapPolyline & { toPoint: ToPoint }) {
  const points = coordinates.map(toPoint).map(({ x, y }) => `${x},${y}`);
  return (
    <polyline
      points={points.join(' ')}
      fill="none"
      stroke={strokeColor}
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  );
}

const OwnPosition = ({ x, y }: Point) => <circle cx={x} cy={y} r={8} fill="#1a73e8" stroke="#ffffff" strokeWidth={3} />;

function Marker({ marker, point }: { marker: MapMarker; point: Point }) {
  const { anchor = { x: 0.5, y: 1 }, children, title, onPress } = marker;
  const place = {
    position: 'absolute',
    left: point.x,
    top: point.y,
    transform: `translate(${-anchor.x * 100}%, ${-anchor.y * 100}%)`,
  } as const;
  const drawing = children ?? <Pin />;
  if (!onPress) {
    return (
      <div title={title} style={{ ...place, pointerEvents: 'none' }}>
        {drawing}
      </div>
    );
  }
  return (
    <button
      type="button"
      title={title}
      onClick={onPress}
      style={{ ...place, padding: 0, border: 0, background: 'none', cursor: 'pointer' }}
    >
      {drawing}
    </button>
  );
}

const Pin = () => (
  <svg width={28} height={38} viewBox="0 0 28 38" aria-hidden="true" style={{ display: 'block' }}>
    <path d="M14 38C10 27 1 23 1 14a13 13 0 0 1 26 0c0 9-9 13-13 24Z" fill="#d93025" />
    <circle cx={14} cy={14} r={5} fill="#ffffff" />
  </svg>
);

/** The customer's position, if the permission was granted before. The map never asks for it. */
function useOwnPosition(isShown: boolean) {
  const [position, setPosition] = useState<Coordinate>();
  useEffect(() => {
    if (!isShown) return;
    let isCurrent = true;
    checkLocationPermission()
      .then((permission) =>
        permission === 'granted' ? getPosition({ timeout: 15_000, maximumAge: 60_000 }) : undefined,
      )
      .then((found) => isCurrent && setPosition(found))
      .catch(() => {});
    return () => {
      isCurrent = false;
    };
  }, [isShown]);
  return isShown ? position : undefined;
}

const styles = StyleSheet.create({
  map: { position: 'absolute', inset: 0, backgroundColor: '#f5f5f5', overflow: 'hidden' },
});
