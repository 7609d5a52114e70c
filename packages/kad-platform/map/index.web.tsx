import { type CSSProperties, useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { checkLocationPermission, getPosition } from '../location';
import { type Point, projectionOf, regionAround, type Size } from './projection';
import { LAND, TownView } from './TownView.web';
import type { Coordinate, MapMarker, MapProps } from './types';
import { OVERSCAN, useGlide } from './useGlide.web';
import { useMovableRegion } from './useMovableRegion.web';

const UNMEASURED: Size = { width: 390, height: 390 };
const FILL: CSSProperties = { position: 'absolute', inset: 0 };

/** A drawn map with the inputs of the phone's: markers, a route and gestures are real, the town is not. */
export function MapView({ settings, markers, polyline }: MapProps) {
  const [size, setSize] = useState(UNMEASURED);
  const { region, isAnimated, moveTo, gestures } = useMovableRegion(settings, size);
  const ownPosition = useOwnPosition(settings.showsUserLocation ?? false);
  const projection = projectionOf(region, size);
  const route = polyline?.coordinates ?? [];
  const positions = markers.map(({ coordinate }) => coordinate);
  const { ground, trail, markerLayer } = useGlide({ projection, size, isCameraAnimated: isAnimated, positions, route });

  useImperativeHandle(settings.ref, () => ({
    fitToCoordinates: (coordinates, options) => {
      if (coordinates.length > 0) moveTo(regionAround(coordinates, size, options?.edgePadding), options?.animated);
    },
  }));

  // `onLayout` comes after the first paint, which would show another part of town than the caller is about to ask for.
  useLayoutEffect(() => {
    const { clientWidth: width = 0, clientHeight: height = 0 } = ground.current ?? {};
    if (width && height) setSize({ width, height });
  }, [ground]);

  const isMeasured = size !== UNMEASURED;
  const reportReady = useEffectEvent(() => settings.onMapReady?.());
  useLayoutEffect(() => {
    if (isMeasured) reportReady();
  }, [isMeasured]);

  const [left, top, right, bottom] = [-OVERSCAN, -OVERSCAN, size.width + OVERSCAN, size.height + OVERSCAN];
  const corners = [left, right].flatMap((x) => [top, bottom].map((y) => ({ x, y })));
  const sheet = {
    width: right - left,
    height: bottom - top,
    viewBox: `${left} ${top} ${right - left} ${bottom - top}`,
    style: { position: 'absolute', left, top, willChange: 'transform' },
  } as const;

  return (
    // A covered page measures 0 × 0, from which no scale can be worked out.
    <View
      style={styles.map}
      onLayout={({ nativeEvent: { layout } }) => layout.width && layout.height && setSize(layout)}
      testID="map"
    >
      <div {...gestures} style={{ ...FILL, touchAction: 'none', cursor: 'grab' }}>
        <div ref={ground} style={{ ...FILL, transformOrigin: '0 0' }}>
          <svg {...sheet} aria-hidden="true">
            <TownView projection={projection} corners={corners} />
          </svg>
          {/* Apart from the town, which is then not painted again while the trail shrinks. */}
          <svg {...sheet} aria-hidden="true">
            <g fill="none" stroke={polyline?.strokeColor} strokeWidth={polyline?.strokeWidth} strokeLinejoin="round">
              <polyline
                points={route
                  .map(projection.toPoint)
                  .map(({ x, y }) => `${x},${y}`)
                  .join(' ')}
                strokeLinecap="round"
              />
              <polyline ref={trail} pathLength={1} strokeDasharray="1 2" strokeDashoffset={-1} />
            </g>
            {ownPosition && <OwnPosition {...projection.toPoint(ownPosition)} />}
          </svg>
        </div>
      </div>
      <div ref={markerLayer}>
        {markers.map((marker, index) => (
          // Markers have no id, so the index is the key.
          <Marker key={index} marker={marker} point={projection.toPoint(marker.coordinate)} />
        ))}
      </div>
    </View>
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
  map: { position: 'absolute', inset: 0, backgroundColor: LAND, overflow: 'hidden' },
});
