/*
 * Draws the store, leaflet and action icons from shared outlines, one box for each. Where a
 * fillColor is accepted it defaults to dark or to white, and the white ones need a dark holder to
 * be visible.
 */
import {
  DARK,
  downloadShape,
  eyeShape,
  type IconProps,
  Line,
  leafletLine,
  leafletTextLine,
  Shape,
  SizedDrawing,
  storeBagShape,
  storeMagnifierShape,
  storeShape,
} from 'kad-ui-library/artwork';

export function Store({ width, height, fillColor = DARK }: IconProps) {
  return (
    <SizedDrawing box={[25, 20]} width={width} height={height} testID="store-icon">
      <Shape d={storeMagnifierShape} fill={fillColor} />
    </SizedDrawing>
  );
}

/**
 * Same outline as StoreFacilitiesIcon, but with its own grey, a box one unit narrower and no way
 * to change size or colour.
 */
export function MyShop() {
  return (
    <SizedDrawing box={[28, 21]}>
      <Shape d={storeBagShape} fill="#3A4857" />
    </SizedDrawing>
  );
}

export function StoreFacilitiesIcon({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[29, 21]} width={width} height={height}>
      <Shape d={storeBagShape} fill={DARK} transform="translate(.75 0)" />
    </SizedDrawing>
  );
}

export function AvailableAtStoreIcon({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[28, 23]} width={width} height={height}>
      <Shape d={storeShape} fill={DARK} transform="translate(2 0)" />
    </SizedDrawing>
  );
}

export function Leaflet({ width, height, fillColor = DARK }: IconProps) {
  // The shift is repeated on both lines to keep the text on the sheet; the text gets a stroke
  // width of its own. fillColor colours strokes here.
  return (
    <SizedDrawing box={[25, 25]} width={width} height={height}>
      <Line d={leafletLine} stroke={fillColor} transform="translate(0 -.25)" />
      <Line d={leafletTextLine} stroke={fillColor} strokeWidth={1.5} transform="translate(0 -.25)" />
    </SizedDrawing>
  );
}

/**
 * Shares its name with the View of react-native, so a file that needs both must rename one on
 * import. The scale takes 12 to about 10.91, and the shift then puts (12, 12) at about (10, 8),
 * the middle of the box.
 */
export function View({ width, height, fillColor = '#ffffff' }: IconProps) {
  return (
    <SizedDrawing box={[20, 16]} width={width} height={height} testID="view-icon">
      <Shape d={eyeShape} fill={fillColor} transform="translate(-.91 -2.91) scale(.909)" />
    </SizedDrawing>
  );
}

export function Download({ width, height, fillColor = '#ffffff' }: IconProps) {
  // Scaled by .7, the point (12, 12) becomes (8.4, 8.4) and is shifted to (7, 7), the middle of
  // the box.
  return (
    <SizedDrawing box={[14, 14]} width={width} height={height} testID="download-icon">
      <Shape d={downloadShape} fill={fillColor} transform="translate(-1.4 -1.4) scale(.7)" />
    </SizedDrawing>
  );
}
