import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import PhoneMap, { Marker, Polyline, PROVIDER_GOOGLE } from 'react-native-maps';
import type { MapProps } from './types';

/** Fills its container. */
export function MapView({ settings: { ref, ...settings }, markers, polyline, mapStyle }: MapProps) {
  return (
    <PhoneMap
      {...settings}
      ref={ref as Ref<PhoneMap>}
      provider={PROVIDER_GOOGLE}
      customMapStyle={mapStyle}
      style={StyleSheet.absoluteFill}
    >
      {markers.map((marker, index) => (
        // A marker is known by its place in the list.
        <Marker key={index} {...marker} />
      ))}
      {polyline && <Polyline {...polyline} />}
    </PhoneMap>
  );
}
