/*
 * Draws the states of controls, along with crosses and signs for alerts and information. The radio
 * pair and the check box pair each come from one library component, whose single differing prop
 * makes the state, and the two pictures of a pair share a view box, so swapping them shifts
 * nothing. The drawings hold no state; the caller picks one, as CheckBox does by name.
 */
import {
  alertShape,
  CheckTile,
  crossShape,
  DARK,
  Drawing,
  type IconProps,
  InfoSign,
  infoLine,
  Line,
  RingedTick,
  RoundCheck,
  Shape,
  SizedDrawing,
} from 'kad-ui-library/artwork';
import { G, Rect } from 'react-native-svg';

/**
 * The checkedColor is the one difference from RadioUnchecked, so dropping it would make both look
 * the same.
 */
export function RadioChecked({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[25, 24]} width={width} height={height}>
      <RoundCheck checkedColor="#38A8AE" />
    </SizedDrawing>
  );
}

export function RadioUnchecked({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[25, 24]} width={width} height={height}>
      <RoundCheck />
    </SizedDrawing>
  );
}

export function CheckBoxed({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[48, 48]} width={width} height={height}>
      <CheckTile isChecked />
    </SizedDrawing>
  );
}

export function UnChecked({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[48, 48]} width={width} height={height}>
      <CheckTile />
    </SizedDrawing>
  );
}

/**
 * The two strokes join at (4.5, 7.5), where the first ends and the second begins; move both if
 * that corner changes.
 */
export function SwitchTick() {
  return (
    <SizedDrawing box={[12, 9]}>
      <Line d="M1.5 4.5l3 3" stroke={DARK} />
      <Line d="M4.5 7.5l6-6" stroke={DARK} />
    </SizedDrawing>
  );
}

/**
 * The strokes cross at (5, 4.5), the middle of the box.
 */
export function SwitchCross({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[10, 9]} width={width} height={height}>
      <Line d="M1.5 1l7 7" stroke="#637381" />
      <Line d="M8.5 1l-7 7" stroke="#637381" />
    </SizedDrawing>
  );
}

/**
 * The cross is white on a tile of opacity 0.2, so it needs a dark background to stand out.
 */
export function CloseManageCardModal() {
  return (
    <SizedDrawing box={[49, 49]}>
      <Rect x={0.5} y={0.5} width={48} height={48} rx={15} fill="#ECF0F4" opacity={0.2} />
      <Shape d={crossShape} fill="white" transform="translate(12.5 12.5)" />
    </SizedDrawing>
  );
}

/** Its view box is its size. */
export function AlertBaseIcon({ width = 24, height = 21, fillColor = '#FF8E32' }: IconProps) {
  // The upward move of 1.5 is fixed, so a larger size adds room at the right and below.
  return (
    <SizedDrawing box={[width, height]}>
      <Shape d={alertShape} fill={fillColor} transform="translate(0 -1.5)" />
    </SizedDrawing>
  );
}

/** Its view box is its size. */
export function Tick({ width = 16, height = 17, fillColor }: IconProps) {
  // The scale turns 24 units into about 16, the default width. There is no default colour, so
  // RingedTick may receive undefined.
  return (
    <SizedDrawing box={[width, height]}>
      <G transform="translate(0 .5) scale(.667)">
        <RingedTick color={fillColor} />
      </G>
    </SizedDrawing>
  );
}

export function Info({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[24, 24]} width={width} height={height}>
      <InfoSign color={DARK} />
    </SizedDrawing>
  );
}

export function InformationIcon({ width = 24, height = 24, fillColor = DARK }: IconProps) {
  // The view box starts at (12, 12), so the move of 12.5 leaves the outline half a unit inside it.
  // Changing the origin or the move alone would push the sign off centre. Drawing is used because
  // the box given to SizedDrawing holds a width and a height but no origin.
  return (
    <Drawing width={width} height={height} viewBox="12 12 25 25">
      <Line d={infoLine} stroke={fillColor} transform="translate(12.5 12.5)" />
    </Drawing>
  );
}
