/*
 * Draws the small icons for product labels, in white or a fixed accent colour unless the caller
 * gives another. Shape fills an outline and Line strokes a path, so the colour goes to fill in one
 * and to stroke in the other. SvgIcon spreads this module's exports into its map, which makes a
 * new export here available by name with no further step.
 */
import { theme } from 'kad-engine';
import { Drawing, type IconProps, Line, Shape, SizedDrawing, sparkleLine } from 'kad-ui-library/artwork';
import { Circle } from 'react-native-svg';

/**
 * Two copies of one sparkle. The scale applies before the move, so the point (10, 10) lands on
 * (4.8, 7.3) in the large copy and on (13, 2.5) in the small one.
 */
export function SomethingNewIcon({ color = '#DCB836', width, height }: IconProps) {
  return (
    <SizedDrawing box={[17, 15]} width={width} height={height} testID="something-new-icon">
      <Shape d={sparkleLine} fill={color} transform="translate(-1 1.5) scale(.58)" />
      <Shape d={sparkleLine} fill={color} transform="translate(10 -.5) scale(.3)" />
    </SizedDrawing>
  );
}

/**
 * A filled band, not a stroke: arcs of radius 4.7 and 6.5 round (7, 10) make it 1.8 units thick
 * over three quarters of a circle.
 */
export function RegularIcon({ color = '#fff', width, height }: IconProps) {
  return (
    <SizedDrawing box={[14, 17]} width={width} height={height} testID="regular-icon">
      <Shape d="M7 3.5V.5L2.8 4.4 7 8.3v-3A4.7 4.7 0 1 1 2.3 10H.5A6.5 6.5 0 1 0 7 3.5Z" fill={color} />
    </SizedDrawing>
  );
}

export function TopUpIcon({ color = '#fff', width, height }: IconProps) {
  return (
    <SizedDrawing box={[15, 13]} width={width} height={height} testID="top-up-icon">
      <Line d="M3.8 10a5.6 5.6 0 1 0-1.2-3.5M.9 5l1.7 1.9L4.5 5.2M8.2 3.6v3l2 1.2" stroke={color} strokeWidth={1.35} />
    </SizedDrawing>
  );
}

/**
 * The path keeps one unit from the box's edges, enough for half the stroke, 0.65.
 */
export function TrendingIcon({ color = '#fff', width, height }: IconProps) {
  return (
    <SizedDrawing box={[14, 9]} width={width} height={height} testID="trending-icon">
      <Line d="m1 8 4-4 2.5 2.5L13 1M9.5 1H13v3.5" stroke={color} strokeWidth={1.3} />
    </SizedDrawing>
  );
}

/**
 * A percent sign that stays white, as no colour is taken from the props.
 */
export function PriceDropIcon({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[14, 14]} width={width} height={height} testID="price-drop-icon">
      <Line d="M12 2 2 12" stroke="white" strokeWidth={1.35} />
      <Circle cx={3.3} cy={3.3} r={1.9} stroke="white" strokeWidth={1.35} />
      <Circle cx={10.7} cy={10.7} r={1.9} stroke="white" strokeWidth={1.35} />
    </SizedDrawing>
  );
}

/**
 * The inner outline runs the opposite way round to the outer one, which makes it a hole. Drawn in
 * the same direction, it would be filled in under the default fill rule.
 */
export function KudoSavingsIcon({ color = '#fff', width, height }: IconProps) {
  return (
    <SizedDrawing box={[16, 15]} width={width} height={height} testID="kudo-savings-icon">
      <Shape
        d="M1.5 0h5v4.3L10 0h6l-5.7 7.2L16 15h-6l-3.5-4.8V15h-5ZM2.7 1.2v12.6h2.6V6.5l5.3 7.3h3L8.8 7.2l4.7-6h-2.9L5.3 7.7V1.2Z"
        fill={color}
      />
    </SizedDrawing>
  );
}

export function RushkoDeliveryIcon({ color = theme.colors.brindleTeal, width, height }: IconProps) {
  // Shared by the frame line and the front wheel, so that their strokes stay equal.
  const line = { stroke: color, strokeWidth: 1.21072 };
  return (
    <SizedDrawing box={[20, 20]} width={width} height={height} testID="rushko-delivery-icon">
      <Shape d="M1.5 4h6v5.2h-6Z" fill={color} />
      <Shape d="M1 14a3.8 3.8 0 0 1 3.8-3.8H9V14Z" fill={color} />
      <Line d="M9 13.4h2.5l3.5-4M12 4h2l2.3 10.5M2.8 14.5a2.2 2.2 0 0 0 4.4 0" {...line} />
      <Circle cx={16.3} cy={14.5} r={2.2} {...line} />
    </SizedDrawing>
  );
}

/** Marks a product of the health-rewards programme. */
export function VitalityIcon({ color = '#F8116A', width = 48, height = 48 }: IconProps) {
  // The colour reaches the ring alone; the disc and the tick keep theirs. Radius 15.5 plus half
  // the stroke makes 17, just inside the half height of 17.5.
  return (
    <Drawing width={width} height={height} viewBox="0 0 42 35" testID="vitality-icon">
      <Circle cx={21} cy={17.5} r={15.5} fill="white" stroke={color} strokeWidth={3} />
      <Line d="m14 18 5 5 9.5-10.5" stroke="#2F3031" strokeWidth={3} />
    </Drawing>
  );
}
