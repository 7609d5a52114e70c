/*
 * Draws the location icons, each as one shared shape shifted, and in some cases scaled, into a box
 * of its own. The transforms bring the shape's point (12, 12) to the middle of the box or close to
 * it, so box and transform must change together.
 */
import {
  DARK,
  directionsShape,
  type IconProps,
  locateOffShape,
  locateShape,
  mapPinShape,
  navigationShape,
  Shape,
  SizedDrawing,
} from 'kad-ui-library/artwork';

/**
 * Default for the pin and the current location only; ActiveLocation has a different teal of its
 * own.
 */
const TEAL = '#1BB1AA';

export function DisabledLocation({ width, height, fillColor = DARK }: IconProps) {
  return (
    <SizedDrawing box={[24, 23]} width={width} height={height} testID="disabled-location-icon">
      <Shape d={locateOffShape} fill={fillColor} transform="translate(0 -.5)" />
    </SizedDrawing>
  );
}

export function ActiveLocation({ width, height, fillColor = '#38A8AE' }: IconProps) {
  return (
    <SizedDrawing box={[23, 22]} width={width} height={height} testID="active-location-icon">
      <Shape d={locateShape} fill={fillColor} transform="translate(-.5 -1)" />
    </SizedDrawing>
  );
}

export function LocationPin({ width, height, fillColor = TEAL }: IconProps) {
  // Here 12 × 1.05 is 12.6, and the shift takes it to (10, 12.5), the exact middle of the 20 by 25
  // box.
  return (
    <SizedDrawing box={[20, 25]} width={width} height={height} testID="location-icon">
      <Shape d={mapPinShape} fill={fillColor} transform="translate(-2.6 -.1) scale(1.05)" />
    </SizedDrawing>
  );
}

export function CurrentLocation({ width, height, fillColor = TEAL }: IconProps) {
  return (
    <SizedDrawing box={[11, 11]} width={width} height={height} testID="current-location-icon">
      <Shape d={navigationShape} fill={fillColor} transform="translate(-.3 -.79) scale(.504)" />
    </SizedDrawing>
  );
}

/**
 * Takes no fillColor and carries no testID, unlike the other icons here; a caller can change only
 * its size.
 */
export function Directions({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[18, 18]} width={width} height={height}>
      <Shape d={directionsShape} fill={DARK} transform="translate(-.36 -.36) scale(.78)" />
    </SizedDrawing>
  );
}
