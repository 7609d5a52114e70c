/*
 * Small signs for closing, information, alerts and ticked states, put together from the library's
 * shapes and a few circles and bars. The shapes are placed by transforms, and most signs can be
 * given another size or colour.
 */
import { theme } from 'kad-ui-library';
import {
  alertLine,
  crossShape,
  DARK,
  type IconProps,
  Line,
  RingedTick,
  ringShape,
  Shape,
  SizedDrawing,
  TickMark,
} from 'kad-ui-library/artwork';
import { Circle, G, Rect } from 'react-native-svg';

export { CheckBoxed, UnChecked } from 'kad-ui-library';

// A ring of 24 in the 16 units of the smallest canvas.
const SMALL = 'translate(.5 0) scale(.667)';

// The drawings whose view box is their size are never scaled: another size shows more or less around them.

export function Close({ width = 17, height = 16, color = DARK }: IconProps) {
  // The shift of -5 makes the default canvas show units 5 to 22 of the shape across and 5 to 21
  // down.
  return (
    <SizedDrawing box={[width, height]}>
      <Shape d={crossShape} fill={color} transform="translate(-5 -5)" />
    </SizedDrawing>
  );
}

export function Info() {
  return (
    <SizedDrawing box={[24, 24]}>
      <Shape d={ringShape} fill={DARK} />
      <Rect x={11} y={10} width={2} height={8} rx={1} fill={DARK} />
      <Circle cx={12} cy={8} r={1} fill={DARK} />
    </SizedDrawing>
  );
}

/**
 * The box stays 25 by 24 whatever the size, so unlike its neighbours this drawing scales with
 * width and height.
 */
export function AlertBaseIcon({ width = 24, height = 24, color = '#FF8E32' }: IconProps) {
  return (
    <SizedDrawing box={[25, 24]} width={width} height={height}>
      <Line d={alertLine} stroke={color} transform="translate(.5 0)" />
    </SizedDrawing>
  );
}

/**
 * The disc of radius 12 just fills the default canvas; a smaller size would cut it off. Its
 * colours are fixed, and a `color` passed in is not read.
 */
export function RoundedChecked({ width = 24, height = 24 }: IconProps) {
  return (
    <SizedDrawing box={[width, height]}>
      <Circle cx={12} cy={12} r={12} fill="#38A8AE" />
      <TickMark color={theme.colors.white} />
    </SizedDrawing>
  );
}

/**
 * The canvas is one unit taller than the ring, so the shift of .5 centres it, from .5 to 24.5.
 */
export function RoundedUnChecked({ width = 24, height = 25 }: IconProps) {
  return (
    <SizedDrawing box={[width, height]}>
      <G transform="translate(0 .5)">
        <Circle cx={12} cy={12} r={12} fill="#ECF0F4" />
        <Shape d={ringShape} fill="#C4CDD5" />
      </G>
    </SizedDrawing>
  );
}

/**
 * Scaled by .667, the ring of 24 becomes 16 wide and runs from .5 to 16.5 of the 17 units.
 */
export function Tick({ width = 17, height = 16, color = DARK }: IconProps) {
  return (
    <SizedDrawing box={[width, height]}>
      <G transform={SMALL}>
        <RingedTick color={color} />
      </G>
    </SizedDrawing>
  );
}

/**
 * Ring and tick share one scaled group, so they stay aligned and take the same colour.
 */
export function TickOutlined({ width = 17, height = 16, color = DARK }: IconProps) {
  return (
    <SizedDrawing box={[width, height]}>
      <G transform={SMALL}>
        <Shape d={ringShape} fill={color} />
        <TickMark color={color} />
      </G>
    </SizedDrawing>
  );
}
