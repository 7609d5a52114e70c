import { type IconProps, Masked, Shape, SizedDrawing } from 'kad-ui-library/artwork';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { amex, rcs, staff, visa } from './lettering';

function CardEdge({ fill }: { fill?: string }) {
  return <Rect x={0.5} y={0.5} width={47} height={31} rx={2.5} fill={fill} stroke="#C4CDD5" strokeWidth={0.667} />;
}

export function AmericanExpress({ width = 32, height = 22 }: IconProps) {
  return (
    <SizedDrawing box={[48, 32]} width={width} height={height}>
      <Masked by={<Rect width={48} height={32} rx={3} fill="white" />}>
        <Rect width={48} height={32} fill="#fff" />
        <Shape d={amex} fill="#006FCF" />
      </Masked>
      <CardEdge />
    </SizedDrawing>
  );
}

export function Mastercard({ width = 32, height = 22 }: IconProps) {
  return (
    <SizedDrawing box={[48, 32]} width={width} height={height}>
      <CardEdge fill="white" />
      <G transform="translate(8 0)">
        <Circle cx={11} cy={16} r={9} fill="#EB001B" />
        <Circle cx={21} cy={16} r={9} fill="#F79E1B" />
        <Path d="M16 8.5a9 9 0 0 1 0 15 9 9 0 0 1 0-15z" fill="#FF5F00" />
      </G>
    </SizedDrawing>
  );
}

export function VISA({ width = 32, height = 22 }: IconProps) {
  return (
    <SizedDrawing box={[48, 32]} width={width} height={height}>
      <CardEdge fill="white" />
      <Shape d={visa} fill="#1434CB" />
    </SizedDrawing>
  );
}

export function StaffCard({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[32, 22]} width={width} height={height}>
      <Rect
        x={0.333333}
        y={0.333333}
        width={31.3333}
        height={20.6667}
        rx={1.66667}
        fill="white"
        stroke="#C4CDD5"
        strokeWidth={0.666667}
      />
      <Shape d={staff} fill="#D50019" />
    </SizedDrawing>
  );
}

/** Its view box is its size: it is never scaled. */
export function RCS({ width = 34, height = 18 }: IconProps) {
  return (
    <SizedDrawing box={[width, height]}>
      <G transform="translate(3 5) scale(.9)">
        <Path d="M0 0h3.5l3 3.8-3 3.8H0l3-3.8zM4.8 0h3.5l3 3.8-3 3.8H4.8l3-3.8z" fill="#DE4E2A" />
        <Shape d={rcs} fill="#DE4E2A" transform="translate(1.5 0)" />
        <Rect y={9.2} width={24} height={1} rx={0.5} fill="#0A0B09" />
        <Rect x={26} y={7.4} width={3} height={3} fill="#009D66" />
        <Circle cx={27.5} cy={8.9} r={0.8} fill="#FFFFFE" />
      </G>
    </SizedDrawing>
  );
}
