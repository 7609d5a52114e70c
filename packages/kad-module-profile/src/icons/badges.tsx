/*
 * Draws dietary badges and a camera placeholder, each as a single shape in a box of its own
 * proportions. Callers can set only the size: the colours are fixed, and a color or fillColor
 * passed in is ignored.
 */
import {
  appleShape,
  cameraOffDiscShape,
  DARK,
  type IconProps,
  leafFilledShape,
  leavesShape,
  Shape,
  SizedDrawing,
} from 'kad-ui-library/artwork';
import { halal, kosher } from './lettering';

/**
 * The lettering is drawn without a transform, so its path must already fit the 25 by 12 box.
 */
export function Halal({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[25, 12]} width={width} height={height}>
      <Shape d={halal} fill={DARK} />
    </SizedDrawing>
  );
}

export function Kosher({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[23, 22]} width={width} height={height}>
      <Shape d={kosher} fill={DARK} />
    </SizedDrawing>
  );
}

/**
 * Scaling and shifting bring (12, 12) to about (9, 10.5), the centre of the box.
 */
export function Organic({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[18, 21]} width={width} height={height}>
      <Shape d={appleShape} fill={DARK} transform="translate(-.82 .68) scale(.818)" />
    </SizedDrawing>
  );
}

export function Vegetarian({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[19, 20]} width={width} height={height}>
      <Shape d={leafFilledShape} fill={DARK} transform="translate(-.95 -.4) scale(.91)" />
    </SizedDrawing>
  );
}

export function Vegan({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[26, 18]} width={width} height={height}>
      <Shape d={leavesShape} fill={DARK} transform="translate(-.71 -.85) scale(.857)" />
    </SizedDrawing>
  );
}

/** A crossed-out camera in a disc. */
export function Frame({ width, height }: IconProps) {
  // Five times a 24-unit shape fills the 120-unit box.
  return (
    <SizedDrawing box={[120, 120]} width={width} height={height}>
      <Shape d={cameraOffDiscShape} fill="white" transform="scale(5)" />
    </SizedDrawing>
  );
}
