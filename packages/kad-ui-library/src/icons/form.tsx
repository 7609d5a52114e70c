import { Circle, G, Rect } from 'react-native-svg';
import { eyeLine } from '../artwork/lines/changes';
import { locateShape, mapPinShape } from '../artwork/shapes/places';
import { magnifierShape } from '../artwork/shapes/shopping';
import {
  alertShape,
  crossDiscShape,
  crossShape,
  ringShape,
  tickLongShape,
  tickShortShape,
} from '../artwork/shapes/signs';
import { CheckTile, InfoSign, KnobCross, KnobTick, RoundCheck } from '../artwork/signs';
import { type BoxProps, DARK, Drawing, Line, type RootProps, Shape, SizedDrawing, type SizeProps } from './drawing';

interface TickProps {
  svgProps?: RootProps;
  pathProps?: { fill?: string; opacity?: number };
  testID?: string;
}

export function Tick({ svgProps = {}, pathProps = {}, testID }: TickProps) {
  return (
    <Drawing
      {...svgProps}
      width={svgProps.width ?? svgProps.height ?? 16}
      height={svgProps.height ?? svgProps.width ?? 16}
      viewBox="12 12 24 24"
      testID={testID ?? svgProps.testID}
    >
      <G transform="translate(12 12)">
        <Circle cx={12} cy={12} r={10} opacity={0.2} {...pathProps} fill="none" />
        <Shape d={ringShape} {...pathProps} />
        <Shape d={tickShortShape} {...pathProps} />
        <Shape d={tickLongShape} {...pathProps} />
      </G>
    </Drawing>
  );
}

/** Its height is the horizontal side and its width the vertical one, as for the arrow and the alert. */
export function Close({ width = 20, height = 25, color = '#161C23' }: BoxProps) {
  return (
    <Drawing width={height} height={width} viewBox="0 0 17 16">
      <Shape d={crossShape} fill={color} transform="translate(-3.5 -4)" />
    </Drawing>
  );
}

/** Drawn 24 × 21 whatever it is given: the sides only zoom the triangle. */
export function AlertBaseIcon({ width, height, color }: BoxProps) {
  return (
    <Drawing width={24} height={21} viewBox={`0 0 ${height || 24} ${width || 21}`}>
      <Shape d={alertShape} fill={color || '#FF8E32'} transform="translate(0 -1.5)" />
    </Drawing>
  );
}

export function SwitchTick({ width, height, color = DARK }: BoxProps) {
  return (
    <SizedDrawing box={[17, 16]} width={width} height={height}>
      <KnobTick color={color} />
    </SizedDrawing>
  );
}

export function SwitchCross({ width, height, color = DARK }: BoxProps) {
  return (
    <SizedDrawing box={[16, 17]} width={width} height={height}>
      <KnobCross color={color} />
    </SizedDrawing>
  );
}

export function RadioChecked({ width, height, color = '#38A8AE' }: BoxProps) {
  return (
    <SizedDrawing box={[25, 24]} width={width} height={height}>
      <RoundCheck checkedColor={color} />
    </SizedDrawing>
  );
}

export function RadioUnchecked({ width, height }: BoxProps) {
  return (
    <SizedDrawing box={[25, 24]} width={width} height={height}>
      <RoundCheck />
    </SizedDrawing>
  );
}

interface SearchIconProps extends RootProps {
  size?: number;
  hasBackgroundColor?: boolean;
}

export function SearchIcon({ size, hasBackgroundColor, ...root }: SearchIconProps) {
  const color = root.color || DARK;
  return (
    <Drawing width={size} height={size} viewBox="0 0 48 48" {...root}>
      {hasBackgroundColor && <Rect width={48} height={48} rx={15} fill="#ECF0F4" />}
      <Shape d={magnifierShape} fill={color} transform="translate(9.6 9.6) scale(1.2)" />
      {hasBackgroundColor && <Circle cx={22.8} cy={22.8} r={8.4} fill={color} opacity={0.2} />}
    </Drawing>
  );
}

export function AddIcon({ size = 48, color }: SizeProps) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 48 48">
      <Shape
        d="M24 14.5a1 1 0 0 1 1 1V23h7.5a1 1 0 0 1 0 2H25v7.5a1 1 0 0 1-2 0V25h-7.5a1 1 0 0 1 0-2H23v-7.5a1 1 0 0 1 1-1z"
        fill={color}
      />
    </Drawing>
  );
}

export function SubtractIcon({ size = 48, color }: SizeProps) {
  return (
    <Drawing width={size} height={size} viewBox="0 0 48 48">
      <Shape d="M15.5 23h17a1 1 0 0 1 0 2h-17a1 1 0 0 1 0-2z" fill={color} />
    </Drawing>
  );
}

export function CheckBoxed() {
  return (
    <SizedDrawing box={[48, 48]}>
      <CheckTile isChecked />
    </SizedDrawing>
  );
}

export function UnChecked() {
  return (
    <SizedDrawing box={[48, 48]}>
      <CheckTile />
    </SizedDrawing>
  );
}

export function Info() {
  return (
    <SizedDrawing box={[24, 24]}>
      <Circle cx={12} cy={12} r={10} fill={DARK} opacity={0.2} />
      <InfoSign color={DARK} />
    </SizedDrawing>
  );
}

export function RoundCloseIcon() {
  return (
    <SizedDrawing box={[22, 22]}>
      <Shape d={crossDiscShape} fill="#454F5B" transform="scale(.917)" />
    </SizedDrawing>
  );
}

export function LocationIcon() {
  return (
    <SizedDrawing box={[19, 24]}>
      <Shape d={mapPinShape} fill={DARK} transform="translate(-2.5 0)" />
    </SizedDrawing>
  );
}

export function CurrentLocationIcon() {
  return (
    <SizedDrawing box={[24, 23]}>
      <Shape d={locateShape} fill={DARK} transform="translate(0 -.5)" />
    </SizedDrawing>
  );
}

/** Its height follows from its size, in whole points. */
export function EyeIcon({ size = 17, color = '#00A289', testId = 'EyeIcon' }: SizeProps) {
  return (
    <Drawing width={size} height={Math.round((size * 13) / 17)} viewBox="0 0 17 13" testID={testId}>
      <Line d={eyeLine} stroke={color} strokeWidth={1.94} transform="translate(-.8 -2.8) scale(.775)" />
    </Drawing>
  );
}
