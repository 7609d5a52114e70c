import type { ReactNode } from 'react';
import {
  FeBlend,
  FeColorMatrix,
  FeGaussianBlur,
  FeOffset,
  Filter,
  G,
  Image,
  Path,
  RadialGradient,
  Rect,
  Stop,
} from 'react-native-svg';
import { kudoMark, sampleNumber } from '../artwork/lettering/kudo';
import { LoyaltyCard, Strips } from '../artwork/loyaltyCard';
import { loyaltyCardPicture } from '../artwork/pictures';
import { Defs, Drawing, LocalIds, type RootProps, Shape } from './drawing';

/** A card with room around it. */
function FramedCard({ children, ...root }: RootProps & { children: ReactNode }) {
  return (
    <Drawing width={398} height={268} viewBox="0 0 398 268" {...root}>
      <G transform="translate(24 16)">{children}</G>
    </Drawing>
  );
}

export function TmKSCustomerCard(root: RootProps) {
  return (
    <FramedCard {...root}>
      <LoyaltyCard color="#FF4219" logoColor="white" decoration={<Strips />} />
    </FramedCard>
  );
}

export function BrKSCustomerCard(root: RootProps) {
  return (
    <FramedCard {...root}>
      <LoyaltyCard color="#401E6B" logoColor="#FEF102" decoration={<Glow />} />
    </FramedCard>
  );
}

export const SVGComponent = BrKSCustomerCard;

// Left edge, thickness and direction of the lines over the glow.
const CHEVRONS = [
  [0, 4, 1],
  [14, 4, 1],
  [28, 4, 1],
  [118, 4, -1],
  [148, 6, -1],
  [180, 9, -1],
  [212, 12, -1],
  [246, 15, -1],
  [282, 18, -1],
  [320, 21, -1],
] as const;

function Glow() {
  return (
    <LocalIds>
      {(id) => (
        <>
          <Defs>
            <RadialGradient
              id={id('glow')}
              cx={175.014}
              cy={86.9382}
              rx={175.014}
              ry={86.9382}
              gradientUnits="userSpaceOnUse"
            >
              <Stop offset={0} stopColor="#8B1A76" />
              <Stop offset={1} stopColor="#401E6B" />
            </RadialGradient>
          </Defs>
          <Rect width={350} height={173.9} rx={10} fill={`url(#${id('glow')})`} />
          {CHEVRONS.map(([x, thickness, direction]) => (
            <Path
              key={x}
              d={`M${x} 0h${thickness}l${direction * 40} 87 ${direction * -40} 86.9h-${thickness}l${direction * 40} -86.9z`}
              fill="#401E6B"
            />
          ))}
        </>
      )}
    </LocalIds>
  );
}

/** The card without room around it. */
export function CustomerCard(root: RootProps) {
  return (
    <Drawing viewBox="0 0 350 216" {...root}>
      <G transform="scale(1 .9836)">
        <LoyaltyCard
          color="#FF4219"
          logoColor="white"
          decoration={<Strips />}
          logo="translate(13 -7) scale(.926)"
          panel="translate(13 -15) scale(.926)"
        />
      </G>
    </Drawing>
  );
}

/** A sample: its third bar is green, and it carries a number. */
export function TestCard(root: RootProps) {
  return (
    <FramedCard {...root}>
      <LoyaltyCard
        color="#FF4219"
        logoColor="white"
        decoration={<Strips colors={['#62e3d0', '#62e3d0', '#84e362', '#62e3d0']} />}
      />
      <Path d="M38.1 114h5.46v55.2h-5.46z" fill="green" />
      <Shape d={sampleNumber} fill="#161C23" transform="translate(75 182)" />
    </FramedCard>
  );
}

// The library's types for browsers leave this prop out.
const SHADOW = { result: 'shadow' };

interface ShadowProps {
  id: string;
  /** Red, green, blue and opacity, from 0 to 1. */
  color: [number, number, number, number];
  down: number;
  blur: number;
}

function Shadow({ id, color: [red, green, blue, opacity], down, blur }: ShadowProps) {
  return (
    <Filter id={id} x="-40%" y="-40%" width="180%" height="180%">
      <FeColorMatrix in="SourceAlpha" values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 127 0" />
      <FeOffset dy={down} />
      <FeGaussianBlur stdDeviation={blur} />
      <FeColorMatrix values={`0 0 0 0 ${red} 0 0 0 0 ${green} 0 0 0 0 ${blue} 0 0 0 ${opacity} 0`} {...SHADOW} />
      <FeBlend in="SourceGraphic" in2="shadow" mode="normal" />
    </Filter>
  );
}

/** The card over its own soft shadow. */
export function TollmarkThemeCard() {
  return (
    <FramedCard>
      <LocalIds>
        {(id) => (
          <>
            <Defs>
              <Shadow id={id('card')} color={[1, 0.2588, 0.098, 0.15]} down={8} blur={12} />
              <Shadow id={id('mark')} color={[0, 0, 0, 0.5]} down={5} blur={3.5} />
            </Defs>
            <Rect width={350} height={219.6} rx={11.7} fill="#FF4219" filter={`url(#${id('card')})`} />
            <LoyaltyCard color="#FF4219" logoColor="white" decoration={<Strips />} />
            <G filter={`url(#${id('mark')})`}>
              <Shape d={kudoMark} fill="white" transform="translate(67 22)" />
            </G>
          </>
        )}
      </LocalIds>
    </FramedCard>
  );
}

export function KudoSavingsCard(root: RootProps) {
  return (
    <Drawing width={235} height={235} viewBox="0 0 235 235" {...root}>
      <Image width={235} height={235} href={loyaltyCardPicture} />
    </Drawing>
  );
}
