// No screen uses this yet.

import { RightArrow } from './arrows';
import { locationPinMarker, scooterMarker, truckMarker } from './mapMarkers';

/** The package's pictures by name. */
export const images = {
  RightArrow,
  ScooterMap: scooterMarker,
  TruckMap: truckMarker,
  LocationPin: locationPinMarker,
  Tinytot: require('./png/tinytot.png'),
  Cooroo: require('./png/cooroo.png'),
  Dozelet: require('./png/dozelet.png'),
  Dribbo: require('./png/dribbo.png'),
  Lullabee: require('./png/lullabee.png'),
  Pipwick: require('./png/pipwick.png'),
  Snugglo: require('./png/snugglo.png'),
  Wobblet: require('./png/wobblet.png'),
};
