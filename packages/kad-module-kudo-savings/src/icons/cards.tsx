import { TestCard as SampleCard } from 'kad-ui-library';
import {
  BankCard,
  CelebratedCoin,
  cardFrameShape,
  DARK,
  EmptyWallet,
  type IconProps,
  kudoMark,
  Line,
  LoyaltyCard,
  loyaltyCardPicture,
  noEntryLine,
  Shape,
  SizedDrawing,
  Strips,
  TiltedCard,
} from 'kad-ui-library/artwork';
import { Circle, G, Image } from 'react-native-svg';

/** The card as it looks in the hand. */
export function KudoSavingsCard({ width, height }: IconProps) {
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

export function CustomerCard({ width, height }: IconProps) {
  return (
    <SizedDrawing box={[350, 216]} width={width} height={height}>
      <G transform="scale(1 .9836)">
        <LoyaltyCard color="#FF4219" logoColor="white" decoration={<Strips />} />
      </G>
    </SizedDrawing>
  );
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
  return (
    <SizedDrawing box={[24, 18]} width={width} height={height}>
      <Shape d={cardFrameShape} fill={DARK} transform="translate(0 -3)" />
      <Line d="M8.5 5.5l7 7M15.5 5.5l-7 7" stroke={DARK} strokeWidth={1.6} />
      <Circle cx={8.3} cy={5.3} r={1.5} fill={DARK} />
      <Circle cx={15.7} cy={5.3} r={1.5} fill={DARK} />
    </SizedDrawing>
  );
}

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
  return (
    <>
      <Line d="M13 4H4a2.5 2.5 0 0 0-2.5 2.5v9A2.5 2.5 0 0 0 4 18h15a2.5 2.5 0 0 0 2.5-2.5V13" stroke={color} />
      <Shape d={kudoMark} fill={color} transform="translate(6 7.5) scale(.135)" />
      <Line d={noEntryLine} stroke={color} strokeWidth={4} transform="translate(12.5 -.3) scale(.5)" />
    </>
  );
}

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
