import type { ReactNode, Ref } from 'react';

export interface Coordinate {
  latitude: number;
  longitude: number;
}

/** A centre and how many degrees around it show. */
export interface Region extends Coordinate {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface EdgePadding {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

export interface MapHandle {
  fitToCoordinates(coordinates: Coordinate[], options?: { edgePadding?: EdgePadding; animated?: boolean }): void;
}

export interface MapSettings {
  ref?: Ref<MapHandle>;
  region?: Region;
  initialRegion?: Region;
  onRegionChangeComplete?: (region: Region, details: { isGesture?: boolean }) => void;
  /** From now on the map has its size, and its handle can move it. */
  onMapReady?: () => void;
  scrollEnabled?: boolean;
  showsUserLocation?: boolean;
}

export interface MapMarker {
  coordinate: Coordinate;
  /** Drawn in place of the pin. */
  children?: ReactNode;
  /** Which point of the drawing stands on the coordinate, from 0 to 1. */
  anchor?: { x: number; y: number };
  title?: string;
  onPress?: () => void;
}

export interface MapPolyline {
  coordinates: Coordinate[];
  strokeColor?: string;
  strokeColors?: string[];
  strokeWidth?: number;
}

export interface MapStyleRule {
  featureType?: string;
  elementType: string;
  stylers: Record<string, string>[];
}

export interface MapProps {
  settings: MapSettings;
  markers: MapMarker[];
  polyline?: MapPolyline;
  mapStyle: MapStyleRule[];
}
