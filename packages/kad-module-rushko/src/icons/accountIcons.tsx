// No screen uses this yet.

import {
  bagLine,
  bellLine,
  cartLine,
  DARK,
  kudoMark,
  Line,
  Shape,
  SizedDrawing,
  storeBagShape,
  userLine,
  walletCardShape,
} from 'kad-ui-library/artwork';
import { G, Path, Rect } from 'react-native-svg';

const SLATE = '#3A4857';

export function MyShop() {
  return (
    <SizedDrawing box={[28, 21]}>
      <Shape d={storeBagShape} fill={SLATE} />
    </SizedDrawing>
  );
}

export function MyAccountIcon() {
  return (
    <SizedDrawing box={[18, 22]}>
      <Line d={userLine} stroke={DARK} transform="translate(-3 -1)" />
    </SizedDrawing>
  );
}

export function KudoSavingsIcon() {
  return (
    <SizedDrawing box={[29, 28]}>
      <Path d="M0 28 12 0h9L9 28z" fill={DARK} opacity={0.2} />
      <Shape d={kudoMark} fill={DARK} transform="translate(3 2.6) scale(.41)" />
    </SizedDrawing>
  );
}

export function PromoAlertsIcon() {
  return (
    <SizedDrawing box={[26, 28]}>
      <G transform="translate(0 1) scale(1.08)">
        <Shape d={bellLine} fill={DARK} opacity={0.2} />
        <Line d={bellLine} stroke={DARK} />
      </G>
    </SizedDrawing>
  );
}

export function OrderIcon() {
  return (
    <SizedDrawing box={[18, 20]}>
      <G transform="translate(-1.2 -.2) scale(.85)">
        <Rect x={3} y={6} width={18} height={16} rx={2} fill={SLATE} opacity={0.2} />
        <Line d={bagLine} stroke={SLATE} />
      </G>
    </SizedDrawing>
  );
}

export function OpenWalletIcon() {
  return (
    <SizedDrawing box={[22, 21]}>
      <Shape d={walletCardShape} fill={DARK} transform="translate(-1 -1.5)" />
    </SizedDrawing>
  );
}

/** A shopping trolley before a phone. */
export function Trolley() {
  return (
    <SizedDrawing box={[24, 24]}>
      <Line d="M7 22H4a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2h9a2 2 0 0 1 2 2v3M8 5.5h1" stroke={DARK} />
      <Line d={cartLine} stroke={DARK} strokeWidth={3} transform="translate(8.5 9) scale(.62)" />
    </SizedDrawing>
  );
}
