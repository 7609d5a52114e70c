/*
 * Draws loyalty cards, the icons for managing them and two illustrations. Two exports just give
 * default sizes to cards of the UI library, which are imported under other names so as not to
 * clash with them. The others place artwork pieces or short paths in a SizedDrawing. The two stop
 * icons share one private fragment, so a change to it shows in both.
 */
import { CustomerCard as PlainCard, TestCard as SampleCard } from 'kad-ui-library';
import {
  BankCard,
  CelebratedCoin,
  cardFrameShape,
  DARK,
  EmptyWallet,
  type IconProps,
  kudoMark,
  Line,
  loyaltyCardPicture,
  Shape,
  SizedDrawing,
  TiltedCard,
} from 'kad-ui-library/artwork';
import { G, Image } from 'react-native-svg';

/** The card as it looks in the hand. */
export function KudoSavingsCard({ width, height }: IconProps) {
  // The card is an Image and not a path, so fillColor cannot recolour it.
  return (
    <SizedDrawing box={[235, 235]} width={width} height={height}>
      <Image width={235} height={235} href={loyaltyCardPicture} />
    </SizedDrawing>
  );
}

export function NoSlipsIcon({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[121, 121]} width={width} height={height}>
      <G transform="translate(.5 .5)">
        <EmptyWallet />
      </G>
    </SizedDrawing>
  );
}

/**
 * Width and height fall back separately: with width 175 alone the height stays 216, so a caller
 * that scales the card should pass both.
 */
export function CustomerCard({ width = 350, height = 216 }: IconProps) {
  return <PlainCard width={width} height={height} />;
}

export function TestCard({ width = 398, height = 268 }: IconProps) {
  return <SampleCard width={width} height={height} />;
}

export function BalanceConfetti({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[82, 63]} width={width} height={height}>
      <CelebratedCoin />
    </SizedDrawing>
  );
}

/**
 * The faint sliver is painted first, so the tilted card lies over it and it reads as a shadow.
 */
export function KudoSavimgsCard({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[26, 22]} width={width} height={height}>
      <Shape d="M5 21.2l18-4.200.8.7-17.5 4.1z" fill="#161C23" opacity={0.3} />
      <TiltedCard transform="translate(.9 6.5) scale(.46)" />
    </SizedDrawing>
  );
}

/** A card with a spanner and a screwdriver crossed on it. */
export function ManageCard({ width, height }: IconProps) {
  // The rising tool is drawn in two pieces with a gap from x 10.6 to 13.2. The falling one passes
  // through that gap at (12, 9), the middle of the box, so the strokes do not run together.
  return (
    <SizedDrawing box={[24, 18]} width={width} height={height}>
      <Shape d={cardFrameShape} fill={DARK} transform="translate(0 -3)" />
      <Line d="M8.3 12.7l2.3-2.3M13.2 7.8l.8-.8" stroke={DARK} strokeWidth={1.8} />
      <Line d="M14.4 4.3a2.1 2.1 0 1 0 2.3 2.3" stroke={DARK} strokeWidth={1.5} />
      <Line d="M15.6 12.6l-1.7-1.7" stroke={DARK} strokeWidth={2.8} />
      <Line d="M13.5 10.5L8.6 5.6" stroke={DARK} strokeWidth={1.3} />
    </SizedDrawing>
  );
}

/**
 * The box is one unit larger each way than that of ManageKsPlusLinkBankCardIcon, and the half-unit
 * move centres the same BankCard in it.
 */
export function ManagePayments({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[25, 19]} width={width} height={height}>
      <G transform="translate(.5 .5)">
        <BankCard color={DARK} />
      </G>
    </SizedDrawing>
  );
}

export function ManageKsPlusLinkBankCardIcon({ width, height, fillColor = DARK }: IconProps) {
  return (
    <SizedDrawing box={[24, 18]} width={width} height={height}>
      <BankCard color={fillColor} />
    </SizedDrawing>
  );
}

/** A card with the programme's mark; a no-entry sign covers its corner. */
function StoppedCard({ color }: { color: string }) {
  // Returns a bare fragment, so the caller must supply the drawing around it. The card's outline
  // stays open between (11, 4) and (22, 14) to leave room for the sign, a circle of radius 4.7
  // about (18.3, 6). The bar runs from (15, 2.7) to (21.6, 9.3), with its middle on that same
  // centre.
  return (
    <>
      <Line d="M11 4H4a3 3 0 0 0-3 3v8a3 3 0 0 0 3 3h15a3 3 0 0 0 3-3v-1" stroke={color} />
      <Shape d={kudoMark} fill={color} transform="translate(5 7.6) scale(.125)" />
      <Line d="M13.6 6a4.7 4.7 0 1 0 9.4 0 4.7 4.7 0 1 0-9.4 0M15 2.7l6.6 6.6" stroke={color} />
    </>
  );
}

/**
 * The box is square here and not 19 high, so the group moves the shared fragment down by 2.5.
 */
export function Stopks({ width = 28, height = 25 }: IconProps) {
  return (
    <SizedDrawing box={[25, 25]} width={width} height={height}>
      <G transform="translate(0 2.5)">
        <StoppedCard color={DARK} />
      </G>
    </SizedDrawing>
  );
}

export function ManageKsPlusStopPlanIcon({ width, height, fillColor = DARK }: IconProps) {
  return (
    <SizedDrawing box={[24, 19]} width={width} height={height}>
      <StoppedCard color={fillColor} />
    </SizedDrawing>
  );
}
