import Constants from 'expo-constants';
import { type Ref, useState } from 'react';
import { Platform, StyleSheet, Text, View } from 'react-native';
import PhoneMap, { Marker, Polyline, PROVIDER_GOOGLE } from 'react-native-maps';
import { AppleMarker } from './AppleMarker';
import type { MapProps, MapSettings, Region } from './types';

/** Set by app.config.ts. Google's map ends the app when it has no key. */
const hasGoogleMapsKey = Boolean(Constants.expoConfig?.extra?.hasGoogleMapsKey?.[Platform.OS]);

const isAppleMap = Platform.OS === 'ios' && !hasGoogleMapsKey;
const AnyMarker = isAppleMap ? AppleMarker : Marker;

/** Fills its container. Without a key an iPhone shows its own map, and Android, which has no other, a notice. */
export function MapView({ settings: { ref, ...settings }, markers, polyline, mapStyle }: MapProps) {
  const [regionOfCustomer, setRegionOfCustomer] = useState<Region>();

  const reportRegion: MapSettings['onRegionChangeComplete'] = (region, details) => {
    if (!isAppleMap) return settings.onRegionChangeComplete?.(region, details);
    // Apple's map does not tell who moved it: the customer did, unless it is where the app sent it.
    const isGesture = !hasCentreOf(region, settings.region);
    if (isGesture) setRegionOfCustomer(region);
    settings.onRegionChangeComplete?.(region, { isGesture });
  };

  if (Platform.OS === 'android' && !hasGoogleMapsKey) {
    return (
      <View style={[StyleSheet.absoluteFill, styles.noMap]}>
        <Text style={styles.notice}>The map is not available</Text>
      </View>
    );
  }
  return (
    <PhoneMap
      {...settings}
      // Apple's map reports while it still glides, and would stop if it were sent there.
      region={settings.region === regionOfCustomer ? undefined : settings.region}
      ref={ref as Ref<PhoneMap>}
      onRegionChangeComplete={reportRegion}
      provider={hasGoogleMapsKey ? PROVIDER_GOOGLE : undefined}
      customMapStyle={mapStyle}
      style={StyleSheet.absoluteFill}
    >
      {markers.map((marker, index) => (
        // Markers have no id, so the index is the key.
        <AnyMarker key={index} {...marker} />
      ))}
      {polyline && <Polyline {...polyline} />}
    </PhoneMap>
  );
}

/** Within two points or so: the map rounds what it is given, the more the further away it is seen. */
const hasCentreOf = (shown: Region, given?: Region) =>
  !!given &&
  Math.abs(shown.latitude - given.latitude) < shown.latitudeDelta / 200 &&
  Math.abs(shown.longitude - given.longitude) < shown.longitudeDelta / 200;

const styles = StyleSheet.create({
  noMap: { alignItems: 'center', padding: 24, backgroundColor: '#ECF0F4' },
  notice: { fontFamily: 'OpenSans-Regular', fontSize: 14, color: '#454F5B' },
});
