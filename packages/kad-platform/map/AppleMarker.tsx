import { useState } from 'react';
import { Marker } from 'react-native-maps';
import type { MapMarker } from './types';

/** Apple's map places a drawing by its middle, and takes how far that is from the coordinate. */
export function AppleMarker({ anchor = { x: 0.5, y: 1 }, ...marker }: MapMarker) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  return (
    <Marker
      {...marker}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      centerOffset={{ x: (0.5 - anchor.x) * size.width, y: (0.5 - anchor.y) * size.height }}
    />
  );
}
