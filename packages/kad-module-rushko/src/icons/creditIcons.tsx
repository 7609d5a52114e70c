import {
  DARK,
  type IconProps,
  KudoPlus,
  Line,
  PurseletEmblem,
  piggyBankLine,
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

/** A coin before a stack of coins. */
export function PreviousOrdersIcon() {
  return (
    <SizedDrawing box={[25, 25]}>
      <Line
        d="M17 4.5C17 6.4 13.6 8 9.5 8S2 6.4 2 4.5 5.4 1 9.5 1 17 2.6 17 4.5zM17 4.5v4M2 4.5v15c0 1.7 2.6 3.1 6 3.4M2 9.5c0 1.7 2.9 3.2 6.5 3.45M2 14.5c0 1.6 2.2 2.9 5.2 3.35"
        stroke={DARK}
      />
      <Circle cx={17.5} cy={17.5} r={6.5} stroke={DARK} strokeWidth={2} />
      <Line d="M17.5 15v5" stroke={DARK} />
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
