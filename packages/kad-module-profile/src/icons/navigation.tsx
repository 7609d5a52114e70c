/*
 * Draws arrows, crosses and dropdown triangles from a few shared shapes. Direction comes from a
 * rotation or a mirroring, not from separate outlines. The transforms bring a shape's point (12,
 * 12) to the middle of its box, or very near it, which is why a turn about that point leaves the
 * icon centred.
 */
import { theme } from 'kad-ui-library';
import {
  Arrow,
  chevronRightShape,
  crossDiscShape,
  crossShape,
  DARK,
  Drawing,
  type IconProps,
  Shape,
  SizedDrawing,
} from 'kad-ui-library/artwork';
import { Rect } from 'react-native-svg';

/**
 * The default colour is looked up in the theme whenever the icon renders without a fillColor.
 */
export function ChevronRight({ width, height, fillColor = theme.colors.charcoalbase }: IconProps) {
  return (
    <SizedDrawing box={[16, 16]} width={width} height={height}>
      <Shape d={chevronRightShape} fill={fillColor} transform="translate(-4 -4)" />
    </SizedDrawing>
  );
}

/** Points down; the rows that use it turn it. */
export function ArrowIcon() {
  // The turn happens before the shift: a quarter turn clockwise about (12, 12) points the chevron
  // down, then the shift takes that point to (8, 4.5), the middle of the box.
  return (
    <SizedDrawing box={[16, 9]}>
      <Shape d={chevronRightShape} fill={DARK} transform="translate(-4 -7.5) rotate(90 12 12)" />
    </SizedDrawing>
  );
}

export function ArrowRight({ width, height, fillColor = DARK }: IconProps) {
  return (
    <SizedDrawing box={[17, 16]} width={width} height={height} testID="arrow-right-icon">
      <Arrow color={fillColor} transform="translate(-3.5 -4)" />
    </SizedDrawing>
  );
}

export function LeftArrow() {
  return <BackButtonArrow color="white" />;
}

export function BackButtonArrow(root: IconProps) {
  // The root props are spread after the defaults and so override size and viewBox. The arrow reads
  // color separately, and an empty string falls back to white as well as a missing one.
  return (
    <Drawing width={17} height={16} viewBox="0 0 17 16" {...root}>
      <Arrow color={root.color || 'white'} transform="translate(-3.5 -4) rotate(180 12 12)" />
    </Drawing>
  );
}

export function ArrowChevron() {
  return (
    <SizedDrawing box={[48, 49]}>
      <Arrow color={DARK} transform="translate(12 12.5)" />
    </SizedDrawing>
  );
}

/** Shows nothing without a colour. */
export function CloseIcon({ width = 16, height = 16, fillColor = '#0000' }: IconProps) {
  // The default '#0000' has an alpha of zero. The box is 14 units but the default size 16, so the
  // cross is drawn slightly enlarged.
  return (
    <SizedDrawing box={[14, 14]} width={width} height={height}>
      <Shape d={crossShape} fill={fillColor} transform="translate(-5 -5)" />
    </SizedDrawing>
  );
}

/** A cross, whatever its name says. */
export function RightArrow() {
  return <CloseIcon fillColor={DARK} />;
}

export function SolidCloseIcon({ width, height, fillColor = '#ECF0F4' }: IconProps) {
  return (
    <SizedDrawing box={[20, 20]} width={width} height={height}>
      <Shape d={crossDiscShape} fill={fillColor} transform="scale(.833)" />
    </SizedDrawing>
  );
}

export function Close() {
  return (
    <SizedDrawing box={[48, 48]}>
      <Rect width={48} height={48} rx={15} fill="#1A222B" />
      <Shape d={crossShape} fill="white" transform="translate(12 12)" />
    </SizedDrawing>
  );
}

export function CloseSearch({ width, height, fillColor = 'white' }: IconProps) {
  // Same cross and placement as in Close but without the dark ground, so the default white needs a
  // darker holder to be seen.
  return (
    <SizedDrawing box={[48, 48]} width={width} height={height}>
      <Shape d={crossShape} fill={fillColor} transform="translate(12 12)" />
    </SizedDrawing>
  );
}

/**
 * The path points down: its flat edge lies at y 1 and its rounded tip near 8.4, just below the
 * 8-unit box. Callers must therefore pass a transform that brings it inside.
 */
function Triangle({ width, height, transform }: IconProps & { transform?: string }) {
  return (
    <SizedDrawing box={[13, 8]} width={width} height={height}>
      <Shape
        d="M1.7 1h9.6a1 1 0 0 1 .75 1.66l-4.8 5.4a1 1 0 0 1-1.5 0l-4.8-5.4A1 1 0 0 1 1.7 1z"
        fill={DARK}
        transform={transform}
      />
    </SizedDrawing>
  );
}

export function DropdownClose({ width, height }: IconProps) {
  return <Triangle width={width} height={height} transform="translate(0 -.5)" />;
}

/**
 * Mirrored, the tip points up. The flip makes y negative and the shift brings it back: the flat
 * edge goes from 1 to -1 to 7.5, the tip from about 8.4 to .1.
 */
export function DropdownOpen({ width, height }: IconProps) {
  return <Triangle width={width} height={height} transform="translate(0 8.5) scale(1 -1)" />;
}
