/*
 * Draws chevrons, arrows and crosses from a few shared outlines. The outlines point right, and
 * other directions come from turning them about (12, 12) before moving them into a small view box.
 * In the first group SizedDrawing receives the asked size beside a fixed box; in the last group
 * the size itself becomes the box.
 */
import {
  Arrow,
  chevronRightShape,
  crossShape,
  DARK,
  type IconProps,
  Shape,
  SizedDrawing,
} from 'kad-ui-library/artwork';
import { Rect } from 'react-native-svg';

export function ChevronRight({ width, height, fillColor = '#161C23' }: IconProps) {
  return (
    <SizedDrawing box={[10, 16]} width={width} height={height}>
      <Shape d={chevronRightShape} fill={fillColor} transform="translate(-7 -4)" />
    </SizedDrawing>
  );
}

/**
 * SVG applies a transform list from right to left: the chevron is turned clockwise first and moved
 * afterwards. The pivot (12, 12) so lands on (8.5, 8.5), the middle of the 17 by 17 box; with the
 * two swapped it would land elsewhere.
 */
export function ChevronDown({ width, height, fillColor = DARK }: IconProps) {
  return (
    <SizedDrawing box={[17, 17]} width={width} height={height}>
      <Shape d={chevronRightShape} fill={fillColor} transform="translate(-3.5 -3.5) rotate(90 12 12)" />
    </SizedDrawing>
  );
}

/**
 * The turn goes the other way here, and the pivot lands on (8, 8.5), again the middle of the box.
 */
export function ChevronUp({ width, height, fillColor = DARK }: IconProps) {
  return (
    <SizedDrawing box={[16, 17]} width={width} height={height}>
      <Shape d={chevronRightShape} fill={fillColor} transform="translate(-4 -3.5) rotate(-90 12 12)" />
    </SizedDrawing>
  );
}

export function BackButtonArrow({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[17, 16]} width={width} height={height}>
      <Arrow color="white" transform="translate(-3.5 -4) rotate(180 12 12)" />
    </SizedDrawing>
  );
}

export function LeftArrowIcon({ width, height, fillColor = '#454F5B' }: IconProps) {
  return (
    <SizedDrawing box={[18, 17]} width={width} height={height}>
      <Arrow color={fillColor} transform="translate(-3 -3.5) rotate(180 12 12)" />
    </SizedDrawing>
  );
}

/**
 * The move by 8 puts the pivot on (20, 20), the middle of the tile. The tile is drawn first so
 * that the arrow lies on top.
 */
export function BakcArrow({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[40, 40]} width={width} height={height}>
      <Rect width={40} height={40} rx={15} fill="#ECF0F4" />
      <Arrow color={DARK} transform="translate(8 8) rotate(180 12 12)" />
    </SizedDrawing>
  );
}

export function ExpandedClosedIcon({ width, height, fillColor }: IconProps) {
  return (
    <SizedDrawing box={[48, 48]} width={width} height={height}>
      <Shape d="M18 21h12l-6 7z" fill={fillColor} />
    </SizedDrawing>
  );
}

// The view box of the following is their size: they are never scaled.

export function RightArrow({ width = 17, height = 16, fillColor }: IconProps) {
  // At width 34 the view box is 34 wide too, so the arrow keeps its size and the extra room
  // appears on its right.
  return (
    <SizedDrawing box={[width, height]}>
      <Arrow color={fillColor} transform="translate(-3.5 -4)" />
    </SizedDrawing>
  );
}

export function Close({ width = 16, height = 17, fillColor }: IconProps) {
  return (
    <SizedDrawing box={[width, height]}>
      <Shape d={crossShape} fill={fillColor} transform="translate(-5 -5)" />
    </SizedDrawing>
  );
}

/**
 * The offset of 12 is fixed, so at a size other than 48 by 48 the cross does not move to the new
 * middle.
 */
export function CloseIcon({ width = 48, height = 48, fillColor = '#000000' }: IconProps) {
  return (
    <SizedDrawing box={[width, height]}>
      <Shape d={crossShape} fill={fillColor} transform="translate(12 12)" />
    </SizedDrawing>
  );
}
