import Constants from 'expo-constants';
import type { Ref } from 'react';
import { Platform, StyleSheet, Text, View } from 'react-native';
import PhoneMap, { Marker, Polyline, PROVIDER_GOOGLE } from 'react-native-maps';
import type { MapProps } from './types';

/** Set by app.config.ts. Google's map ends the app when it has no key. */
const hasGoogleMapsKey = Boolean(Constants.expoConfig?.extra?.hasGoogleMapsKey?.[Platform.OS]);

/** Fills its container. Without a key an iPhone shows its own map, and Android, which has no other, a notice. */
export function MapView({ settings: { ref, ...settings }, markers, polyline, mapStyle }: MapProps) {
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
      ref={ref as Ref<PhoneMap>}
      provider={hasGoogleMapsKey ? PROVIDER_GOOGLE : undefined}
      customMapStyle={mapStyle}
      style={StyleSheet.absoluteFill}
    >
      {markers.map((marker, index) => (
        // Markers have no id, so the index is the key.
        <Marker key={index} {...marker} />
      ))}
      {polyline && <Polyline {...polyline} />}
    </PhoneMap>
  );
}

const styles = StyleSheet.create({
  noMap: { alignItems: 'center', padding: 24, backgroundColor: '#ECF0F4' },
  notice: { fontFamily: 'OpenSans-Regular', fontSize: 14, color: '#454F5B' },
});
