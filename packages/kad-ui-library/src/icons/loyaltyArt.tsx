import { G, Rect } from 'react-native-svg';
import { CelebratedCoin, Confetti, type Strip } from '../artwork/celebration';
import { EmptyWallet } from '../artwork/emptyWallet';
import { kudoMark } from '../artwork/lettering/kudo';
import { cloudLine } from '../artwork/lines/sky';
import { TiltedCard } from '../artwork/loyaltyCard';
import { downloadShape } from '../artwork/shapes/arrows';
import { cardFrameShape, scanFrameShape } from '../artwork/shapes/money';
import { Sliders, TillSlip } from '../artwork/slips';
import { DARK, Drawing, Line, type RootProps, Shape, SizedDrawing } from './drawing';

export function BalanceConfetti(root: RootProps) {
  return (
    <Drawing width={82} height={63} viewBox="0 0 82 63" {...root}>
      <CelebratedCoin />
    </Drawing>
  );
}

export function SavedKSAmount() {
  return <BalanceConfetti />;
}

const CARD_CONFETTI: Strip[] = [
  { x: 7, y: 12, angle: 30, color: '#F9B01B' },
  { x: 19, y: 4, angle: -25, color: '#38A8AE' },
  { x: 35, y: 1, angle: 60, color: '#FF4219' },
  { x: 70, y: 4, angle: 20, color: '#F9B01B' },
  { x: 75, y: 20, angle: -40, color: '#38A8AE' },
  { x: 74, y: 38, angle: 35, color: '#FF4219' },
  { x: 62, y: 48, angle: -60, color: '#38A8AE' },
  { x: 3, y: 34, angle: -15, color: '#38A8AE' },
  { x: 8, y: 48, angle: 50, color: '#F9B01B' },
];

export function SwipedKSCard() {
  return (
    <SizedDrawing box={[79, 57]}>
      <Shape d="M18 54.5l44-4.5 4 1.5-44 5z" fill="#161C23" opacity={0.2} />
      <TiltedCard transform="translate(13.5 20)" />
      <Confetti strips={CARD_CONFETTI} width={1.83566} height={4.89511} />
    </SizedDrawing>
  );
}

export function NoSlipsIcon(root: RootProps) {
  return (
    <Drawing width={120} height={120} viewBox="0 0 120 120" {...root}>
      <EmptyWallet />
    </Drawing>
  );
}

export function ManageCard(root: RootProps) {
  return (
    <Drawing viewBox="0 0 24 18" {...root}>
      <Shape d={cardFrameShape} fill={DARK} transform="translate(0 -3)" />
      <G transform="translate(7.4 4.4) scale(.166)">
        <Shape d={kudoMark} fill={DARK} opacity={0.2} />
        <Shape d={kudoMark} stroke={DARK} strokeWidth={4.5} />
      </G>
    </Drawing>
  );
}

export function SlipsAndSavings(root: RootProps) {
  return (
    <Drawing viewBox="0 0 18 24" {...root}>
      <TillSlip color={DARK} />
    </Drawing>
  );
}

export function Filter() {
  return (
    <SizedDrawing box={[18, 20]}>
      <Sliders color={DARK} />
    </SizedDrawing>
  );
}

export function Download() {
  return (
    <SizedDrawing box={[20, 19]}>
      <Shape d={downloadShape} fill={DARK} transform="translate(-2 -2.5)" />
    </SizedDrawing>
  );
}

export function Downloaded() {
  return (
    <SizedDrawing box={[24, 17]}>
      <Line d={cloudLine} stroke={DARK} strokeWidth={1.5} transform="translate(0 -3.5)" />
      <Line d="M8.5 9.5l2.5 2.5 4.5-5" stroke={DARK} strokeWidth={1} />
    </SizedDrawing>
  );
}

export function Separator() {
  return (
    <SizedDrawing box={[414, 1]}>
      <Line d="M0.5 0.5H413.5" stroke="#C4CDD5" strokeWidth={1} strokeDasharray="4 6" />
    </SizedDrawing>
  );
}

/** Bars in the corners of a scanner's frame. */
export function Barcode(root: RootProps) {
  return (
    <Drawing width={22} height={22} viewBox="0 0 22 22" {...root}>
      <Shape d={scanFrameShape} fill={DARK} />
      <Rect x={4.8} y={4.87} width={0.88} height={12.26} rx={0.44} fill={DARK} />
      <Rect x={7.1} y={4.87} width={1.75} height={12.26} rx={0.44} fill={DARK} />
      <Rect x={10.3} y={4.87} width={0.88} height={12.26} rx={0.44} fill={DARK} />
      <Rect x={12.6} y={4.87} width={2.63} height={12.26} rx={0.88} fill={DARK} />
      <Rect x={16.4} y={4.87} width={0.88} height={12.26} rx={0.44} fill={DARK} />
    </Drawing>
  );
}
