import type { ImageSourcePropType } from 'react-native';

/** Drawn 50 × 50. */
export const scooterMarker: ImageSourcePropType = require('./png/scooter_cropped.png');
export const truckMarker: ImageSourcePropType = require('./png/truck_cropped.png');
export const locationPinMarker: ImageSourcePropType = require('./png/location_pin_cropped.png');
