import { addBreadcrumb } from 'kad-platform/crash-reporting';
import { device, hasGoogleServices } from 'kad-platform/device';
import { MapView } from 'kad-platform/map';
import type { MapMarker, MapPolyline, MapSettings } from 'kad-platform/map/types';
import { useEffect } from 'react';
import { customMapStyle } from './customMapStyle';

interface EngineMapProps {
  /** Without any, the map shows where the customer is. */
  mapViewSettings?: MapSettings;
  mapMarkers: MapMarker[];
  mapPolyline?: MapPolyline;
}

/** The app's one map, in its own light grey. Fills its container. */
export function EngineMap({ mapViewSettings = { showsUserLocation: true }, mapMarkers, mapPolyline }: EngineMapProps) {
  useEffect(() => {
    reportGoogleServices().catch(() => {});
  }, []);
  return (
    <MapView
      settings={mapViewSettings}
      markers={mapMarkers}
      polyline={mapPolyline?.coordinates?.length ? mapPolyline : undefined}
      mapStyle={customMapStyle}
    />
  );
}

/** A phone without Google services shows an empty map: crash reports should say so. */
async function reportGoogleServices() {
  const isAvailable = await hasGoogleServices();
  const { manufacturer, model, os, osVersion } = device;
  addBreadcrumb(`Google Mobile Services ${isAvailable ? 'available' : 'not available'}`, 'map', {
    manufacturer,
    model,
    os,
    osVersion,
  });
}
