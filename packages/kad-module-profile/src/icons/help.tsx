/*
 * Draws the search icons and the topic icons of the help centre. Search and voice search colour
 * their shape by fillColor, whereas the topics built on Topic listen to color. The remaining icons
 * have fixed colours and take only a size from the caller.
 */
import {
  bagShape,
  basketShape,
  clockShape,
  DARK,
  type IconProps,
  Line,
  magnifierShape,
  microphoneCapsuleLine,
  microphoneShape,
  Shape,
  SizedDrawing,
  scooterShape,
  sparkleLine,
} from 'kad-ui-library/artwork';
import { Circle } from 'react-native-svg';

export function SearchIcon({ width, height, fillColor = DARK }: IconProps) {
  return (
    <SizedDrawing box={[40, 40]} width={width} height={height}>
      <Shape d={magnifierShape} fill={fillColor} transform="translate(8 8)" />
    </SizedDrawing>
  );
}

export function VoiceSearchIcon({ width, height, fillColor = DARK }: IconProps) {
  return (
    <SizedDrawing box={[40, 40]} width={width} height={height}>
      <Shape d={microphoneShape} fill={fillColor} transform="translate(8 8)" />
    </SizedDrawing>
  );
}

/** The microphone struck through. */
export function VoiceNoResults({ width, height }: IconProps) {
  // The dark stroke ends at (7, 51) and the white one at (10.8, 54.8), 3.8 further right and down.
  // That is about 5.37 across the stroke, just under the width of 5.45, so the two lie edge to
  // edge without a gap. The white stroke comes last and cuts the microphone free of the bar.
  return (
    <SizedDrawing box={[58, 59]} width={width} height={height}>
      <Shape d={microphoneShape} fill="#212A34" transform="translate(-1 -.5) scale(2.5)" />
      <Shape d={microphoneCapsuleLine} fill="#fff" opacity={0.2} transform="translate(-1 -.5) scale(2.5)" />
      <Line d="M51 7L7 51" stroke="#212A34" strokeWidth={5.45455} />
      <Line d="M54.8 10.8l-44 44" stroke="#fff" strokeWidth={5.45455} />
    </SizedDrawing>
  );
}

// The topics of the help centre.

function Topic({ width = 25, height = 25, color = DARK, d }: IconProps & { d: string }) {
  // The defaults also apply when a wrapper passes on an undefined width, height or color, so the
  // wrappers need none of their own. Half a unit of shift moves the shape's point (12, 12) to (12,
  // 12.5), the middle of the box.
  return (
    <SizedDrawing box={[24, 25]} width={width} height={height}>
      <Shape d={d} fill={color} transform="translate(0 .5)" />
    </SizedDrawing>
  );
}

export function Basket({ width, height, color }: IconProps) {
  return <Topic width={width} height={height} color={color} d={basketShape} />;
}

export function Bag({ width, height, color }: IconProps) {
  return <Topic width={width} height={height} color={color} d={bagShape} />;
}

export function Bike({ width, height, color }: IconProps) {
  return <Topic width={width} height={height} color={color} d={scooterShape} />;
}

export function OperatingHours({ width, height, color }: IconProps) {
  return <Topic width={width} height={height} color={color} d={clockShape} />;
}

export function ReplacementsAndBackups({ width, height }: IconProps) {
  // The heads are drawn with their shafts: the upper one has its tip at (17.5, 9.2), the lower one
  // at (6.5, 15.8). Move a shaft and its head must follow.
  return (
    <SizedDrawing box={[24, 25]} width={width} height={height}>
      <Circle cx={12} cy={12.5} r={12} fill={DARK} />
      <Line d="M6.5 9.2h11M14.5 6.2l3 3-3 3" stroke="white" strokeWidth={1.8} />
      <Line d="M17.5 15.8h-11M9.5 12.8l-3 3 3 3" stroke="white" strokeWidth={1.8} />
    </SizedDrawing>
  );
}

export function NewFeatures({ width, height }: IconProps) {
  // Scaling shrinks strokes too, so the small sparkles need a thicker one: 2.7 × .74 and 7 × .28
  // both give about 2 units. Change a scale and its strokeWidth has to change with it.
  return (
    <SizedDrawing box={[25, 25]} width={width} height={height}>
      <Line d={sparkleLine} stroke={DARK} strokeWidth={2.7} transform="translate(3.6 3.6) scale(.74)" />
      <Line d={sparkleLine} stroke={DARK} strokeWidth={7} transform="translate(.8 .8) scale(.28)" />
      <Line d={sparkleLine} stroke={DARK} strokeWidth={7} transform="translate(17.5 17.5) scale(.28)" />
    </SizedDrawing>
  );
}
