/*
 * Draws icons for transactions, payments, delivery, benefits and preferences, together with a
 * banner accent and a badge. Several view boxes are fractional while the default sizes are whole
 * numbers, so width and height should not be copied into the box. Where an icon accepts fillColor,
 * it goes straight to the stroke or fill of its paths.
 */
import {
  bagShape,
  cartLine,
  DARK,
  type IconProps,
  kudoMark,
  Line,
  Masked,
  megaphoneLoudShape,
  PurseletEmblem,
  Shape,
  SizedDrawing,
  scooterShape,
  starLine,
} from 'kad-ui-library/artwork';
import { G, Path, Rect } from 'react-native-svg';

export function PurseletTransactionsIcon({ width = 24, height = 23 }: IconProps) {
  return (
    <SizedDrawing box={[24, 22.8138]} width={width} height={height}>
      <PurseletEmblem />
    </SizedDrawing>
  );
}

/** The delivery service's bag. */
export function RushkoTransactionIcon({ width = 24, height = 24, fillColor = '#FFFFFF' }: IconProps) {
  // White by default, so on a light background the caller has to pass another colour.
  return (
    <SizedDrawing box={[23.7857, 23.7099]} width={width} height={height}>
      <Shape d={bagShape} fill={fillColor} />
    </SizedDrawing>
  );
}

/**
 * Both lines carry the same move. The upright one, from y 5 to 13, ends up at 4.5 to 12.5, and
 * would slip against the cart if just one of the transforms were changed.
 */
export function TrolleyIcon({ width = 24, height = 23, fillColor = DARK }: IconProps) {
  return (
    <SizedDrawing box={[23.8838, 22.9901]} width={width} height={height}>
      <Line d={cartLine} stroke={fillColor} transform="translate(0 -.5)" />
      <Line d="M13 5v8" stroke={fillColor} transform="translate(0 -.5)" />
    </SizedDrawing>
  );
}

/**
 * One path holds the rounded card, the small rectangle on it and four dashes 3.5 units apart. The
 * card runs from 1 to 18.5 across; half the stroke adds about 0.81, which gives 19.31 and still
 * fits the box.
 */
export function PaymentMethodIcon({ width = 20, height = 20, fillColor = DARK }: IconProps) {
  return (
    <SizedDrawing box={[19.5172, 19.5015]} width={width} height={height}>
      <Line
        d="M3 3h13.5a2 2 0 0 1 2 2v9.5a2 2 0 0 1-2 2H3a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2zM4.5 6h3.6v2.8H4.5zM4.5 13h.5M8 13h.5M11.5 13h.5M15 13h.5"
        stroke={fillColor}
        strokeWidth={1.62512}
      />
    </SizedDrawing>
  );
}

/**
 * Uses the same outline as Bike in benefits.tsx at a smaller scale, so a change to scooterShape
 * shows in both.
 */
export function ScooterIcon({ width, height, fillColor = '#F18070' }: IconProps) {
  return (
    <SizedDrawing box={[20, 20]} width={width} height={height}>
      <Shape d={scooterShape} fill={fillColor} transform="translate(-.6 -.3) scale(.88)" />
    </SizedDrawing>
  );
}

export function PartnerBenefitsIcon({ width = 24, height = 24, fillColor = DARK }: IconProps) {
  return (
    <SizedDrawing box={[24.0027, 24]} width={width} height={height}>
      <Line d={starLine} stroke={fillColor} />
    </SizedDrawing>
  );
}

export function CommunicationPreferencesIcon({ width = 24, height = 24, fillColor = DARK }: IconProps) {
  return (
    <SizedDrawing box={[24.0001, 24]} width={width} height={height}>
      <Shape d={megaphoneLoudShape} fill={fillColor} transform="translate(0 2.4) scale(.96)" />
    </SizedDrawing>
  );
}

/**
 * The corner (0, 116) lies below the view box on purpose of the slope: the left edge leans from x
 * 42 at the top to about 5.9 where the box ends, and the bottom looks flat because the path's
 * lower line runs outside.
 */
export function KsPlusBannerAccent({ width = 159, height = 100, fillColor = '#00FF00' }: IconProps) {
  return (
    <SizedDrawing box={[159.385, 99.7672]} width={width} height={height}>
      <Path d="M42 0h117.385v99.7672L0 116z" fill={fillColor} />
    </SizedDrawing>
  );
}

/** The mark in the membership's colour, with a white copy over it. */
export function KsPlusIcon({ width, height, fillColor = '#00FF00' }: IconProps) {
  // Order matters: the white copy covers the coloured mark except where that sticks out by its
  // offset of (4, -3), which the group's scale shrinks to about 1.3 and 1 units. The plus comes
  // last, centred on (63, 12) in the mark's units, or roughly (23.7, 8.8) in the box. The mask
  // rounds the corners of whatever reaches them.
  return (
    <SizedDrawing box={[29, 29]} width={width} height={height}>
      <Masked by={<Rect width={29} height={29} rx={7.25} fill="white" />}>
        <G transform="translate(3.5 5) scale(.32)">
          <Shape d={kudoMark} fill={fillColor} transform="translate(4 -3)" />
          <Shape d={kudoMark} fill="white" />
          <Path d="M61 16h6v7h7v6h-7v7h-6v-7h-7v-6h7z" fill={fillColor} transform="translate(-1 -14)" />
        </G>
      </Masked>
    </SizedDrawing>
  );
}
