import { Image } from 'expo-image';
import type { Coordinates } from 'kad-contracts/common';
import { AuthenticatedImage, generateTestId } from 'kad-engine';
import type { MapMarker } from 'kad-platform/map/types';
import { theme } from 'kad-ui-library';
import { Drawing, Line, truckLine } from 'kad-ui-library/artwork';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Circle, Path } from 'react-native-svg';
import { profilePictureUrl } from '../../../customer/profile/api';
import { locationPinMarker, scooterMarker, truckMarker } from '../../../icons/mapMarkers';
import { serviceOptionId } from '../../../serviceOptions';
import { useUser } from '../../../session/selectors';

const { colors } = theme;

export const CENTRE = { x: 0.5, y: 0.5 };
const PIN_TIP = { x: 0.5, y: 0.92 };

/** The customer's picture beside the end of the line, or a pin without one. */
export function useCustomerMarkers(coordinate: Coordinates, lineColor: string): MapMarker[] {
  const user = useUser();
  if (!user?.profilePicture) {
    return [
      { coordinate, anchor: PIN_TIP, children: <MarkerPicture source={locationPinMarker} label="Your address" /> },
    ];
  }
  const id = user.identifier ?? '';
  const picture = (
    <AuthenticatedImage
      source={{ uri: profilePictureUrl(id), headers: { UserId: id } }}
      accessibilityLabel="Your address"
      testID={generateTestId('profileIcon_img')}
      style={styles.portrait}
    />
  );
  return [
    { coordinate, children: <View style={styles.beside}>{picture}</View> },
    { coordinate, anchor: CENTRE, children: <View style={[styles.lineCap, { borderColor: lineColor }]} /> },
  ];
}

const VEHICLES = new Map<string | undefined, ImageSourcePropType>([
  [serviceOptionId.SixtyMinute, scooterMarker],
  [serviceOptionId.OneDay, truckMarker],
]);

export function vehicleMarker(coordinate: Coordinates, serviceOption?: serviceOptionId): MapMarker {
  const source = VEHICLES.get(serviceOption);
  if (!source) return { coordinate };
  return { coordinate, anchor: CENTRE, children: <MarkerPicture source={source} label="Your driver" /> };
}

export const storeMarker = (coordinate: Coordinates): MapMarker => ({
  coordinate,
  anchor: PIN_TIP,
  children: (
    <Drawing width={50} height={50} viewBox="0 0 50 50" testID="store-marker">
      <Path
        d="M17 4h16a8 8 0 0 1 8 8v17a8 8 0 0 1-8 8h-2l-6 9-6-9h-2a8 8 0 0 1-8-8V12a8 8 0 0 1 8-8z"
        fill={colors.charcoalbase}
        stroke={colors.white}
        strokeWidth={2.5}
        strokeLinejoin="round"
      />
      <Line
        d="M18 12h14l2 5a3 3 0 0 1-6 0 3 3 0 0 1-6 0 3 3 0 0 1-6 0zM18 21v8h14v-8M23 29v-5h4v5"
        stroke={colors.white}
        strokeWidth={1.7}
      />
    </Drawing>
  ),
});

/** The disc lies in the lower part of the square, so that the marker stands on its coordinate. */
export function ReturnTruckIcon({ width, height, color }: { width: number; height: number; color: string }) {
  return (
    <Drawing width={width} height={height} viewBox="0 0 69 69">
      <Circle cx={34.5} cy={46} r={21} fill={colors.skyLighter} stroke={color} strokeWidth={2.5} />
      <Line d={truckLine} stroke={color} transform="translate(21.3 32.8) scale(1.1)" />
    </Drawing>
  );
}

function MarkerPicture({ source, label }: { source: ImageSourcePropType; label: string }) {
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={label}>
      <Image source={source} accessibilityLabel="" style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: 50, height: 50 },
  beside: { paddingLeft: 60 },
  portrait: { width: 50, height: 50, borderRadius: 25 },
  lineCap: { width: 15, height: 15, borderWidth: 3.5, borderRadius: 8, backgroundColor: colors.white },
});
