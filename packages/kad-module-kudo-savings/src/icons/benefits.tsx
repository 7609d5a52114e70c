/*
 * Draws the icons for shopping, dates, money and slips. Outlines from the artwork library are
 * scaled or moved into small view boxes, and the asked width and height go to SizedDrawing.
 * Outlines made for filling go through Shape and those made for stroking through Line, so the
 * colour lands in fill or in stroke accordingly. Some icons take the caller's colour, while others
 * keep DARK whatever fillColor is given.
 */
import {
  calendarLine,
  calendarShape,
  cartShape,
  clockShape,
  coinsShape,
  DARK,
  downloadShape,
  type IconProps,
  Line,
  Shape,
  SizedDrawing,
  Sliders,
  scooterShape,
  TillSlip,
  tagLine,
  walletShape,
} from 'kad-ui-library/artwork';
import { G } from 'react-native-svg';

/**
 * The scale is applied before the move, so (12, 12) becomes (13.2, 13.2) and then (13.9, 14.5),
 * close to the middle of the 28 by 28 box.
 */
export function Bike({ width = 48, height = 48, fillColor = DARK }: IconProps) {
  return (
    <SizedDrawing box={[28, 28]} width={width} height={height}>
      <Shape d={scooterShape} fill={fillColor} transform="translate(.7 1.3) scale(1.1)" />
    </SizedDrawing>
  );
}

export function Cart({ width = 48, height = 48, fillColor = DARK }: IconProps) {
  return (
    <SizedDrawing box={[25, 21]} width={width} height={height}>
      <Shape d={cartShape} fill={fillColor} transform="translate(1.5 -.5) scale(.92)" />
    </SizedDrawing>
  );
}

export function Calendar({ width, height, fillColor = DARK }: IconProps) {
  return (
    <SizedDrawing box={[48, 48]} width={width} height={height}>
      <Line d={calendarLine} stroke={fillColor} strokeWidth={1.67} transform="translate(2.4 3.3) scale(1.8)" />
    </SizedDrawing>
  );
}

/**
 * The group moves and scales the tag and the sign on it as one, so the slash and its two points
 * keep their place. The point (12, 12) lands on (24, 24), the middle of the box.
 */
export function Tag({ width, height, fillColor = DARK }: IconProps) {
  return (
    <SizedDrawing box={[48, 48]} width={width} height={height}>
      <G transform="translate(2.4 2.4) scale(1.8)">
        <Line d={tagLine} stroke={fillColor} strokeWidth={1.67} />
        <Line d="M10.5 15.5l5.5-3.5M11.3 12h.01M15.3 15.5h.01" stroke={fillColor} strokeWidth={1.5} />
      </G>
    </SizedDrawing>
  );
}

/**
 * Takes no props, so callers can change neither size nor colour. Unlike Tag, it moves the same
 * outline to the middle without enlarging it.
 */
export function SpecialsIcon() {
  return (
    <SizedDrawing box={[48, 48]}>
      <Line d={tagLine} stroke={DARK} transform="translate(12 12)" />
    </SizedDrawing>
  );
}

export function Coin({ width, height, fillColor = DARK }: IconProps) {
  return (
    <SizedDrawing box={[24, 25]} width={width} height={height}>
      <Shape d={coinsShape} fill={fillColor} transform="translate(0 .5)" />
    </SizedDrawing>
  );
}

export function Clock({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[25, 25]} width={width} height={height}>
      <Shape d={clockShape} fill={DARK} transform="translate(.5 .5)" />
    </SizedDrawing>
  );
}

/**
 * Fills calendarShape, whereas Calendar strokes calendarLine: a change to one outline leaves the
 * other icon as it was.
 */
export function BillingDate({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[25, 25]} width={width} height={height}>
      <Shape d={calendarShape} fill={DARK} transform="translate(.5 1)" />
    </SizedDrawing>
  );
}

/**
 * The move by 19.5 brings (12, 12) to (31.5, 31.5), the middle of the box, and leaves a wide
 * margin around the wallet.
 */
export function Wallet({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[63, 63]} width={width} height={height}>
      <Shape d={walletShape} fill={DARK} transform="translate(19.5 19.5)" />
    </SizedDrawing>
  );
}

export function SlipsAndSavings({ width, height, fillColor = DARK }: IconProps) {
  return (
    <SizedDrawing box={[18, 24]} width={width} height={height}>
      <TillSlip color={fillColor} />
    </SizedDrawing>
  );
}

export function Filter({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[18, 20]} width={width} height={height}>
      <Sliders color={DARK} />
    </SizedDrawing>
  );
}

/**
 * There is no default colour: without fillColor, Shape receives undefined. The scale of .7 brings
 * 12 to 8.4, and the move of -1.4 then to 7, half of the box.
 */
export function Download({ width, height, fillColor }: IconProps) {
  return (
    <SizedDrawing box={[14, 14]} width={width} height={height}>
      <Shape d={downloadShape} fill={fillColor} transform="translate(-1.4 -1.4) scale(.7)" />
    </SizedDrawing>
  );
}
