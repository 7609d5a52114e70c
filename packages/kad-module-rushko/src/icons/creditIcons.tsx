import {
  coinsShape,
  DARK,
  type IconProps,
  KudoPlus,
  Line,
  PurseletEmblem,
  piggyBankLine,
  Shape,
  SizedDrawing,
} from 'kad-ui-library/artwork';
import { Circle, Image, Path } from 'react-native-svg';

/** A gift card in its ribbon. */
export function VoucherIcon() {
  return (
    <SizedDrawing box={[25, 19]}>
      <Path d="M1 10.5h23V16a2 2 0 0 1-2 2H3a2 2 0 0 1-2-2z" fill={DARK} opacity={0.2} />
      <Line
        d="M3 5h19a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H3a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2zM1 10.5h23M8.5 5v13M8.5 5C7.8 2.6 6.4 1 5 1a2 2 0 0 0 0 4zM8.5 5C9.2 2.6 10.6 1 12 1a2 2 0 0 1 0 4z"
        stroke={DARK}
      />
    </SizedDrawing>
  );
}

export function PiggyBank() {
  return (
    <SizedDrawing box={[25, 19]}>
      <Line d={piggyBankLine} stroke={DARK} strokeWidth={2.1} transform="translate(1.5 -2) scale(.92)" />
      <Line d="M12.5 6.3h3" stroke={DARK} strokeWidth={1.5} />
    </SizedDrawing>
  );
}

export function PreviousOrdersIcon() {
  return (
    <SizedDrawing box={[25, 25]}>
      <Shape d={coinsShape} fill={DARK} transform="translate(.5 .5)" />
    </SizedDrawing>
  );
}

export function ServiceGuaranteedIcon() {
  return (
    <SizedDrawing box={[27, 27]}>
      <Circle cx={12.7441} cy={13.4862} r={11.476} fill="#1BB1AA" />
      <Image x={-2.46466} y={-1.79504} width={27.6571} height={27.6569} href={require('./png/guarantee.png')} />
    </SizedDrawing>
  );
}

export function KudoSavingsPlusIcon({ size }: { size?: number }) {
  return (
    <SizedDrawing box={[25, 25]} width={size || 25} height={size || 25}>
      <KudoPlus bandColor="none" color={DARK} transform="translate(.4 3) scale(.27)" />
    </SizedDrawing>
  );
}

export function PurseletCreditIcon({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[24, 23]} width={width} height={height}>
      <PurseletEmblem />
    </SizedDrawing>
  );
}
