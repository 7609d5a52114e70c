import type { ReactNode } from 'react';
import { G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { Defs, LocalIds, Masked, Shape } from '../icons/drawing';
import { brindleWord } from './lettering/brindle';
import { kudoMark, kudoSavingsWord } from './lettering/kudo';

// Widths of the bars, in units of the thinnest one.
const BARS = [
  2, 1, 3.5, 1, 2.5, 1, 1, 4, 2, 1, 1, 2.5, 1, 3.5, 2, 1, 1, 2, 4, 1, 2.5, 1, 1, 3.5, 1, 2, 1, 4, 1, 2.5, 1, 1, 2, 3.5,
  1, 1, 2.5, 1, 4, 1, 2, 1, 3.5, 1, 2,
];
const BAR_UNIT = 1.56;
const GAP = 3.77;

/** 45 bars, about 298.5 × 55.2 from the upper left corner. */
export function Barcode() {
  let x = 0;
  let bars = '';
  for (const bar of BARS) {
    const width = bar * BAR_UNIT;
    bars += `M${x.toFixed(2)} 0h${width}v55.2h-${width}z`;
    x += width + GAP;
  }
  return <Path d={bars} fill="#161C23" />;
}

const STRIP_EDGES = [173, 146.5, 122, 98.6];

/** Four strips that rise to the right across a card 350 × 219.6; each covers the left part of the one before. */
export function Strips({ colors = ['#23BFC8', '#38A8AE', '#148181', '#175656'] }) {
  return STRIP_EDGES.map((edge, index) => (
    <Path key={edge} d={`M-49 219.6L49 0H${edge}L${edge - 98} 219.6Z`} fill={colors[index]} />
  ));
}

interface LoyaltyCardProps {
  color: string;
  logoColor: string;
  /** What lies behind the logo, cut to the card's outline. */
  decoration: ReactNode;
  /** Where the logo and the panel stand when they leave their places. */
  logo?: string;
  panel?: string;
}

/** The face of the loyalty card, 350 × 219.6. */
export function LoyaltyCard({ color, logoColor, decoration, logo, panel }: LoyaltyCardProps) {
  return (
    <>
      <Rect width={350} height={219.6} rx={11.7} fill={color} />
      <Masked by={<Rect width={350} height={219.6} rx={11.7} fill="white" />}>{decoration}</Masked>
      <G transform={logo}>
        <Shape d={kudoMark} fill={logoColor} transform="translate(67 22)" />
        <Shape d={kudoSavingsWord} fill={logoColor} transform="translate(135 40)" />
      </G>
      <G transform={panel}>
        <Rect x={7.9} y={101.4} width={334.3} height={110.3} rx={7.9} fill="white" />
        <G transform="translate(25.8 114)">
          <Barcode />
        </G>
      </G>
    </>
  );
}

/** The card as a small picture, tilted by 16 degrees: 45.7 × 28.6 from its upper left corner. */
export function TiltedCard({ transform }: { transform: string }) {
  return (
    <G transform={`${transform} rotate(-16)`}>
      <Masked by={<Rect width={45.6608} height={28.6403} rx={2} fill="white" />}>
        <LocalIds>
          {(id) => (
            <>
              <Defs>
                <LinearGradient id={id('face')} x1={40} y1={0} x2={8} y2={28} gradientUnits="userSpaceOnUse">
                  <Stop offset={0} stopColor="#EE3D17" />
                  <Stop offset={1} stopColor="#FF4219" />
                </LinearGradient>
              </Defs>
              <Rect width={45.6608} height={28.6403} fill={`url(#${id('face')})`} />
            </>
          )}
        </LocalIds>
        <G transform="scale(.1304)">
          <Strips />
        </G>
        <Shape d={kudoMark} fill="white" transform="translate(15 6) scale(.3)" />
        <Shape d={brindleWord} fill="white" transform="translate(34 24) scale(.11)" />
        <Shape d={kudoSavingsWord} fill="#FFFFFE" transform="translate(33.5 12.5) scale(.07)" />
      </Masked>
    </G>
  );
}
