import {
  alertLine,
  crossShape,
  DARK,
  Drawing,
  type IconProps,
  Line,
  ringShape,
  Shape,
  TickMark,
} from 'kad-ui-library/artwork';
import { Circle, G, Rect } from 'react-native-svg';
import { useTheme } from 'styled-components/native';

export { CheckBoxed, UnChecked } from 'kad-ui-library';

// The drawings whose view box is their size are never scaled: another size shows more or less around them.

export function Close({ width = 17, height = 16, color = DARK }: IconProps) {
  return (
    <Drawing width={width} height={height} viewBox={`0 0 ${width} ${height}`}>
      <Shape d={crossShape} fill={color} transform="translate(-5 -5)" />
    </Drawing>
  );
}

export function Info() {
  return (
    <Drawing width={24} height={24} viewBox="0 0 24 24">
      <Shape d={ringShape} fill={DARK} />
      <Rect x={11} y={10} width={2} height={8} fill={DARK} />
      <Circle cx={12} cy={8} r={1} fill={DARK} />
    </Drawing>
  );
}

export function AlertBaseIcon({ width = 24, height = 24, color = '#FF8E32' }: IconProps) {
  return (
    <Drawing width={width} height={height} viewBox="0 0 25 24">
      <Line d={alertLine} stroke={color} transform="translate(.5 0)" />
    </Drawing>
  );
}

export function RoundedChecked({ width = 24, height = 24 }: IconProps) {
  const { colors } = useTheme();
  return (
    <Drawing width={width} height={height} viewBox={`0 0 ${width} ${height}`}>
      <Circle cx={12} cy={12} r={12} fill="#38A8AE" />
      <TickMark color={colors.coreWhite} />
    </Drawing>
  );
}

export function RoundedUnChecked({ width = 24, height = 25 }: IconProps) {
  return (
    <Drawing width={width} height={height} viewBox={`0 0 ${width} ${height}`}>
      <G transform="translate(0 .5)">
        <Circle cx={12} cy={12} r={12} fill="#ECF0F4" />
        <Shape d={ringShape} fill="#C4CDD5" />
      </G>
    </Drawing>
  );
}

export const Tick = ({ color = DARK, ...size }: IconProps) => <RingedTick {...size} color={color} discColor={color} />;

export const TickOutlined = (props: IconProps) => <RingedTick {...props} />;

function RingedTick({ width = 17, height = 16, color = DARK, discColor }: IconProps & { discColor?: string }) {
  return (
    <Drawing width={width} height={height} viewBox={`0 0 ${width} ${height}`}>
      <G transform="translate(.5 0) scale(.667)">
        <Circle cx={12} cy={12} r={10} fill={discColor} opacity={0.2} />
        <Shape d={ringShape} fill={color} />
        <TickMark color={color} />
      </G>
    </Drawing>
  );
}
